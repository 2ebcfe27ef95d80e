/*
 * Builds the content of a card whose price is a fixed zero, with no price passed in. Four texts
 * are looked up first, and the same texts then feed both what is seen and the one sentence that is
 * spoken, so the two agree.
 */
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { findText, useLocale } from '@/content/useLocale';

import { PriceCaption, PriceFigures } from './PriceTexts';
import { getSign, joinSpoken, type RateCardContent } from './rateCardContent';

interface HeldRate {
  rateName: string;
  currencyCode: string;
}

/** The card of a rate that holds a room without payment: nothing is due today. */
export function useInstantHoldCard({ rateName, currencyCode }: HeldRate): RateCardContent {
  const { t } = useLocale();
  // The names stand in the same order as the variables on the left, so move them together. The
  // defaults step in only for undefined: a missing label falls back to the rate's name.
  const [eyebrowLeft, label = rateName, supportingText, caption = ''] = [
    'instantHoldEyebrow',
    'instantHoldRateLabel',
    'instantHoldSupportingText',
    'instantHoldPriceCaption',
  ].map((name) => findText(t, `book.roomsAndRates.${name}`));
  // USD gives "$0.00 USD" when spoken and "$0" with cents "00" when drawn; EUR gives "0.00 EUR"
  // without a sign. The caption follows the code with no space between.
  const sign = getSign(currencyCode);
  return {
    highlighted: true,
    eyebrowLeft,
    label,
    accessibilityLabel: joinSpoken([label, eyebrowLeft, supportingText, `${sign}0.00 ${currencyCode}${caption}`]),
    supportingText: supportingText && <ZANDText style={styles.supporting}>{supportingText}</ZANDText>,
    priceValue: <PriceFigures cents="00" figures={`${sign}0`} />,
    priceSubtitle: <PriceCaption>{currencyCode + caption}</PriceCaption>,
  };
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  supporting: {
    ...typography.fonts.bold.normal,
    color: color.foreground.brand.link,
    fontSize: typography.fontSizes.md,
    lineHeight: spacing.lg,
    paddingBottom: spacing.md,
    pointerEvents: 'none',
  },
});
