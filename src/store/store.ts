/*
 * Joins the slices into one reducer, builds the app's store from it and links parts of the state
 * to storage on the device. The reducer is wrapped by withRestoredState, and configurePersistor
 * then gives the store to persistState with a storage for each key. The persistor stays in a
 * module variable that flushState reads, so flushing before configurePersistor has run does
 * nothing. setupStore takes the same reducers without the wrapper or storage.
 */
import { combineReducers, configureStore, type StateFromReducersMapObject } from '@reduxjs/toolkit';

import { appStorage } from './appStorage';
import { type Persistor, persistState, withRestoredState } from './persistState';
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
import { ordersSlice } from './slices/ordersSlice';
import { paymentSlice } from './slices/paymentSlice';
import { quantumMetricSlice } from './slices/quantumMetricSlice';
import { searchPreferencesSlice } from './slices/searchPreferencesSlice';
import { signInSlice } from './slices/signInSlice';
import { staysSlice } from './slices/staysSlice';
import { surfaceIdSlice } from './slices/surfaceIdSlice';
import { toastSlice } from './slices/toastSlice';
import { tooltipSlice } from './slices/tooltipSlice';
import { createStorageAdapter, type StorageAdapter } from './storageAdapter';

/**
 * A slice's selectors look for its state under the slice's name, so the key here must equal that
 * name, as with surfaceId for the slice named 'surfaceId'. Under another key they would find no
 * state.
 */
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
  orders: ordersSlice.reducer,
  signIn: signInSlice.reducer,
};

/**
 * Derived from the map above, so a slice that is added there appears in the type too.
 */
export type RootState = StateFromReducersMapObject<typeof reducers>;

export const store = configureStore({ reducer: withRestoredState(combineReducers(reducers)), devTools: false });

export type AppStore = typeof store;
export type AppDispatch = AppStore['dispatch'];

/**
 * Shared by repeated calls of configurePersistor and by flushState; undefined until the first of
 * those calls.
 */
let persistor: Persistor | undefined;

/** The first call starts bringing back what was kept; the app shows itself once that has ended. */
export function configurePersistor(): Persistor {
  const plain = createStorageAdapter(appStorage);
  // The function is passed without being called, so the secure store is asked for at a read or
  // write and not here.
  const encrypted = createStorageAdapter(getSecureStorage);
  // Earlier versions kept links, with the guest's e-mail address and the stay's number, in the plain store.
  const links: StorageAdapter = {
    ...encrypted,
    // The plain copy is removed even when the encrypted store has a value of its own, which then
    // wins. With 'x' left in the plain store and nothing in the encrypted one, this read gives
    // 'x'; a second finds the plain store empty and depends on what setItem has written to the
    // encrypted one since.
    getItem: async (name) => {
      const left = await plain.getItem(name);
      await plain.removeItem(name);
      return (await encrypted.getItem(name)) ?? left;
    },
  };
  // The right side runs only while there is no persistor, so a second call returns the first one
  // and doesn't start restoring again over newer state. Tokens, orders and the open sign-in go to
  // the encrypted store, so a new entry that holds such data belongs there too.
  persistor ??= persistState(store, [
    { key: 'root', storage: plain },
    { key: 'app', storage: plain },
    { key: 'deeplink', storage: links },
    { key: 'loyalty', storage: encrypted },
    { key: 'auth', storage: encrypted },
    { key: 'orders', storage: encrypted },
    { key: 'signIn', storage: encrypted },
  ]);
  return persistor;
}

/** Done once every change so far is written. */
export const flushState = async () => persistor?.flush();

/** A store of its own that keeps nothing, for tests and previews. */
export const setupStore = (preloadedState?: Partial<RootState>) =>
  configureStore({ reducer: combineReducers(reducers), preloadedState, devTools: false });
