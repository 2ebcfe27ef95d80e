import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import {
  createDeleteAccountButtonClickEvent,
  createDeleteAccountLinkClickEvent,
} from '@/analytics/events/deleteAccountEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDImageBackground } from '@/components/ZANDImage/ZANDImageBackground';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { ZANDTextLink } from '@/components/ZANDTextLink/ZANDTextLink';
import { useLocale } from '@/content/useLocale';
import { resetNavigationToAppHome } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import { useLiveRegion } from '@/navigation/useLiveRegion';

import background from '../../../../assets/images/confirmation-background.png';
import { useNavigateToEnrollment } from '../shared/useNavigateToEnrollment';
import { DeleteAccountIds } from './DeleteAccountIds';

const TEXTS = 'account.deleteAccountScreen.confirmation';

/** The request is with member services. */
export function DeleteAccountConfirmation() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const navigation = useNavigation();
  const navigateToEnrollment = useNavigateToEnrollment();
  const headerText = t(`${TEXTS}.title`);
  const subtitle = t(`${TEXTS}.subtitle`);
  const buttonText = t(`${TEXTS}.returnHomeButton`);
  const linkText = t(`${TEXTS}.signUpButton`);

  const returnHome = () => {
    dispatchEvent(createDeleteAccountButtonClickEvent({ headerText, buttonText, buttonUrl: 'app://tabs/explore' }));
    const tabs = navigation.getParent();
    if (tabs) tabs.navigate(Screens.Explore);
    else resetNavigationToAppHome();
  };
  const signUp = () => {
    dispatchEvent(createDeleteAccountLinkClickEvent({ headerText, linkText, linkUrl: 'app://enrollment' }));
    navigateToEnrollment();
  };
  return (
    <ZANDImageBackground
      contentFit="cover"
      source={background}
      style={styles.screen}
      testID={DeleteAccountIds.confirmation}
    >
      <View style={[StyleSheet.absoluteFill, styles.scrim]} />
      <ScrollView contentContainerStyle={styles.content}>
        <View {...useLiveRegion(headerText, subtitle)} style={styles.texts}>
          <ZANDText accessibilityRole="header" style={styles.title}>
            {headerText}
          </ZANDText>
          <ZANDText style={styles.subtitle}>{subtitle}</ZANDText>
        </View>
        <ZANDButton
          label={buttonText}
          onPress={returnHome}
          style={styles.button}
          testID={DeleteAccountIds.returnHomeButton}
          variant="secondary"
        />
        <ZANDTextLink
          label={linkText}
          onPress={signUp}
          testID={DeleteAccountIds.signUpButton}
          textColor={color.foreground.brand.linkInverted}
        />
      </ScrollView>
    </ZANDImageBackground>
  );
}

const { color, spacing, typography } = theme;
const text = { color: color.foreground.default.primaryInverted, textAlign: 'center' } as const;

const styles = StyleSheet.create({
  screen: { flex: 1 },
  scrim: { backgroundColor: color.container.brand.primaryOnImage },
  content: {
    alignSelf: 'center',
    flexGrow: 1,
    gap: spacing.base,
    justifyContent: 'center',
    maxWidth: 400,
    padding: spacing.xl,
    width: '100%',
  },
  texts: { gap: spacing.base, marginBottom: spacing.base },
  title: { ...typography.fonts.light.normal, ...text, fontSize: typography.fontSizes['2xxl'], lineHeight: 32 },
  subtitle: { ...text, fontSize: typography.fontSizes.base, lineHeight: spacing.lg },
  button: { minHeight: 44 },
});
