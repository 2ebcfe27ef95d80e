/*
 * Takes a link from its raw text to a screen: the pipeline resolves it into a context, its errors
 * are reported, and then either open goes to the destination, through a sign-in where needed, or
 * fallBack looks for another way. isLatest is asked again after the long waits, so a link that a
 * later one has overtaken stops quietly. Both branches put an outcome into the store.
 */
import { createDeepLinkErrorEvent } from '@/analytics/events/errorEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { waitForOrders } from '@/navigation/heldScreens';
import { describeFailure } from '@/services/http/logFailure';
import { clearPendingDestination, clearTrackingParams } from '@/store/slices/deeplinkSlice';
import { type FallbackOutcome, recordDeepLinkOutcome } from '@/store/slices/notificationSlice';
import { store } from '@/store/store';

import { runNavigationExecutionStep } from '../navigation/runNavigationExecutionStep';
import { beginLink } from '../pipeline/beginLink';
import { AUTH_FLOW_ERROR_CODES } from '../pipeline/errorCodes';
import { runDeepLinkPipeline } from '../pipeline/runDeepLinkPipeline';
import { addFailure, type DeepLinkContext, DeepLinkStep } from '../pipeline/types';
import { executeFallbackHierarchy } from './executeFallbackHierarchy';
import {
  isMemberSignedIn,
  logIn,
  type OnAuthCancelled,
  openTabs,
  signInForLink,
  signInForScreen,
} from './signInForLink';

interface Options {
  /** Without it, a guest who doesn't sign in lands on the tabs. */
  onAuthCancelled?: OnAuthCancelled;
}

const report = (code: string, step: DeepLinkStep = DeepLinkStep.AuthFlow) =>
  dispatchEvent(createDeepLinkErrorEvent(code, step));

const loginFlows: readonly unknown[] = ['login', 'ftsiLogin'];

async function open(context: DeepLinkContext, isLatest: () => boolean, onAuthCancelled: OnAuthCancelled = openTabs) {
  const { resolvedDestination, validatedParams, authIntercepted } = context;
  const screen = resolvedDestination?.screen;
  // signInForLink runs this only when the sign-in has ended without success and the link is still
  // the latest, so an overtaken link doesn't clear the tracking parameters.
  const giveUp = async () => {
    store.dispatch(clearTrackingParams());
    await onAuthCancelled();
  };
  if (authIntercepted) {
    if (screen) await signInForScreen(screen, validatedParams, isLatest, giveUp);
  } else if (screen === 'ForgotPassword') await signInForLink(isLatest, giveUp, isMemberSignedIn());
  else if (screen === 'Login') await logIn(isLatest, giveUp);
  else if (screen === 'SSOCallback') {
    // With any other flow nothing opens, though the link has been recorded as resolved.
    if (loginFlows.includes(validatedParams?.flow)) await logIn(isLatest, giveUp);
  } else {
    store.dispatch(clearPendingDestination()); // what an earlier link wanted to open after a sign-in
    await runNavigationExecutionStep(context, isLatest);
  }
}

function recordResolved(url: string, { resolvedDestination, errors }: DeepLinkContext) {
  const { type: destinationType, screen: destinationScreen } = resolvedDestination ?? {};
  store.dispatch(
    recordDeepLinkOutcome({ timestamp: Date.now(), url, resolved: true, destinationType, destinationScreen, errors }),
  );
}

/**
 * The errors may differ from the context's own: the catch below passes a list with its failure
 * added. A hierarchy that throws leaves the outcome undefined, but the record is still dispatched.
 */
async function fallBack(url: string, context: DeepLinkContext, errors = context.errors): Promise<void> {
  let fallbackOutcome: FallbackOutcome | undefined;
  try {
    fallbackOutcome = await executeFallbackHierarchy(context);
  } catch {
    report(AUTH_FLOW_ERROR_CODES.FALLBACK_FAILED);
  }
  store.dispatch(recordDeepLinkOutcome({ timestamp: Date.now(), url, resolved: false, fallbackOutcome, errors }));
}

/** Opens what a link from outside leads to, and signs the guest in first where that is needed. Never fails. */
export async function handleDeepLinkUrl(rawUrl: string, { onAuthCancelled }: Options = {}): Promise<void> {
  const since = Date.now();
  const isLatest = beginLink();
  // Gives the catch a context for fallBack even if the pipeline itself throws.
  let context: DeepLinkContext = { rawUrl, errors: [] };
  try {
    context = await runDeepLinkPipeline(rawUrl, isMemberSignedIn(), isLatest);
    for (const { message, step } of context.errors) report(message, step);
    await waitForOrders(since);
    if (!isLatest()) return;
    if (context.resolvedDestination) {
      // Recorded before open, which may wait for a whole sign-in. If open then throws, fallBack
      // dispatches a second outcome, with resolved false.
      recordResolved(rawUrl, context);
      await open(context, isLatest, onAuthCancelled);
    } else await fallBack(rawUrl, context);
  } catch (failure) {
    report(AUTH_FLOW_ERROR_CODES.UNEXPECTED);
    console.error('[DeepLink] Auth flow failed:', describeFailure(failure));
    // The failure is reported in any case, but an overtaken link neither falls back nor records an
    // outcome, as its fallback could disturb what the later link opens.
    if (!isLatest()) return;
    await fallBack(rawUrl, context, addFailure(context, DeepLinkStep.AuthFlow, failure).errors);
  }
}
