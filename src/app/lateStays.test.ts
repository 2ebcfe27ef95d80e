/*
 * Checks that what a member did on the phone stays visible while the service's list of
 * reservations lags behind, and that the service's list stands alone again later. Book, change and
 * cancel write into the shared query cache; a mocked service then answers with an older or newer
 * list, and the merged result is read back from that cache. Stays are written as short texts, so
 * that a row of the table reads as before and after. The clock is fake and moved by hand. A list
 * has to be loaded before an action, which `beforeEach` sees to.
 */
import { useQuery } from '@tanstack/react-query';
import { act, renderHookAsync } from '@testing-library/react-native';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { logout } from '@/auth/session/session';
import { storeSession, makeTokens } from '@/auth/testing/tokens';
import { showBookedStay } from '@/booking/confirming/showBookedStay';
import { applyOptimisticCancellation } from '@/booking/stays/cancelledStay';
import { getUpcomingReservations, readMemberLists } from '@/booking/stays/reservationLists';
import { makeReservation } from '@/booking/stays/testing/makeReservation';
import { showChangedStay } from '@/screens/stays/ReviewChanges/request/showChangedStay';
import { loyaltyService } from '@/services/loyaltyService';
import type { CancelReservationRequest, ConfirmedRoom, Reservation } from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import type { BookingState } from '@/store/slices/bookingSlice';

import { Providers } from '../../jest/renderComponent';
import { useAskAgain } from './startup/useAskAgain';

const MINUTE_MS = 60_000;
/**
 * Months count from zero, so this is 10 June, and the stays in July still lie ahead.
 */
const begin = new Date(2026, 5, 10);
jest.useFakeTimers({ now: begin });

const memberNumber = '123456';
const list = getMemberReservationsQuery(memberNumber);
const ask = jest.spyOn(loyaltyService, 'getMemberReservations');

/** "A 5" is stay A from 5 July on, "A -" the same when it is canceled. */
function readStay(text: string): Reservation {
  // "A 5" gives number A and arrival 2026-07-05. The day has to be a single digit, as a zero is
  // written before it and `readShown` reads back only the last character.
  const [number = '', day = ''] = text.split(' ');
  if (day === '-') return makeReservation(number, { status: 'Cancelled', rooms: { status: 'Cancelled' } });
  return makeReservation(number, { rooms: { checkInDate: `2026-07-0${day}`, checkOutDate: '2026-07-20' } });
}

/** Those under way stand in a list of their own. */
function answerWith(stays: readonly string[], place: 'future' | 'current' = 'future') {
  const all = stays.map(readStay);
  // The first pass keeps the canceled stays, the second the others: "A 5", "B 8", "C -" become [C]
  // and [A, B].
  const [cancelled, standing] = [true, false].map((isGone) =>
    all.filter(({ status }) => (status === 'Cancelled') === isGone),
  );
  // `place` is the name of the list that holds the standing stays; the other of the two is then
  // absent from the answer.
  const body = { zonRewardsNumber: '', channel: '', property: {}, reservations: { all, cancelled, [place]: standing } };
  ask.mockResolvedValue({ success: true, statusCode: 200, body });
}

const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
/**
 * Without a stale time of zero, a list still fresh in the cache would be returned and the service
 * not asked.
 */
const load = () => queryClient.fetchQuery({ ...list, staleTime: 0 });

/** All that the member finds under Stays. */
function readShown(): string[] {
  const lists = readMemberLists(queryClient.getQueryData(list.queryKey));
  const standing = getUpcomingReservations(lists).map(
    (stay) => `${stay.confirmationNumber} ${stay.rooms.checkInDate.at(-1)}`,
  );
  // Sorted, so that the order within the lists doesn't matter. The texts in the table therefore
  // have to be in sorted order too.
  return [...standing, ...lists.cancelled.map(({ confirmationNumber }) => `${confirmationNumber} -`)].sort();
}

const selectedProperty = { hotelCode: '06929', brand: 'TV' };
const request = (day: number) => ({ checkInDate: `07/0${day}/2026`, checkOutDate: '07/20/2026' });
const choice = (day: number) =>
  ({ selectedProperty, startDate: `2026-07-0${day}`, endDate: '2026-07-20', roomCount: 1 }) as unknown as BookingState;

const describeRooms = (numbers: readonly string[]): ConfirmedRoom[] =>
  numbers.map((confirmation) => ({ confirmation, isCancellable: 'yes', isModifiable: 'yes' }));

/**
 * Several numbers are the rooms of one booking, with the same dates.
 */
const book = (day: number, ...numbers: string[]) => {
  const roomDetails = describeRooms(numbers);
  showBookedStay(queryClient, { request: request(day), response: { roomDetails }, booking: choice(day), memberNumber });
};
/**
 * The first number after the day is the stay's new one and falls back on the old; the rest are
 * added rooms. So ('A', 7) keeps A, ('A', 7, 'B') renames it to B, and ('A', 7, 'A', 'B') keeps A
 * and adds B.
 */
const change = (confirmation: string, day: number, ...[number = confirmation, ...added]: string[]) => {
  const roomDetails = describeRooms([number, ...added]);
  const sent = {
    request: { ...request(day), confirmation, noOfRooms: roomDetails.length },
    booking: choice(day),
    memberNumber,
  };
  // The old number goes with the request and the new one with the answer; they differ only when
  // the stay was renumbered.
  showChangedStay(queryClient, sent, { modify: { confirmation: number }, roomDetails });
};
const cancel = (confirmation: string) => {
  const sent = { confirmation } as CancelReservationRequest;
  applyOptimisticCancellation(queryClient, sent, { status: 'OK', cancellation: 'X' }, memberNumber);
};

