import { Camera } from 'expo-camera';

import type { CameraPermission } from './types';

/** Asks the guest, unless that is settled already. */
export async function requestCameraPermission(): Promise<CameraPermission> {
  const { granted, canAskAgain } = await Camera.requestCameraPermissionsAsync();
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}
