/*
 * Draws a rounded panel around the children it is given and, when there is a title, puts it first
 * as a header for screen readers. An undefined title leaves the header out. The panel holds no
 * state, so the choices inside belong to the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** A panel of choices within a sheet. */
export const PreferenceGroup = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.group}>
    {title !== undefined && (
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
    )}
    {children}
  </View>
);

const { color, cornerRadius, spacing, typography } = theme;

/**
 * Read when the component draws, by which time the whole module has run, so it may stand below its
 * use.
 */
const styles = StyleSheet.create({
  group: {
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.lg,
    gap: spacing.sm,
    padding: spacing.base,
  },
  title: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
  },
});
