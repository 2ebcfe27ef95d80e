import type { RetrieveReservationResponse } from '@/services/reservations/types';

import { updateStay } from './answeredStay';
import { buildReservationFromRetrieveResponse } from './buildReservationFromRetrieveResponse';
import { buildStayInfo } from './buildStayInfo';
import {
  dedupeReservationsByConfirmation,
  getInStayReservations,
  getUpcomingReservations,
  isCancelledReservation,
} from './reservationLists';
import { isInStay, isRetrieveResponseInStay, isWithinStayDates } from './stayWindow';
import { makeReservation } from './testing/makeReservation';

const now = new Date(2026, 5, 10, 22, 15);
const stay = (checkInDate: string, checkOutDate: string) =>
  makeReservation('1', { rooms: { checkInDate, checkOutDate } });

test.each([
  ['2026-06-13', '2026-06-15', true],
  ['2026-06-14', '2026-06-16', false],
  ['2026-06-08', '2026-06-10', true],
  ['06/08/2026', '06/09/2026', false],
  ['2026-06-13 15:00:00', '2026-06-15 11:00:00', true],
  ['2026-06-10', '', false],
  ['soon', '2026-06-15', false],
])('on 10 June a stay from %s to %s is open to guests in the house: %s', (checkIn, checkOut, expected) => {
  expect(isInStay(stay(checkIn, checkOut), now)).toBe(expected);
});

test.each([
  [[2026, 5, 10, 14, 59], '1500', '11:00', false],
  [[2026, 5, 10, 15, 0], '1500', '11:00', true],
  [[2026, 5, 12, 11, 0], '1500', '11:00', true],
  [[2026, 5, 12, 11, 1], '1500', '11:00:00', false],
  [[2026, 5, 10, 0, 0], undefined, undefined, true],
  [[2026, 5, 12, 23, 59], '3:00 PM', '25:00', true],
  [[2026, 5, 13, 0, 0], '', '', false],
] as const)('at %j, from %s until %s: within the stay %s', (moment, checkIn, checkOut, expected) => {
  const [year, month, ...rest] = moment;
  expect(isWithinStayDates(stay('2026-06-10', '2026-06-12'), new Date(year, month, ...rest), checkIn, checkOut)).toBe(
    expected,
  );
});

test('each stay shows once, under way before those to come, and never a canceled one', () => {
  const soon = { checkInDate: '2026-06-11', checkOutDate: '2026-06-12' };
  const inAll = makeReservation('1', { rooms: soon });
  const inFuture = makeReservation('1', { status: 'Reserved', rooms: { ...soon, gnr: 'other' } });
  const canceled = makeReservation('2', { rooms: { ...soon, status: 'Cancelled' } });
  expect(isCancelledReservation(canceled)).toBe(true);
  expect(getInStayReservations({ all: [inAll, canceled], future: [inFuture, makeReservation('3')] }, now)).toEqual([
    inAll,
  ]);
  expect(getUpcomingReservations({ all: [], current: [inAll], future: [inFuture, makeReservation('3')] })).toEqual([
    inAll,
    makeReservation('3'),
  ]);
  expect(getUpcomingReservations()).toEqual([]);
});

test('a stay without a confirmation number goes by its room’s, and without both it stays', () => {
  const nameless = makeReservation('');
  const numbered = makeReservation('', { rooms: { gnr: '7' } });
  expect(dedupeReservationsByConfirmation([numbered, numbered, nameless, nameless])).toEqual([
    numbered,
    nameless,
    nameless,
  ]);
});

const lookup = { confirmation: '815', firstName: 'ada', lastName: 'lund' };
const answer = (retrieve: object) => ({ status: 'OK', retrieve }) as RetrieveReservationResponse;
const room = { CheckInDate: '2026-06-11 00:00:00.000', CheckOutDate: '06/14/2026' };
/** Each has a number of its own. */
const oneOfTwo = answer({
  confirmation: '815',
  rooms: [{ ...room, Units: 2, BrandId: 'TV' }],
  discreteRooms: [{ room }],
  property: { brand: 'Tavrel Inn' },
  customer: { Country: 'US' },
  reservationChannel: 'web',
});

