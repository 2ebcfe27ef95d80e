import { waitForAuthPages } from '@/auth/session/authPages';
import { signIn } from '@/auth/session/signIn';
import { hasCredentials } from '@/auth/useAuthState';
import { Screens } from '@/navigation/screens';
import { whenActive } from '@/platform/appState/appState';
import {
  clearEnrollmentOrigin,
  clearPendingDestination,
  type LinkParams,
  selectEnrollmentOrigin,
  setEnrollmentOrigin,
  setPendingDestination,
} from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';

import { buildTargetState, mapDeepLinkScreenToNativeTarget } from '../navigation/nativeTargets';
import { openStack } from '../navigation/runNavigationExecutionStep';
import type { beginLink } from '../pipeline/beginLink';

/** What happens when the guest doesn't sign in. */
export type OnAuthCancelled = () => void | Promise<void>;

type IsLatest = ReturnType<typeof beginLink>;

const LOGIN_WINDOW_MS = 1000;
const TABS = { index: 0, routes: [{ name: Screens.Tabs }] };

export const openTabs = (): Promise<void> => openStack(TABS);

/** A member whose token is just being renewed is one too. */
export const isMemberSignedIn = (): boolean => hasCredentials(store.getState().auth);

/**
 * The sign-in's page opens only over an app that the guest can see, and not while they sign in already, as when they have
 * looked for a code in their mail and pressed a link there. What a later link has begun meanwhile stays.
 */
export async function signInForLink(
  isLatest: IsLatest,
  onAuthCancelled: OnAuthCancelled,
  wasSignedIn = false,
): Promise<void> {
  await new Promise<void>(whenActive);
  await waitForAuthPages();
  const isDone = !wasSignedIn && isMemberSignedIn();
  if (!isLatest() || isDone || (await signIn()) || !isLatest()) return;
  store.dispatch(clearPendingDestination());
  store.dispatch(clearEnrollmentOrigin());
  await onAuthCancelled();
}

/** Keeps a member's screen until the guest has signed in; `usePendingDeepLink` opens it then. */
export async function signInForScreen(
  screen: string,
  validatedParams: LinkParams | undefined = {},
  isLatest: IsLatest,
  onAuthCancelled: OnAuthCancelled,
): Promise<void> {
  const createdAt = Date.now();
  const target = mapDeepLinkScreenToNativeTarget(screen);
  store.dispatch(setPendingDestination({ screen, validatedParams, createdAt }));
  store.dispatch(
    setEnrollmentOrigin({
      navState: target ? buildTargetState(target, validatedParams) : TABS,
      source: 'deeplink',
      createdAt,
      autoSignInAfterEnrollment: true,
    }),
  );
  await signInForLink(isLatest, onAuthCancelled);
  const isOwn = selectEnrollmentOrigin(store.getState())?.createdAt === createdAt;
  if (isOwn) store.dispatch(clearEnrollmentOrigin());
}

let lastLoginAt: number | undefined;

/** Links to the sign-in come in pairs: once from the mail's own page, once from the system. */
export async function logIn(isLatest: IsLatest, onAuthCancelled: OnAuthCancelled): Promise<void> {
  if (isMemberSignedIn()) {
    await openTabs();
    return;
  }
  const now = Date.now();
  if (lastLoginAt !== undefined && now - lastLoginAt < LOGIN_WINDOW_MS) return;
  lastLoginAt = now;
  await signInForLink(isLatest, onAuthCancelled);
}
