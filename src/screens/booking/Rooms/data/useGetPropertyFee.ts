import { queryOptions, useQuery } from '@tanstack/react-query';

import type { PropertyFeeRequest } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { QueryKeys } from '@/store/queryKeys';

const FIVE_MINUTES_MS = 5 * 60_000;

const getPropertyFeeQuery = (request: PropertyFeeRequest) =>
  queryOptions({
    queryKey: [QueryKeys.GET_PROPERTY_FEE, request],
    queryFn: () => bookingService.getPropertyFee(request),
    enabled: Boolean(request.propertyId && request.locale),
    staleTime: FIVE_MINUTES_MS,
  });

/** What the hotel charges besides the price of a room, in its own words. */
export const useGetPropertyFee = (request: PropertyFeeRequest) => useQuery(getPropertyFeeQuery(request));
