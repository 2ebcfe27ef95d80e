import { useEffect, useState } from 'react';

import { getDeviceId } from '@/platform/appInfo/appInfo';
import { getPushToken } from '@/platform/push/push';
import { pushMarketing } from '@/platform/pushMarketing/pushMarketing';

const LOADING = 'Loading...';

/** One that can't be read doesn't keep the others from being shown. */
const readOrError = (read: () => Promise<string>): Promise<string> => read().catch(() => 'Error');

async function readPushIdentifiers() {
  const [deviceId, sfmcDeviceId, fcmToken] = await Promise.all([
    readOrError(async () => getDeviceId()),
    readOrError(async () => (await pushMarketing?.getDeviceId()) || 'Unavailable'),
    readOrError(getPushToken),
  ]);
  return { deviceId, sfmcDeviceId, fcmToken };
}

/** The names under which the push services know this device, all at once when the slowest has come. */
export function usePushIdentifiers() {
  const [identifiers, setIdentifiers] = useState({ deviceId: LOADING, sfmcDeviceId: LOADING, fcmToken: LOADING });
  useEffect(() => void readPushIdentifiers().then(setIdentifiers), []);
  return identifiers;
}
