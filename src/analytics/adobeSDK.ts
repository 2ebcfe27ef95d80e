/*
 * Starts the experience platform with an app id, then sends the push consent and refreshes in-app
 * messages. Two module variables carry the state: one says that the platform has started, the
 * other holds the attempt under way. Callers who wait either join that attempt or poll for one
 * that is about to begin. Failures are logged and not thrown, so a caller learns of them from the
 * boolean answer.
 */
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { getIsPushAllowed } from '@/platform/push/getIsPushAllowed';

const POLL_MS = 100;
const WAIT_LIMIT_MS = 5000;

/** The platform starts once in a run of the app; after a failure another app id may try again. */
let isInitialized = false;
let starting: Promise<void> | null = null;

/** Tells the platform whether it may send pushes to this device. Never fails. */
export async function updateAdobePushConsent(): Promise<void> {
  try {
    const push = { val: (await getIsPushAllowed()) ? 'y' : 'n' } as const;
    const consents = { collect: { val: 'y' }, marketing: { preferred: 'push', push } } as const;
    await experiencePlatform.setConsents(consents);
    console.info('[AEP Push] Consent sent to Adobe →', JSON.stringify(consents));
    // Reached only when the consents were accepted; the event repeats just the push part.
    await experiencePlatform.sendEvent({ consents: { marketing: { push } } });
    console.info('[AEP Push] Consent experience event sent to Edge →', { 'marketing.push': push.val });
  } catch (failure) {
    // Swallowed here, or `start` would report a platform that runs as failed.
    console.warn('[AEP Push] Failed setting consent:', failure);
  }
}

async function refreshInAppMessages(): Promise<void> {
  if (!experiencePlatform.refreshInAppMessages) return;
  try {
    await experiencePlatform.refreshInAppMessages();
    console.info('[AdobeSDK] Messaging.refreshInAppMessages() called');
  } catch (failure) {
    console.warn('[AdobeSDK] Failed to refresh in-app messages:', failure);
  }
}

async function start(appId: string): Promise<void> {
  try {
    await experiencePlatform.start(appId);
    // Set before the consent goes out: whoever asks from now on gets true at once, while those
    // already awaiting `starting` hear only after the last step.
    isInitialized = true;
    await updateAdobePushConsent();
    await refreshInAppMessages();
    if (__DEV__) console.info('[AdobeSDK] adobeAppId (Launch/Tags property) →', appId);
    console.info('✅ Adobe SDK initialized successfully');
  } catch (failure) {
    console.error('❌ Adobe SDK initialization failed:', failure);
  } finally {
    // Clearing it after a failure too is what lets the next app id try.
    starting = null;
  }
}

export function startAdobeSDK(appId: string): void {
  if (!appId) {
    console.warn('⚠️ Adobe app ID not found. Check development, staging and production in the settings.');
  } else if (isInitialized) {
    console.warn(
      `⚠️ [AdobeSDK] adobeAppId changed to ${appId} but the SDK was already initialized with a different one and will NOT reinitialize (isInitialized guard). Restart/reload the app for an environment switch to actually take effect on Adobe.`,
    );
  } else {
    // `start` is called only when no attempt is under way; an id that comes during one is ignored.
    starting ??= start(appId);
  }
}

const isStarting = () => starting !== null && !isInitialized;

const wait = (ms: number) => new Promise<void>((resolve) => setTimeout(resolve, ms));

/** Whether the platform can be used. Waits for a start that is under way, or that begins within a moment. */
export async function waitForAdobeSDKInitialization(): Promise<boolean> {
  if (isInitialized) return true;
  if (starting) {
    // `start` catches its failures, so this doesn't throw; it has no time limit either.
    await starting;
    return isInitialized;
  }
  const end = Date.now() + WAIT_LIMIT_MS;
  // Waits once before looking, so that a start up to 100 ms later is still noticed. With none by
  // then the answer is false; with one, polling goes on until it succeeds, fails or 5000 ms have
  // passed.
  do await wait(POLL_MS);
  while (isStarting() && Date.now() < end);
  return isInitialized;
}
