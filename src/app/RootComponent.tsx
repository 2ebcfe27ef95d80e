import { PersistQueryClientProvider } from '@tanstack/react-query-persist-client';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { enableFreeze } from 'react-native-screens';
import { Provider } from 'react-redux';

import { DatadogProvider } from '@/analytics/DatadogProvider';
import { loadFonts } from '@/platform/fonts/loadFonts';
import { ContentProvider } from '@/content/ContentProvider';
import { persistOptions, queryClient } from '@/store/queryClient';
import { clearEpicFlagOverrides } from '@/store/slices/featureFlagDebugSlice';
import { configurePersistor, store } from '@/store/store';
import { useMemoryPressureRelief } from '@/store/useMemoryPressureRelief';
import { useQueryCacheBinding } from '@/store/useQueryCacheBinding';

import { App } from './App';
import { registerDeveloperMenu } from './developerMenu';
import { PersistGate } from './PersistGate';

enableFreeze(true);
registerDeveloperMenu().catch(() => undefined); // a build without the menu
const fonts = loadFonts();

/** Overrides of feature flags never outlive a run; and no text changes its typeface before the guest's eyes. */
async function prepareFirstScreen() {
  store.dispatch(clearEpicFlagOverrides());
  await fonts;
}

/** The providers around the app. Nothing shows until the kept state is back. */
export function RootComponent() {
  useQueryCacheBinding(queryClient);
  useMemoryPressureRelief(queryClient);
  return (
    <GestureHandlerRootView style={styles.root}>
      <Provider store={store}>
        <PersistGate onBeforeLift={prepareFirstScreen} persistor={configurePersistor()}>
          <DatadogProvider>
            <PersistQueryClientProvider client={queryClient} persistOptions={persistOptions}>
              <ContentProvider>
                <App />
              </ContentProvider>
            </PersistQueryClientProvider>
          </DatadogProvider>
        </PersistGate>
      </Provider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
