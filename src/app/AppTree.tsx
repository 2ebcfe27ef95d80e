import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { PortalHost } from '@gorhom/portal';
import { NavigationContainer } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';

import { AnalyticsMember } from '@/analytics/AnalyticsMember';
import { ToastPortal } from '@/components/toast/ToastPortal';
import { TooltipPortal } from '@/components/tooltip/TooltipPortal';
import { DeepLinkHandler } from '@/deeplinks/entry/DeepLinkHandler';
import { connectBrowserPage } from '@/platform/browserPage/connectBrowserPage';
import { useArePagesCovered } from '@/platform/screenReader/useCoversPages';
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
            <AnalyticsMember />
            <Pages />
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

/** All screens. Screen readers leave them alone while a sheet or a notice covers them. */
function Pages() {
  const areCovered = useArePagesCovered();
  return (
    <View
      collapsable={false} // or each change would take all screens out of the window and put them back
      importantForAccessibility={areCovered ? 'no-hide-descendants' : 'auto'}
      style={styles.root}
    >
      <RootStack />
    </View>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
