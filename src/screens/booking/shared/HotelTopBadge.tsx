/*
 * Draws a themed box pinned to the top right of its parent, with just the inner corner rounded.
 * The caller's style comes last in the array, so it overrides the badge's own.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { theme } from '@/components/theme/theme';

/** Lies in the upper right corner of a room's photos. */
export const HotelTopBadge = ({ style, ...props }: ViewProps) => <View {...props} style={[styles.badge, style]} />;

const { color, cornerRadius, spacing } = theme;

const styles = StyleSheet.create({
  badge: {
    alignItems: 'center',
    backgroundColor: color.background.default.strong,
    borderBottomLeftRadius: cornerRadius.md,
    justifyContent: 'center',
    padding: spacing.xs,
    position: 'absolute',
    right: 0,
    top: 0,
  },
});
