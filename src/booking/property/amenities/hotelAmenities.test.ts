/*
 * Checks the three steps that amenities go through: reading them from a search answer, picking the
 * key ones and giving them icons. Short texts stand in for amenities where rank and order matter.
 */
import type { PropertySearchResponse } from '@/services/search/types';

import { addIconIds, extractAmenitiesFromPropertySearch, selectKeyAmenities } from './hotelAmenities';

/** "-22 Breakfast": the rank of its group, and its name in both languages. */
const readAmenity = (text: string) => {
  // The text is cut at spaces, so a name has to be a single word.
  const [rank, name = ''] = text.split(' ');
  return { name, nameEn: name, groupRank: Number(rank) };
};

test.each([
  ['one of each group', ['-22 Breakfast', '-22 Buffet', '16 Bar', '-12 Parking'], ['Breakfast', 'Parking', 'Bar']],
  ['six at most', ['8 H', '7 G', '6 F', '5 E', '4 D', '3 C', '2 B', '1 A'], ['A', 'B', 'C', 'D', 'E', 'F']],
])('key amenities: %s', (_, amenities, expected) => {
  // Buffet shares rank -22 with Breakfast and comes second, so it drops out. Lower ranks lead:
  // -22, -12, 16.
  expect(selectKeyAmenities(amenities.map(readAmenity)).map(({ name }) => name)).toEqual(expected);
});

const named = (amenityName: string, amenityNameEN: string) => ({ amenityName, amenityNameEN });

test('amenities without a rank or a name are left out', () => {
  const property = {
    amenitiesDetails: [{ groupRank: 3, groupDetails: [named('WLAN', 'WiFi'), named('Pool', '')] }],
    accessibleAmenities: [named('', 'Ramp'), named('Aufzug', 'Elevator')],
  };
  // The cast allows an answer with just the fields that are read.
  const answer = { properties: [property] } as unknown as PropertySearchResponse;
  expect(extractAmenitiesFromPropertySearch(answer)).toEqual({
    hotelAmenities: [{ name: 'WLAN', nameEn: 'WiFi', groupRank: 3 }],
    accessibleAmenities: [{ name: 'Aufzug', nameEn: 'Elevator' }],
  });
  expect(extractAmenitiesFromPropertySearch({})).toEqual({ hotelAmenities: [], accessibleAmenities: [] });
  expect(selectKeyAmenities([{ name: 'WLAN', nameEn: 'WiFi' }])).toEqual([]);
});

test('an icon is found by either name, however it is written', () => {
  // Both meeting rooms come to the same key once trimmed and in lower case, and the later one
  // wins. Spa has no icon id and stays without an icon.
  const icons = [
    { iconId: 'old', amenityName: 'Meeting Room' },
    { iconId: 'meeting', amenityName: ' meeting room ' },
    { iconId: '', amenityName: 'Spa' },
  ];
  const amenities = [
    { name: 'Tagungsraum', nameEn: 'Meeting Room' },
    { name: 'Spa', nameEn: 'Spa' },
  ];
  expect(addIconIds(amenities, icons).map(({ iconId }) => iconId)).toEqual(['meeting', undefined]);
  // With no icons the very same array comes back, not a copy.
  expect(addIconIds(amenities, [])).toBe(amenities);
});
