import { NavigationContext } from '@react-navigation/native';
import { hashKey, queryOptions, useQueries, useQueryClient, type UseQueryResult } from '@tanstack/react-query';
import { useContext, useEffect, useEffectEvent } from 'react';

import { useGetAppConfig } from '@/content/appConfig/useGetAppConfig';
import { getIn } from '@/content/records';
import { useFocusCheck } from '@/navigation/useSafeIsFocused';
import { assertSystemUp, soundsDown } from '@/services/availability/assertSystemUp';
import type {
  SummaryRetrieveResponse,
  SummaryRetrieveSearchCriteria,
  SummaryRoomStay,
} from '@/services/availability/types';
import { bookingService } from '@/services/bookingService';
import { buildServiceError, getFailureBody, getZorServiceErrorMessage } from '@/services/errors';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectBookWithPoints, selectRoomCount } from '@/store/slices/bookingSlice';

const MINUTE_MS = 60_000;
const FIRST_HOTELS = 5;

/** The hotels that a guest sees first don't wait for all the others. */
export const splitHotelCodes = (codes: readonly string[]): string[][] =>
  [codes.slice(0, FIRST_HOTELS), codes.slice(FIRST_HOTELS)].filter((chunk) => chunk.length > 0);

/** Nobody knows whose prices they are. */
const isOfHotel = ({ basicPropertyInfo }: Partial<SummaryRoomStay>): boolean => Boolean(basicPropertyInfo);

/** The service also reports its failures with a success status. */
async function fetchSummary(criteria: SummaryRetrieveSearchCriteria, signal: AbortSignal) {
  const answer = await bookingService.getSummaryRetrieve(criteria, { signal });
  if (!Array.isArray(answer.roomStays)) throw buildServiceError(getZorServiceErrorMessage(answer), answer);
  assertSystemUp(answer);
  return { ...answer, roomStays: answer.roomStays.filter(isOfHotel) };
}

/** A search for other rooms or for points asks anew, although the service only reads the criteria. */
const getSummaryRetrieveQuery = (criteria: SummaryRetrieveSearchCriteria, search: object) =>
  queryOptions({
    queryKey: [QueryKeys.GET_SUMMARY_RETRIEVE, { ...criteria, ...search }],
    queryFn: ({ signal }) => fetchSummary(criteria, signal),
    staleTime: ({ state }) => (soundsDown(state.data?.roomStays) ? 0 : 10 * MINUTE_MS),
    gcTime: 5 * MINUTE_MS,
    retry: 1, // an answer may take a minute: after two the guest should know
    retryDelay: 1000,
  });

type Result = UseQueryResult<SummaryRetrieveResponse>;

/** Hotels without rooms answer like a system that is down: all of one request may, while another finds the system up. */
const readStays = ({ data, error }: Result, isSystemUp: boolean): readonly SummaryRoomStay[] | undefined =>
  data?.roomStays ?? (isSystemUp ? (getIn(getFailureBody(error), 'roomStays') as SummaryRoomStay[]) : undefined);

/** Outside the hook, so that the result stays the same until an answer changes. */
function combine(results: Result[]) {
  const isSystemUp = results.some(({ isSuccess, data }) => isSuccess && !soundsDown(data.roomStays));
  const answers = results.map((result) => readStays(result, isSystemUp));
  const failures = results.map(({ isError }, index) => isError && !answers[index]);
  return {
    roomStays: answers.flatMap((stays) => stays ?? []),
    // Without a network the requests wait: prices are still to come then, not missing.
    isLoading: results.some(({ isLoading, isPending, isPaused }) => isLoading || (isPending && isPaused)),
    failures,
    // What a hotel alone has said meanwhile may be as wrong.
    retries: results.filter(({ isStale }, index) => failures[index] || isStale).map(({ refetch }) => refetch),
  };
}

/**
 * The prices of many hotels. New dates on a hotel's pricing calendar invalidate the entries whose criteria name its code.
 */
export function useGetSummaryRetrieve(criteria: SummaryRetrieveSearchCriteria) {
  const isConfigPending = useGetAppConfig().isPending;
  const roomCount = useAppSelector(selectRoomCount);
  const isBookingWithPoints = useAppSelector(selectBookWithPoints);
  const chunks = splitHotelCodes(criteria.hotelCode);
  const isFocused = useFocusCheck();
  const cache = useQueryClient();
  const queries = chunks.map((hotelCode) => ({
    ...getSummaryRetrieveQuery({ ...criteria, hotelCode }, { roomCount, isBookingWithPoints }),
    enabled: !isConfigPending && hotelCode.some(Boolean),
    refetchOnWindowFocus: isFocused,
  }));
  const { roomStays, isLoading, failures, retries } = useQueries({ queries, combine });
  // A covered screen leaves old prices as they are when the app comes back, and renews them when the guest comes to it.
  const navigation = useContext(NavigationContext);
  const renew = useEffectEvent(() => {
    for (const query of queries) if (query.enabled) void cache.prefetchQuery(query);
  });
  useEffect(() => navigation?.addListener('focus', () => renew()), [navigation]);
  const failedHotelCodes = chunks.flatMap((chunk, index) => (failures[index] ? chunk : []));
  return {
    data: { roomStays, failedHotelCodes },
    isLoading: isConfigPending || isLoading,
    /** Prices of some hotels couldn't be loaded: say so and offer `retryPrices`. */
    pricesFailed: failedHotelCodes.length > 0,
    retryPrices: async () => {
      await Promise.all(retries.map((retry) => retry()));
    },
  };
}

const hashStay = (criteria: unknown): string =>
  hashKey([QueryKeys.GET_SUMMARY_RETRIEVE, { ...(criteria as object), hotelCode: null }]);

/** What a list has already learned of one hotel for the very same stay, to show until its own answer comes. */
export function useListedStay(criteria: SummaryRetrieveSearchCriteria): SummaryRoomStay | undefined {
  const cache = useQueryClient();
  const roomCount = useAppSelector(selectRoomCount);
  const isBookingWithPoints = useAppSelector(selectBookWithPoints);
  const wanted = hashStay({ ...criteria, roomCount, isBookingWithPoints });
  return cache
    .getQueriesData<SummaryRetrieveResponse>({ queryKey: [QueryKeys.GET_SUMMARY_RETRIEVE] })
    .filter(([[, known]]) => hashStay(known) === wanted)
    .flatMap(([, answer]) => answer?.roomStays ?? [])
    .find(({ basicPropertyInfo }) => criteria.hotelCode.includes(basicPropertyInfo.hotelCode));
}
