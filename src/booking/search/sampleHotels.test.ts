/*
 * Runs the sample answers through the real services and then through the merging of prices and the
 * grouping of rooms. The expected counts and plans belong to those documents and change with them.
 */
import { getDetailRetrieve } from '@/services/availability/getDetailRetrieve';
import { getSummaryRetrieve } from '@/services/availability/getSummaryRetrieve';
import type { MultiPropertySearchItem } from '@/services/search/types';

import { answerFromDocuments } from '../../../jest/answerFromDocuments';

import { groupRoomTypes } from '../property/roomTypeGroups';
import { mergePropertiesWithSummaryRetrieve } from './mergeProperties';

const dates = { stayDateRangeStart: '2025-11-12', stayDateRangeEnd: '2025-11-13' };

// Set anew before each test, so that both services answer from the sample documents.
beforeEach(answerFromDocuments);

test.each([
  [false, 21, '09745', 'L02'],
  [true, 28, '48757', 'SRB'],
])('of all sample hotels (points: %p) %i can be booked', async (withPoints, count, hotelCode, plan) => {
  const summary = await getSummaryRetrieve({ ...dates, hotelCode: [] });
  // The stays serve as the list of hotels too, so every hotel finds its own prices by its code.
  const hotels = summary.roomStays.map(
    ({ basicPropertyInfo }) => basicPropertyInfo as object as MultiPropertySearchItem,
  );
  const merged = mergePropertiesWithSummaryRetrieve(hotels, summary, withPoints);
  // Having a best rate is what counts here, not the status.
  const bookable = merged.filter(({ roomRates }) => roomRates);
  expect(bookable).toHaveLength(count);
  expect(bookable.find((hotel) => hotel.hotelCode === hotelCode)?.roomRates?.ratePlanCode).toBe(plan);
});

// Groups are compared in order, and a room type code alone doesn't identify one.
test('the sample hotel offers three rooms, two of them under one code', async () => {
  const [stay] = (await getDetailRetrieve({ ...dates, hotelCode: '06929' })) ?? [];
  expect(groupRoomTypes(stay).map(({ roomTypeCode, rates }) => [roomTypeCode, rates.length])).toEqual([
    ['NDD1', 9],
    ['NDD1', 10],
    ['NK1', 10],
  ]);
});
