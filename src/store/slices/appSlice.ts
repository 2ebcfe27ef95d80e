import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

import { DEFAULT_AEM_LOCALE } from '@/content/localeCodes';
import { type EnvironmentConfig, getEnvironmentConfig } from '@/services/environments/environmentConfig';
import { type Environment, Environments } from '@/services/environments/environments';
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
  /** Somebody chose the language on this device: what a member's profile says doesn't replace it. */
  languageChosen?: boolean;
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

const findEnvironment = (name: string): Environment | undefined =>
  Object.values(Environments).find((environment) => environment === name.toLowerCase());

/**
 * The environment in which a new run starts after one that ended in `stored`: the same one if it still exists, always
 * with its present settings. The mock flavour knows the local hotel company only.
 */
export function restoreEnvironment(stored: unknown): Pick<AppState, 'environment' | 'environmentConfig'> {
  const known = isMockFlavor || typeof stored !== 'string' ? undefined : findEnvironment(stored);
  const environment = known ?? firstEnvironment;
  return { environment, environmentConfig: getEnvironmentConfig(environment) };
}

function keepLanguage(state: AppState, { payload }: PayloadAction<string | null | undefined>) {
  const language = payload?.trim();
  if (!language) return;
  state.language = language;
  state.languageResolved = true;
}

export const appSlice = createSlice({
  name: 'app',
  initialState,
  reducers: {
    setEnvironment(state, { payload: name }: PayloadAction<string>) {
      // A name without hosts would fail every request.
      state.environment = findEnvironment(name) ?? Environments.PROD;
      state.environmentConfig = getEnvironmentConfig(state.environment);
    },
    setUuid(state, { payload }: PayloadAction<string>) {
      state.uuid = payload;
    },
    setLanguage: keepLanguage,
    /** For a choice that was made in the app, not found out by it. */
    chooseLanguage(state, action: PayloadAction<string>) {
      keepLanguage(state, action);
      state.languageChosen = true;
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
    selectLanguageChosen: (state) => state.languageChosen ?? false,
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
  chooseLanguage,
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
  selectLanguageChosen,
  selectLocaleFile,
  selectCountryCode,
  selectRegionCode,
  selectApiClientsReady,
} = appSlice.selectors;
/** @deprecated Stays false, whoever is signed in: `useAuthState` and `hasCredentials` tell. */
export const { selectIsAuthenticated } = appSlice.selectors;
