/*
 * Splits the terms into paragraphs at the line breaks and shows them under a title, or shows
 * nothing when no text is left.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { OfferDetailIds } from './OfferDetailIds';

interface TermsAndConditionsProps {
  /**
   * When missing or empty, the app's title is used. It isn't trimmed here, so that is up to the
   * caller.
   */
  title?: string;
  /** Each line is a paragraph. */
  body: string;
}

export function TermsAndConditions({ title, body }: TermsAndConditionsProps) {
  const { t } = useLocale();
  // Trimming comes before the filter, so lines of spaces fall out too. A body of A, a blank line
  // and B gives two paragraphs, with 0 and 1 in their test IDs.
  const lines = body
    .split('\n')
    .map((line) => line.trim())
    .filter(Boolean);
  // Has to stay below the hook, which must run on every render.
  if (lines.length === 0) return null;
  return (
    <View style={styles.terms} testID={OfferDetailIds.termsAndConditions}>
      <ZANDText accessibilityRole="header" style={styles.title} testID={OfferDetailIds.termsAndConditionsTitle}>
        {title || t('offerDetail.termsAndConditions.title')}
      </ZANDText>
      <View style={styles.lines}>
        {lines.map((line, index) => (
          <ZANDText key={index} style={styles.line} testID={OfferDetailIds.termsAndConditionsBody(index)}>
            {line}
          </ZANDText>
        ))}
      </View>
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  terms: { ...formColumn, gap: spacing.md, paddingHorizontal: spacing.lg, paddingVertical: spacing.xl },
  title: {
    ...typography.text.bodyStrong,
    color: color.foreground.default.primary,
  },
  lines: { gap: spacing.lg },
  line: { color: color.foreground.default.secondary, ...typography.text.note },
});
