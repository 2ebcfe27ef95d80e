/*
 * Shows a free night and a discounted night next to each other when a hotel offers both. The left
 * half has only points; the right half has fewer points, the money to be paid with them and the
 * caption of that money. The type admits only a `twoAwards` price, so the caller has to check
 * `kind` first.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import type { CardPrice } from './cardPrice';
import { PointsPlusMoney } from './PointsPlusMoney';
import { PriceCaption } from './PriceCaption';
import { PriceInPointsSingle } from './PriceInPointsSingle';
import { PropertyCardIds } from './PropertyCardIds';
import { priceStyles } from './styles';

/** Two ways to pay with points, side by side. */
export function TwoPointsView({ price }: { price: Extract<CardPrice, { kind: 'twoAwards' }> }) {
  const { t } = useLocale();
  return (
    <View style={styles.row} testID={PropertyCardIds.propertyCardPriceTwoPointsContainer}>
      <View style={[styles.half, styles.left]}>
        <PriceInPointsSingle points={price.freePoints} />
      </View>
      <View style={[styles.half, styles.right]} testID={PropertyCardIds.propertyCardPriceTwoPointsPriceRight}>
        <ZANDText style={priceStyles.small}>{t('common.from')}</ZANDText>
        <ZANDText style={priceStyles.amount}>{price.points}</ZANDText>
        <PointsPlusMoney amount={price.amount} currencyCode={price.currencyCode} />
        <PriceCaption type={price.priceDisplayType} />
      </View>
    </View>
  );
}

const { color, spacing } = theme;

/**
 * The left half's top padding equals the line height of `priceStyles.small`, the style of the word
 * "From" on the right. Change one without the other and the two figures no longer line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  half: { flex: 1 },
  // The first price stands in line with the second one, which has a word above it.
  left: { paddingRight: spacing.md, paddingTop: spacing.base },
  right: { borderLeftColor: color.foreground.default.quaternary, borderLeftWidth: 1, paddingLeft: spacing.md },
});
