/*
 * Checks that typing alone updates the pending filter, without waiting for the field to lose
 * focus.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import type { SearchResultProperty } from '@/booking/search/types';

import { renderComponent } from '../../../../jest/renderComponent';
import { FilterIds } from './FilterIds';
import { PriceRange } from './PriceRange';

test('an amount counts while it is typed, for a guest who presses Apply right after it', async () => {
  const prices = [89, 302].map((averageAmountAfterTax) => ({ roomRates: { averageAmountAfterTax }, allRoomRates: [] }));
  const setPending = jest.fn();
  const filter = { applied: {}, pending: { maxPrice: 250 }, setPending, apply: jest.fn(), clear: jest.fn() };
  await renderComponent(
    <PriceRange filter={filter} properties={prices as unknown as SearchResultProperty[]} viewMode="price" />,
  );
  const field = screen.getByTestId(FilterIds.priceFilterMinValue);
  fireEvent(field, 'focus');
  // The mocked setter changes nothing, so each text is held against the maximum of 250: 120
  // stands, 400 drops to 249, and an empty field gives the lowest price, 89.
  for (const text of ['120', '400', '']) fireEvent.changeText(field, text);
  expect(setPending.mock.calls).toEqual([120, 249, 89].map((minPrice) => [{ minPrice, maxPrice: 250 }]));
});
