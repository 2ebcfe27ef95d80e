/*
 * Shows the verification page in a web view that fills the screen, with a spinner over it while
 * isLoaded is false. Loads, crashes, messages and navigation of the page all go to
 * useMfaWebViewScreen, which also supplies the address.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useCredentialsByHost } from '@/components/webView/useCredentialsByHost';
import { WebView } from '@/platform/webView/WebView';

import { pagePreparationScript } from './pageScripts';
import { useMfaWebViewScreen } from './useMfaWebViewScreen';

/** The company's page on which a new member proves the telephone number and completes the profile. */
export function MfaWebViewScreen() {
  // The hook injects its scripts through this ref, so it has to stay on the web view below.
  const { url, webView, isLoaded, handleLoad, handleCrash, handleMessage, handleNavigation } = useMfaWebViewScreen();
  return (
    <View style={styles.screen}>
      <WebView
        basicAuthCredentials={useCredentialsByHost()}
        injectedJavaScriptBeforeContentLoaded={pagePreparationScript}
        onContentProcessDidTerminate={handleCrash}
        onLoad={handleLoad}
        onMessage={handleMessage}
        onNavigationStateChange={handleNavigation}
        ref={webView}
        sharedCookiesEnabled
        source={{ uri: url }}
        style={styles.page}
      />
      {!isLoaded && (
        <ActivityIndicator
          color={theme.color.foreground.default.primary}
          size="large"
          style={[StyleSheet.absoluteFill, styles.loading]}
        />
      )}
    </View>
  );
}

/**
 * The spinner's layer covers the whole screen; without pointerEvents none it would swallow the
 * touches meant for the page.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  page: { flex: 1 },
  loading: { pointerEvents: 'none' },
});
