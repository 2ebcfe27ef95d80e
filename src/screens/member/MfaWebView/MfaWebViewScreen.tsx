import { ActivityIndicator, StyleSheet } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { theme } from '@/components/theme/theme';
import { WebView } from '@/platform/webView/WebView';

import { useMfaWebViewScreen } from './useMfaWebViewScreen';

/** The company's page on which a new member proves the telephone number and completes the profile. */
export function MfaWebViewScreen() {
  const { webviewRef, isWebViewLoaded, ...page } = useMfaWebViewScreen();
  return (
    <AboveKeyboard isWebPage style={styles.screen}>
      <WebView
        basicAuthCredentials={page.basicAuthCredentials}
        injectedJavaScriptBeforeContentLoaded={page.injectedJavaScript}
        onContentProcessDidTerminate={page.handleContentProcessDidTerminate}
        onLoad={page.handleWebViewLoad}
        onMessage={page.handleWebViewMessage}
        onNavigationStateChange={page.handleWebViewNavigationStateChange}
        ref={webviewRef}
        sharedCookiesEnabled
        source={{ uri: page.mfaWebViewUrl }}
        style={styles.page}
      />
      {!isWebViewLoaded && (
        <ActivityIndicator
          color={theme.color.foreground.default.primary}
          size="large"
          style={[StyleSheet.absoluteFill, styles.loading]}
        />
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest },
  page: { flex: 1 },
  loading: { pointerEvents: 'none' },
});
