import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { HOME_MEMBER_CARD_RADIUS } from '../hero/heroGeometry';
import type { MemberFigures } from './getMemberFigures';

/** Narrower phones would cut a large balance off between long labels. */
const NARROW_BREAKPOINT = 375;

interface MemberCardProps {
  greeting: string;
  /** Left out while nothing is known of the member. */
  figures?: MemberFigures;
  /** What a screen adds below. */
  children?: ReactNode;
}

/** Greets a member over the lower edge of the home page's hero. */
export function MemberCard({ greeting, figures, children }: MemberCardProps) {
  const { t } = useLocale();
  const isNarrow = useWindowDimensions().width < NARROW_BREAKPOINT;
  return (
    <View style={styles.card}>
      <ZANDText accessibilityRole="header" style={styles.greeting}>
        {greeting}
      </ZANDText>
      {figures && (
        <View style={styles.figures}>
          {(['points', 'memberLevel', 'freeNights'] as const).map((name) => (
            <View accessible key={name} style={styles.figure}>
              <ZANDText
                numberOfLines={1}
                style={[styles.value, isNarrow && styles.narrowValue, { color: figures.color }]}
              >
                {figures[name]}
              </ZANDText>
              <ZANDText style={styles.label}>{t(`homeScreen.memberIntroCard.${name}`)}</ZANDText>
            </View>
          ))}
        </View>
      )}
      {children}
    </View>
  );
}

const { color, shadows, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: {
    ...shadows.cardSubtle,
    backgroundColor: color.background.default.lightest,
    borderRadius: HOME_MEMBER_CARD_RADIUS,
    gap: spacing.base,
    padding: spacing.base,
  },
  greeting: {
    ...typography.text.headingLarge,
    color: color.foreground.default.primary,
    textAlign: 'center',
  },
  figures: { flexDirection: 'row', gap: spacing.xs },
  // As wide as they need, so that all three fit on the narrowest phones.
  figure: { alignItems: 'center', flexBasis: 'auto', flexGrow: 1, flexShrink: 1, gap: spacing.xs },
  value: { ...typography.fonts.semiBold.normal, fontSize: typography.fontSizes.xxl, lineHeight: spacing.xl },
  narrowValue: { fontSize: typography.fontSizes.lg },
  label: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.sm,
    lineHeight: spacing.md,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
});
