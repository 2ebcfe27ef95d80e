import { act, renderHookAsync } from '@testing-library/react-native';

import type { SearchResultProperty } from '@/booking/search/types';

import { useMapSelection } from './useMapSelection';

const loading = { hotelCode: '00123' } as SearchResultProperty;
const priced = { ...loading, availabilityStatus: 'Available' };

test('the card over the map learns the price that comes later, and goes with its hotel', async () => {
  const { result, rerenderAsync } = await renderHookAsync(useMapSelection, { initialProps: [loading] });
  expect(result.current.selectedProperty).toBeNull();
  await act(async () => result.current.selectPin(loading));
  await rerenderAsync([priced]);
  expect(result.current.selectedProperty).toBe(priced);
  await rerenderAsync([]);
  expect(result.current.selectedProperty).toBeNull();
});
