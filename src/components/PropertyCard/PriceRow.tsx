/*
 * Draws an amount as two texts in one row: `separateCents` splits it, and each half gets its own
 * style and test id.
 */
import { StyleSheet, View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { separateCents } from '@/content/money/separateCents';

import { PropertyCardIds } from './PropertyCardIds';
import { priceStyles } from './styles';

/** Whole units in large figures, the cents small and raised. Only US dollars have their sign. */
export function PriceRow({ amount, currencyCode }: { amount: number; currencyCode: string }) {
  const { total, cents } = separateCents(amount);
  return (
    <View style={styles.row} testID={PropertyCardIds.propertyCardPriceContainer}>
      <ZANDText style={priceStyles.amount} testID={PropertyCardIds.propertyCardPriceAmount}>
        {(currencyCode === 'USD' ? '$' : '') + total}
      </ZANDText>
      <ZANDText style={priceStyles.cents} testID={PropertyCardIds.propertyCardPriceCents}>
        {cents}
      </ZANDText>
    </View>
  );
}

/**
 * Standing at the top is what raises the cents: centred, they would sink to the middle of the
 * figures' taller line.
 */
const styles = StyleSheet.create({ row: { alignItems: 'flex-start', flexDirection: 'row' } });
