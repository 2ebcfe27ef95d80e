import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { DEFAULT_AEM_LOCALE } from '@/content/localeCodes';
import { type EnvironmentConfig, getEnvironmentConfig } from '@/services/environments/environmentConfig';
import { Environments } from '@/services/environments/environments';
import { getAppFlavor } from '@/services/environments/flavor';

export interface AppState {
  environment: string;
  /** Names this installation to the company's services; empty until the first start has made it. */
  uuid: string;
  environmentConfig: EnvironmentConfig;
  /** The content language, as in "en-us". */
  language: string;
  /** The language was chosen or found to be right, not merely preset. */
  languageResolved: boolean;
  /** Texts that replace the built-in ones; null while those hold. */
  localeFile: Record<string, unknown> | null;
  isAuthenticated: boolean;
  /** Where the device's network is; not kept. */
  countryCode: string | null;
  regionCode: string | null;
  apiClientsReady: boolean;
}

const isMockFlavor = getAppFlavor().variant === 'mock';
const firstEnvironment = isMockFlavor ? Environments.MOBILE_TEST : Environments.PROD;

const initialState: AppState = {
  environment: firstEnvironment,
  uuid: '',
  environmentConfig: getEnvironmentConfig(firstEnvironment),
  language: DEFAULT_AEM_LOCALE,
  languageResolved: false,
  localeFile: null,
  isAuthenticated: false,
  countryCode: null,
  regionCode: null,
  apiClientsReady: false,
};

/**
 * The environment in which a new run starts after one that ended in `stored`: the same one if it still exists, always
 * with its present settings. The mock flavour knows the local hotel company only.
 */
export function restoreEnvironment(stored: unknown): Pick<AppState, 'environment' | 'environmentConfig'> {
  const name = typeof stored === 'string' ? stored.toLowerCase() : '';
  const known = isMockFlavor ? undefined : Object.values(Environments).find((environment) => environment === name);
  const environment = known ?? firstEnvironment;
  return { environment, environmentConfig: getEnvironmentConfig(environment) };
}

export const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setEnvironment(state, { payload: environment }: PayloadAction<string>) {
      state.environment = environment;
      state.environmentConfig = getEnvironmentConfig(environment);
    },
    setUuid(state, { payload }: PayloadAction<string>) {
      state.uuid = payload;
    },
    setLanguage(state, { payload }: PayloadAction<string | null | undefined>) {
      const language = payload?.trim();
      if (!language) return;
      state.language = language;
      state.languageResolved = true;
    },
    setGeoLocation(state, { payload }: PayloadAction<{ countryCode?: string | null; regionCode?: string | null }>) {
      state.countryCode = payload.countryCode ?? null;
      state.regionCode = payload.regionCode ?? null;
    },
    setApiClientsReady(state, { payload }: PayloadAction<boolean>) {
      state.apiClientsReady = payload;
    },
    setAuthenticated(state, { payload }: PayloadAction<boolean>) {
      state.isAuthenticated = payload;
    },
    setLocaleFile(state, { payload }: PayloadAction<Record<string, unknown> | null>) {
      state.localeFile = payload;
    },
  },
  selectors: {
    selectEnvironment: (state) => state.environment,
    selectEnvironmentConfig: (state) => state.environmentConfig,
    selectUuid: (state) => state.uuid,
    selectLanguage: (state) => state.language,
    selectLanguageResolved: (state) => state.languageResolved,
    selectLocaleFile: (state) => state.localeFile,
    selectIsAuthenticated: (state) => state.isAuthenticated,
    selectCountryCode: (state) => state.countryCode,
    selectRegionCode: (state) => state.regionCode,
    selectApiClientsReady: (state) => state.apiClientsReady,
  },
});

export const {
  setEnvironment,
  setUuid,
  setLanguage,
  setGeoLocation,
  setApiClientsReady,
  setAuthenticated,
  setLocaleFile,
} = appSlice.actions;
export const {
  selectEnvironment,
  selectEnvironmentConfig,
  selectUuid,
  selectLanguage,
  selectLanguageResolved,
  selectLocaleFile,
  selectIsAuthenticated,
  selectCountryCode,
  selectRegionCode,
  selectApiClientsReady,
} = appSlice.selectors;
