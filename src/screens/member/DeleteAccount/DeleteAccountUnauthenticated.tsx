import { ScrollView, StyleSheet, View } from 'react-native';

import { createDeleteAccountSignInClickEvent } from '@/analytics/events/deleteAccountEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { formColumn } from '@/components/FormScreen/formColumn';
import { FormFooter } from '@/components/FormScreen/FormFooter';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import { ContactMessage } from './ContactMessage';
import { DeleteAccountIds } from './DeleteAccountIds';
import { InlineLink } from '../shared/InlineLink';
import { Paragraph } from './Paragraph';

const TEXTS = 'account.deleteAccountScreen';

interface DeleteAccountUnauthenticatedProps {
  onMemberServicesPress: () => void;
  onSignInPress: () => void;
  isSigningIn: boolean;
}

/** Only members have an account: who isn't signed in is asked to do so. */
export function DeleteAccountUnauthenticated(props: DeleteAccountUnauthenticatedProps) {
  const { onMemberServicesPress, onSignInPress, isSigningIn } = props;
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const signInWith = (linkText: string) => () => {
    if (isSigningIn) return;
    dispatchEvent(
      createDeleteAccountSignInClickEvent({
        headerText: t('account.appInfoScreen.deleteAccount'),
        linkText,
        linkUrl: 'app://account/delete-account',
      }),
    );
    onSignInPress();
  };
  const link = t(`${TEXTS}.signInLink`);
  const button = t(`${TEXTS}.signInButton`);
  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <ContactMessage onMemberServicesPress={onMemberServicesPress} />
        <Paragraph>
          {t(`${TEXTS}.paragraph2Before`)}
          <InlineLink label={link} onPress={signInWith(link)} testID={DeleteAccountIds.signInLink} />
          {t(`${TEXTS}.paragraph2After`)}
        </Paragraph>
      </ScrollView>
      <FormFooter
        disabled={isSigningIn}
        label={button}
        onPress={signInWith(button)}
        testID={DeleteAccountIds.signInButton}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
  content: { ...formColumn, gap: theme.spacing.base, padding: theme.spacing.base },
});
