import { clearAllCookies } from '@/platform/cookies/cookies';
import { queryClient } from '@/store/queryClient';
import { hasMark } from '@/store/queryKeys';
import { clearAuth, setCredentials } from '@/store/slices/authSlice';
import { clearPaymentMethodDisplay, endChoice } from '@/store/slices/bookingSlice';
import { clearLoyaltyData, selectPhoneToOptOut, setPhoneToOptOut } from '@/store/slices/loyaltySlice';
import { setOpenSignIn } from '@/store/slices/signInSlice';
import { type RootState, store } from '@/store/store';

import { jwtUtils, noteTokenArrival } from '../jwtUtils';
import type { AuthTokens } from '../types';
import { forgetMemberInputs } from './memberInputs';

/** A session that ran out, perhaps in the middle of a booking: its member, and the state in which it ended. */
let lostSession: { memberNumber: string; left: RootState } | undefined;

export const getMemberNumber = (): string | undefined => store.getState().auth.user?.membership_number;

/** Signed out, or followed by somebody else. Who has only lost the session is still there. */
export const hasMemberLeft = (memberNumber: string | undefined): boolean =>
  Boolean(memberNumber) && (getMemberNumber() ?? lostSession?.memberNumber) !== memberNumber;

function removeMemberQueries(): void {
  queryClient.removeQueries({ predicate: hasMark('member') });
  queryClient.removeQueries({ predicate: hasMark('price'), type: 'inactive' });
  void queryClient.resetQueries({ predicate: hasMark('price') });
  queryClient.getMutationCache().clear(); // each keeps what was sent
}

function forgetSession(): void {
  store.dispatch(clearAuth());
  store.dispatch(clearLoyaltyData());
  removeMemberQueries();
}

/** From here on these tokens are the session. The encrypted part of the store holds their only copy. */
export function persistLoyaltyCredentials(tokens: AuthTokens): void {
  const user = jwtUtils.decode(tokens.idToken);
  const current = getMemberNumber();
  const previous = current ?? lostSession?.memberNumber;
  if (previous && previous !== user?.membership_number) {
    forgetSession();
    forgetMemberInputs(current ? undefined : lostSession?.left);
  }
  // A sign-in that an earlier run has left open would put somebody else in this member's place.
  if (current !== user?.membership_number) store.dispatch(setOpenSignIn(null));
  lostSession = undefined;
  noteTokenArrival(tokens.accessToken);
  store.dispatch(setCredentials({ ...tokens, user }));
}

/**
 * Ends a session that the identity provider no longer knows. The member may sign in again and go on with a booking; nobody
 * else pays for it with the member's card.
 */
export async function clearSession(): Promise<void> {
  const memberNumber = getMemberNumber();
  const phoneToOptOut = selectPhoneToOptOut(store.getState());
  forgetSession();
  if (memberNumber) {
    // The session may have run out in the middle of a save: the leave for text messages is still to be taken back.
    store.dispatch(setPhoneToOptOut(phoneToOptOut));
    store.dispatch(clearPaymentMethodDisplay());
    lostSession = { memberNumber, left: store.getState() };
  }
  await clearAllCookies().catch(() => undefined); // the member is signed out all the same
}

/** Signs the member out: nothing of theirs remains. */
export async function logout(): Promise<void> {
  forgetSession();
  forgetMemberInputs();
  store.dispatch(endChoice());
  store.dispatch(setOpenSignIn(null));
  lostSession = undefined;
  await clearAllCookies().catch(() => undefined);
}
