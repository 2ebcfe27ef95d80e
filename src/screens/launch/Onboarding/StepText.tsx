/*
 * Renders a heading with a body text under it, both centred. The heading carries the header role,
 * so that screen readers can announce it as one.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** What a page says below its picture. */
export const StepText = ({ heading, body }: { heading: string; body: string }) => (
  <View style={styles.texts}>
    <ZANDText accessibilityRole="header" style={styles.heading}>
      {heading}
    </ZANDText>
    <ZANDText style={styles.body}>{body}</ZANDText>
  </View>
);

const { color, spacing, typography } = theme;

/**
 * In heading the font is spread first, so the lines after it win; in body the typography comes
 * after the colour and would win over it.
 */
const styles = StyleSheet.create({
  // On the smallest phones the dots follow at once.
  texts: { gap: spacing.md, paddingBottom: spacing.sm, paddingHorizontal: spacing.xl },
  heading: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes['1xxl'],
    lineHeight: 28,
    textAlign: 'center',
  },
  body: {
    color: color.foreground.default.secondary,
    ...typography.text.body,
    textAlign: 'center',
  },
});
