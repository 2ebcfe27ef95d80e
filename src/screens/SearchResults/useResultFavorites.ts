/*
 * Adds a hotel to the member's favourites, or takes it out, when its heart is pressed. A press
 * passes the guards, goes to analytics, and then needs a member number with tokens, from the
 * session or from a sign-in, before the change is sent.
 */
import { createIconClickEvent, IconClickType } from '@/analytics/events/clickEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { jwtUtils } from '@/auth/jwtUtils';
import { useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { useCredentials } from '@/auth/useCredentials';
import { usePostFavoriteHotel } from '@/booking/favourites/usePostFavoriteHotel';
import type { SearchResultProperty } from '@/booking/search/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

/** The hearts of the results. A guest signs in first, under whose number the hotel is then kept. */
export function useResultFavorites() {
  const language = useAppSelector(selectLanguage);
  const { dispatchEvent } = useAnalytics();
  const { isAuthenticated, user, accessToken, refreshToken, signIn } = useCredentials();
  const { favoriteProperties, isLoading } = useGetMemberPreferences(language);
  const { favoriteHotel, isFavoriteHotelPending } = usePostFavoriteHotel({ skipInvalidation: true });

  // After a sign-in, `user` and the tokens above are still those of the render that made this
  // closure, so the new tokens are used and the number is read out of the new access token. Gives
  // undefined when a token is missing, or when the number is absent, empty or no text.
  const findMember = async () => {
    const memberNumber = user?.membership_number;
    if (isAuthenticated && memberNumber) return { memberId: memberNumber, accessToken, refreshToken };
    const tokens = await signIn();
    if (!tokens?.accessToken || !tokens.refreshToken) return undefined;
    const memberId = jwtUtils.decode(tokens.accessToken)?.membership_number;
    return typeof memberId === 'string' && memberId ? { ...tokens, memberId } : undefined;
  };

  const toggleFavorite = async ({ hotelCode, hotelName }: SearchResultProperty): Promise<void> => {
    // While the preferences load, nobody knows yet whether the press means ADD or DELETE. A second
    // press during a pending change is dropped.
    if (!hotelCode || isLoading || isFavoriteHotelPending(hotelCode)) return;
    const action = favoriteProperties[hotelCode] ? 'DELETE' : 'ADD';
    // Sent before the sign-in, so a press counts even if the guest then gives up.
    dispatchEvent(createIconClickEvent({ type: IconClickType.Heart, property: hotelName ?? '' }));
    const member = await findMember();
    if (!member) return;
    const { memberId } = member;
    const session = { accessToken: member.accessToken, refreshToken: member.refreshToken, language };
    // The favourites take the change back when it fails: the heart shows it.
    await favoriteHotel({ propertyId: hotelCode, memberId, action, ...session }).catch(() => undefined);
  };
  return {
    favoriteProperties,
    isFavoriteHotelPending,
    isLoadingPreferences: isLoading,
    handleWishlistPress: (property: SearchResultProperty) => void toggleFavorite(property),
  };
}
