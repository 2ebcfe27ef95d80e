import { renderHookAsync } from '@testing-library/react-native';

import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

import { describeRefinement } from './describeRefinement';
import { useReportDisplay } from './useReportDisplay';
import { useReportScrollDepth } from './useReportScrollDepth';

const content = {
  amenities: [{ value: 'POOL', name: 'Pools' }],
  'hotel-brands': [{ value: 'TV', name: 'Tavrel Inn' }],
  'points-tiers': [{ value: '15000', name: 'Free Night: 15,000 points / Discounted Night: From 3,000 points' }],
  'distance-options': [],
};
const untouched = {
  price: { pending: {} },
  brands: { pending: new Set<string>() },
  amenities: { pending: new Set<string>() },
  sort: { pending: 'distance' },
  guestRating: { pending: 'all' },
  distance: { pending: {} },
} as const;

const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test.each([
  ['nothing', {}, { sortBy: 'Distance' }],
  [
    'everything',
    {
      price: { pending: { minPrice: 80, maxPrice: 200, ranges: [15000, 30000] } },
      brands: { pending: new Set(['tv', 'XX']) },
      amenities: { pending: new Set(['POOL', 'GYM']) },
      sort: { pending: 'ratingHighLow' as const },
      guestRating: { pending: '4.0' as const },
      distance: { pending: { maxDistance: 25 } },
    },
    {
      guestRatings: '4.0 and up',
      price: { minimum: '80 USD', maximum: '200 USD' },
      amenities: 'Pools; GYM',
      brands: 'Tavrel Inn; XX',
      points: 'Free Night: 15,000 points, Discounted Night: From 3,000 points',
      searchRadius: '25 miles',
      sortBy: 'Guest Rating (High-Low)',
    },
  ],
])('%s chosen is told in names', (_, choices, searchRefinement) => {
  expect(describeRefinement({ ...untouched, ...choices }, content).xdmData).toEqual({ searchRefinement });
});

describe('what the guest does with the list is told', () => {
  const told: unknown[] = [];
  beforeEach(() => {
    told.length = 0;
    jest.spyOn(console, 'info').mockImplementation();
    jest.spyOn(experiencePlatform, 'sendEvent').mockImplementation(async ({ scroll, searchDisplay }) => {
      told.push(scroll ?? searchDisplay);
    });
  });

  test('each depth once', async () => {
    const { result } = await renderHookAsync(useReportScrollDepth);
    for (const visible of [[], [0], [2, 3], [0, 1], [3], [7]]) result.current(visible, 8);
    await settle();
    expect(told).toEqual([25, 50, 75, 90].map((scrollDepth) => ({ scrollDepth })));
  });

  test('a change of view, not the first one and not one behind another screen', async () => {
    const initialProps = { isList: true, withPoints: false, isFocused: true };
    const { rerenderAsync } = await renderHookAsync(
      ({ isList, withPoints, isFocused }: typeof initialProps) => useReportDisplay(isList, withPoints, isFocused),
      { initialProps },
    );
    await settle();
    await rerenderAsync({ isList: false, withPoints: false, isFocused: true });
    await settle();
    await rerenderAsync({ isList: false, withPoints: true, isFocused: false });
    await rerenderAsync({ isList: false, withPoints: true, isFocused: true });
    await rerenderAsync({ isList: false, withPoints: true, isFocused: false });
    await rerenderAsync({ isList: false, withPoints: false, isFocused: true }); // phones learn of both at once
    await settle();
    expect(told).toEqual([{ view: 'Map', selection: 'Price' }]);
  });
});
