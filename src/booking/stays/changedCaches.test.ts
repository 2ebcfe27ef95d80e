/*
 * Runs the optimistic updates for cancelled and changed stays and checks what the member's list
 * and the looked-up stay hold afterwards. `keep` stores lists under the key of member 7001,
 * `cancel` and `change` run the code with fixed requests and answers, and `getLists` reads the
 * outcome. A cancellation writes to the cache itself, whereas the merge of a change returns a
 * response that the tests read directly. The client is shared, so it is emptied after each test.
 */
import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import type {
  CancelReservationRequest,
  CancelReservationResponse,
  MemberReservationsResponse,
  ModifyReservationRequest,
  ModifyReservationResponse,
  ReservationLists,
  RetrieveReservationResponse,
} from '@/services/reservations/types';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';

import { applyOptimisticCancellation, buildOptimisticCancelledRetrieveReservation } from './cancelledStay';
import {
  buildOptimisticModifiedReservation,
  buildOptimisticModifiedRetrieveReservation,
  mergeOptimisticModifiedReservation,
} from './changedStay';
import { patchRetrieveReservationCache } from './patchRetrieveReservationCache';
import { makeReservation } from './testing/makeReservation';

// Months count from 0 here, so the clock stands at 10 June 2026, and a cancellation made now is
// dated `2026-06-10`.
jest.useFakeTimers({ now: new Date(2026, 5, 10) });
afterEach(() => queryClient.clear());

const { queryKey } = getMemberReservationsQuery('7001');
const keep = (reservations: ReservationLists) =>
  queryClient.setQueryData(queryKey, {
    success: true,
    statusCode: 200,
    body: { zonRewardsNumber: '7001', channel: 'responsive', property: {}, reservations },
  });
/**
 * The default is evaluated at each call, so `getLists()` reads the cache as it is at that moment.
 * A body may lack lists, hence the `in` check.
 */
const getLists = (answer: MemberReservationsResponse | undefined = queryClient.getQueryData(queryKey)) =>
  answer && 'reservations' in answer.body ? answer.body.reservations : undefined;

/**
 * The number has blanks around it, yet must find the stay `1`: comparing it untrimmed would fail
 * the tests below.
 */
const cancelRequest = {
  confirmation: ' 1 ',
  checkinDate: '07/01/2026',
  firstName: 'Greta',
} as CancelReservationRequest;
const canceled: CancelReservationResponse = { status: 'OK', cancellation: 'C1' };
/**
 * The default member is the one in `queryKey`, so the result lands where `getLists` looks.
 */
const cancel = (answer = canceled, member = '7001') =>
  applyOptimisticCancellation(queryClient, cancelRequest, answer, member);

// Order counts when arrays are matched: the stay keeps its place in `all` but goes to the front of
// `cancelled`. Status and number are expected twice, on the stay and in its `rooms`.
test('a canceled stay leaves those to come and stands first among the canceled', () => {
  const [stay, other, old] = [makeReservation('1'), makeReservation('2'), makeReservation('3')];
  keep({ all: [stay, other, old], future: [stay, other], cancelled: [old] });
  cancel();
  const gone = { status: 'Cancelled', cancellationNumber: 'C1' };
  const expected = { ...stay, ...gone, cancellationDate: '2026-06-10', rooms: { ...stay.rooms, ...gone } };
  expect(getLists()).toMatchObject({ all: [expected, other, old], future: [other], cancelled: [expected, old] });
});

test('what the list knows of an earlier cancellation stays', () => {
  const earlier = { cancellationNumber: 'C0', cancellationDate: '2026-06-01' };
  keep({ all: [makeReservation('1', earlier)] });
  cancel({ ...canceled, cancellation: '' });
  expect(getLists()?.cancelled?.[0]).toMatchObject(earlier);
});

// A list made of this one stay isn't the whole list, so the entry must be marked invalid to be
// loaded when it is next used. Without a member there is no entry at all.
test('with no list loaded, the canceled stay is kept for a member until the list is asked for', () => {
  cancel(canceled, '');
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  cancel();
  expect(getLists()?.cancelled).toHaveLength(1);
  expect(queryClient.getQueryState(queryKey)?.isInvalidated).toBe(true);
});

