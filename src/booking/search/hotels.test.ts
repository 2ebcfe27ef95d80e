/*
 * Checks the steps between a hotel search and its list without any network: building the request,
 * splitting hotel codes for pricing, merging prices into hotels, then sorting and filtering them.
 * Small made-up hotels and stays go straight into these functions. Only the region of the device
 * is mocked, as it decides the unit and the usual radius.
 */
import { localeUtils } from '@/content/localeUtils';
import type { SummaryRoomStay } from '@/services/availability/types';
import type { MultiPropertySearchItem } from '@/services/search/types';

import { applyAvailabilityAndRatingTiers, getValidPropertyOrHotelId } from './availability';
import { mergePropertiesWithSummaryRetrieve } from './mergeProperties';
import { buildMultiPropertySearchRequest, keepWithin } from './multiPropertySearch';
import { splitHotelCodes } from './useGetSummaryRetrieve';

const makeHotel = (hotelCode: string, fields: object = {}) =>
  ({ hotelCode, hotelId: hotelCode, ratePlans: null, ...fields }) as MultiPropertySearchItem;

/** "Available 120 / 0 30 15000": a status and its rates as amount, kind and points. */
function readStay(hotelCode: string, text: string): SummaryRoomStay {
  // In "Available / 0 30 15000" the first part is the status and the second a rate with amount 0,
  // kind 30 and 15000 points. Plans are named by position, so R1 is the second rate.
  const [status, ...rates] = text.split(' / ');
  const roomRates = rates.map((rate, index) => {
    const [amount, redemptionType, redemptionQuantity] = rate.split(' ');
    const price = { averageAmountAfterTax: Number(amount), averageAmountToDisplay: Number(amount) };
    return { ...price, redemptionType, redemptionQuantity, ratePlanCode: `R${index}` };
  });
  return { basicPropertyInfo: { hotelCode, availabilityStatus: status }, roomRates } as unknown as SummaryRoomStay;
}

/**
 * The first two codes differ only in their leading zeros. Codes must be compared as text, or the
 * stay of 00123 would also price hotel 123.
 */
const hotels = ['00123', '123', '00456'].map((code) => makeHotel(code));

// A bookable stay without a price in money becomes "Unavailable", while the service's own
// "UnAvailable" passes through as it is. The undefined pair stands for a hotel that was dropped,
// because it has no rate in points. A full hotel with such a rate stays in the list.
test.each([
  ['Available / 120 / 95', false, 'Available', 'R1'],
  ['Alternate / 120', false, 'Available', 'R0'],
  ['UnAvailable', false, 'UnAvailable', null],
  ['Available / 0', false, 'Unavailable', 'R0'],
  ['Available / 0 30 15000', false, 'Unavailable', null],
  ['Available / 0 30 15000', true, 'Available', 'R0'],
  ['Available / 120', true, undefined, undefined],
  ['UnAvailable / 0 30 15000', true, 'UnAvailable', 'R0'],
])('a hotel answered with "%s" (points: %p) is %s at plan %s', (text, withPoints, status, plan) => {
  const merged = mergePropertiesWithSummaryRetrieve(hotels, { roomStays: [readStay('00123', text)] }, withPoints);
  const hotel = merged.find(({ hotelCode }) => hotelCode === '00123');
  expect([hotel?.availabilityStatus, hotel?.ratePlans]).toEqual([status, plan]);
  const others = merged.filter(({ hotelCode }) => hotelCode !== '00123');
  // Hotels without a stay have no status at all, which differs from being full. With points they
  // drop out, since no rate of theirs can be in points.
  expect(others.map(({ availabilityStatus }) => availabilityStatus)).toEqual(withPoints ? [] : [undefined, undefined]);
});

test('only hotels that went unanswered have failed prices', () => {
  // 00456 is both answered and listed as failed: its answer wins. 123 is neither, so it has not
  // failed.
  const summary = { roomStays: [readStay('00456', 'UnAvailable')], failedHotelCodes: ['00123', '00456'] };
  const merged = mergePropertiesWithSummaryRetrieve(hotels, summary, false);
  expect(merged.map(({ pricesFailed }) => pricesFailed)).toEqual([true, false, false]);
});

