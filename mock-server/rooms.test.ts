/*
 * Tests the detailed room answer of one hotel: how many rooms and rates it lists, how rooms with
 * the same code are told apart, and how the flags in the query change rates and enrolment.
 */
import type { RoomStay } from '@/services/availability/types';

import { ask, availability, booking, findRate, open, range, send, wish, type Confirmed } from './testing/guests';

const stay = range('06-02-2026', '06-05-2026');

/**
 * The query is spread last, so a test can replace the usual dates or add flags.
 */
async function getRooms(hotelCode: string, query = {}) {
  const path = `${availability}/detailRetrieve`;
  const { roomStays } = await ask<{ roomStays: RoomStay[] }>(open(), path, {
    hotelCode,
    ...stay,
    adultCount: '2',
    ...query,
  });
  return roomStays[0]!;
}

// Codes are counted through a Set because two rooms may share one. 30 codes at 12 rates each make
// 360 rates.
test('the largest hotel has thirty kinds of rooms at a dozen rates each', async () => {
  const tonight = range('05-04-2026', '05-05-2026'); // when it holds rooms too
  const { roomTypes, roomRates } = await getRooms('59234', tonight);
  expect(new Set(roomTypes.map(({ roomTypeCode }) => roomTypeCode)).size).toBe(30);
  expect(roomRates).toHaveLength(30 * 12);
});

test('two rooms of one code differ in how many are left, and the price tells which one is booked', async () => {
  const { roomTypes, roomRates } = await getRooms('06929');
  const twins = roomTypes.filter(({ roomTypeCode }) => roomTypeCode === 'NDD1');
  expect(new Set(twins.map(({ noOfUnits }) => noOfUnits)).size).toBe(2);
  // The number of units left is the one link from a rate back to its room, which works because the
  // check above proves that the twins differ in it. Each booking goes to a fresh company, so the
  // first can't use up rooms of the second.
  for (const { noOfUnits, roomName } of twins) {
    const rate = findRate(
      roomRates.filter(({ numberOfUnits }) => numberOfUnits === noOfUnits),
      'RROD',
      'NDD1',
    );
    // oxlint-disable-next-line no-await-in-loop
    const answer = await send<Confirmed & { booking?: { roomName: string } }>(
      open(),
      `${booking}/confirmReservation`,
      wish('06929', rate),
    );
    expect(answer.booking?.roomName).toBe(roomName);
  }
});

const getIndicator = async (query: object) =>
  (await getRooms('06929', query)).ratePlans.find(({ ratePlanCode }) => ratePlanCode === 'SZR1')
    ?.autoEnrollmentIndicator;

// The flag makes the asker a member, and the detail answer then leaves the indicator out
// altogether instead of sending 'false'.
test('guests see the member rate, which enrols them; members are not enrolled again', async () => {
  expect(await getIndicator({})).toBe('true');
  expect(await getIndicator({ includeZRScp: 'true' })).toBeUndefined();
});

const getAward = async (query: object) =>
  (await getRooms('06929', query)).roomRates.find(({ redemptionType }) => redemptionType === '30');

// If the usual award costs 40,000 points, a cardholder's must cost 36,000.
test('holders of the company’s cards pay a tenth fewer points for a free night', async () => {
  const [usual, less] = [await getAward({}), await getAward({ includeCCRate: 'true' })];
  expect(less?.redemptionPercentage).toBe(10);
  expect(less?.totalRedemptionQuantity).toBe((usual?.totalRedemptionQuantity ?? 0) * 0.9);
});
