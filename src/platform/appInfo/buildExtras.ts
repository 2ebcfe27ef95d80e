import Constants from 'expo-constants';

/** What the build writes into the app beside its code. */
export interface BuildExtras {
  appVariant?: string;
  flavorName?: string;
  apiBaseUrl?: string;
  /** The SHA-256 of salt and code, in hex digits. */
  devMenuAccessCode?: { salt: string; hash: string };
}

export const getBuildExtras = (): BuildExtras => Constants.expoConfig?.extra ?? {};

/** The version in the app's manifest. */
export const getManifestVersion = (): string => Constants.expoConfig?.version ?? '';

/** Host and port of the development server that delivers the code, where there is one. */
export const getDevelopmentServer = (): string | undefined => Constants.expoConfig?.hostUri ?? undefined;
