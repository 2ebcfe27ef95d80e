import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { createHomeHelpSectionButtonClickEvent } from '../homeEvents';
import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSection } from '../HomeSection';

const TEXTS = 'homepage.helpSection';
const HEADER = 'How can we help you?';

/** Three ways to member services. */
export function HomeHelpSection() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const number = t(`${TEXTS}.call.phoneNumber`);
  const mail = t(`${TEXTS}.email.address`);
  const questions = t(`${TEXTS}.faqs.url`);
  if (!number || !mail || !questions) return null;

  const open = (address: string, buttonText: string, buttonUrl = address, headerText = HEADER) => {
    dispatchEvent(createHomeHelpSectionButtonClickEvent({ headerText, buttonText, buttonUrl }));
    void openLink(address);
  };
  const [call, email] = [t(`${TEXTS}.call.label`), t(`${TEXTS}.email.label`)];
  const button = { fullWidth: false, style: styles.button, variant: 'secondary' } as const;
  return (
    <HomeSection testID={HomeScreenIds.helpSection} title={t(`${TEXTS}.sectionTitle`)}>
      <View style={styles.buttons}>
        <ZANDButton
          {...button}
          label={call}
          onPress={() => open(`tel:${number}`, call, undefined, `${HEADER} Selection`)}
          testID={`${HomeScreenIds.helpSection}-call`}
        />
        <ZANDButton
          {...button}
          label={email}
          onPress={() => open(`mailto:${mail}`, email, t(`${TEXTS}.email.webUrl`))}
          testID={`${HomeScreenIds.helpSection}-email`}
        />
        <ZANDButton
          {...button}
          accessibilityRole="link"
          label={t(`${TEXTS}.faqs.label`)}
          onPress={() => open(questions, 'FAQ')}
          testID={`${HomeScreenIds.helpSection}-faqs`}
        />
      </View>
    </HomeSection>
  );
}

const { spacing } = theme;

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: spacing.sm },
  button: { flex: 1, paddingHorizontal: spacing.sm },
});
