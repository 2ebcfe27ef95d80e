/*
 * Shows a points figure above a line with its unit, such as "Points / Night".
 */
import { View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { PropertyCardIds } from './PropertyCardIds';
import { priceStyles } from './styles';

/** A night that points pay for alone. */
export function PriceInPointsSingle({ points, isBig = false }: { points: string; isBig?: boolean }) {
  // The figure arrives as formatted text and is printed unchanged. isBig enlarges only the figure
  // but moves both lines to the end.
  const { t } = useLocale();
  return (
    <View testID={PropertyCardIds.propertyCardPriceSinglePointsContainer}>
      <ZANDText style={[priceStyles.amount, isBig && [priceStyles.bigAmount, priceStyles.toEnd]]}>{points}</ZANDText>
      <ZANDText style={[priceStyles.small, isBig && priceStyles.toEnd]}>
        {`${t('book.search.points')} / ${t('common.night')}`}
      </ZANDText>
    </View>
  );
}
