/*
 * Waits for the Adobe SDK, builds a link from the session id and starts the Assurance session with
 * it. Each failure ends in the console, so callers needn't catch anything.
 */
import { waitForAdobeSDKInitialization } from '@/analytics/adobeSDK';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';

const URL_SCHEME = 'zandoro';

async function startSession(url: string): Promise<void> {
  try {
    // startAssurance may be absent from a build. Throwing inside the try sends that case down the
    // same log path as a failed start.
    if (!experiencePlatform.startAssurance) throw new Error('The assurance SDK is not part of this build');
    await experiencePlatform.startAssurance(url);
    console.info('✅ Connected to Assurance:', url);
  } catch (failure) {
    console.error('❌ Failed to connect to Assurance:', failure);
  }
}

export const TabAnalyticsTest = {
  /** Links the running app to the experience platform's validation tool. Never fails: the log tells how it went. */
  async connectToAssurance(sessionId: string): Promise<void> {
    console.info('🔍 Connecting to Assurance:', sessionId);
    try {
      if (await waitForAdobeSDKInitialization()) {
        void startSession(`${URL_SCHEME}://?adb_validation_sessionid=${sessionId}`);
      } else {
        console.error('❌ Cannot connect to Assurance: Adobe SDK not initialized');
      }
    } catch (failure) {
      console.error('❌ Adobe Assurance not available:', failure);
    }
  },
};
