import { combineReducers, configureStore, type Reducer, type StateFromReducersMapObject } from '@reduxjs/toolkit';
import {
  FLUSH,
  PAUSE,
  PERSIST,
  persistReducer,
  persistStore,
  type Persistor,
  PURGE,
  REGISTER,
  REHYDRATE,
} from 'redux-persist';
import autoMergeLevel2 from 'redux-persist/lib/stateReconciler/autoMergeLevel2';

import { appStorage } from './appStorage';
import { getFreshFields, type KeptKey, readStoredState, slicesKeptInRoot } from './keptState';
import { getSecureStorage } from './secureStorage';
import { alertsSlice } from './slices/alertsSlice';
import { appSlice } from './slices/appSlice';
import { authGateSlice } from './slices/authGateSlice';
import { authSlice } from './slices/authSlice';
import { barclaysSlice } from './slices/barclaysSlice';
import { bookSlice } from './slices/bookingSlice';
import { credentialsRefreshSlice } from './slices/credentialsRefreshSlice';
import { deeplinkSlice } from './slices/deeplinkSlice';
import { featureFlagDebugSlice } from './slices/featureFlagDebugSlice';
import { forceUpdateSlice } from './slices/forceUpdateSlice';
import { homeEntranceSlice } from './slices/homeEntranceSlice';
import { loyaltySlice } from './slices/loyaltySlice';
import { notificationSlice } from './slices/notificationSlice';
import { onboardingSlice } from './slices/onboardingSlice';
import { paymentSlice } from './slices/paymentSlice';
import { quantumMetricSlice } from './slices/quantumMetricSlice';
import { searchPreferencesSlice } from './slices/searchPreferencesSlice';
import { staysSlice } from './slices/staysSlice';
import { surfaceIdSlice } from './slices/surfaceIdSlice';
import { toastSlice } from './slices/toastSlice';
import { tooltipSlice } from './slices/tooltipSlice';
import { createStorageAdapter, type StorageAdapter } from './storageAdapter';

const reducers = {
  alerts: alertsSlice.reducer,
  app: appSlice.reducer,
  barclays: barclaysSlice.reducer,
  booking: bookSlice.reducer,
  deeplink: deeplinkSlice.reducer,
  loyalty: loyaltySlice.reducer,
  payment: paymentSlice.reducer,
  quantumMetric: quantumMetricSlice.reducer,
  stays: staysSlice.reducer,
  authGate: authGateSlice.reducer,
  auth: authSlice.reducer,
  credentialsRefresh: credentialsRefreshSlice.reducer,
  onboarding: onboardingSlice.reducer,
  searchPreferences: searchPreferencesSlice.reducer,
  surfaceId: surfaceIdSlice.reducer,
  toast: toastSlice.reducer,
  tooltip: tooltipSlice.reducer,
  forceUpdate: forceUpdateSlice.reducer,
  notification: notificationSlice.reducer,
  featureFlagDebug: featureFlagDebugSlice.reducer,
  homeEntrance: homeEntranceSlice.reducer,
};

export type RootState = StateFromReducersMapObject<typeof reducers>;

const plainStorage = createStorageAdapter(appStorage);
const encryptedStorage = createStorageAdapter(getSecureStorage);

/** Writes a part of the state after every change, and brings it back when the app starts. */
function keep<State>(key: KeptKey, storage: StorageAdapter, reducer: Reducer<State>): Reducer<State> {
  return persistReducer<State>(
    {
      key,
      storage,
      whitelist: key === 'root' ? [...slicesKeptInRoot] : undefined,
      blacklist: [...getFreshFields(key)],
      migrate: async (stored) => stored && (readStoredState(key, stored) as unknown as typeof stored),
      stateReconciler: autoMergeLevel2,
      timeout: 0, // the plain store answers at once, the encrypted one has a limit of its own
    },
    reducer,
  ) as unknown as Reducer<State>; // the library's own type would make the whole state `any`
}

const persistenceActions = [FLUSH, REHYDRATE, PAUSE, PERSIST, PURGE, REGISTER];

export const store = configureStore({
  reducer: keep<RootState>(
    'root',
    plainStorage,
    combineReducers({
      ...reducers,
      app: keep('app', plainStorage, reducers.app),
      deeplink: keep('deeplink', plainStorage, reducers.deeplink),
      loyalty: keep('loyalty', encryptedStorage, reducers.loyalty),
      auth: keep('auth', encryptedStorage, reducers.auth),
    }),
  ),
  devTools: false,
  middleware: (getDefault) => getDefault({ serializableCheck: { ignoredActions: persistenceActions } }),
});

export type AppStore = typeof store;
export type AppDispatch = AppStore['dispatch'];

let persistor: Persistor | undefined;

/** The first call starts bringing back what was kept; the app shows itself once that has ended. */
export function configurePersistor(): Persistor {
  persistor ??= persistStore(store);
  return persistor;
}

/** A store of its own that keeps nothing, for tests and previews. */
export const setupStore = (preloadedState?: Partial<RootState>) =>
  configureStore({ reducer: combineReducers(reducers), preloadedState, devTools: false });
