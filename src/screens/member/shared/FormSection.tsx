/*
 * Stacks a heading, an optional note and any fields passed as children, with the same gap between
 * them. The heading has the header role, so screen readers can announce it as one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface FormSectionProps {
  title: string;
  /**
   * Left out only when undefined: an empty string still draws a text element, which takes up a
   * line and a gap.
   */
  note?: string;
  children: ReactNode;
}

/** Fields under their heading. */
export const FormSection = ({ title, note, children }: FormSectionProps) => (
  <View style={styles.section}>
    <ZANDText accessibilityRole="header" style={styles.title}>
      {title}
    </ZANDText>
    {note !== undefined && <ZANDText style={styles.note}>{note}</ZANDText>}
    {children}
  </View>
);

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.sm },
  title: {
    ...typography.text.labelLarge,
    color: color.foreground.default.primary,
  },
  note: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.md, lineHeight: spacing.base },
});
