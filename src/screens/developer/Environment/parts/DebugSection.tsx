/*
 * Frames a part of the debug page with a line on top, an underlined title and even gaps between
 * its children. The title is announced as a header, so screen readers can jump from section to
 * section.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface DebugSectionProps {
  title: string;
  testID?: string;
  children: ReactNode;
}

export const DebugSection = ({ title, testID, children }: DebugSectionProps) => (
  <View style={styles.section} testID={testID}>
    <ZANDText accessibilityRole="header" style={styles.title}>
      {title}
    </ZANDText>
    {children}
  </View>
);

/**
 * Read when a section renders, by which time the module has loaded.
 */
const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: {
    borderTopColor: color.border.default.subtle,
    borderTopWidth: 1,
    gap: spacing.sm,
    paddingTop: spacing.md,
  },
  title: {
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.lg,
    textDecorationLine: 'underline',
  },
});
