import { useAppSelector } from '@/store/hooks';
import {
  type AuthState,
  selectAccessToken,
  selectIdToken,
  selectRefreshToken,
  selectUser,
} from '@/store/slices/authSlice';

import { isTokenExpired } from './jwtUtils';

/** A member is there, whether or not the access token has to be renewed first. Half a session is none. */
export const hasCredentials = ({ accessToken, refreshToken, idToken, user }: AuthState): boolean =>
  Boolean(accessToken && refreshToken && idToken && user);

/** A member is there whose access token still serves. */
export const hasValidSession = (auth: AuthState): boolean => hasCredentials(auth) && !isTokenExpired(auth.accessToken);

/** Who is signed in. False while an expired token waits to be renewed, true again afterwards. */
export const useAuthState = () => ({
  isAuthenticated: useAppSelector(({ auth }) => hasValidSession(auth)),
  user: useAppSelector(selectUser),
  accessToken: useAppSelector(selectAccessToken),
  refreshToken: useAppSelector(selectRefreshToken),
  idToken: useAppSelector(selectIdToken),
});
