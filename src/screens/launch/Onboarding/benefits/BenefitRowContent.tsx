/*
 * Draws the inside of a benefit card: an icon, and beside it a label that the caller has already
 * translated.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import type { OnboardingBenefit } from './onboardingBenefits';

const ICON_SIZE = 26;

/**
 * The label gets the width that the icon leaves and is cut after two lines. At the normal text
 * size these take 2 × 18 = 36 points, which fits into the 52 points of a card in StackItem.
 */
export const BenefitRowContent = ({ item, label }: { item: OnboardingBenefit; label: string }) => (
  <View style={styles.row}>
    <ZANDIcons height={ICON_SIZE} icon={item.icon} stroke={theme.color.foreground.brand.primary} width={ICON_SIZE} />
    <ZANDText numberOfLines={2} style={styles.label}>
      {label}
    </ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.base },
  label: {
    ...typography.fonts.medium.normal,
    color: color.foreground.default.primary,
    flex: 1,
    fontSize: typography.fontSizes.base,
    lineHeight: 18,
  },
});
