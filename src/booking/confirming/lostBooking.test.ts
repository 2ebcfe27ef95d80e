import type { Reservation, ReservationRoom } from '@/services/reservations/types';

import { findRecoveredReservation } from './lostBooking';
import { toFingerprint } from './orderedStay';

const order = {
  stay: {
    hotelId: '06929',
    checkIn: '2026-06-02',
    checkOut: '2026-06-05',
    roomType: 'NQ1',
    ratePlan: 'RROD',
    rooms: 1,
    party: '2+0',
    guest: toFingerprint('Ana', 'Smith'),
  },
  sentOn: '2026-05-04',
  knownNumbers: ['TV1'],
};

const makeStay = (room: Partial<ReservationRoom> = {}, booked: Partial<Reservation> = {}) =>
  ({
    bookingDate: '05/04/2026',
    confirmationNumber: 'TV2',
    status: 'Reserved',
    rooms: {
      status: 'Reserved',
      propertyCode: '06929',
      checkInDate: '2026-06-02',
      checkOutDate: '2026-06-05',
      roomType: 'NQ1',
      ratePlan: 'RROD',
      firstName: 'Ana',
      lastName: 'Smith',
      ...room,
    },
    ...booked,
  }) as Reservation;

test.each([
  ['the same', [makeStay()], 1],
  ['a name written in another way', [makeStay({ firstName: ' ana ', lastName: 'SMITH' })], 1],
  ['neither room nor rate told', [makeStay({ roomType: '', ratePlan: undefined })], 1],
  ['codes in small letters', [makeStay({ roomType: 'nq1', ratePlan: 'rrod' })], 1],
  ['booked after midnight', [makeStay({}, { bookingDate: '05/05/2026' })], 1],
  ['booked where it is still yesterday', [makeStay({}, { bookingDate: '05/03/2026' })], 1],
  ['booked the day before', [makeStay({}, { bookingDate: '05/02/2026' })], 0],
  ['days with a time', [makeStay({ checkInDate: '2026-06-02 00:00:00.000', checkOutDate: '06/05/2026' })], 1],
  ['canceled', [makeStay({}, { status: 'Cancelled' })], 0],
  ['known before', [makeStay({}, { confirmationNumber: 'TV1' })], 0],
  ['another rate', [makeStay({ ratePlan: 'SPD4' })], 0],
  ['a night more', [makeStay({ checkOutDate: '2026-06-06' })], 0],
  ['for somebody else', [makeStay({ firstName: 'Ben' })], 0],
  ['more rooms than ordered', [makeStay(), makeStay({}, { confirmationNumber: 'TV3' })], 0],
])('a stay is the lost order or not: %s', (_name, all, count) => {
  const body = { zonRewardsNumber: '7', channel: 'mobile', property: {}, reservations: { all } };
  expect(findRecoveredReservation({ success: true, statusCode: 200, body }, order)).toHaveLength(count);
});
