import { useMutation, useQueryClient } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';
import type { FavoriteHotelRequest } from '@/services/member/types';
import { QueryKeys } from '@/store/queryKeys';

/** Adds a hotel to the member's favourites or takes it out. */
export function usePostFavoriteHotel(_options: { skipInvalidation?: boolean } = {}) {
  const client = useQueryClient();
  const { mutateAsync, variables, isPending } = useMutation({
    mutationKey: [QueryKeys.POST_FAVORITE_HOTEL],
    mutationFn: (request: FavoriteHotelRequest) => loyaltyService.postFavoriteHotel(request),
    onSuccess: () => client.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PREFERENCES] }),
  });
  return {
    favoriteHotel: async (request: FavoriteHotelRequest): Promise<void> => {
      await mutateAsync(request);
    },
    isFavoriteHotelPending: (propertyId: string): boolean => isPending && variables.propertyId === propertyId,
  };
}
