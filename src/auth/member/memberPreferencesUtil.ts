/*
 * Turns the favourite hotels of a member's preferences into a map by hotel code, and looks up
 * single hotels in it.
 */
import type { MemberPreferences } from '@/services/member/types';

/** From the codes of favourite hotels to `true`. */
export type FavoritesMap = Readonly<Record<string, true>>;

export const memberPreferencesUtil = {
  // Entries without a code are dropped; missing preferences give an empty map.
  transformFavoritesToMap: (preferences: MemberPreferences | null | undefined): FavoritesMap =>
    Object.fromEntries(
      (preferences?.FavoriteHotels ?? []).flatMap(({ PropertyId }) =>
        PropertyId ? [[PropertyId, true as const]] : [],
      ),
    ),

  getFavoritePropertyFromMap: (favorites: FavoritesMap, propertyId: string): boolean => favorites[propertyId] ?? false,
};
