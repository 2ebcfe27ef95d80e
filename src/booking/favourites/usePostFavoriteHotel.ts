import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { getFailureBody, getRefusal, refusesToken } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import type { FavoriteHotelRequest, MemberPreferences } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

const REFRESH_DELAY_MS = 2500;
const LONGEST_RETRY_DELAY_MS = 4000;

type Kept = MemberPreferences | undefined;

const hasFavorite = (preferences: Kept, hotelCode: string): boolean =>
  preferences?.FavoriteHotels?.some(({ PropertyId }) => PropertyId === hotelCode) ?? false;

/** The same preferences with or without one hotel. Nothing else changes, not even the order. */
function setFavorite(preferences: MemberPreferences, hotelCode: string, isFavorite: boolean): MemberPreferences {
  if (hasFavorite(preferences, hotelCode) === isFavorite) return preferences;
  const kept = preferences.FavoriteHotels ?? [];
  const FavoriteHotels = isFavorite
    ? [...kept, { PropertyId: hotelCode }]
    : kept.filter(({ PropertyId }) => PropertyId !== hotelCode);
  return { ...preferences, FavoriteHotels };
}

const getKey = (memberId: string) => getMemberPreferencesQuery(memberId).queryKey;

const nothing: ReadonlySet<string> = new Set();

interface Options {
  /** The preferences aren't read again after each change, only when there is a reason of its own. */
  skipInvalidation?: boolean;
}

/** Adds hotels to the member's favourites and takes them out: at once for the eye, and back again when it fails. */
export function usePostFavoriteHotel({ skipInvalidation = false }: Options = {}) {
  const client = useQueryClient();
  // A second press may come before the first has been drawn.
  const underWay = useRef(new Set<string>());
  const [pending, setPending] = useState(nothing);
  const refresh = useRef<ReturnType<typeof setTimeout>>(undefined);

  const readAgainSoon = (memberId: string) => {
    clearTimeout(refresh.current);
    refresh.current = setTimeout(() => void client.invalidateQueries({ queryKey: getKey(memberId) }), REFRESH_DELAY_MS);
  };
  const edit = (memberId: string, change: (kept: MemberPreferences) => MemberPreferences) =>
    client.setQueryData(getKey(memberId), (kept) => kept && change(kept));

  const { mutateAsync } = useMutation({
    mutationKey: [QueryKeys.POST_FAVORITE_HOTEL],
    mutationFn: (request: FavoriteHotelRequest) => loyaltyService.postFavoriteHotel(request),
    // The session may be over: the next try would be somebody else's.
    retry: (failures, failure) => failures < 2 && !refusesToken(getFailureBody(failure)),
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_RETRY_DELAY_MS),
    onMutate: async ({ memberId, propertyId, action }) => {
      const queryKey = getKey(memberId);
      const before = client.getQueryState(queryKey);
      // Preferences with this one hotel alone would pass for the member's own: no searches, no corporate code.
      if (!before?.data) return { isKept: false, wasFavorite: false, wasLoading: true };
      await client.cancelQueries({ queryKey });
      const wasFavorite = hasFavorite(client.getQueryData(queryKey), propertyId);
      edit(memberId, (kept) => setFavorite(kept, propertyId, action === 'ADD'));
      return { isKept: true, wasFavorite, wasLoading: before.fetchStatus === 'fetching' };
    },
    onError: (_error, { memberId, propertyId }, context) => {
      // On the list as it is now: other hotels may have come and gone since.
      if (context?.isKept) edit(memberId, (kept) => setFavorite(kept, propertyId, context.wasFavorite));
    },
    onSettled: (_answer, _error, { memberId }, context) => {
      if (!context?.isKept) void client.invalidateQueries({ queryKey: getKey(memberId) });
      else if (!skipInvalidation || context.wasLoading) readAgainSoon(memberId);
    },
  });

  /** When only the answers were lost, the change is made all the same: the preferences tell. */
  const makeSure = async (failure: unknown, { memberId, propertyId, action }: FavoriteHotelRequest) => {
    if (getRefusal(failure) !== undefined) throw failure;
    const query = { ...getMemberPreferencesQuery(memberId), staleTime: 0, retry: false };
    const stored = await client.fetchQuery(query).catch(() => undefined);
    if (!stored || hasFavorite(stored, propertyId) !== (action === 'ADD')) throw failure;
  };

  const favoriteHotel = async (request: FavoriteHotelRequest): Promise<void> => {
    const { memberId, propertyId } = request;
    if (!memberId) throw new Error('Only members have favourites');
    if (underWay.current.has(propertyId)) return;
    const show = () => setPending(new Set(underWay.current));
    underWay.current.add(propertyId);
    show();
    await mutateAsync(request)
      .catch((failure: unknown) => makeSure(failure, request))
      .finally(() => {
        underWay.current.delete(propertyId);
        show();
      });
  };

  return { favoriteHotel, isFavoriteHotelPending: (propertyId: string): boolean => pending.has(propertyId) };
}
