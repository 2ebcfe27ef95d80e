/*
 * Shows a titled block of text in a booking's pricing details, with the title marked as a header
 * for screen readers.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface InfoSectionProps {
  title: string;
  /**
   * An empty string counts as no text, so callers can pass an optional value on without checking
   * it.
   */
  content?: string;
}

/** A title over a text; nothing without the text. */
export const InfoSection = ({ title, content }: InfoSectionProps) =>
  content ? (
    <View style={styles.section}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {title}
      </ZANDText>
      <ZANDText style={styles.content}>{content}</ZANDText>
    </View>
  ) : null;

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  section: { gap: spacing.xs },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  content: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
  },
});
