/*
 * Holds the button's looks in tables that share the variant names as keys, so that one `variant`
 * picks a matching box, label and overlay. A new variant needs an entry in each of the three. The
 * separate states are laid over whichever variant is shown.
 */
import { StyleSheet } from 'react-native';

import { createShadow } from '@/components/theme/createShadow';
import { theme } from '@/components/theme/theme';

/**
 * Primary and tertiary buttons have exactly their height; for the secondary one it is a minimum,
 * and it grows with its padding and text.
 */
export const PRIMARY_BUTTON_HEIGHT = 44;
export const SECONDARY_BUTTON_HEIGHT = 34;
export const TERTIARY_BUTTON_HEIGHT = 24;

const { color, cornerRadius, spacing, typography } = theme;

/**
 * The overlay of a held button is a plain rectangle: `overflow` cuts it to the round ends.
 */
const pill = {
  alignItems: 'center',
  borderRadius: cornerRadius.full,
  flexDirection: 'row',
  justifyContent: 'center',
  overflow: 'hidden',
} as const;

/**
 * The icon variant has no box or overlay of its own, so its size and shape come from the caller or
 * from what it holds.
 */
export const boxes = StyleSheet.create({
  primary: { ...pill, backgroundColor: color.container.brand.primary, height: PRIMARY_BUTTON_HEIGHT },
  secondary: {
    ...pill,
    ...createShadow('#000000', 0, 1, 0.2, 3),
    backgroundColor: color.background.default.lightest,
    minHeight: SECONDARY_BUTTON_HEIGHT,
    paddingHorizontal: spacing.base,
    paddingVertical: spacing.sm,
  },
  tertiary: {
    ...pill,
    backgroundColor: color.background.default.subtle,
    borderColor: color.border.default.subtle,
    borderWidth: 1,
    height: TERTIARY_BUTTON_HEIGHT,
  },
  icon: {},
});

const primaryLabel = {
  ...typography.text.label,
  color: color.foreground.default.primaryInverted,
  textAlign: 'center',
} as const;

/**
 * The order of the entries counts: the tertiary label takes the shared label first, then replaces
 * its font, colour and sizes.
 */
export const labels = StyleSheet.create({
  primary: primaryLabel,
  secondary: {
    ...primaryLabel,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.subtitle,
    letterSpacing: -0.01,
    lineHeight: typography.fontSizes.xl,
  },
  tertiary: {
    ...primaryLabel,
    ...typography.fonts.regular.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.sm,
    lineHeight: typography.fontSizes.base,
  },
  icon: primaryLabel,
});

/** Laid under the label while the button is held. */
export const overlays = StyleSheet.create({
  primary: { backgroundColor: color.container.default.strongPressed },
  secondary: { backgroundColor: color.container.default.midtonePressed },
  tertiary: { backgroundColor: color.container.default.midtonePressed },
  icon: {},
});

/**
 * The grey replaces the background alone, so a disabled secondary button keeps its shadow and a
 * tertiary one its border. An icon button, which has no fill otherwise, gets the grey too.
 */
export const states = StyleSheet.create({
  disabled: { backgroundColor: color.foreground.default.disabled },
  fullWidth: { width: '100%' },
  overlay: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