test.each([
  [{ propertyId: ' ', hotelId: null, hotelCode: ' 00123 ' }, '00123'],
  [{ propertyId: '1', hotelId: '2' }, '1'],
  [{ id: '4' }, '4'],
  [{}, ''],
])('the code of %j is "%s"', (property, code) => {
  expect(getValidPropertyOrHotelId(property)).toBe(code);
});

// Without the split, c ranks with a and d and keeps its place between them. With it, c has no
// rating and falls behind d. The high rating of b never lifts it, because it can't be booked.
test.each([
  [false, ['a', 'c', 'd', 'b']],
  [true, ['a', 'd', 'c', 'b']],
])('bookable hotels come first (unrated ones after them: %p)', (splitZeroRated, order) => {
  const listed = [
    { id: 'a', availabilityStatus: 'Available', rating: '4.5' },
    { id: 'b', availabilityStatus: 'UnAvailable', rating: 5 },
    { id: 'c', availabilityStatus: 'Alternate', rating: null },
    { id: 'd', availabilityStatus: 'Available', rating: 3 },
  ];
  expect(applyAvailabilityAndRatingTiers(listed, { splitZeroRated }).map(({ id }) => id)).toEqual(order);
});

// The first request takes up to five hotels and the second all the others, so 200 hotels need two
// requests and none need no request.
test.each([
  [0, []],
  [5, [5]],
  [6, [5, 1]],
  [200, [5, 195]],
])('%i hotels are priced in requests of %j', (count, sizes) => {
  const codes = Array.from({ length: count }, (_, index) => String(index));
  expect(splitHotelCodes(codes).map(({ length }) => length)).toEqual(sizes);
});

const dates = { startDate: '2027-03-10', endDate: '2027-03-12' };
const locality = ['locality', 'political'];
const region = ['administrative_area_level_1'];

// Abroad, a city gets 50 miles and anything else 100, which round to 80 and 161 kilometers.
// "United States" alone counts as abroad because no comma comes before it. The guest's own limit
// is taken as it is, without conversion between units.
test.each([
  [true, 'Durham, NC, USA', locality, undefined, 'mile', 15],
  [false, 'Durham, NC, USA', locality, undefined, 'kilometer', 24],
  [true, 'Orlando, FL 32801, United States ', locality, undefined, 'mile', 15],
  [true, 'Paris, France', locality, undefined, 'mile', 50],
  [false, 'Paris, France', locality, undefined, 'kilometer', 80],
  [true, 'Bavaria, Germany', region, undefined, 'mile', 100],
  [false, 'Bavaria, Germany', region, undefined, 'kilometer', 161],
  [true, 'United States', region, undefined, 'mile', 100],
  [true, 'Paris, France', locality, 25, 'mile', 25],
  [false, 'Durham, NC, USA', locality, 25, 'kilometer', 25],
])('US device %p, %s, %j, own limit %p: %s, %i', (isUS, address, types, radius, distanceUnit, expected) => {
  jest.spyOn(localeUtils, 'getIsUSLocale').mockReturnValue(isUS);
  const location = { lat: 1, lng: 2, types, formatted_address: address };
  const request = buildMultiPropertySearchRequest({ ...dates, language: 'de-de', location, radius });
  expect(request).toMatchObject({ distanceUnit, radius: expected, latitude: 1, longitude: 2 });
});

// A country code outranks the address: FR gives 50 miles though the text ends in USA. The country
// as a whole gets 100 even with the code US.
test.each([
  ['US', 'Orlando, FL, Vereinigte Staaten', locality, 15],
  ['FR', '12 Rue des USA, Paris, USA', locality, 50],
  ['US', 'Vereinigte Staaten', ['country'], 100],
])('the country %s of "%s" counts, in any language', (countryCode, formatted_address, types, radius) => {
  jest.spyOn(localeUtils, 'getIsUSLocale').mockReturnValue(true);
  const location = { lat: 1, lng: 2, types, formatted_address, countryCode };
  expect(buildMultiPropertySearchRequest({ ...dates, language: 'de-de', location }).radius).toBe(radius);
});

// A distance that can't be read counts as 0 and so passes the limit. The limit itself is still
// within.
test('hotels too far away are left out, those at an unknown distance stay', () => {
  const found = ['50.0', '55.0', 'far', ''].map((distance) => makeHotel('1', { distance }));
  expect(keepWithin(found, 50).map(({ distance }) => distance)).toEqual(['50.0', 'far', '']);
});
