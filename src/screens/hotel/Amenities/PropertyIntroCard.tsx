/*
 * Shows up to three texts about a hotel, one below the other, after cleaning them of editing
 * characters. The amenities page uses it both for the introduction and for each callout card.
 */
import { StyleSheet, View } from 'react-native';

import type { PropertyIntro } from '@/booking/property/propertyServlet';
import { removeEditingCharacters } from '@/components/richText/plainText';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

/** Editors may set each of the texts in markup. */
export function PropertyIntroCard(intro: PropertyIntro) {
  // Cleaning comes before the checks below, so a text that it leaves empty gets no row and no gap.
  // A missing text counts as empty. The checks yield null rather than the empty string, which
  // doesn't belong directly inside a View.
  const [title, subtitle, description] = [intro.title, intro.subtitle, intro.description].map((text) =>
    removeEditingCharacters(text ?? ''),
  );
  return (
    <View style={styles.card}>
      {title ? (
        <ZANDText accessibilityRole="header" style={styles.title}>
          {title}
        </ZANDText>
      ) : null}
      {subtitle ? <ZANDText style={styles.subtitle}>{subtitle}</ZANDText> : null}
      {description ? <ZANDText style={styles.description}>{description}</ZANDText> : null}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  card: { gap: spacing.sm },
  title: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.lg,
    lineHeight: spacing.xl,
  },
  subtitle: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  description: { color: color.foreground.default.secondary, ...typography.text.body },
});
