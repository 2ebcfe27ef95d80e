/*
 * Runs `useUpcomingStays` and `useRefreshReservationsOnFocus` together on a small screen and
 * checks when the member's stays are requested, how they are sorted and what happens when they
 * don't come. `Stays` shows the confirmation numbers as text and hands the hook's latest result to
 * the tests through `stays`. A test first sets the answer with `answerWith`, then signs in, then
 * calls `open`, because opening the screen already sends the request. Store, session and clock are
 * shared, so they are put back after each test.
 */
import { act, cleanupAsync, screen, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';

import { logout } from '@/auth/session/session';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { loyaltyService } from '@/services/loyaltyService';
import { queryClient } from '@/store/queryClient';
import { getToday } from '@/store/slices/bookingDates';
import { type OpenChange, type OpenOrder, setOpenChanges, setOpenOrders } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../jest/connectToCompany';
import { renderScreen } from '../../../jest/renderScreen';
import { signInAs } from '../../../jest/signInAs';
import { stopClock } from '../../../jest/stopClock';
import { AnswerLostError, failWithoutAnswer, mayStaysChange } from './answerLost';
import { makeReservation } from './testing/makeReservation';
import {
  RESERVATIONS_FOCUS_REFRESH_MIN_AGE_MS,
  useRefreshReservationsOnFocus,
  WATCH_INTERVAL_MS,
} from './useRefreshReservationsOnFocus';
import { useUpcomingStays } from './useUpcomingStays';

/** The app comes to the foreground, where clocks are read anew. */
let mockWakeUp = () => {};
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with `mock`. The callback of the latest subscriber is kept, so that a test can wake
// the app by calling `mockWakeUp`.
jest.mock('@/platform/appState/appState', () => ({
  getAppState: () => 'active',
  subscribeToAppState: (onChange: () => void) => {
    mockWakeUp = onChange;
    return () => {};
  },
}));

const company = connectToCompany();
const getReservations = jest.spyOn(loyaltyService, 'getMemberReservations');

let stays: ReturnType<typeof useUpcomingStays>;
function Stays() {
  useRefreshReservationsOnFocus();
  const current = useUpcomingStays();
  // The result is handed over in an effect, so the tests see what React has committed and not a
  // render it may have dropped.
  useEffect(() => {
    stays = current;
  }, [current]);
  return <Text>{current.upcomingStays.map(({ stayInfo }) => stayInfo.confirmationNumber).join(' ')}</Text>;
}
const open = async () => {
  await renderScreen(Stays, Screens.MyActivity, undefined, [Screens.EarnPoints]);
  // Waits until no query is running. That holds at once if none was started, so guests can use
  // `open` too.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
};

/**
 * The stays are put in both `all` and `future`, and the answer holds for every later request until
 * it is set again.
 */
const answerWith = (...future: ReturnType<typeof makeReservation>[]) =>
  getReservations.mockResolvedValue({
    success: true,
    statusCode: 200,
    body: { zonRewardsNumber: '', channel: '', property: {}, reservations: { all: future, future } },
  });

afterEach(async () => {
  // The screen goes first, so that emptying the store and logging out can't make it render or ask
  // again.
  await cleanupAsync();
  // Spying on a method that is already spied on returns the existing spy, so this brings back the
  // real clock whether or not a test replaced it.
  jest.spyOn(Date, 'now').mockRestore();
  // This also clears the recorded calls, so each test counts its requests from 0.
  getReservations.mockReset();
  store.dispatch(setOpenOrders([]));
  store.dispatch(setOpenChanges([]));
  await logout();
});

/**
 * Setting the orders replaces the whole list, so a second call leaves only the later date.
 */
const leaveOrder = (sentOn: string) => void store.dispatch(setOpenOrders([{ sentOn } as OpenOrder]));
const leaveChange = (sentOn: string) => void store.dispatch(setOpenChanges([{ sentOn, isLost: true } as OpenChange]));

test.each([
  ['an order', leaveOrder],
  ['a change', leaveChange],
])('nobody waits any longer for %s of last week', (_name, leave) => {
  leave(getToday());
  expect(mayStaysChange()).toBe(true);
  leave('2026-04-27');
  expect(mayStaysChange()).toBe(false);
});

test('a guest who isn’t signed in has no stays, and nobody is asked', async () => {
  await open();
  expect(stays).toMatchObject({ upcomingStays: [], isLoading: false, hasFailed: false });
  expect(getReservations).not.toHaveBeenCalled();
});

const at = (number: string, propertyCode: string, itineraryNumber: string, checkInDate = '2026-07-01') =>
  makeReservation(number, { itineraryNumber, rooms: { propertyCode, checkInDate } });

// The numbers give the expected places. Number 1 arrives a day earlier and leads despite hotel 9.
// Hotel 045 comes before 123, its booking 2 before 3, and within booking 2 the confirmation number
// decides between 2 and 3.
test('stays stand by arrival, hotel, booking and room', async () => {
  answerWith(
    at('5', '123', '1'),
    at('4', '045', '3'),
    at('3', '045', '2'),
    at('2', '045', '2'),
    at('1', '9', '9', '2026-06-30'),
  );
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText('1 2 3 4 5');
  expect(stays.upcomingStays[0]?.propertyCardData).toMatchObject({ hotelCode: '9', hotelName: 'Property', city: '' });
});

test('stays without numbers stand in the list too', async () => {
  const [unnumbered, other] = [at('2', '045', ''), at('1', '045', '')];
  // The fields are removed and not just emptied, since sorting must also cope with undefined.
  for (const name of ['confirmationNumber', 'itineraryNumber']) Reflect.deleteProperty(unnumbered, name);
  Reflect.deleteProperty(other, 'itineraryNumber');
  answerWith(other, unnumbered);
  await signInAs(company, 'greta@guests.example');
  await open();
  await waitFor(() => expect(stays.upcomingStays).toHaveLength(2));
});

const empty = { success: 'true', data: [] };

// A failure can be a rejected request, or an answer with status 200 that says so outside or only
// in its body. In each case the screen must be told, as an empty list would claim that there are
// no stays.
test.each<[string, unknown]>([
  ['no network', undefined],
  ['a refusal', { success: false, statusCode: 200, body: empty }],
  ['a refusal inside', { success: true, statusCode: 200, body: { ...empty, success: 'false' } }],
  ['an error inside', { success: true, statusCode: 200, body: { Status: 'Error', ErrorCode: '0500' } }],
])('stays that don’t come (%s) are no empty list, and can be asked for again', async (_name, answer) => {
  if (answer) getReservations.mockResolvedValue(answer as never);
  else getReservations.mockRejectedValue(new Error('No network'));
  await signInAs(company, 'greta@guests.example');
  await open();
  await waitFor(() => expect(stays).toMatchObject({ hasFailed: true, isLoading: false }));
  answerWith(makeReservation('1'));
  await act(async () => stays.retry());
  await screen.findByText('1');
  expect(stays.hasFailed).toBe(false);
});

const leaveAndReturn = async () => {
  await act(async () => rootNavigationRef.navigate(Screens.EarnPoints));
  await act(async () => rootNavigationRef.goBack());
};

test('whoever comes back after a minute sees the stays anew', async () => {
  answerWith(makeReservation('1'));
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText('1');
  await leaveAndReturn();
  expect(getReservations).toHaveBeenCalledTimes(1);
  // The stays were loaded shortly before this moment, so adding the minimum age takes them to the
  // limit or just past it. From here on the clock stands still.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + RESERVATIONS_FOCUS_REFRESH_MIN_AGE_MS);
  await leaveAndReturn();
  expect(getReservations).toHaveBeenCalledTimes(2);
});

test('at midnight the stays that are in view are loaded anew: one may be over', async () => {
  stopClock('2026-06-30T23:59:30');
  answerWith(makeReservation('1'));
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText('1');
  const before = getReservations.mock.calls.length;
  // Only 40 seconds have passed since 23:59:30, but the day is another one. The screen notices
  // when the app wakes up.
  jest.setSystemTime(new Date('2026-07-01T00:00:10'));
  answerWith(makeReservation('2'));
  await act(async () => mockWakeUp());
  await screen.findByText('2');
  expect(getReservations).toHaveBeenCalledTimes(before + 1);
  jest.useRealTimers();
});

test.each([
  ['the app ended before the answer', () => leaveOrder(getToday())],
  ['it ended while a stay was changed', () => leaveChange(getToday())],
  ['no answer came', () => expect(() => failWithoutAnswer('502')).toThrow(AnswerLostError)],
])('when %s, the stays in view are asked for until the company has had its time', async (_name, loseAnswer) => {
  // The spy must be in place before the screen opens, or the interval would start unrecorded. Its
  // callback is then found by its delay and called by hand, which spares the test the real wait.
  const watch = jest.spyOn(globalThis, 'setInterval');
  answerWith(makeReservation('1'));
  await signInAs(company, 'greta@guests.example');
  await open();
  await screen.findByText('1');
  const [look] = watch.mock.calls.find(([, delay]) => delay === WATCH_INTERVAL_MS) ?? [];
  const pass = async () => {
    await act(async () => look?.());
    // A failed request may be repeated before the query settles, so this waits longer than the
    // usual second.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 5000 });
  };
  // While no answer is missing, a tick of the interval asks for nothing: the one call is that of
  // opening the screen.
  await pass();
  expect(getReservations).toHaveBeenCalledTimes(1);

  loseAnswer();
  // A failed request must not end the watch. The next tick has to ask again and find the second
  // stay.
  getReservations.mockRejectedValue(new Error('The gateway is still busy'));
  await pass();
  answerWith(makeReservation('1'), makeReservation('2'));
  await pass();
  await screen.findByText('1 2');

  const before = getReservations.mock.calls.length;
  // Five minutes later the time for a late answer is over, so the same tick must no longer send a
  // request.
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60_000);
  await pass();
  expect(getReservations).toHaveBeenCalledTimes(before);
});
