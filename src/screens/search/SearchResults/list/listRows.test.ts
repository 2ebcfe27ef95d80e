/*
 * Checks that rows get distinct keys, with or without a banner, and that visible rows are mapped
 * back to places among the hotels.
 */
import type { SearchResultProperty } from '@/booking/search/types';

import { buildRows, getVisibleIndices } from './listRows';

/**
 * The first and third hotel are the same, and the empty ones fall back to the key "property", so
 * both pairs need the counter.
 */
const hotels = [
  { hotelId: '1', hotelCode: '1', brand: 'TV', brandTier: '' },
  {},
  { hotelId: '1', hotelCode: '1', brand: 'TV', brandTier: '' },
  {},
] as SearchResultProperty[];
const banner = { title: 'Save', description: 'More', type: 'promo-banner', image: '/a.jpg' };

test.each([
  [undefined, hotels, ['1-1-TV#0', 'property#0', '1-1-TV#1', 'property#1']],
  [{ ...banner, image: undefined }, hotels.slice(0, 1), ['1-1-TV#0']],
  [banner, hotels.slice(0, 2), ['1-1-TV#0', 'zr-corvia-banner', 'property#0']],
  [banner, hotels.slice(0, 1), ['1-1-TV#0', 'zr-corvia-banner']],
  [banner, [], []],
])('with the banner %j the rows are told apart', (offered, found, keys) => {
  expect(buildRows(found, offered).map(({ key }) => key)).toEqual(keys);
});

test('the banner is no hotel, so the hotels after it keep their places', () => {
  const visible = buildRows(hotels, banner).map((item, index) => ({ item, index, key: item.key }));
  expect(getVisibleIndices(visible as never, true)).toEqual([0, 1, 2, 3]);
  // Rows 1 and 2 are the banner and the second hotel: the banner drops out and 2 becomes 1.
  expect(getVisibleIndices(visible.slice(1, 3) as never, true)).toEqual([1]);
});
