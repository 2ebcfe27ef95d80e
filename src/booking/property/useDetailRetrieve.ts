import { useQuery } from '@tanstack/react-query';

import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';
import type { DetailRetrieveSearchCriteria, RoomStay } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import type { StayDates } from '../dates/stayDates';
import { useRateEligibilityInputs } from '../rates/useRateEligibilityInputs';
import { buildDetailRetrieveSearchCriteria } from './detailCriteria';

const MINUTE_MS = 60_000;
const noStays: RoomStay[] = [];

export function useDetailRetrieveSearchCriteria(hotelCode: string, dates: StayDates): DetailRetrieveSearchCriteria {
  const language = useAppSelector(selectLanguage);
  const inputs = useRateEligibilityInputs(dates);
  return buildDetailRetrieveSearchCriteria({
    ...inputs,
    hotelCode,
    language,
    stayDateRangeStart: dates.startDate,
    stayDateRangeEnd: dates.endDate,
  });
}

/** A hotel's rooms and rates. Changes of its prices elsewhere invalidate the entries that name its code. */
export function useDetailRetrieve(criteria: DetailRetrieveSearchCriteria) {
  const { hotelCode, language, stayDateRangeStart, stayDateRangeEnd } = criteria;
  const isComplete = Boolean(hotelCode && language && stayDateRangeStart && stayDateRangeEnd);
  const isConfigPending = useGetAppConfig().isPending;
  const { data, isLoading, isError, refetch } = useQuery({
    queryKey: [QueryKeys.GET_DETAIL_RETRIEVE, criteria],
    queryFn: async () => (await bookingService.getDetailRetrieve(criteria)) ?? noStays,
    enabled: isComplete && !isConfigPending,
    staleTime: 10 * MINUTE_MS,
    gcTime: 5 * MINUTE_MS,
    retry: 1,
    refetchOnWindowFocus: false,
  });
  return {
    data: data ?? noStays,
    /** Also while no hotel is chosen: see `isHotelMissing`. */
    isLoading: isLoading || isConfigPending || !isComplete,
    /** Nothing will ever load. Say so when it lasts: the hotel may still be on its way into the store. */
    isHotelMissing: hotelCode === '',
    /** The rooms couldn't be loaded, which doesn't mean that there are none. */
    pricesFailed: isError && !data,
    retryPrices: refetch,
  };
}
