/*
 * Plays out changes whose answers get lost, fail or come late, and checks what the guest reads as
 * well as what the company ends up with. A story is a list of steps run in order against the mock
 * server: presses on the real screen, troubles on its paths, and events elsewhere such as a
 * cancellation. Each press adds a text to a shared list, which is compared with the expected one
 * at the end. The stay, its rates and the numbers of the other stays are read afresh before each
 * test, because the steps and findStay rely on them.
 */
import { act, cleanupAsync, fireEvent, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import { behindChoice } from '@/booking/choice/behindChoice';
import { extendStay } from '@/booking/stays/testing/extendStay';
import { Screens } from '@/navigation/screens';
import type { RoomRate } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import type { MemberReservationsBody, Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import * as booking from '@/store/slices/bookingSlice';
import { setEnvironment } from '@/store/slices/appSlice';
import { clearToast } from '@/store/slices/toastSlice';
import { store } from '@/store/store';
import type { SelectedRoom } from '@/store/types/selection';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { endTrouble, makeTrouble } from '../../../../jest/makeTrouble';
import { offerStay } from '../../../../jest/offerStay';
import { renderScreen } from '../../../../jest/renderScreen';
import { ask, getRates, signIn } from '../../../../mock-server/testing/guests';
import type { Trouble } from '../../../../mock-server/trouble';
import { buildCurrentStay } from '../ModifyStay/buildCurrentStay';
import { buildCancelReservationParamsFromReservation } from '../shared/cancel/cancelRequests';
import { ReviewChangesScreen } from './ReviewChangesScreen';

const company = connectToCompany();
/**
 * A spy without a replacement: requests still reach the mock server, and their arguments are kept
 * for the step that sends the first one again.
 */
const modify = jest.spyOn(bookingService, 'modifyReservation');
const changing = '/TQRServices/services/booking/modifyReservation';
const lookingUp = '/TQRServices/services/booking/retrieveReservation';

let token = '';
let stay: Reservation;
let rates: RoomRate[] = [];
let others: string[] = [];
let read: string[] = [];

/** The stays that stand, as the company knows them. */
async function listStays(): Promise<Reservation[]> {
  const path = '/ZORServices/loyalty/V4/member/reservations';
  const { body } = await ask<{ body: MemberReservationsBody }>(company, path, {}, token);
  // No list of future stays counts as an empty one, so findStay then gives undefined.
  return body.reservations.future ?? [];
}

/** Wherever it stands by now: under its old number or a new one. */
const findStay = async () => (await listStays()).find(({ confirmationNumber }) => !others.includes(confirmationNumber));

/** These rates can be changed and canceled again. */
function choose(plan: string) {
  const { propertyCode: hotelCode, brandId: brand, checkInDate, checkOutDate } = stay.rooms;
  // The cast assumes that the hotel offers the plan; for a plan it lacks, the next use of rate
  // would throw.
  const rate = rates.find(({ ratePlanCode }) => ratePlanCode === plan) as RoomRate;
  store.dispatch(booking.setSelectedProperty({ hotelCode, brand, hotelName: 'Zandoro Pier' }));
  store.dispatch(booking.setStartDate(checkInDate));
  store.dispatch(booking.setEndDate(checkOutDate));
  store.dispatch(booking.setAdults(2));
  store.dispatch(booking.setRoomCount(1));
  const details = { roomName: null, currencyCode: 'EUR', language: 'en-us' };
  // The translation function returns its key, as no translated text matters here.
  const currentStay = buildCurrentStay({ reservation: stay, ...details }, (key) => key);
  const room = { roomTypeCode: rate.roomTypeCode, roomName: 'Queen' } as SelectedRoom;
  store.dispatch(booking.setSelectedRoomAndRate({ room, rate, stay: offerStay(), currentStay }));
}

const texts = {
  updated: 'Reservation Updated!',
  canceled: 'Your reservation has been canceled.',
  'may have changed': /your stay may have changed/,
  failed: "We couldn't complete this change. Please try again.",
};

const ReviewedChange = behindChoice(ReviewChangesScreen);

/**
 * The route keeps the number read before the test. After a change the stay may stand under another
 * one, and the open screen has to deal with that.
 */
const open = () =>
  renderScreen(
    ReviewedChange,
    Screens.ReviewChanges,
    { propertyName: 'Zandoro Pier', confirmationNumber: stay.confirmationNumber },
    [Screens.Tabs, Screens.UpcomingStayDetails, Screens.Rooms, Screens.Confirmation],
  );

function readTexts(): string[] {
  const message = store.getState().toast.toast?.message ?? '';
  // A text counts whether it is on the screen or in the toast. The strings work as patterns for
  // the toast, so part of its message is enough.
  const isRead = ([, text]: [string, string | RegExp]) => screen.queryByText(text) || message.match(text);
  // Gives the keys, in the order of texts. Should two show at once, change would note 'updated and
  // canceled', which matches no expectation, so a contradictory text fails the story.
  return Object.entries(texts)
    .filter(isRead)
    .map(([name]) => name);
}

/** Notes what the guest reads once the change is sent. */
async function change(plan: string) {
  // Chosen anew before each press, since a story may switch between the two rates. The dates are
  // those of the stay as it was first read.
  act(() => choose(plan));
  // Otherwise the message of the press before would pass for the answer to this one.
  act(() => void store.dispatch(clearToast()));
  fireEvent.press(screen.getByRole('button', { name: 'Complete Reservation' }));
  await waitFor(() => expect(readTexts()).not.toEqual([]));
  // Lets running queries finish, so that the next step doesn't change the server in the middle of
  // a look-up.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  read.push(readTexts().join(' and '));
}

/**
 * Returns a function, so the trouble begins when its step is reached and not when the table of
 * steps is built.
 */
const meet = (trouble: Omit<Trouble, 'path'>) => () => makeTrouble(company, { path: changing, ...trouble });

const steps = {
  change: () => change('RROD'),
  'other change': () => change('SZR1'),
  'answer lost': meet({ kind: 'lost', times: 1 }),
  'answers lost': meet({ kind: 'lost' }),
  'gateway down': meet({ kind: 'httpError', status: 504 }),
  'gateway busy': meet({ kind: 'httpError' }),
  'end of trouble': () => endTrouble(company),
  'no look-up': () => makeTrouble(company, { path: lookingUp, kind: 'httpError' }),
  'canceled elsewhere': async () => {
    // Looked up at this moment, because an earlier change may have given the stay a new number.
    const standing = await findStay();
    await bookingService.cancelReservation(buildCancelReservationParamsFromReservation(standing!, 'en-us'));
  },
  'first one arrives late': async () => {
    // Sends the arguments of the first change again, past the screen, as if that request had only
    // now got through.
    const [first] = modify.mock.calls;
    await bookingService.modifyReservation(...first!);
  },
  'longer elsewhere': async () => {
    // Set first, so that extending the stay doesn't bring a new number of its own and blur what
    // the lost change did.
    await company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber: 'kept' }) });
    await extendStay(company, (await findStay())!);
  },
} satisfies Record<string, () => unknown>;

