import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { Hushed } from '@/components/PropertyCard/Hushed';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import type { HotelInformation } from './types';

type InformationContentProps = Omit<HotelInformation, 'variant'>;

export function InformationContent({ title, location, ratingLabel, badgeLabel }: InformationContentProps) {
  return (
    <Hushed style={{ gap: theme.spacing.md }}>
      <ZANDText style={styles.title}>{title}</ZANDText>
      {location ? (
        <ZANDText numberOfLines={1} style={styles.location}>
          {location}
        </ZANDText>
      ) : null}
      {ratingLabel || badgeLabel ? (
        <View style={styles.badges}>
          {ratingLabel ? (
            <View style={styles.badge}>
              <ZANDIcons fill={NAVY} height={10} icon="star" stroke={NAVY} width={10} />
              <ZANDText style={styles.rating}>{ratingLabel}</ZANDText>
            </View>
          ) : null}
          {badgeLabel ? (
            <View style={styles.badge}>
              <ZANDText style={styles.badgeLabel}>{badgeLabel}</ZANDText>
            </View>
          ) : null}
        </View>
      ) : null}
    </Hushed>
  );
}

const { color, cornerRadius, letterSpacing, spacing, typography } = theme;
const NAVY = color.foreground.brand.primary;

const styles = StyleSheet.create({
  title: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.md,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.lg,
  },
  location: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.subtitle,
    letterSpacing: letterSpacing['016'],
    lineHeight: spacing.lg,
  },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  badge: {
    alignItems: 'center',
    backgroundColor: color.container.default.subtle,
    borderRadius: cornerRadius.sm,
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
  },
  rating: { ...typography.fonts.bold.normal, color: NAVY, fontSize: typography.fontSizes.subtitle },
  badgeLabel: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.sm,
    lineHeight: spacing.base,
  },
});
