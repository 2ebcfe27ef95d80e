import { useMutation, useQueryClient } from '@tanstack/react-query';
import { useRef, useState } from 'react';

import { getMemberPreferencesQuery } from '@/auth/member/useGetMemberPreferences';
import { MemberLeftError, sendAsMember } from '@/auth/session/asMember';
import { getFailureBody, refusesToken } from '@/services/errors';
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

const mutationKey = [QueryKeys.POST_FAVORITE_HOTEL] as const;

/** When only the answer was lost, the change is made all the same: the list tells. It isn't kept, as others may change by then. */
const send = (request: FavoriteHotelRequest) =>
  sendAsMember(
    request.memberId,
    () => loyaltyService.postFavoriteHotel(request),
    async () =>
      hasFavorite(await loyaltyService.getMemberPreferences(request.memberId), request.propertyId) ===
      (request.action === 'ADD'),
  );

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

  /** Once no change is on its way any more: the answer would lack it. */
  const readAgainSoon = (memberId: string) => {
    clearTimeout(refresh.current);
    refresh.current = setTimeout(() => {
      if (client.isMutating({ mutationKey }) > 0) readAgainSoon(memberId);
      else void client.invalidateQueries({ queryKey: getKey(memberId) });
    }, REFRESH_DELAY_MS);
  };

  /** On the list as it is now: other hotels may have come and gone. An answer from before would bring the old one back. */
  const show = async ({ memberId, propertyId }: FavoriteHotelRequest, isFavorite: boolean) => {
    const queryKey = getKey(memberId);
    if (client.getQueryState(queryKey)?.fetchStatus === 'fetching') readAgainSoon(memberId);
    await client.cancelQueries({ queryKey });
    client.setQueryData(queryKey, (kept) => kept && setFavorite(kept, propertyId, isFavorite));
  };

  const { mutateAsync } = useMutation({
    mutationKey,
    mutationFn: send,
    // Without the session there is nothing to try.
    retry: (failures, failure) =>
      failures < 2 && !(failure instanceof MemberLeftError) && !refusesToken(getFailureBody(failure)),
    retryDelay: (failures) => Math.min(1000 * 2 ** failures, LONGEST_RETRY_DELAY_MS),
    onMutate: async (request) => {
      const kept = client.getQueryData(getKey(request.memberId));
      // The first answer isn't stopped: much else waits for it.
      if (kept) await show(request, request.action === 'ADD');
      return { isKept: kept !== undefined, wasFavorite: hasFavorite(kept, request.propertyId) };
    },
    // Once more: a list that has come meanwhile may be from before.
    onSuccess: (_answer, request) => show(request, request.action === 'ADD'),
    onError: (_error, request, context) => (context?.isKept ? show(request, context.wasFavorite) : undefined),
    onSettled: (_answer, _error, { memberId }) => {
      const queryKey = getKey(memberId);
      // Preferences with this one hotel alone would pass for the member's own: no searches, no corporate code.
      if (!client.getQueryData(queryKey)) void client.invalidateQueries({ queryKey });
      else if (!skipInvalidation) readAgainSoon(memberId);
    },
  });

  const favoriteHotel = async (request: FavoriteHotelRequest): Promise<void> => {
    const { memberId, propertyId } = request;
    if (!memberId) throw new Error('Only members have favourites');
    if (underWay.current.has(propertyId)) return;
    const draw = () => setPending(new Set(underWay.current));
    underWay.current.add(propertyId);
    draw();
    await mutateAsync(request).finally(() => {
      underWay.current.delete(propertyId);
      draw();
    });
  };

  return { favoriteHotel, isFavoriteHotelPending: (propertyId: string): boolean => pending.has(propertyId) };
}
