import { useEffect } from 'react';

import { updateAdobePushConsent } from '@/analytics/adobeSDK';
import { subscribeToAppState } from '@/platform/appState/appState';
import { subscribeToPushToken } from '@/platform/push/push';
import { useAppSelector } from '@/store/hooks';

import { getMemberNumber, selectMemberNumber } from './memberNumber';
import { nameContact, registerDevice, replaceToken, startPushMarketing } from './pushRegistration';

/** For guests too: on a bad line the platform may not have heard that the last member's pushes end. */
function returnToApp(): void {
  registerDevice();
  if (!getMemberNumber()) void updateAdobePushConsent();
}

/** Keeps both push services in step with who is signed in and whether pushes may come. */
export function useMarketingCloudPush(): void {
  const memberNumber = useAppSelector(selectMemberNumber);

  useEffect(startPushMarketing, []);

  useEffect(() => {
    if (memberNumber) nameContact(memberNumber);
    registerDevice();
  }, [memberNumber]);

  useEffect(() => subscribeToAppState((state) => state === 'active' && returnToApp()), []);
  useEffect(() => subscribeToPushToken(replaceToken), []);
}
