/*
 * Shows a section title, the editors' or else the app's, and under it the paragraphs in the order
 * given. Without content the title stands alone.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import type { OfferDetailContent } from '@/navigation/offerParams';

/** What the offer is about, in the editors' words. */
export function OfferTexts({ content }: { content: OfferDetailContent | undefined }) {
  const { t } = useLocale();
  // A blank paragraph would leave an empty row with a gap around it. Trimming serves only as the
  // test here: of 'A', ' ' and 'B' the first and last remain, with any spaces of their own.
  const paragraphs = (content?.bodyParagraphs ?? []).filter((paragraph) => paragraph.trim());
  return (
    <View style={styles.texts}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {content?.detailsSectionTitle?.trim() || t('offerDetail.details.sectionTitle')}
      </ZANDText>
      {paragraphs.map((paragraph, index) => (
        <ZANDText key={index} style={styles.text}>
          {paragraph}
        </ZANDText>
      ))}
    </View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  texts: { gap: spacing.md },
  title: {
    ...typography.text.headingTight,
    color: color.foreground.default.primary,
  },
  text: { color: color.foreground.default.secondary, fontSize: typography.fontSizes.base, lineHeight: 22 },
});
