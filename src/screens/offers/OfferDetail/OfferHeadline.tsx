/*
 * Shows the eyebrow, the headline and the end date of an offer. Eyebrow and date are left out when
 * there is nothing to say, but the headline is drawn as it comes, so the caller must pass one that
 * isn't blank.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { writeDay } from '@/content/dates/writeDay';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { OfferDetailIds } from './OfferDetailIds';

interface OfferHeadlineProps {
  /**
   * Spaces alone count as missing, and those around the text are cut off.
   */
  eyebrow?: string | null;
  headline: string;
  /** As the loyalty service writes it. */
  endDate?: string;
}

export function OfferHeadline({ eyebrow, headline, endDate }: OfferHeadlineProps) {
  const { t } = useLocale();
  // An empty result drops the whole line, so the words about the offer's end never stand without a
  // date. The language comes from the store, and changing it writes the date anew.
  const date = writeDay(endDate?.trim(), 'simple', useAppSelector(selectLanguage));
  return (
    <View style={styles.texts}>
      {eyebrow?.trim() ? (
        <ZANDText style={styles.eyebrow} testID={OfferDetailIds.offerDetailEyebrow}>
          {eyebrow.trim()}
        </ZANDText>
      ) : null}
      <ZANDText accessibilityRole="header" style={styles.headline} testID={OfferDetailIds.offerDetailHeadline}>
        {headline}
      </ZANDText>
      {date !== '' && (
        <ZANDText style={styles.end} testID={OfferDetailIds.offerDetailExpiration}>
          {t('offerDetail.offerEnds', { date })}
        </ZANDText>
      )}
    </View>
  );
}

const { color, spacing, typography } = theme;

/**
 * The headline's line height is a fixed number while its font size comes from the theme, so change
 * the two together.
 */
const styles = StyleSheet.create({
  texts: { gap: spacing.sm },
  eyebrow: {
    ...typography.fonts.bold.normal,
    color: color.foreground.default.secondary,
    fontSize: typography.fontSizes.md,
    letterSpacing: 1,
    textTransform: 'uppercase',
  },
  headline: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.brand.primary,
    fontSize: typography.fontSizes['4xxl'],
    lineHeight: 34,
  },
  end: { color: color.foreground.default.secondary, ...typography.text.body },
});
