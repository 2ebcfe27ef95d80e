/*
 * Holds the looks of the map's markers. The pill and the bubble share one ground, and both text
 * sizes share one font, so a change there reaches both. The selected styles hold colours only and
 * must follow the base style in an array to override it.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

const { color, cornerRadius, map, shadows, spacing, typography } = theme;
const BUBBLE_SIZE = 42;

/**
 * 42 * 1.3 = 54.6 points; it grows with the bubble.
 */
export const SHADOW_SIZE = BUBBLE_SIZE * 1.3;

const ground = {
  backgroundColor: color.container.default.lightest,
  borderColor: map.border.primary,
  borderWidth: 1,
  ...shadows.mapPin,
};
/**
 * Without "as const" textAlign would widen to string, which a text style doesn't accept.
 */
const text = {
  ...typography.fonts.semiBold.normal,
  color: color.foreground.default.primary,
  textAlign: 'center',
} as const;

export const markerStyles = StyleSheet.create({
  /** Leaves room for the shadow. */
  wrapper: { alignItems: 'center', justifyContent: 'center', padding: spacing.base },
  pill: {
    ...ground,
    alignItems: 'flex-start',
    borderRadius: cornerRadius.full,
    flexDirection: 'row',
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xs,
  },
  selectedPill: { backgroundColor: color.container.brand.primary, borderColor: color.container.brand.primary },
  bubble: {
    ...ground,
    alignItems: 'center',
    borderRadius: BUBBLE_SIZE / 2,
    justifyContent: 'center',
    minHeight: BUBBLE_SIZE,
    minWidth: BUBBLE_SIZE,
  },
  text: { ...text, fontSize: typography.fontSizes.base },
  smallText: { ...text, fontSize: typography.fontSizes.xs },
  selectedText: { color: color.foreground.default.primaryInverted },
});
