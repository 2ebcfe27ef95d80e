import type { IdentityClaims } from '@/store/slices/authSlice';

/** What the identity provider gives a member. The access and the identity token can be read, the refresh token not. */
export interface AuthTokens {
  accessToken: string;
  idToken: string;
  refreshToken: string;
}

/** What the identity token says: `membership_number` is the member's number, `sub` the identity provider's own. */
export type AuthUser = IdentityClaims;
