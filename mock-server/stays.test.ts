/*
 * Checks the stays of sample members through the same requests that the app makes, with today
 * fixed at 2026-05-04. A test signs in by a member's first name, takes a stay from the lists and
 * may then look it up by confirmation and guest name. Each helper opens a company of its own, so
 * the samples must come out alike for the same day.
 */
import type {
  MemberReservationsBody,
  Reservation,
  ReservationLists,
  RetrieveReservationResponse,
} from '@/services/reservations/types';

import { ask, booking, cents, open, signIn } from './testing/guests';

async function listStays(name: string): Promise<Required<ReservationLists>> {
  const company = open();
  const { token } = await signIn(company, `${name}@guests.example`);
  const path = '/ZORServices/loyalty/V4/member/reservations';
  const { body } = await ask<{ body: MemberReservationsBody }>(company, path, {}, token);
  return body.reservations as Required<ReservationLists>;
}

/**
 * Asks without a token: the confirmation and the guest's name are enough. The stay comes from
 * another company's list.
 */
const lookUp = ({ confirmationNumber: confirmation, rooms: { firstName, lastName } }: Reservation) =>
  ask<RetrieveReservationResponse>(open(), `${booking}/retrieveReservation`, { confirmation, firstName, lastName });

// The last column is independent of modifiable: SRB can't be modified yet isn't restricted, while
// RROD is both modifiable and restricted.
test.each([
  ['greta', 'SZR1', { cancellable: 'true', modifiable: 'true' }, false],
  ['dina', 'SPD4', { cancellable: 'false', modifiable: 'false' }, false],
  ['theo', 'SRB', { cancellable: 'true', modifiable: 'false' }, false],
  ['theo', 'RROD', { cancellable: 'true', modifiable: 'true' }, true],
  ['odile', 'SMO1', { cancellable: 'true', modifiable: 'true' }, false],
])('what %s may do with a stay at the rate %s', async (name, rate, flags, modificationRestricted) => {
  const { future, current } = await listStays(name);
  const stay = [...future, ...current].find(({ rooms }) => rooms.ratePlan === rate);
  expect(await lookUp(stay!)).toMatchObject({ retrieve: flags, modificationRestricted });
});

test('a canceled stay still says what it would have cost, tax by tax', async () => {
  const [stay] = (await listStays('greta')).cancelled;
  const { retrieve } = await lookUp(stay!);
  const { taxList = [], TotalBeforeTax = '', TotalAfterTax = '' } = retrieve?.rooms[0] ?? {};
  const taxes = taxList.map(({ taxPercent = '', effectiveDate = '', expireDate = '' }) => {
    // Both dates are nights that the tax covers, hence the one added: from 2026-05-06 to
    // 2026-05-07 is one day apart but two nights.
    const nights = (Date.parse(expireDate) - Date.parse(effectiveDate)) / 86_400_000 + 1;
    // Despite its name, taxPercent is counted as money for each night: 12.50 over two nights makes
    // 2500 cents.
    return cents(taxPercent) * nights;
  });
  // Without this, an empty list would add nothing and the sum below could still agree.
  expect(taxes).not.toHaveLength(0);
  expect(cents(TotalBeforeTax) + taxes.reduce((sum, tax) => sum + tax, 0)).toBe(cents(TotalAfterTax));
});

const readDates = ({ rooms }: Reservation) => `${rooms.checkInDate} ${rooms.checkOutDate}`;

test('stays around today, and very many', async () => {
  expect((await listStays('blake')).future.map(readDates)[0]).toBe('2026-05-06 2026-05-08');
  // This stay ends today and is still current, so the day of departure belongs to the stay.
  expect((await listStays('amos')).current.map(readDates)).toEqual(['2026-05-02 2026-05-04']);
  expect((await listStays('maren')).past).toHaveLength(200);
  const together = (await listStays('dina')).future.map(({ itineraryNumber }) => itineraryNumber);
  // Counts the stays that repeat an itinerary number: A, A, A, B gives 4 − 2 = 2.
  expect(together.length - new Set(together).size).toBe(2);
});
