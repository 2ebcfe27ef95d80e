import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useCredentials } from '@/auth/useCredentials';
import { ZANDTextInput } from '@/components/forms/textInput/ZANDTextInput';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

/** The local hotel company lets in whoever names an address. Only builds that talk to it show this. */
export function MockLogin() {
  const { t } = useLocale();
  const { mockSignIn } = useCredentials();
  const [email, setEmail] = useState('');
  const [isSigningIn, setIsSigningIn] = useState(false);
  const signIn = async () => {
    setIsSigningIn(true);
    await mockSignIn(email).catch((failure: Error) => showAlert('Login Failed', failure.message));
    setIsSigningIn(false);
  };
  const placeholder = t('account.mockedLogin.inputPlaceholder');
  return (
    <View style={styles.form}>
      <ZANDTextInput
        accessibilityLabel={placeholder}
        autoCapitalize="none"
        autoCorrect={false}
        keyboardType="email-address"
        onChangeText={setEmail}
        placeholder={placeholder}
        testID="mock-login-email-input"
        value={email}
      />
      <ZANDButton
        disabled={isSigningIn || !email.trim()}
        label={t('common.login')}
        onPress={signIn}
        testID="sign-in-screen-sign-in-button"
      />
    </View>
  );
}

const styles = StyleSheet.create({ form: { gap: theme.spacing.md } });