const found = {
  status: 'OK',
  retrieve: {
    confirmation: '1',
    cancellation: '',
    cancellable: 'true',
    modifiable: 'true',
    rooms: [{ Description: 'King', TotalBeforeTax: '100' }, { Description: 'Queen' }],
    discreteRooms: [{ cancellable: 'true' }, { cancellable: 'true' }],
  },
} as unknown as RetrieveReservationResponse;

// The looked-up number has a blank at its end and must match all the same. Of the two rooms only
// the first is cancelled, and the other stay must remain the very same object.
test('only the looked-up stay with that number changes', () => {
  const [own, other] = [
    [QueryKeys.RETRIEVE_RESERVATION, '1'],
    [QueryKeys.RETRIEVE_RESERVATION, '2'],
  ] as const;
  const foreign = { status: 'OK', retrieve: { ...found.retrieve, confirmation: '2' } };
  queryClient.setQueryData(own, found);
  queryClient.setQueryData(other, foreign);
  patchRetrieveReservationCache(queryClient, '1 ', (cached) =>
    buildOptimisticCancelledRetrieveReservation(cached, cancelRequest, canceled),
  );
  expect(queryClient.getQueryData(own)).toMatchObject({
    retrieve: {
      cancellation: 'C1',
      cancellable: 'N',
      modifiable: 'true',
      discreteRooms: [{ cancellable: 'N', cancelConfirmNumber: 'C1' }, { cancellable: 'true' }],
    },
  });
  expect(queryClient.getQueryData(other)).toBe(foreign);
});

const modifyRequest: ModifyReservationRequest = {
  confirmation: '1',
  checkInDate: '07/01/2026',
  checkOutDate: '07/03/2026',
  noOfAdults: 2,
  roomTypeCode: 'NK1',
};
/**
 * The answer gives number 9 to a stay that was asked for as 1, so the old entry has to be found by
 * its old number.
 */
const modified: ModifyReservationResponse = { modify: { confirmation: '9', amountAfterTax: '224.00', nAdults: '2' } };
const hotel = { hotelCode: '06929', brand: 'TV', hotelName: 'Zandoro Pier', checkInTime: '1500' };
/**
 * Each call builds a new record with the current time in it. Two results are equal only because
 * the clock stands still.
 */
const change = () =>
  buildOptimisticModifiedReservation(modifyRequest, modified, hotel, undefined, {
    roomRate: '100',
    roomRevenue: '200',
  });

test('a changed stay takes the place of the old one, with the same dates too', () => {
  const { reservation, property, propertyKey } = change();
  expect(propertyKey).toBe('TV06929');
  expect(property).toMatchObject({ propertyName: 'Zandoro Pier', checkInTime: '15:00:00', currency: { code: 'USD' } });
  expect(reservation).toMatchObject({
    confirmationNumber: '9',
    modifiable: 'false',
    rooms: { checkInDate: '2026-07-01', noOfAdults: '2', noOfRooms: '1', roomType: 'NK1', roomRevenue: '200' },
  });

  const other = makeReservation('2');
  const merge = (lists: ReservationLists) => {
    keep(lists);
    return getLists(
      mergeOptimisticModifiedReservation(queryClient.getQueryData(queryKey), { confirmationNumber: '1' }, change()),
    );
  };
  const stay = makeReservation('1');
  expect(merge({ all: [stay, other], future: [stay, other] })).toMatchObject({
    all: [other, reservation],
    future: [other, reservation],
    current: [],
  });
  // A stay that was in `current` is replaced there, and `future` is left as it was.
  expect(merge({ all: [stay], current: [stay], future: [other] })).toMatchObject({
    all: [reservation],
    current: [reservation],
    future: [other],
  });
});

test('a change is kept for a member whose stays were never loaded', () => {
  expect(
    getLists(mergeOptimisticModifiedReservation(undefined, { confirmationNumber: '1' }, change()))?.future,
  ).toHaveLength(1);
});

test('a looked-up stay tells the new price and what else the answer says', () => {
  // The count `'2'` becomes the number 2, and dates keep the form of the request, unlike those in
  // the member's list. The answer says nothing of `cancellable`, so the old value remains.
  expect(buildOptimisticModifiedRetrieveReservation(found, modifyRequest, modified).retrieve).toMatchObject({
    confirmation: '9',
    cancellable: 'true',
    rooms: [
      { Description: 'King', TotalAfterTax: '224.00', nAdults: 2, CheckInDate: '07/01/2026' },
      { Description: 'Queen' },
    ],
    discreteRooms: [{ room: { TotalAfterTax: '224.00' } }, {}],
  });
});
