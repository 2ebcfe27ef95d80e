import {
  Accuracy,
  getCurrentPositionAsync,
  getForegroundPermissionsAsync,
  hasServicesEnabledAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';

export type LocationPermission = 'granted' | 'denied' | 'undetermined';

export interface Position {
  latitude: number;
  longitude: number;
}

export const getLocationPermission = async (): Promise<LocationPermission> =>
  (await getForegroundPermissionsAsync()).status;

export const requestLocationPermission = async (): Promise<LocationPermission> =>
  (await requestForegroundPermissionsAsync()).status;

export const isLocationSwitchedOn = (): Promise<boolean> => hasServicesEnabledAsync();

/** Rejects when the device finds no position. Android may ask the guest to switch on what makes it exact, if `mayAsk`. */
export async function getCurrentPosition(mayAsk = true): Promise<Position> {
  const { coords } = await getCurrentPositionAsync({ accuracy: Accuracy.High, mayShowUserSettingsDialog: mayAsk });
  return { latitude: coords.latitude, longitude: coords.longitude };
}
