/*
 * Draws a night's price without decimals above its currency code in capitals. The text is made by
 * a function of its own, so that a day's spoken label can use the same wording as the drawn price.
 */
import { StyleSheet, Text } from 'react-native';

import { theme } from '@/components/theme/theme';
import { formatCurrency } from '@/content/money/formatCurrency';
import { CalendarIds } from '@/screens/search/shared/calendar/CalendarIds';

interface NightPrice {
  /**
   * May have cents, which are rounded off for display: 79.17 is written as 79.
   */
  price: number;
  currencyCode: string;
}

/** "$129", or "129" where the currency stands below it. */
export const writeNightPrice = ({ price, currencyCode }: NightPrice): string =>
  formatCurrency({
    amount: price,
    currencyCode,
    maximumFractionDigits: 0,
    showSymbol: currencyCode.toUpperCase() === 'USD',
  });

/** Longer texts are as wide as a day on a small phone. */
const LONG_PRICE = 6;

export function DayPrice({ color, ...night }: NightPrice & { color: string }) {
  // The length of the finished text decides the font size. "129" keeps the normal one, while a
  // price of seven digits is over the limit and gets the smaller one, which wins because its style
  // comes later in the list.
  const text = writeNightPrice(night);
  return (
    <>
      <Text
        allowFontScaling={false}
        numberOfLines={1}
        style={[styles.text, styles.price, text.length > LONG_PRICE && styles.long, { color }]}
        testID={CalendarIds.pricingCalendarDayPrice}
      >
        {text}
      </Text>
      <Text allowFontScaling={false} style={[styles.text, { color }]} testID={CalendarIds.pricingCalendarDayCurrency}>
        {night.currencyCode.toUpperCase()}
      </Text>
    </>
  );
}

const { fonts, fontSizes } = theme.typography;

const styles = StyleSheet.create({
  text: { ...fonts.regular.normal, fontSize: fontSizes.sm, lineHeight: 12 },
  price: fonts.semiBold.normal,
  long: { fontSize: fontSizes.xs },
});