test.each([
  ['100', '112.5', '33.33', '100', '12.5'],
  ['116.10', '130.35', '38.7', '116.1', '14.25'],
  [undefined, '50', '0', '0', '50'],
  [undefined, undefined, undefined, undefined, undefined],
])(
  'a looked-up stay for %s, with tax %s, is one night for %s',
  (before, after, roomRate, roomRevenue, totalTaxAmount) => {
    const rooms = [{ ...room, TotalBeforeTax: before, TotalAfterTax: after }];
    const reservation = buildReservationFromRetrieveResponse(answer({ confirmation: '815', rooms }), lookup);
    expect(reservation).toMatchObject({ confirmationNumber: '815', status: 'Reserved' });
    expect(reservation.rooms).toMatchObject({ firstName: 'ada', lastName: 'lund' });
    expect(reservation.rooms).toMatchObject({ checkInDate: '2026-06-11', checkOutDate: '2026-06-14' });
    expect(reservation.rooms).toEqual(
      expect.objectContaining(roomRate ? { roomRate, roomRevenue, totalTaxAmount } : {}),
    );
    expect('roomRate' in reservation.rooms).toBe(roomRate !== undefined);
  },
);

test.each([
  ['a stay that was looked up', () => buildReservationFromRetrieveResponse(oneOfTwo, lookup)],
  ['a listed stay', () => updateStay(makeReservation('815', { rooms: { noOfRooms: '2', countryCode: '' } }), oneOfTwo)],
])('%s is one room, and has what a change and a cancellation must name', (_name, read) => {
  expect(read().rooms).toMatchObject({ noOfRooms: '1', channel: 'web', countryCode: 'US', brandId: 'TV' });
});

test('a canceled stay that is looked up is canceled, and not for guests in the house', () => {
  const canceled = answer({ confirmation: '815', cancellation: 'C1', rooms: [room] });
  expect(buildReservationFromRetrieveResponse(canceled, lookup)).toMatchObject({
    status: 'Cancelled',
    cancellationNumber: 'C1',
    rooms: { status: 'Cancelled', cancellationNumber: 'C1' },
  });
  expect(isRetrieveResponseInStay(canceled, now)).toBe(false);
  expect(isRetrieveResponseInStay(answer({ cancellation: '', rooms: [room] }), now)).toBe(true);
  expect(isRetrieveResponseInStay({ status: 'Error' }, now)).toBe(false);
});

test('on its last day a stay that is looked up is under way, wherever the hotel is', () => {
  for (const zone of ['-11:00', '+14:00']) {
    const rooms = [{ CheckInDate: `2026-06-08T00:00:00${zone}`, CheckOutDate: `2026-06-10T00:00:00${zone}` }];
    expect(isRetrieveResponseInStay(answer({ rooms }), now)).toBe(true);
  }
});

test.each([
  [{ los: '' }, 3],
  [{ los: '2' }, 2],
  [{ checkOutDate: '2025-05-19' }, 1],
])('%j are %i nights', (changes, nights) => {
  const rooms = { checkInDate: '2025-05-19', checkOutDate: '2025-05-22', noOfAdults: '', ...changes };
  const reservation = makeReservation('1', { rooms });
  expect(buildStayInfo(reservation, 'en-us')).toMatchObject({
    nights,
    adults: 1,
    children: 0,
    checkInDate: 'Mon, May 19',
  });
  expect(buildStayInfo(reservation, 'de-de').checkInDate).toBe('Mo, 19 Mai');
});

test('a stay without dates is written without them', () => {
  expect(buildStayInfo(stay('', ''), 'en-us')).toMatchObject({ checkInDate: '', checkOutDate: '', nights: 1 });
});

test.each([
  ['money', { TotalBeforeTax: '200.00', TotalAfterTax: '220.00' }, ''],
  ['more points', { points: 40_000, TotalBeforeTax: '0.00', TotalAfterTax: '0.00' }, '40000'],
  ['something that the hotel doesn’t tell', {}, '30000'],
])('a stay booked with points and changed to %s', (_name, told, points) => {
  const { rooms } = updateStay(
    makeReservation('1', { rooms: { pointsUsed: '30000' } }),
    answer({ confirmation: '1', rooms: [told] }),
  );
  expect(rooms.pointsUsed).toBe(points);
});
