/*
 * Shows the cash price of a night: a label, the amount with its cents set apart, the unit, and
 * captions below. The amount is split into whole part and cents so that each gets its own text
 * style. What the captions show, if anything, is left to PriceCaptions, which gets the display
 * type and the stay's total unchanged.
 */
import { View } from 'react-native';

import { TEST_IDS } from '@/components/testIds';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { separateCents } from '@/content/money/separateCents';
import { useLocale } from '@/content/useLocale';

import { PriceCaptions } from './PriceCaptions';
import type { StickyFooterProps } from './StickyFooter';
import { styles } from './styles';

/**
 * Picked from the footer's props, so the types can't drift apart.
 */
type CashPriceProps = Pick<StickyFooterProps, 'price' | 'currencyCode' | 'priceDisplayType' | 'totalForStay'>;

export function CashPrice({ price, currencyCode = '', priceDisplayType, totalForStay }: CashPriceProps) {
  const { t } = useLocale();
  // No price and a price of 0 both give dashes without cents; the currency sign and unit stay, as
  // in $--USD/Night. A price of 86 gives 86 and 00.
  const { total, cents } = price ? separateCents(price) : { total: '--', cents: '' };
  return (
    <>
      <ZANDText style={styles.small} testID={TEST_IDS.sticky_footer_rate_label}>
        {t('common.from')}
      </ZANDText>
      <View style={styles.row}>
        <View style={styles.amount} testID={TEST_IDS.sticky_footer_rate_value_container}>
          {currencyCode === 'USD' && (
            <ZANDText style={styles.figures} testID={TEST_IDS.sticky_footer_rate_currency}>
              $
            </ZANDText>
          )}
          <ZANDText style={styles.figures} testID={TEST_IDS.sticky_footer_rate_number}>
            {total}
          </ZANDText>
          <ZANDText style={styles.cents} testID={TEST_IDS.sticky_footer_rate_cents}>
            {cents}
          </ZANDText>
        </View>
        <ZANDText style={styles.unit} testID={TEST_IDS.sticky_footer_bottom_complementary_text}>
          {`${currencyCode}/${t('book.search.nightLabel')}`}
        </ZANDText>
      </View>
      <PriceCaptions currencyCode={currencyCode} priceDisplayType={priceDisplayType} totalForStay={totalForStay} />
    </>
  );
}
