/*
 * Closes the level card with a band in the tier's color that says how points are earned, in a text
 * picked by the tier's name.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { getTierKey } from '@/screens/rewards/shared/memberTier';

/** How the level's members earn points. */
export function PointsStrip({ color: tierColor, tierName }: { color: string; tierName: string }) {
  const { t } = useLocale();
  // No code is passed, so the key is found by the name alone. When there is none, the text under
  // account.tierBenefits.default is used, and it gets the name as well.
  const benefit = getTierKey(null, tierName) ?? 'default';
  return (
    <View style={[styles.strip, { backgroundColor: tierColor }]}>
      <View style={styles.disc}>
        <ZANDIcons fill={tierColor} height={20} icon="moneyBag" width={17} />
      </View>
      <ZANDText style={styles.text}>{t(`account.tierBenefits.${benefit}`, { tierName })}</ZANDText>
    </View>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The lower corners repeat the level card's radius, because that card doesn't clip its content and
 * square corners would stick out. The icon takes the band's color on a light disc, so it looks cut
 * out of it.
 */
const styles = StyleSheet.create({
  strip: {
    alignItems: 'center',
    borderBottomLeftRadius: cornerRadius.md,
    borderBottomRightRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.md,
    padding: spacing.md,
  },
  disc: {
    alignItems: 'center',
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.full,
    height: 32,
    justifyContent: 'center',
    width: 32,
  },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    flex: 1,
    fontSize: typography.fontSizes.md,
    lineHeight: 18,
  },
});
