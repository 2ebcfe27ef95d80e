import { queryOptions, useQuery } from '@tanstack/react-query';

import { getGooglePlaces } from '@/services/places/getGooglePlaces';
import type { PlacePrediction } from '@/services/places/types';
import { QueryKeys } from '@/store/queryKeys';

const MIN_SEARCH_LENGTH = 3;
/** A Chinese or Korean name is often whole with two characters. */
const SYLLABLES = /[\u3400-\u9fff\uac00-\ud7a3]/;
const MINUTE_MS = 60_000;
/** Longer than between two letters: places are asked for once the guest pauses. */
const TYPING_PAUSE_MS = 250;
const noPlaces: PlacePrediction[] = [];

export const isLongEnough = (text: string): boolean => text.length >= (SYLLABLES.test(text) ? 2 : MIN_SEARCH_LENGTH);

const getGooglePlacesQuery = (text: string) =>
  queryOptions({
    queryKey: [QueryKeys.GET_GOOGLE_PLACES, text],
    queryFn: async ({ signal }) => {
      await new Promise((resolve) => setTimeout(resolve, TYPING_PAUSE_MS));
      return signal.aborted ? noPlaces : getGooglePlaces(text, signal); // aborted: nobody reads the answer
    },
    enabled: isLongEnough(text),
    staleTime: MINUTE_MS,
    gcTime: MINUTE_MS,
    // Without a network the guest must hear of it, not wait; the list fills once it is back.
    networkMode: 'always',
    refetchOnReconnect: true,
    retry: false,
  });

/** The places that fit just this text; none while its answer is on the way. */
export function useGetGooglePlaces(text: string) {
  const { data, isFetching, error, refetch } = useQuery(getGooglePlacesQuery(text));
  const isLoading = isFetching && !data;
  return { data: data ?? noPlaces, isLoading, error: isLoading ? null : error, refetch };
}
