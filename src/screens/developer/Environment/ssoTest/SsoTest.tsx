/*
 * A field for an address and a button that opens it through openExternalLink, starting from a
 * default host. While the link opens, the button is disabled, and a failure ends in an alert.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { openExternalLink } from '@/auth/links/openExternalLink';
import { theme } from '@/components/theme/theme';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { settings } from '@/platform/settings/settings';

import { ToolButton } from '../parts/ToolButton';
import { ToolField } from '../parts/ToolField';

const SSO_TEST_DEFAULT_URL = settings.webHosts.dev65;

/** Opens any address as the app opens its links. Unlike a guest, a tester is told the true reason of a failure. */
export function SsoTest() {
  const navigation = useNavigation();
  const [url, setUrl] = useState(SSO_TEST_DEFAULT_URL);
  const [isOpening, setIsOpening] = useState(false);
  // Blocks the button before the first await, so a second press can't start another opening
  // meanwhile.
  const open = async () => {
    setIsOpening(true);
    // The catch turns a rejection into an alert, so the line that frees the button is reached
    // after a failure too. Something thrown that isn't an Error is shown as text.
    await openExternalLink(url, undefined, {
      navigateToWebView: (params) => navigation.navigate(Screens.WebView, params),
    }).catch((failure: unknown) =>
      showAlert('SSO Error', failure instanceof Error ? failure.message : String(failure)),
    );
    setIsOpening(false);
  };
  return (
    <View style={styles.tool}>
      <ToolField
        autoCapitalize="none"
        autoCorrect={false}
        onChangeText={setUrl}
        placeholder="SSO test URL"
        value={url}
      />
      <ToolButton
        disabled={isOpening}
        label={isOpening ? 'Loading...' : '🔗 Test SSO Link'}
        onPress={() => void open()}
      />
    </View>
  );
}

const styles = StyleSheet.create({ tool: { gap: theme.spacing.sm } });
