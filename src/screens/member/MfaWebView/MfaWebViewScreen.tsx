import { StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { theme } from '@/components/theme/theme';
import { WebView } from '@/platform/webView/WebView';
import { PageSpinner } from '@/screens/web/shared/PageSpinner';
import { PageTrouble } from '@/screens/web/shared/PageTrouble';

import { useMfaWebViewScreen } from './useMfaWebViewScreen';

/** The company's page on which a new member proves the telephone number and completes the profile. */
export function MfaWebViewScreen() {
  const { webviewRef, isWebViewLoaded, hasFailed, ...page } = useMfaWebViewScreen();
  return (
    <AboveKeyboard isWebPage style={styles.screen}>
      <WebView
        basicAuthCredentials={page.basicAuthCredentials}
        injectedJavaScriptBeforeContentLoaded={page.injectedJavaScript}
        onContentProcessDidTerminate={page.handleContentProcessDidTerminate}
        onError={page.fail}
        // Below 500 the page itself says what is wrong.
        onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && page.fail()}
        onLoad={page.handleWebViewLoad}
        onMessage={page.handleWebViewMessage}
        onNavigationStateChange={page.handleWebViewNavigationStateChange}
        ref={webviewRef}
        sharedCookiesEnabled
        source={{ uri: page.mfaWebViewUrl }}
        style={styles.page}
      />
      {!isWebViewLoaded && !hasFailed && <PageSpinner />}
      {hasFailed && (
        <View style={styles.trouble}>
          <PageTrouble onRetry={page.retry} />
        </View>
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest },
  page: { flex: 1 },
  trouble: { ...StyleSheet.absoluteFill, backgroundColor: theme.color.background.default.lightest },
});