// The table's test moves the clock on, so it is set back first. The session comes before the load,
// and the load puts A into the cache for the actions to work on.
beforeEach(async () => {
  jest.setSystemTime(begin);
  storeSession(makeTokens(memberNumber));
  answerWith(['A 5']);
  await load();
});
afterEach(logout);

const bookTwo = () => book(7, 'B', 'C');
const moveOn = () => change('A', 7);
const moveOnAndBack = () => [change('A', 7), change('A', 5)];
const moveTwice = () => [change('A', 7), change('A', 9)];
const renumber = () => change('A', 7, 'B');
const addRoom = () => change('A', 7, 'A', 'B');
const bookMoveCancel = () => [book(7, 'B'), change('B', 8, 'C'), cancel('C')];

/** What this phone has done, what the service then lists, and what its member finds. */
test.each<[string, () => unknown, string[], string[]]>([
  ['two rooms booked', bookTwo, ['A 5'], ['A 5', 'B 7', 'C 7']],
  ['two rooms booked', bookTwo, ['A 5', 'B 7'], ['A 5', 'B 7', 'C 7']],
  ['then moved or canceled elsewhere', bookTwo, ['A 5', 'B 8', 'C -'], ['A 5', 'B 8', 'C -']],
  ['moved', moveOn, ['A 5'], ['A 7']],
  ['moved', moveOn, [], ['A 7']],
  ['moved, then elsewhere', moveOn, ['A 8'], ['A 8']],
  ['moved, then canceled elsewhere', moveOn, ['A -'], ['A -']],
  ['moved and moved back', moveOnAndBack, ['A 5'], ['A 5']],
  ['moved and moved back', moveOnAndBack, ['A 7'], ['A 5']],
  ['moved twice', moveTwice, ['A 5'], ['A 9']],
  ['moved twice', moveTwice, ['A 7'], ['A 9']],
  ['moved twice', moveTwice, ['A 9'], ['A 9']],
  ['moved under a new number', renumber, ['A 5'], ['B 7']],
  ['moved under a new number', renumber, ['A 5', 'B 7'], ['B 7']],
  ['moved under a new number', renumber, ['A -'], ['A -', 'B 7']],
  ['moved under a new number', renumber, ['A -', 'B -'], ['A -', 'B -']],
  ['moved with a room more', addRoom, ['A 5'], ['A 7', 'B 7']],
  ['canceled', () => cancel('A'), ['A 5'], ['A -']],
  ['moved and canceled', () => [moveOn(), cancel('A')], ['A 5'], ['A -']],
  ['booked, moved and canceled', bookMoveCancel, ['A 5'], ['A 5', 'C -']],
  ['booked, moved and canceled', bookMoveCancel, ['A 5', 'B 7'], ['A 5', 'C -']],
  ['booked, moved and canceled', bookMoveCancel, ['A 5', 'C 8'], ['A 5', 'C -']],
])('%s (%#): the service lists %j', async (_name, go, listed, shown) => {
  go();
  // The same answer is loaded twice, with the standing stays first in one list and then in the
  // other. What the phone remembers has to outlast the first load and apply to both.
  for (const place of ['future', 'current'] as const) {
    answerWith(listed, place);
    await load();
    expect(readShown()).toEqual(shown);
  }
  // Five minutes after the action the phone's memory no longer counts, and even a list without the
  // change is shown as it came.
  jest.setSystemTime(begin.getTime() + 5 * MINUTE_MS);
  await load();
  expect(readShown()).toEqual(listed);
});

test('the service’s own record of a stay counts as soon as there is one', async () => {
  book(7, 'B');
  answerWith(['A 5', 'B 7']);
  await load();
  // Compares the whole record, not just number and day, so a leftover of the phone's own version
  // of B would show.
  expect(readMemberLists(queryClient.getQueryData(list.queryKey)).future.at(-1)).toEqual(readStay('B 7'));
});

test('a booked stay also stands in a list that comes only when the start asks again', async () => {
  const useStart = () => {
    useAskAgain();
    useQuery(list);
  };
  const { unmountAsync } = await renderHookAsync(useStart, { wrapper: Providers });
  book(7, 'B');
  jest.spyOn(console, 'error').mockImplementation();
  ask.mockRejectedValue(new Error('No network'));
  // Not awaited: the second try waits on the fake clock, which moves only in `pass`.
  void queryClient.refetchQueries(list);
  await pass(1.5); // both tries
  expect(queryClient.getQueryState(list.queryKey)?.status).toBe('error');
  // A now arrives on the 6th, which tells this answer from the list loaded before. Nothing here
  // asks for it; the mounted hook has to.
  answerWith(['A 6']);
  await pass(3);
  expect(readShown()).toEqual(['A 6', 'B 7']);
  await unmountAsync();
});

test('what was booked ends with a sign-out', async () => {
  book(7, 'B');
  await logout();
  // The same member signs in again, so B is missing because of the sign-out and not because the
  // number differs.
  storeSession(makeTokens(memberNumber));
  await load();
  expect(readShown()).toEqual(['A 5']);
});
