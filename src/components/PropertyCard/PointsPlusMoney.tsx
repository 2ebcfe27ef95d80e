/*
 * Writes the money part of a mixed price into a translated sentence, in a style of its own.
 */
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { getMoneyBesidePoints } from './cardTexts';
import { PropertyCardIds } from './PropertyCardIds';
import { priceStyles } from './styles';

interface Props {
  amount: number;
  currencyCode: string;
  isAtEnd?: boolean;
}

/** "Points + $45.5 USD / Night", with the money standing out. */
export function PointsPlusMoney({ amount, currencyCode, isAtEnd = false }: Props) {
  const { t } = useLocale();
  // The placeholder is left unfilled on purpose to split there: "Points + {{amount}} / Night"
  // gives "Points + " and " / Night". Without a placeholder the tail is undefined and the money
  // follows the whole sentence.
  const [head, tail] = t('book.search.pointsPlusCurrencyNightly').split('{{amount}}');
  return (
    <ZANDText
      style={[priceStyles.small, isAtEnd && priceStyles.toEnd]}
      testID={PropertyCardIds.propertyCardPointsPlusCurrency}
    >
      {head}
      <ZANDText style={priceStyles.money}>{getMoneyBesidePoints({ amount, currencyCode })}</ZANDText>
      {tail}
    </ZANDText>
  );
}
