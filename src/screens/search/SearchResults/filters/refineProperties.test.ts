import { renderHookAsync } from '@testing-library/react-native';

import type { SearchResultProperty } from '@/booking/search/types';

import { Providers } from '../../../../../jest/renderComponent';
import { DEFAULT_PRICE_FILTER, type SortOptionEnum } from './options';
import { refineProperties, type Refinement } from './refineProperties';
import { getPointRangeOptions, usePriceFilter } from './usePriceFilter';

type Fields = Partial<Omit<SearchResultProperty, 'roomRates' | 'allRoomRates'>> & {
  price?: number;
  currencyCode?: string;
  /** "30 15000": kind and points of each rate. */
  points?: string[];
};

const makeHotel = (hotelName: string, { price, currencyCode, points = [], ...fields }: Fields = {}) =>
  ({
    hotelName,
    distance: '1.0',
    availabilityStatus: price || points.length > 0 ? 'Available' : undefined,
    roomRates: price === undefined ? undefined : { averageAmountAfterTax: price, currencyCode },
    allRoomRates: points.map((rate) => {
      const [redemptionType, redemptionQuantity] = rate.split(' ');
      return { redemptionType, redemptionQuantity };
    }),
    ...fields,
  }) as SearchResultProperty;

const everything: Refinement = {
  viewBy: 'price',
  price: DEFAULT_PRICE_FILTER,
  amenities: new Set(),
  brands: new Set(),
  distance: {},
  guestRating: 'all',
  sort: 'distance',
};

const show = (hotels: SearchResultProperty[], refinement: Partial<Refinement>, currencyCode?: string): string =>
  refineProperties(hotels, { ...everything, ...refinement }, currencyCode)
    .map(({ hotelName }) => hotelName)
    .join('');

const priced = [
  makeHotel('A', { price: 120, rating: null }),
  makeHotel('B', { price: 95, rating: '4.5' }),
  makeHotel('C', { rating: '5.0' }),
  makeHotel('D', { price: 95, rating: undefined }),
  makeHotel('E', { price: 99.99, rating: '3.0' }),
];

test.each([
  ['distance', 'ABCDE'],
  ['priceLowHigh', 'BDEAC'],
  ['priceHighLow', 'AEBDC'],
  ['ratingHighLow', 'BEADC'],
] satisfies [SortOptionEnum, string][])('sorted by %s, hotels come as %s', (sort, order) => {
  expect(show(priced, { sort })).toBe(order);
});

const withPoints = [
  makeHotel('A', { points: ['29 3000'], tierPoints: '15000' }),
  makeHotel('B', { points: ['30 30000', '29 6000'] }),
  makeHotel('C', { points: ['30 15000'], price: 300 }),
];

test.each([
  ['priceLowHigh', {}, 'CBA'],
  ['priceHighLow', {}, 'BCA'],
  ['distance', { ranges: [15000, 3000] }, 'AC'],
  ['distance', { ranges: [] }, 'ABC'],
  ['distance', { maxPoints: 6000 }, 'AB'],
  ['distance', { minPoints: 10000, maxPoints: 20000 }, 'C'],
  ['distance', { maxPrice: 10 }, 'ABC'],
] satisfies [SortOptionEnum, object, string][])('with points, by %s and %j: %s', (sort, price, order) => {
  expect(show(withPoints, { viewBy: 'points', sort, price })).toBe(order);
});

const various = [
  makeHotel('A', { distance: '10', rating: '4.0', brand: 'TV', amenities: ['GYM'] }),
  makeHotel('B', { distance: '9.9', rating: 4.5, brand: 'xy', amenities: [] }),
  makeHotel('C', { distance: '10.1', rating: '3.9', brand: 'XY ', amenities: ['POOL', 'BAR'] }),
  makeHotel('D', { distance: undefined, rating: null, brand: undefined, amenities: undefined }),
];

test.each([
  [{ distance: { maxDistance: 10 } }, 'ABD'],
  [{ guestRating: '4.0' }, 'AB'],
  [{ brands: new Set(['XY']) }, 'BC'],
  [{ amenities: new Set(['POOL', 'GYM']) }, 'AC'],
  [{ amenities: new Set(['gym']) }, ''],
  [{ amenities: new Set(['POOL', 'GYM']), distance: { maxDistance: 10 } }, 'A'],
] satisfies [Partial<Refinement>, string][])('%j leaves %s', (refinement, left) => {
  expect(show(various, refinement)).toBe(left);
});

test.each([
  [{ minPrice: 99.99 }, 'AE'],
  [{ maxPrice: 95 }, 'BD'],
  [{ minPrice: 96, maxPrice: 119 }, 'E'],
  [{ ranges: [95] }, 'ABCDE'],
])('in money, %j leaves %s', (price, left) => {
  expect(show(priced, { price })).toBe(left);
});

const nearBorder = [
  makeHotel('A', { price: 1900, currencyCode: 'MXN' }),
  makeHotel('B', { price: 120, currencyCode: 'USD' }),
  makeHotel('C', { price: 1500, currencyCode: 'MXN' }),
  makeHotel('D', { price: 1700 }),
];

test.each([
  [{ sort: 'priceLowHigh' }, 'CDAB'],
  [{ sort: 'priceHighLow' }, 'ADCB'],
  [{ price: { maxPrice: 1700 } }, 'CD'],
] satisfies [Partial<Refinement>, string][])(
  'near a border, in the currency of the nearest, %j: %s',
  async (refinement, order) => {
    const { result } = await renderHookAsync(() => usePriceFilter(nearBorder), { wrapper: Providers });
    const { currencyCode, minAvailablePrice, maxAvailablePrice } = result.current;
    expect([currencyCode, minAvailablePrice, maxAvailablePrice]).toEqual(['MXN', 1500, 1900]);
    expect(show(nearBorder, refinement, currencyCode)).toBe(order);
  },
);

test('limits and tiers come from the hotels found', async () => {
  const hotels = [...priced, ...withPoints, makeHotel('F', { price: 301.2 })];
  const { result } = await renderHookAsync(() => usePriceFilter(hotels), { wrapper: Providers });
  expect(result.current).toMatchObject({
    minAvailablePrice: 95,
    maxAvailablePrice: 302,
    minAvailablePoints: 3000,
    maxAvailablePoints: 30000,
  });

  const tiers = ['5000', '15000', 'many', '30000'].map((value) => ({ value, name: `Tier ${value}` }));
  const taken = makeHotel('G', { availabilityStatus: 'UnAvailable', points: ['30 5000'] });
  expect(getPointRangeOptions([...withPoints, taken], tiers)).toEqual([
    { value: 5000, label: 'Tier 5000', active: false },
    { value: 15000, label: 'Tier 15000', active: true },
    { value: 30000, label: 'Tier 30000', active: true },
  ]);
});
