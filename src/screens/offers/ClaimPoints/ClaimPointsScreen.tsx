/*
 * Switches between three views by the state from `useClaimPointsScreen`: a spinner while the
 * session is prepared, the web page when it is ready, and a retry view when something failed. The
 * page exists only in the ready state, so each new preparation takes it down and mounts another
 * one with the cookies then in place. Load errors and HTTP statuses from 500 up lead back through
 * `fail` to the retry view; a 404 stays with the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AboveKeyboard } from '@/components/FormScreen/AboveKeyboard';
import { LoadingSpinner } from '@/components/LoadingSpinner/LoadingSpinner';
import { LoadTrouble } from '@/components/NoConnection/LoadTrouble';
import { useCredentialsByHost } from '@/components/webView/useCredentialsByHost';
import { useLocale } from '@/content/useLocale';
import { WebView } from '@/platform/webView/WebView';
import { makeStorageReset } from '@/screens/web/shared/makeStorageReset';
import { PageSpinner } from '@/screens/web/shared/PageSpinner';
import { useBackWithinPage } from '@/screens/web/shared/useBackWithinPage';

import { ClaimPointsIds } from './ClaimPointsIds';
import { useClaimPointsScreen } from './useClaimPointsScreen';

/** No page may find an earlier member's state. */
const STORAGE_RESET = makeStorageReset('__zandoroClaimPointsWiped__');

/** The company's page on which a voucher becomes points. */
export function ClaimPointsScreen() {
  const { t } = useLocale();
  const { state, source, retry, fail } = useClaimPointsScreen();
  const basicAuthCredentials = useCredentialsByHost();
  const back = useBackWithinPage();
  // Set by the first `onLoadEnd` and not put back, so `PageSpinner` covers the first load and not
  // the later ones.
  const [hasLoaded, setHasLoaded] = useState(false);
  // The early returns must stay below all hooks, which React needs to be called in the same order
  // on every render.
  if (state === 'failed') return <LoadTrouble onRetry={retry} title={t('claimPoints.loadFailed')} />;
  if (state === 'preparing') {
    return (
      <View style={styles.loading} testID={ClaimPointsIds.claimPointsLoading}>
        <LoadingSpinner style={styles.spinner} variant="light" />
      </View>
    );
  }
  return (
    <AboveKeyboard isWebPage>
      <WebView
        {...back}
        basicAuthCredentials={basicAuthCredentials}
        injectedJavaScriptBeforeContentLoaded={STORAGE_RESET}
        onError={fail}
        // Below 500 the page itself says what is wrong.
        onHttpError={({ nativeEvent }) => nativeEvent.statusCode >= 500 && fail()}
        onLoadEnd={() => setHasLoaded(true)}
        source={source}
        style={styles.page}
        testID={ClaimPointsIds.claimPointsScreen}
      />
      {!hasLoaded && <PageSpinner />}
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  loading: { alignItems: 'center', flex: 1, justifyContent: 'center' },
  spinner: { height: 36, width: 36 },
  page: { flex: 1 },
});
