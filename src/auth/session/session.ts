import { clearAllCookies } from '@/platform/cookies/cookies';
import { clearAuth, setCredentials } from '@/store/slices/authSlice';
import { clearLoyaltyData } from '@/store/slices/loyaltySlice';
import { store } from '@/store/store';

import { jwtUtils } from '../jwtUtils';
import type { AuthTokens } from '../types';
import { forgetMemberInputs, removeMemberQueries } from './memberData';

/** The member of this run's last session, which may have run out in the middle of a booking. */
let latestMember: string | undefined;

function forgetSession(): void {
  latestMember = store.getState().auth.user?.membership_number ?? latestMember;
  store.dispatch(clearAuth());
  store.dispatch(clearLoyaltyData());
  removeMemberQueries();
}

/** From here on these tokens are the session. The encrypted part of the store holds their only copy. */
export function persistLoyaltyCredentials(tokens: AuthTokens): void {
  const user = jwtUtils.decode(tokens.idToken);
  const previous = store.getState().auth.user?.membership_number ?? latestMember;
  if (previous && previous !== user?.membership_number) {
    forgetSession();
    forgetMemberInputs();
  }
  store.dispatch(setCredentials({ ...tokens, user }));
}

/** Ends a session that the identity provider no longer knows. The member may sign in again and go on with a booking. */
export async function clearSession(): Promise<void> {
  forgetSession();
  await clearAllCookies().catch(() => undefined); // the member is signed out all the same
}

/** Signs the member out: nothing of theirs remains. */
export async function logout(): Promise<void> {
  forgetSession();
  forgetMemberInputs();
  latestMember = undefined;
  await clearAllCookies().catch(() => undefined);
}
