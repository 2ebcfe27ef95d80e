/*
 * Finds out where a film can be played: the query asks the video platform over plain `fetch` and
 * keeps the first source of the first playlist entry. Without an id it stays disabled.
 */
import { queryOptions, useQuery, type UseQueryResult } from '@tanstack/react-query';

import { settings } from '@/platform/settings/settings';
import { toReachableAddress } from '@/services/http/ownHosts';
import { QueryKeys } from '@/store/queryKeys';

import { asFilledText, getIn } from '../records';

/** Outside the app's own clients: the video platform gets none of our headers. */
const fetchVideoAddress = async (mediaId: string): Promise<string> => {
  const endpoint = toReachableAddress(settings.videoPlatform.mediaEndpoint);
  const response = await fetch(`${endpoint}/${encodeURIComponent(mediaId)}`);
  // `fetch` resolves on a 404 or 500 too; throwing makes it a failure, which the query retries
  // twice.
  if (!response.ok) throw new Error(`JWP CDN request failed: ${response.status}`);
  const address = asFilledText(getIn(await response.json(), 'playlist', '0', 'sources', '0', 'file'));
  if (!address) throw new Error(`No video source found for jwpId: ${mediaId}`);
  return address;
};

/**
 * A missing id becomes an empty one, which switches the query off.
 */
const getJwpMediaQuery = (mediaId = '') =>
  queryOptions({
    queryKey: [QueryKeys.GET_JWP_MEDIA, mediaId],
    queryFn: () => fetchVideoAddress(mediaId),
    enabled: Boolean(mediaId),
    staleTime: 10 * 60_000,
    gcTime: 30 * 60_000,
    retry: 2,
  });

/** The playable address of a film on the video platform. */
export const useGetJwpMediaUrl = (mediaId?: string | null): UseQueryResult<string> =>
  useQuery(getJwpMediaQuery(mediaId ?? undefined));
