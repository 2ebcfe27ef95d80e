import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { NoConnection } from '@/components/NoConnection/NoConnection';
import { theme } from '@/components/theme/theme';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import type { WebViewHandle } from '@/platform/webView/types';

import { BarclaysApplyWebViewScreenIds } from './BarclaysApplyWebViewScreenIds';
import { isApplicationAddress } from './isApplicationAddress';
import { useBarclaysApplyWebViewScreen } from './useBarclaysApplyWebViewScreen';

/** Where the card partner's card is applied for, while the booking waits. */
export function BarclaysApplyWebViewScreen() {
  const page = useRef<WebViewHandle>(null);
  const { bridgeUrl, preloadScript, state, ...application } = useBarclaysApplyWebViewScreen(page);
  if (state === 'failed') return <NoConnection onRetry={application.retry} />;
  return (
    <AboveKeyboard isWebPage style={styles.screen} testID={BarclaysApplyWebViewScreenIds.screen}>
      <ZANDWebView
        injectedJavaScriptBeforeContentLoaded={preloadScript}
        onError={application.handleFailure}
        onLoadEnd={application.handleLoadEnd}
        onMessage={application.handleMessage}
        onShouldStartLoadWithRequest={({ url, isTopFrame = true }) => !isTopFrame || isApplicationAddress(url)}
        ref={page}
        sharedCookiesEnabled
        source={{ uri: bridgeUrl }}
        testID={BarclaysApplyWebViewScreenIds.webView}
      />
      {state === 'loading' && (
        <View style={styles.loading} testID={BarclaysApplyWebViewScreenIds.loading}>
          <LoadingSpinner style={styles.spinner} variant="light" />
        </View>
      )}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest },
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center', pointerEvents: 'none' },
  spinner: { height: 36, width: 36 },
});
