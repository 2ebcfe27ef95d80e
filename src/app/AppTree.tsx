import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { ToastPortal } from '@/components/toast/ToastPortal';
import { TooltipPortal } from '@/components/tooltip/TooltipPortal';
import { DeepLinkHandler } from '@/deeplinks/entry/DeepLinkHandler';
import { connectBrowserPage } from '@/platform/browserPage/connectBrowserPage';
import { StatusBar } from '@/platform/statusBar/StatusBar';
import { HomeHeroHandoffOverlay } from '@/screens/home/shared/hero/HomeHeroHandoffOverlay';
import { ToastScope } from '@/store/slices/toastSlice';

import { ForceUpdateModals } from './forceUpdate/ForceUpdateModals';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { RootStack } from './RootStack';

/** The navigation and all that lies above it, lowest first. */
export function AppTree({ recordActivity }: { recordActivity: () => void }) {
  useEffect(() => connectBrowserPage(rootNavigationRef), []);
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView onTouchStart={recordActivity} style={styles.root}>
        <BottomSheetModalProvider>
          <NavigationContainer
            documentTitle={{ enabled: false }}
            onStateChange={recordActivity}
            ref={rootNavigationRef}
          >
            <DeepLinkHandler />
            <StatusBar style="dark" />
            <RootStack />
            <HomeHeroHandoffOverlay />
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
