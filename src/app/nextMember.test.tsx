/*
 * Checks that a task begun by one member leaves nothing behind for another who signs in while it
 * is still running. The HTTP adapter is wrapped so that a chosen request is answered only after
 * the member has changed. Each round signs Greta in, starts one task, lets Pavel take over at that
 * request, and then compares the phone, the later requests, the query cache and Pavel's record
 * with what they should be. Rounds move the change one request further until the task has no more.
 * They share module variables and the mocked company, so they run strictly in turn.
 */
import { act, cleanupAsync } from '@testing-library/react-native';
import { type AxiosAdapter, AxiosError } from 'axios';
import { useEffect } from 'react';

import { reloadPointsBalance } from '@/auth/member/reloadPointsBalance';
import { parseMemberProfile } from '@/auth/member/memberProfile';
import { logout } from '@/auth/session/session';
import { useCredentials } from '@/auth/useCredentials';
import { useConfirmReservation } from '@/booking/confirming/useConfirmReservation';
import { chooseRoom } from '@/booking/confirming/testing/chooseRoom';
import { useSetMemberPreferences } from '@/booking/criteria/useSetMemberPreferences';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { buildSavePayload } from '@/screens/member/Profile/form/buildSavePayload';
import { toProfileForm } from '@/screens/member/Profile/form/profileForm';
import { useProfileSaveOrchestrator } from '@/screens/member/Profile/saving/useProfileSaveOrchestrator';
import { toRequestForm } from '@/screens/member/DeleteAccount/request/requestForm';
import { useSendRequest } from '@/screens/member/DeleteAccount/request/useSendRequest';
import { useLanguagePreference } from '@/screens/member/Preferences/language/useLanguagePreference';
import { useSetFilterCriteria } from '@/screens/member/Preferences/roomType/useSetFilterCriteria';
import { useRegisterMemberPromotion } from '@/screens/offers/OfferDetail/useRegisterMemberPromotion';
import { useModifyReservation } from '@/screens/stays/ReviewChanges/request/useModifyReservation';
import { buildCancelReservationParamsFromReservation } from '@/screens/stays/shared/cancel/cancelRequests';
import { useCancelReservation } from '@/screens/stays/shared/cancel/useCancelReservation';
import { apiClient } from '@/services/http/registry';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileResult } from '@/services/member/types';
import type { Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../jest/connectToCompany';
import { findStayToCome } from '../../jest/findStayToCome';
import { renderScreen } from '../../jest/renderScreen';
import { signInAs } from '../../jest/signInAs';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
// A fixed token stands in for the real one, so saving a profile can go on to the step with the
// code.
jest.mock('@/auth/phoneVerification/useFetchMFAToken', () => ({
  useFetchMFAToken: () => ({ fetchMFAToken: async () => 'mfa-token' }),
}));

const company = connectToCompany();
const http = apiClient.getHttpInstance();
/**
 * Held so that the wrapper can pass requests on and put this adapter back when a round ends.
 */
const ask = http.defaults.adapter as AxiosAdapter;
const sleep = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

const readNumber = () => store.getState().auth.user?.membership_number ?? '';
const readRecord = async () =>
  Promise.all([
    loyaltyService.getMemberProfile({}),
    loyaltyService.getMemberPreferences(readNumber()),
    loyaltyService.getMemberPromotions(),
    loyaltyService.getMemberReservations(),
  ]);
/** What the phone knows, and shows, of whoever is signed in. */
const readPhone = () => {
  // Turned into text, so that a snapshot doesn't change with what comes later and two can be
  // compared with ===. Alerts are part of it: one shown to the next member counts as a trace.
  const { loyalty, booking, toast, app } = store.getState();
  return JSON.stringify([loyalty, booking, toast, app.language, jest.mocked(showAlert).mock.calls]);
};

const names = [
  'a new address and telephone number',
  'another language',
  'wishes for a room',
  'a heart',
  'a search',
  'a registration',
  'a look at the balance',
  'a request to delete the account',
  'a booking',
  'a change of a stay',
  'a cancellation',
] as const;

/**
 * Both are set anew in each round, before the tasks are drawn, because the hooks take the stay
 * while rendering.
 */
let greta: MemberProfileResult;
let stay: Reservation;
/**
 * Serves as success and failure callback alike, so either one firing is noticed.
 */
const onBooked = jest.fn();

/**
 * The record type demands a task for each of the names, so a new name without one doesn't compile.
 */
function useTasks(): Record<(typeof names)[number], () => Promise<unknown>> {
  const { t } = useLocale();
  const { user } = useCredentials();
  const profile = useProfileSaveOrchestrator({ user, t });
  const { changeLanguage } = useLanguagePreference({});
  const { setFilterCriteria } = useSetFilterCriteria();
  const { toggleFavorite } = usePropertyWishlist();
  const { setMemberPreferences } = useSetMemberPreferences();
  const { registerMemberPromotion } = useRegisterMemberPromotion();
  const deletion = useSendRequest(() => toRequestForm(parseMemberProfile(greta)), onBooked);
  const { confirmReservation } = useConfirmReservation({ onConfirmed: onBooked, onFailed: onBooked });
  const { modifyReservation } = useModifyReservation(stay, { onSuccess: onBooked, onError: onBooked });
  const { cancelReservation } = useCancelReservation(onBooked, onBooked);

  const saveProfile = async () => {
    // When the save will ask for the code isn't known here, so one is entered every 20 ms until
    // the save has ended.
    const typeCode = setInterval(() => profile.onOtpSubmit('123456'), 20);
    const filled = toProfileForm(parseMemberProfile(greta));
    const values = { ...filled, phoneNumber: '4075550199', city: 'Tampa' };
    // Builds on the profile that the save hands over, or on Greta's if it hands over none.
    await profile.executeSave((latest = parseMemberProfile(greta)) =>
      buildSavePayload({ values, filled, profile: latest, phoneToOptOut: '' }),
    );
    clearInterval(typeCode);
  };
  // The `async` wrappers give a promise even where the hook's function returns none, and turn a
  // throw into a rejection, which `findTraces` catches.
  return {
    'a new address and telephone number': saveProfile,
    'another language': () => changeLanguage('de-de'),
    'wishes for a room': () => setFilterCriteria({ smoking: true }),
    'a heart': () => toggleFavorite('87041'),
    'a search': () => setMemberPreferences({ Location: 'Lisbon' } as Parameters<typeof setMemberPreferences>[0]),
    'a registration': async () =>
      registerMemberPromotion({ memberIdentifier: readNumber(), promotionCode: 'WEEKENDER' }),
    'a look at the balance': reloadPointsBalance,
    'a request to delete the account': async () => deletion.send(),
    'a booking': async () => confirmReservation(),
    'a change of a stay': async () => modifyReservation(),
    'a cancellation': async () => cancelReservation(buildCancelReservationParamsFromReservation(stay, 'en-us')),
  };
}

/**
 * Hooks run only inside a component, so `Tasks` passes their functions out through this variable.
 */
let tasks: ReturnType<typeof useTasks>;
function Tasks() {
  const latest = useTasks();
  // Without a dependency list the effect runs after each render, so the functions belong to the
  // latest one.
  useEffect(() => {
    tasks = latest;
  });
  return null;
}

/** Lets somebody else sign in before the answer to one of the next requests. Tells whether there were so many. */
function changeMemberAt(place: number, isAnswerLost: boolean) {
  // Counts requests of the sign-in too, but these come after the chosen place and can't trigger a
  // second change.
  let count = 0;
  let lastAt = Date.now();
  let arrival: string | undefined;
  const later: unknown[] = [];
  http.defaults.adapter = async (config) => {
    count += 1;
    // Only requests made after the next member has arrived are kept. Those of the sign-in itself
    // are not, as `arrival` is still unset then.
    if (arrival) later.push([config.url, config.params, config.data]);
    // Settled before the wait, since other requests raise the count meanwhile.
    const isPlace = count === place;
    // The company deals with the request while Greta is still signed in; only its answer is late.
    // With place 2, the first request passes as usual, the second is answered, Pavel signs in, and
    // then the task gets that answer.
    const answer = await ask(config);
    if (isPlace) {
      await act(async () => logout());
      await signInAs(company, 'pavel@guests.example');
      arrival = readPhone();
    }
    lastAt = Date.now();
    // The company has already acted on the request, yet the task sees a network error, as when a
    // connection drops on the way back.
    if (isPlace && isAnswerLost) throw new AxiosError('Network Error', 'ERR_NETWORK', config);
    return answer;
  };
  return async (task: Promise<unknown>) => {
    const rest = { isDue: true };
    void task.finally(() => (rest.isDue = false));
    // The end of the task isn't enough, as it may have set off reloads. The round ends once no
    // answer has come for 100 ms as well.
    while (rest.isDue || Date.now() - lastAt < 100) await act(() => sleep(20)); // oxlint-disable-line no-await-in-loop
    http.defaults.adapter = ask;
    // Undefined means that the task made fewer requests than `place`, so nobody else signed in.
    return arrival === undefined ? undefined : { arrival, later: JSON.stringify(later) };
  };
}

let pavel: unknown;

// Pavel's record is read before any task has run, and serves as the measure for all rounds.
beforeAll(async () => {
  for (const level of ['error', 'info', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  await signInAs(company, 'pavel@guests.example');
  pavel = await readRecord();
  await logout();
});

/** What of a task has reached the next member. Nothing is told of one that ended before they came. */
async function findTraces(name: (typeof names)[number], place: number, isAnswerLost: boolean) {
  // Undoes what the round before changed at the company, which would otherwise show in the
  // records.
  await company.request('/mock/reset', { method: 'POST' });
  store.dispatch(setLanguage('en-us'));
  await signInAs(company, 'greta@guests.example');
  greta = await loyaltyService.getMemberProfile({});
  stay = await findStayToCome();
  // Only these two read a chosen room; the other tasks start without one.
  if (name === 'a booking' || name === 'a change of a stay') await chooseRoom(company);
  await renderScreen(Tasks, Screens.Profile, undefined);
  // Cleared after drawing and before the task, so that just the alerts and callbacks of the task
  // count.
  jest.mocked(showAlert).mockClear();
  onBooked.mockClear();

  const finish = changeMemberAt(place, isAnswerLost);
  let task: Promise<unknown> = Promise.resolve();
  // Starts the task without waiting for its end, which `finish` does; the adapter has to be in
  // place by now.
  await act(async () => {
    task = tasks[name]().catch(() => undefined); // sheets say what failed, to who is there
  });
  const change = await finish(task);
  const answers = JSON.stringify(queryClient.getQueryCache().getAll());
  // Compared before the language is set back, since that is part of the snapshot.
  const isPhoneAsBefore = readPhone() === change?.arrival && onBooked.mock.calls.length === 0;
  store.dispatch(setLanguage('en-us')); // the phone keeps one that was chosen before
  const traces = change && {
    isPhoneAsBefore,
    hasAskedForOther: [greta.accountNumber, stay.confirmationNumber].some((id) => change.later.includes(String(id))),
    hasAnswersForOther: answers.includes(String(greta.accountNumber)),
    record: await readRecord(),
  };
  // The tree goes first, then the session and the cache, so the next round begins with nothing
  // mounted and no answers held.
  await cleanupAsync();
  await logout();
  queryClient.clear();
  return traces;
}

// Makes two tests of each name, one where the late answer arrives and one where it is lost: 22 in
// all.
test.each(names.flatMap((name) => [[name, 'comes'] as const, [name, 'is lost'] as const]))(
  '%s ends with its member, whichever answer %s after the next one has signed in',
  async (name, fate) => {
    const clean = { isPhoneAsBefore: true, hasAskedForOther: false, hasAnswersForOther: false, record: pavel };
    let place = 1;
    // A task with three requests is compared at places 1, 2 and 3; at 4 nobody has come in
    // between, and the loop ends.
    for (;;) {
      const traces = await findTraces(name, place, fate === 'is lost'); // oxlint-disable-line no-await-in-loop
      if (!traces) break;
      expect(traces).toEqual(clean);
      place += 1;
    }
    // Still 1 if the task sent no request at all, in which case nothing would have been compared.
    expect(place).toBeGreaterThan(1);
  },
);
