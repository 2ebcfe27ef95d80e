import { useAppSelector } from '@/store/hooks';
import {
  type AuthState,
  selectAccessToken,
  selectIdToken,
  selectRefreshToken,
  selectUser,
} from '@/store/slices/authSlice';

/** A member is there, whether or not the access token has to be renewed first: requests do that. Half a session is none. */
export const hasCredentials = ({ accessToken, refreshToken, idToken, user }: AuthState): boolean =>
  Boolean(accessToken && refreshToken && idToken && user);

/** Who is signed in. New tokens don't make a new member: an effect that means the member depends on the member's number. */
export const useAuthState = () => ({
  isAuthenticated: useAppSelector(({ auth }) => hasCredentials(auth)),
  user: useAppSelector(selectUser),
  accessToken: useAppSelector(selectAccessToken),
  refreshToken: useAppSelector(selectRefreshToken),
  idToken: useAppSelector(selectIdToken),
});
