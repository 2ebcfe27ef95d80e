import { useRef } from 'react';

import { jwtUtils } from '@/auth/jwtUtils';
import { memberPreferencesUtil, useGetMemberPreferences } from '@/auth/member/useGetMemberPreferences';
import { MemberLeftError } from '@/auth/session/asMember';
import { SIGN_IN_LIMIT_MS } from '@/auth/session/signIn';
import { useCredentials } from '@/auth/useCredentials';
import { useLocale } from '@/content/useLocale';
import { waitAtMost } from '@/services/waitAtMost';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { clearToast, selectToast, setToast, ToastType } from '@/store/slices/toastSlice';
import { useIsSending } from '@/store/useIsSending';

import { usePostFavoriteHotel } from './usePostFavoriteHotel';

const TOAST_MS = 8000;

/** The hearts on cards of hotels: which are filled, and what a press does. A guest signs in first. */
export function usePropertyWishlist(options?: Parameters<typeof usePostFavoriteHotel>[0]) {
  const { favoriteProperties, isLoading } = useGetMemberPreferences();
  const { isAuthenticated, user, signIn } = useCredentials();
  const { favoriteHotel, isFavoriteHotelPending } = usePostFavoriteHotel(options);
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { t } = useLocale();
  const isSigningIn = useRef(false);

  const isFavorite = (propertyId: string): boolean =>
    memberPreferencesUtil.getFavoritePropertyFromMap(favoriteProperties, propertyId);

  /** Nothing when nobody has signed in. */
  const findMemberNumber = async (): Promise<string | undefined> => {
    if (isAuthenticated && user?.membership_number) return user.membership_number;
    if (isSigningIn.current) return undefined;
    isSigningIn.current = true;
    const completion = signIn(); // never fails
    void waitAtMost(SIGN_IN_LIMIT_MS, completion).then(() => {
      isSigningIn.current = false;
    });
    const tokens = await completion;
    const claims = tokens?.accessToken && tokens.refreshToken ? jwtUtils.decode(tokens.accessToken) : null;
    return typeof claims?.membership_number === 'string' ? claims.membership_number : undefined;
  };

  const message = t('wishlist.changeFailed');
  const sayFailure = (failure: unknown) => {
    if (failure instanceof MemberLeftError) return;
    dispatch(setToast({ type: ToastType.ERROR, message, dismissable: true, duration: TOAST_MS }));
  };
  /** What was said of the last change would seem to be said of this one. */
  const forgetFailure = () => {
    if (selectToast(store.getState())?.message === message) dispatch(clearToast());
  };

  /** Never fails: a change that couldn't be stored is said, and the heart is back to what it was by then. */
  const toggleFavorite = async (propertyId: string): Promise<void> => {
    if (isLoading || !propertyId) return;
    forgetFailure();
    // What the guest saw when pressing counts, whatever the member's favourites turn out to be.
    const action = isFavorite(propertyId) ? 'DELETE' : 'ADD';
    const memberId = await findMemberNumber();
    if (memberId) await favoriteHotel({ propertyId, memberId, action }).catch(sayFailure);
  };

  return {
    favoriteProperties,
    isFavorite,
    toggleFavorite,
    isLoading,
    isFavoriteHotelPending,
    /** Any favourite is being changed, on whatever screen. */
    isMutating: useIsSending(QueryKeys.POST_FAVORITE_HOTEL),
  };
}