beforeEach(async () => {
  for (const level of ['error', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  await company.request('/mock/reset', { method: 'POST' });
  ({ token } = await signIn(company, 'greta@guests.example'));
  const stays = await listStays();
  stay = stays[0]!;
  // What is not among these is the stay under test, whatever number it has by then. That is how
  // findStay can follow it through a change of number.
  others = stays.slice(1).map(({ confirmationNumber }) => confirmationNumber);
  const { propertyCode, checkInDate, checkOutDate } = stay.rooms;
  // Puts the year last for the rates request: 2026-06-02 becomes 06-02-2026.
  const [from = '', to = ''] = [checkInDate, checkOutDate].map((day) => `${day.slice(5)}-${day.slice(0, 4)}`);
  rates = await getRates(company, propertyCode, from, to);
  store.dispatch(setEnvironment('local')); // the samples' numbers come again, and none was canceled yet
  // The step that repeats the first change reads the first recorded call, which must belong to the
  // current test.
  modify.mockClear();
  read = [];
});
afterEach(async () => {
  // The screen goes first, so that it doesn't react to the logout or to the emptied cache.
  await cleanupAsync();
  await endTrouble(company);
  await logout();
  queryClient.clear();
});

type Step = keyof typeof steps;

/**
 * With the look-up failing as well, the press can't settle what became of the change and ends in
 * 'may have changed'. The trouble then ends, and the next press has to find out.
 */
const lost: Step[] = ['answers lost', 'no look-up', 'change', 'end of trouble'];
const neverArrived: Step[] = ['gateway down', 'no look-up', 'change', 'end of trouble'];
/**
 * Both changes are left open here, so a new number found later could come from either of them.
 */
const bothLate: Step[] = ['gateway down', 'change', 'other change', 'end of trouble'];
/**
 * The plain HTTP error reads as 'failed', whereas the 504 above leaves the outcome open and reads
 * as 'may have changed'.
 */
const turnedAway: Step[] = ['gateway busy', 'change'];
/**
 * Must be keys of texts, as those are what readTexts gives back.
 */
const [may, updated, canceled, failed] = ['may have changed', 'updated', 'canceled', 'failed'];
const all = ['kept', 'canceled', 'unknown'];
/**
 * For stories that go differently when the old number is kept. After a lost change, the other
 * change is 'updated' at once under a kept number, but reads 'may have changed' once more when the
 * number has ended.
 */
const ended = ['canceled', 'unknown'];

/**
 * What may become of the old number, what happens, what the guest reads after each press, and the rate under which the stay
 * stands then.
 */
const stories: [string[], Step[], string[], string | undefined][] = [
  [all, ['change'], [updated], 'RROD'],
  [all, ['answer lost', 'change'], [updated], 'RROD'],
  [all, [...lost, 'change'], [may, updated], 'RROD'],
  [all, [...neverArrived, 'change'], [may, updated], 'RROD'],
  [all, [...lost, 'canceled elsewhere', 'change'], [may, canceled], undefined],
  [all, [...neverArrived, 'canceled elsewhere', 'change'], [may, canceled], undefined],
  [ended, [...lost, 'longer elsewhere', 'change', 'other change'], [may, may, may], 'RROD'],
  [ended, [...lost, 'other change', 'change'], [may, may, updated], 'RROD'],
  [['kept'], [...lost, 'other change'], [may, updated], 'SZR1'],
  [all, [...neverArrived, 'other change'], [may, updated], 'SZR1'],
  [ended, [...neverArrived, 'canceled elsewhere', 'other change', 'change'], [may, may, canceled], undefined],
  // Either may have brought a new number.
  [all, [...bothLate, 'first one arrives late', 'change'], [may, may, updated], 'RROD'],
  [all, [...bothLate, 'canceled elsewhere', 'change', 'other change'], [may, may, may, canceled], undefined],
  // What was only turned away hides no cancellation.
  [all, [...turnedAway, 'canceled elsewhere', 'change', 'other change'], [failed, canceled, canceled], undefined],
  [all, [...turnedAway, 'canceled elsewhere', 'end of trouble', 'other change'], [failed, canceled], undefined],
  [all, ['gateway busy', 'canceled elsewhere', 'change'], [canceled], undefined],
];
// Each story runs once per fate of the old number: one marked with all three becomes three tests,
// the one marked 'kept' a single test.
test.each(stories.flatMap(([numbers, ...story]) => numbers.map((oldNumber) => [oldNumber, ...story] as const)))(
  'the old number is %s: %j',
  async (oldNumber, events, expected, rate) => {
    // Set before the screen opens, so that it holds for the first change already.
    await company.request('/mock/changes', { method: 'POST', body: JSON.stringify({ oldNumber }) });
    choose('RROD');
    await open();
    for (const event of events) {
      // oxlint-disable-next-line no-await-in-loop
      await steps[event]();
    }
    expect(read).toEqual(expected);
    // Asks the company and not the app, so a wrong text can't hide a wrong stay. After a
    // cancellation findStay gives undefined, and so does the rate.
    expect((await findStay())?.rooms.ratePlan).toBe(rate);
  },
);

test('a stay that can’t be looked up, as the list lacks its guest’s name, isn’t taken for one with a new number', async () => {
  // Changes the object read for this test only; the next test reads its own.
  stay.rooms.firstName = '';
  choose('RROD');
  await open();
  await makeTrouble(company, { path: changing, kind: 'httpError' });
  await change('RROD');
  // The failure is reported plainly, and the missing look-up is not taken as a sign that the stay
  // has moved to a new number.
  expect(read).toEqual(['failed']);
});
