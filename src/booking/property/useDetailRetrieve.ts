import { queryOptions, useQuery } from '@tanstack/react-query';

import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';
import { soundsDown } from '@/services/availability/assertSystemUp';
import { type DetailRetrieveSearchCriteria, RateTypeFilter, type RoomStay } from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { buildServiceError } from '@/services/errors';
import { failOffline } from '@/store/failOffline';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';

import type { StayDates } from '../dates/stayDates';
import { useRateEligibilityInputs } from '../rates/useRateEligibilityInputs';
import { buildDetailRetrieveSearchCriteria } from './detailCriteria';

const MINUTE_MS = 60_000;
const noStays: RoomStay[] = [];

/**
 * Whoever searches with points gets an answer without prices in money. It is asked for again without that limit where
 * the guest sees those; the other way round nothing is missing.
 */
export function useDetailRetrieveSearchCriteria(
  hotelCode: string,
  dates: StayDates,
  bookWithPoints = true,
): DetailRetrieveSearchCriteria {
  const language = useAppSelector(selectLanguage);
  const inputs = useRateEligibilityInputs(dates);
  const criteria = buildDetailRetrieveSearchCriteria({
    ...inputs,
    hotelCode,
    language,
    stayDateRangeStart: dates.startDate,
    stayDateRangeEnd: dates.endDate,
  });
  return bookWithPoints ? criteria : { ...criteria, rateTypeFilter: RateTypeFilter.All };
}

const getDetailRetrieveQuery = (criteria: DetailRetrieveSearchCriteria) =>
  queryOptions({
    queryKey: [QueryKeys.GET_DETAIL_RETRIEVE, criteria],
    queryFn: async ({ client, queryKey }) => {
      const stays = (await bookingService.getDetailRetrieve(criteria)) ?? noStays;
      // A hotel without rooms says so too, but one that has just had some is rather out of reach: they stay in sight.
      if (soundsDown(stays) && client.getQueryData(queryKey)) throw buildServiceError('Rooms are unknown', stays);
      return stays;
    },
    staleTime: ({ state }) => (soundsDown(state.data) ? 0 : 10 * MINUTE_MS),
    gcTime: 5 * MINUTE_MS,
    retry: 1,
    refetchOnWindowFocus: false,
    ...failOffline,
  });

const stayFields = [
  'hotelCode',
  'stayDateRangeStart',
  'stayDateRangeEnd',
  'adultCount',
  'childCount',
  'childAges',
  'roomTypeNumberOfUnits',
  'language',
  'promotionCode',
  'invBlockCode',
] as const satisfies readonly (keyof DetailRetrieveSearchCriteria)[];

/** Somebody who signs in keeps the rooms of the same stay in view until the member's own prices have come. */
const keepForSameStay =
  (criteria: DetailRetrieveSearchCriteria) =>
  (data: RoomStay[] | undefined, query: { queryKey: readonly unknown[] } | undefined): RoomStay[] | undefined => {
    const previous = query?.queryKey[1] as DetailRetrieveSearchCriteria | undefined;
    return stayFields.every((field) => previous?.[field] === criteria[field]) ? data : undefined;
  };

/** A hotel's rooms and rates. Changes of its prices elsewhere invalidate the entries that name its code. */
export function useDetailRetrieve(criteria: DetailRetrieveSearchCriteria) {
  const { hotelCode, language, stayDateRangeStart, stayDateRangeEnd } = criteria;
  const isComplete = Boolean(hotelCode && language && stayDateRangeStart && stayDateRangeEnd);
  const isConfigPending = useGetAppConfig().isPending;
  const { data, isFetching, isError, isPlaceholderData, refetch } = useQuery({
    ...getDetailRetrieveQuery(criteria),
    placeholderData: keepForSameStay(criteria),
    enabled: isComplete && !isConfigPending,
  });
  return {
    data: data ?? noStays,
    /** Also while no hotel is chosen: it may still be on its way into the store. */
    isLoading: (isFetching && !data) || isConfigPending || !isComplete,
    /** The rooms are those of the same stay for somebody else, or paid in another way; the right ones are on their way. */
    isPassing: isPlaceholderData,
    /** The rooms couldn't be loaded, which doesn't mean that there are none. */
    pricesFailed: isError && !data && !isFetching,
    retryPrices: refetch,
  };
}
