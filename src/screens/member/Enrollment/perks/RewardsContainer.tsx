import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { SnapScroll } from '@/platform/snapScroll/SnapScroll';

import { EnrollmentIds } from '../EnrollmentIds';
import { PerkCard } from './PerkCard';
import { useMembershipPerksCarousel } from './useMembershipPerksCarousel';

const CARD_WIDTH = 272;
const CARD_GAP = theme.spacing.base;
/** On the narrowest phones the cards give way, so that the next one still shows. */
const LEAST_REST = theme.spacing['8xl'];

/** What the programme is, and what members enjoy. The words alone do while the perks can't be had. */
export function RewardsContainer() {
  const { t } = useLocale();
  const { width } = useWindowDimensions();
  const { perks, shouldShow } = useMembershipPerksCarousel();
  const interval = Math.min(CARD_WIDTH, width - LEAST_REST) + CARD_GAP;
  return (
    <View style={styles.panel}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {t('enrollment.rewards.title')}
      </ZANDText>
      <ZANDText style={styles.subtitle}>{t('splash.unauthenticated.joinButton')}</ZANDText>
      <ZANDText style={styles.description}>{t('enrollment.rewards.description')}</ZANDText>
      {shouldShow && (
        <View style={styles.carousel}>
          <SnapScroll
            accessibilityHint={t('enrollment.rewards.perksCarouselHint')}
            accessibilityLabel={t('enrollment.rewards.perksCarouselLabel')}
            contentContainerStyle={styles.cards}
            interval={interval}
            isScrollEnabled
            tabIndex={0}
            testID={EnrollmentIds.perksCarousel}
          >
            {perks.map((perk, place) => (
              <View key={place} style={[styles.slide, { maxWidth: interval, width: interval }]}>
                <PerkCard perk={perk} />
              </View>
            ))}
          </SnapScroll>
        </View>
      )}
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  panel: {
    ...theme.shadows.sm,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.sm,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.xl,
  },
  title: {
    ...typography.text.display,
    color: color.foreground.default.primary,
  },
  subtitle: {
    ...typography.text.heading,
    color: color.foreground.brand.primary,
  },
  description: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
  },
  // The cards run from edge to edge of the panel, and rest under its text.
  carousel: { marginHorizontal: -spacing.base, marginTop: spacing.sm },
  cards: { paddingRight: spacing.base },
  slide: { flexGrow: 1, paddingLeft: CARD_GAP },
});
