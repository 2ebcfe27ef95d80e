/*
 * Tests the price range together with the real usePriceFilter hook, which works out the available
 * prices from a few bare hotel objects. The hook is rendered first and its result is handed to the
 * component as the filter, so the tests cover both how limits are derived and what the fields show
 * and report.
 */
import { act, fireEvent, renderHookAsync, screen } from '@testing-library/react-native';

import type { SearchResultProperty } from '@/booking/search/types';

import { Providers, renderComponent } from '../../../../../jest/renderComponent';
import { usePriceFilter } from '../filters/usePriceFilter';
import { FilterIds } from './FilterIds';
import { PriceRange } from './PriceRange';

// The sheet around it is not here.
jest.mock('@/platform/sheetTextField/SheetTextField', () =>
  jest.requireActual<object>('@/platform/sheetTextField/SheetTextField.web'),
);

/**
 * Two hotels priced in money, so the available prices run from 89 to 302.
 */
const inMoney = [89, 302].map((averageAmountAfterTax) => ({ roomRates: { averageAmountAfterTax }, allRoomRates: [] }));
/**
 * Here the 30 comes with a redemption type, so it is the cash part of a points stay and must not
 * become a price limit.
 */
const inPoints = [{ roomRates: { averageAmountAfterTax: 30, redemptionType: '29' }, allRoomRates: [] }];

/**
 * The hotels carry only a few fields, hence the cast. They are the hook's props, so a rerender can
 * swap them as a new search would.
 */
const renderFilter = (hotels: object[]) =>
  renderHookAsync((shown: object[]) => usePriceFilter(shown as SearchResultProperty[]), {
    wrapper: Providers,
    initialProps: hotels,
  });

test('an amount counts while it is typed, for a guest who presses Apply right after it', async () => {
  const { result } = await renderFilter(inMoney);
  await act(async () => result.current.setPending({ maxPrice: 250 }));
  const setPending = jest.fn();
  await renderComponent(<PriceRange filter={{ ...result.current, setPending }} viewMode="price" />);
  const field = screen.getByTestId(FilterIds.priceFilterMinValue);
  fireEvent(field, 'focus');
  fireEvent(field, 'blur');
  expect(setPending).not.toHaveBeenCalled(); // nothing was typed
  fireEvent(field, 'focus');
  for (const text of ['120', '400', '']) fireEvent.changeText(field, text);
  fireEvent(field, 'blur');
  // With 250 as the maximum, 120 passes as typed, 400 is cut to 249, just under the maximum, and
  // an emptied field falls back to 89, the cheapest price. Each call also carries the maximum, as
  // the whole pending value is replaced. The last blur adds no call.
  expect(setPending.mock.calls).toEqual([120, 249, 89].map((minPrice) => [{ minPrice, maxPrice: 250 }]));
});

test('the money beside points is no price of a night: limits in money wait for such prices, or are the last known', async () => {
  const { result, rerenderAsync } = await renderFilter(inPoints);
  const view = await renderComponent(<PriceRange filter={result.current} viewMode="price" />);
  // No price in money has been known yet, so nothing is drawn.
  expect(view.toJSON()).toBeNull();
  await rerenderAsync(inMoney);
  await rerenderAsync(inPoints);
  // Going from money back to points keeps the earlier 89 and 302 instead of resetting them.
  expect(result.current).toMatchObject({ minAvailablePrice: 89, maxAvailablePrice: 302 });
});

test('limits chosen for other dates stay in sight, however far from the prices', async () => {
  const { result } = await renderFilter(inMoney);
  // 60 lies below the cheapest price of 89, so it stretches the range down to 60. The minimum was
  // never chosen and takes that lower end, which is why both fields show $60.
  await act(async () => result.current.setPending({ maxPrice: 60 }));
  await renderComponent(<PriceRange filter={result.current} viewMode="price" />);
  const ends = [FilterIds.priceFilterMinValue, FilterIds.priceFilterMaxValue];
  expect(ends.map((id) => screen.getByTestId(id).props.value as string)).toEqual(['$60', '$60']);
});
