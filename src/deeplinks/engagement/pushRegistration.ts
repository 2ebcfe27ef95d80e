import { updateAdobePushConsent, waitForAdobeSDKInitialization } from '@/analytics/adobeSDK';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { getIsPushAllowed } from '@/platform/push/getIsPushAllowed';
import { getPushToken, requestPushPermission } from '@/platform/push/push';
import { pushMarketing } from '@/platform/pushMarketing/pushMarketing';

import { getMemberNumber } from './memberNumber';

/** Runs a step that the app can do without. The next occasion tries again. */
const attempt = (step: () => Promise<void>): void => void step().catch(() => undefined);

let hasStarted = false;

/** Asks the guest whether pushes may come, and lets the push-marketing service send them. */
export function startPushMarketing(): void {
  if (!pushMarketing || hasStarted) return;
  hasStarted = true;
  attempt(async () => {
    const isAllowed = (await getIsPushAllowed()) || (await requestPushPermission());
    if (isAllowed) await pushMarketing?.enablePush();
  });
}

export const nameContact = (memberNumber: string): void =>
  attempt(async () => pushMarketing?.setContactKey(memberNumber));

/** Lets journeys reach the device while a member is signed in, and no longer. */
export const registerDevice = (): void =>
  attempt(async () => {
    if (!(await waitForAdobeSDKInitialization())) return;
    if (!getMemberNumber()) return experiencePlatform.setPushIdentifier(null);
    if (!(await getIsPushAllowed())) return;
    const token = await getPushToken();
    if (!token || !getMemberNumber()) return;
    await experiencePlatform.setPushIdentifier(token);
    await updateAdobePushConsent();
  });

export const replaceToken = (token: string): void =>
  attempt(async () => {
    const isStarted = token !== '' && (await waitForAdobeSDKInitialization());
    if (isStarted && getMemberNumber()) await experiencePlatform.setPushIdentifier(token);
  });
