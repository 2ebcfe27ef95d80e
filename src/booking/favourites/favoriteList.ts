import type { MemberPreferences } from '@/services/member/types';

type Kept = MemberPreferences | undefined;

export const hasFavorite = (preferences: Kept, hotelCode: string): boolean =>
  preferences?.FavoriteHotels?.some(({ PropertyId }) => PropertyId === hotelCode) ?? false;

/** The same preferences with or without one hotel. Nothing else changes, not even the order. */
export function setFavorite(preferences: MemberPreferences, hotelCode: string, isFavorite: boolean): MemberPreferences {
  if (hasFavorite(preferences, hotelCode) === isFavorite) return preferences;
  const kept = preferences.FavoriteHotels ?? [];
  const FavoriteHotels = isFavorite
    ? [...kept, { PropertyId: hotelCode }]
    : kept.filter(({ PropertyId }) => PropertyId !== hotelCode);
  return { ...preferences, FavoriteHotels };
}
