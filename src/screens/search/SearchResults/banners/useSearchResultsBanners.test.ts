import { renderHookAsync, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/store/queryClient';

import { connectToCompany } from '../../../../../jest/connectToCompany';
import { Providers } from '../../../../../jest/renderComponent';
import { useSearchResultsBanners } from './useSearchResultsBanners';

connectToCompany();
const openList = () => renderHookAsync(useSearchResultsBanners, { wrapper: Providers });

test('a banner that comes after the hotels leaves them where they are, and stands in the next list', async () => {
  const { result: list } = await openList();
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  expect(list.current.unauthBanner).toBeUndefined();
  const { result: next } = await openList();
  expect(next.current.unauthBanner?.title).toBe('Pay less every night with ZR Corvia');
});
