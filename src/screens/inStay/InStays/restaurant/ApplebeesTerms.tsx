/*
 * Shows the restaurant's terms in a web view and puts a trouble page in its place when loading
 * fails. The flag hasFailed chooses between the two, so a failure unmounts the web view and a
 * retry mounts a new one, which loads the address afresh. The close button lies outside that
 * choice and works in both cases.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { NoticeDialog } from '@/components/overlays/NoticeDialog';
import { theme } from '@/components/theme/theme';
import { ZANDWebView } from '@/components/webView/ZANDWebView';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { bundledAppConfig } from '@/content/appConfig/normalizeAppConfig';
import { useAppConfig } from '@/content/appConfig/useGetAppConfig';
import { asFilledText, getIn } from '@/content/records';
import { useLocale } from '@/content/useLocale';
import { useDialogBehavior } from '@/platform/dialog/useDialogBehavior';
import { StatusBar } from '@/platform/statusBar/StatusBar';
import { PageTrouble } from '@/screens/web/shared/PageTrouble';
import { toReachableAddress } from '@/services/http/ownHosts';

import { ApplebeesInterstitialIds as Ids } from './ApplebeesInterstitialIds';

function useTermsUrl(): string {
  const { applebees } = useAppConfig();
  // The loaded config comes first, and the bundled one is asked only when the first gives null or
  // undefined.
  const url = asFilledText(getIn(applebees, 'termsUrl')) ?? asFilledText(getIn(bundledAppConfig.applebees, 'termsUrl'));
  return toReachableAddress(url ?? '');
}

/** The restaurant's own terms, over its offer. */
export function ApplebeesTerms({ onClose }: { onClose: () => void }) {
  const { t } = useLocale();
  const { top } = useSafeAreaInsets();
  // An HTTP status of 500 or more counts as failure: 503 brings the trouble page, while 404 sets
  // false and leaves the server's answer in view. A load error sets it whatever the cause.
  const [hasFailed, setHasFailed] = useState(false);
  const uri = useTermsUrl();
  const ref = useDialogBehavior(onClose, t('common.termsOfUse'));
  // The top inset is padding of the layer, so the close button starts below the status bar while
  // the background still fills the space behind it.
  return (
    <NoticeDialog style={[styles.layer, { paddingTop: top }]}>
      <StatusBar style="dark" />
      <View ref={ref} style={styles.header}>
        <ZANDButton
          accessibilityLabel={t('common.close')}
          onPress={onClose}
          style={styles.close}
          testID={Ids.applebeesInterstitialTermsCloseButton}
          variant="icon"
        >
          <ZANDIcons height={28} icon="close" stroke={theme.color.foreground.default.primary} width={28} />
        </ZANDButton>
      </View>
      {hasFailed ? (
        <PageTrouble onRetry={() => setHasFailed(false)} />
      ) : (
        <ZANDWebView
          onError={() => setHasFailed(true)}
          onHttpError={({ nativeEvent }) => setHasFailed(nativeEvent.statusCode >= 500)}
          source={{ uri }}
          testID={Ids.applebeesInterstitialTermsWebview}
        />
      )}
    </NoticeDialog>
  );
}

/**
 * The close button measures 44 by 44 around an icon of 28, which leaves 8 on each side as extra
 * room for the finger.
 */
const styles = StyleSheet.create({
  layer: { backgroundColor: theme.color.background.default.lightest },
  header: { alignItems: 'flex-end', paddingHorizontal: theme.spacing.sm },
  close: { alignItems: 'center', height: 44, justifyContent: 'center', width: 44 },
});
