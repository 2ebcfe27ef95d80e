import { StyleSheet, View } from 'react-native';

import { useAnalytics } from '@/analytics/useAnalytics';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { useNavigateToEnrollment } from '@/screens/member/shared/useNavigateToEnrollment';

import { getHomeMemberCardOverlap, HOME_MEMBER_CARD_RADIUS } from '../../shared/hero/heroGeometry';
import { createHomeJoinForFreeLinkClickEvent } from '../homeEvents';
import { HomeScreenIds } from '../HomeScreenIds';

const TEXTS = 'homeScreen.memberIntroCardUnauthenticated';

/** Invites a guest to join the programme. */
export function HomeMemberIntroCardUnauthenticated() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const navigateToEnrollment = useNavigateToEnrollment();
  const join = () => {
    dispatchEvent(createHomeJoinForFreeLinkClickEvent({ linkText: 'Join for Free' }));
    navigateToEnrollment();
  };
  return (
    <View style={styles.card} testID={HomeScreenIds.memberIntroCardUnauthenticated}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t(`${TEXTS}.title`)}
      </ZANDText>
      <ZANDText style={styles.description}>{t(`${TEXTS}.description`)}</ZANDText>
      <ZANDButton
        fullWidth={false}
        label={t(`${TEXTS}.joinForFree`)}
        onPress={join}
        style={styles.button}
        variant="secondary"
      />
    </View>
  );
}

const { color, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.cardSubtle,
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: HOME_MEMBER_CARD_RADIUS,
    gap: spacing.md,
    marginTop: -getHomeMemberCardOverlap(),
    padding: spacing.base,
  },
  title: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  description: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
    textAlign: 'center',
  },
  button: { minWidth: 120 },
});
