/*
 * Runs the gallery hook against a started company with one branded and one brandless hotel, and
 * checks how many pictures reach either card.
 */
import { startCompany } from '../../../../../jest/startCompany';

import { renderHookAsync, waitFor } from '@testing-library/react-native';

import type { PricedProperty } from '@/booking/search/types';
import type { MultiPropertySearchItem } from '@/services/search/types';

import { Providers } from '../../../../../jest/renderComponent';
import { useCardGalleries } from './useCardGalleries';

test('a hotel without a brand goes without pictures, and costs the others none', async () => {
  const company = await startCompany();
  const hotels = [
    { hotelCode: '06929', brand: 'TV', brandTier: '' },
    { hotelCode: '52452', brand: '', brandTier: '' },
  ];
  const { result } = await renderHookAsync(() => useCardGalleries(hotels as MultiPropertySearchItem[]), {
    wrapper: Providers,
  });
  // Reads result.current anew on every call, because the hook returns a new function with each
  // render and an older one would keep the old galleries.
  const countImages = () => hotels.map((hotel) => result.current(hotel as PricedProperty).cardImages.length);
  await waitFor(() => expect(countImages()).toEqual([6, 0]));
  await company.stop();
});
