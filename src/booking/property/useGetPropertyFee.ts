/*
 * Asks for a hotel's extra charges in the guest's language and keeps the answer fresh for five
 * minutes. `useGetPropertyFee` builds the request, which is also the cache key, so another hotel
 * or language is a separate entry.
 */
import { queryOptions, useQuery } from '@tanstack/react-query';

import type { PropertyFeeRequest } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';
import type { SelectedProperty } from '@/store/types/selection';

import { getBrandData } from './getBrandData';

const FIVE_MINUTES_MS = 5 * 60_000;

const getPropertyFeeQuery = (request: PropertyFeeRequest) =>
  queryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_FEE, request],
    queryFn: () => bookingService.getPropertyFee(request),
    enabled: Boolean(request.propertyId && request.locale),
    staleTime: FIVE_MINUTES_MS,
  });

/** What the hotel charges besides the price of a room, in its own words. */
export function useGetPropertyFee({
  hotelCode,
  brand = '',
  brandTier,
}: Pick<SelectedProperty, 'hotelCode' | 'brand' | 'brandTier'>) {
  const brandCode = getBrandData(brand, brandTier ?? '');
  const locale = useAppSelector(selectLanguage);
  // Brand "AB" and hotel "123" give "AB:123". If either is empty the whole id is, which keeps the
  // query disabled instead of sending half an id.
  return useQuery(
    getPropertyFeeQuery({ propertyId: brandCode && hotelCode ? `${brandCode}:${hotelCode}` : '', locale }),
  );
}
