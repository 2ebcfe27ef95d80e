import { useFocusEffect } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useCallback, useState } from 'react';

import { useReadyMember } from '@/auth/member/useReadyMember';
import { retryFavoriteHotels } from '@/booking/favourites/useGetFavoriteHotels';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { useWishList } from '@/booking/favourites/useWishList';

const none: ReadonlySet<string> = new Set();

/**
 * The favourites as the screen lists them. A hotel whose heart is taken away here keeps its card until the screen is
 * opened again, so that the heart can be put back, and no other card moves meanwhile.
 */
export function useShownFavorites() {
  const client = useQueryClient();
  const { isReady } = useReadyMember();
  const { wishlistProperties: favorites, isLoading, hasFailed } = useWishList();
  const { isFavorite, toggleFavorite, isFavoriteHotelPending } = usePropertyWishlist({ skipInvalidation: true });
  const [changedIds, setChangedIds] = useState(none);
  const [kept, setKept] = useState(favorites);
  // The member's preferences decide: a change that couldn't be stored is undone there.
  const unfavoritedIds = new Set([...changedIds].filter((id) => !isFavorite(id)));
  const isKept = [...changedIds].some((id) => unfavoritedIds.has(id) || isFavoriteHotelPending(id));
  const wishlistProperties = isKept ? kept : favorites;

  useFocusEffect(
    useCallback(() => {
      setChangedIds(none);
      void retryFavoriteHotels(client);
    }, [client]),
  );
  return {
    wishlistProperties,
    unfavoritedIds,
    isLoading: !isKept && (isLoading || !isReady),
    hasFailed: hasFailed && !isKept,
    retry: () => void retryFavoriteHotels(client),
    isFavoriteHotelPending,
    changeFavorite: (hotelId: string) => {
      setKept(wishlistProperties);
      setChangedIds(new Set([...changedIds, hotelId]));
      void toggleFavorite(hotelId);
    },
  };
}
