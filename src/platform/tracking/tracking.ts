import {
  getAdvertisingId as readAdvertisingId,
  isAvailable,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

/** Asks once for the permission to measure offers; true where no permission is needed. */
export async function requestTrackingPermission(): Promise<boolean> {
  return !isAvailable() || (await requestTrackingPermissionsAsync()).granted;
}

export const getAdvertisingId = (): string => readAdvertisingId() ?? '';
