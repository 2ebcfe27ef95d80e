import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastPortal } from '@/components/toast/ToastPortal';
import { TooltipPortal } from '@/components/tooltip/TooltipPortal';
import { connectBrowserBack } from '@/platform/browserHistory/connectBrowserBack';
import { StatusBar } from '@/platform/statusBar/StatusBar';
import { ToastScope } from '@/store/slices/toastSlice';

import { ForceUpdateModals } from './forceUpdate/ForceUpdateModals';
import { rootNavigationRef } from './navigation/rootNavigationRef';
import { RootStack } from './RootStack';
import { SSOHandler } from './SSOHandler';

/** The navigation and all that lies above it, lowest first. */
export function AppTree({ recordActivity }: { recordActivity: () => void }) {
  useEffect(() => connectBrowserBack(rootNavigationRef), []);
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView onTouchStart={recordActivity} style={styles.root}>
        <BottomSheetModalProvider>
          <NavigationContainer
            documentTitle={{ enabled: false }}
            onStateChange={recordActivity}
            ref={rootNavigationRef}
          >
            <SSOHandler />
            <StatusBar style="dark" />
            <RootStack />
            <PortalHost name="app-overlay" />
          </NavigationContainer>
        </BottomSheetModalProvider>
        <ToastPortal scope={ToastScope.SCREEN} />
        <ToastPortal scope={ToastScope.BOTTOM_SHEET} />
        <TooltipPortal />
        <ForceUpdateModals />
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
