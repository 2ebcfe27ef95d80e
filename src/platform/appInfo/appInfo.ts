import {
  applicationId,
  getAndroidId,
  getLastUpdateTimeAsync,
  nativeApplicationVersion,
  nativeBuildVersion,
} from 'expo-application';
import { brand, DeviceType, deviceType, manufacturer, modelName, osName, osVersion } from 'expo-device';
import { Platform } from 'react-native';

/** What the company's services call this platform. The browser counts as Android. */
export const appPlatform: 'Android' | 'iOS' = Platform.OS === 'ios' ? 'iOS' : 'Android';

export const platformName: string = Platform.OS;

export const isBrowser = Platform.OS === 'web';

/** The installed app's version, or nothing where the platform knows none. */
export const getAppVersion = (): string | null => nativeApplicationVersion;
export const getBuildNumber = (): string | null => nativeBuildVersion;

/** When the app was installed or updated last. Fails where the platform doesn't tell: only Android does. */
export const getLastUpdateTime = (): Promise<Date> => getLastUpdateTimeAsync();

/** The name under which the device's system and its push service know the app. */
export const getAppId = (): string => applicationId ?? '';

/** The system's own name for this device. Fails where there is none: only Android has one. */
export const getDeviceId = (): string => getAndroidId();

export const getManufacturer = (): string | null => manufacturer;

export interface DeviceInfo {
  osName: string;
  osVersion: string;
  model: string;
  brand: string;
  isTablet: boolean;
}

export const getDeviceInfo = (): DeviceInfo => ({
  osName: osName ?? '',
  osVersion: osVersion ?? '',
  model: modelName ?? '',
  brand: brand ?? '',
  isTablet: deviceType === DeviceType.TABLET,
});
