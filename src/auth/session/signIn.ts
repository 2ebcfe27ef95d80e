import { t } from '@/content/strings/translate';
import { showAlert } from '@/platform/alert/showAlert';
import { type Authorization, authorize, isAnswerTo, readAnswer } from '@/platform/authSession/authSession';
import { exchangeCode } from '@/platform/authSession/tokenRequests';
import type { IdentityProvider } from '@/platform/authSession/types';
import {
  selectQuantumMetricIsReady,
  selectQuantumMetricSessionCookie,
  selectQuantumMetricUserString,
} from '@/store/slices/quantumMetricSlice';
import { selectOpenSignIn, setOpenSignIn } from '@/store/slices/signInSlice';
import { store } from '@/store/store';

import { AUTH0_DEFAULT_SCOPE, getIdentityProvider, getLoyaltyAudience } from '../identityProvider';
import type { AuthTokens } from '../types';
import { pendingActionQueue } from '../links/pendingActionQueue';
import { noteAuthPage } from './authPages';
import { persistLoyaltyCredentials } from './session';
import { waitForStore } from './waitForStore';

const SESSION_REPLAY_LIMIT_MS = 1500;
/** No button stays out of use for longer, whatever becomes of the page. */
export const SIGN_IN_LIMIT_MS = 45_000;
/** How long a sign-in outlives the run that has begun it. */
const OPEN_SIGN_IN_MS = 600_000;

/** The identity provider passes the ids of the session replay on, so its page is found in the same recording. */
async function getSignInParams(): Promise<Record<string, string>> {
  await waitForStore(selectQuantumMetricIsReady, SESSION_REPLAY_LIMIT_MS);
  const state = store.getState();
  const sessionCookie = selectQuantumMetricSessionCookie(state);
  const userString = selectQuantumMetricUserString(state);
  return {
    prompt: 'login',
    ui_locales: 'en',
    ...(sessionCookie && { 'ext-QMSessionID': sessionCookie }),
    ...(userString && { 'ext-QMUserID': userString }),
  };
}

const say = (problem: 'sso.signInFailure' | 'sso.blockedWindow') =>
  showAlert(t(`${problem}.title`), t(`${problem}.message`));

/** Browsers show several when a guest presses twice. */
let openPages = 0;

/** Until the page closes, the store holds what another run of the app would need. Phones refuse a second page. */
async function openPage(provider: IdentityProvider): Promise<Authorization> {
  const isFirst = openPages === 1;
  try {
    return await authorize(provider, {
      returnScheme: 'demo',
      scope: AUTH0_DEFAULT_SCOPE,
      audience: getLoyaltyAudience(provider.domain),
      getParams: getSignInParams,
      keepSecrets: (secrets) => isFirst && store.dispatch(setOpenSignIn({ ...secrets, openedAt: Date.now() })),
    });
  } finally {
    if (isFirst) store.dispatch(setOpenSignIn(null));
  }
}

/** Nothing when the guest has closed the page. */
async function beginSession(
  getAuthorization: (provider: IdentityProvider) => Promise<Authorization>,
): Promise<AuthTokens | undefined> {
  const provider = getIdentityProvider();
  const { environment } = store.getState().app;
  const authorization = await getAuthorization(provider);
  if (authorization.type === 'closed') return undefined;
  if (authorization.type === 'blocked') {
    say('sso.blockedWindow');
    return undefined;
  }
  if (authorization.type !== 'granted') throw new Error(`Sign-in ${authorization.type}`);
  const { accessToken, refreshToken, idToken } = await exchangeCode(provider, authorization.grant);
  if (!accessToken || !refreshToken || !idToken) throw new Error('No access token or refresh token');
  // A tester may have changed the environment meanwhile: this is nobody's session there.
  if (store.getState().app.environment !== environment) return undefined;
  const tokens = { accessToken, refreshToken, idToken };
  persistLoyaltyCredentials(tokens);
  return tokens;
}

function sayFailure(failure: unknown): undefined {
  console.error('Error signing in:', failure instanceof Error ? failure.message : 'unknown');
  say('sso.signInFailure');
}

/** Whoever gives up the sign-in gives up the link that waits for it: it mustn't open after a later one, out of the blue. */
function closePage(hasSession: boolean): void {
  openPages -= 1;
  if (!hasSession && openPages === 0) pendingActionQueue.clear();
}

/**
 * Lets the guest sign in, and says when that doesn't work. Never fails: callers look whether tokens came back. They get them
 * when the page closes, however long a guest looks for a password.
 */
export function signIn(): Promise<AuthTokens | undefined> {
  openPages += 1;
  const completion = noteAuthPage(beginSession(openPage).catch(sayFailure));
  void completion.then((session) => closePage(session !== undefined));
  return completion;
}

/**
 * With little memory Android ends the app behind the page, as when a guest reads a code in their mail. The way back, this
 * address, then comes to another run. Never fails. Any address but the awaited one changes nothing and says nothing.
 */
export async function finishSignIn(address: string): Promise<void> {
  const open = selectOpenSignIn(store.getState());
  if (openPages > 0 || !open || !isAnswerTo(open, address)) return; // an open page hears of its answer by itself
  store.dispatch(setOpenSignIn(null)); // whoever asks what has started the app hears the same address again
  const isLate = Math.abs(Date.now() - open.openedAt) > OPEN_SIGN_IN_MS; // the clock may have been set
  if (isLate) say('sso.signInFailure');
  else await beginSession(async () => readAnswer(address, open)).catch(sayFailure);
}
