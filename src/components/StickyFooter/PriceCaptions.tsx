/*
 * Adds up to two small lines under a price: what it includes, and the total for the stay. The
 * display type decides first whether anything is shown; the total then needs an amount as well.
 */
import { getPriceDisplayTypeTranslation, type PriceDisplayType } from '@/booking/rates/priceDisplay';
import { TEST_IDS } from '@/components/testIds';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { formatBookingCurrency } from '@/content/money/formatBookingCurrency';
import { useLocale } from '@/content/useLocale';

import { styles } from './styles';

interface PriceCaptionsProps {
  priceDisplayType?: PriceDisplayType;
  /**
   * Missing, null and 0 all leave out the total, but not the line above it.
   */
  totalForStay?: number | null;
  currencyCode?: string;
}

/** What the price includes and what the stay costs, where the law asks for it. */
export function PriceCaptions({ priceDisplayType, totalForStay, currencyCode }: PriceCaptionsProps) {
  const { t } = useLocale();
  // Any other type, or none, ends here, so a total of 258 with the type RRT shows nothing. With
  // CMA the same total gives Total From: $258.00 USD.
  if (priceDisplayType !== 'TPD' && priceDisplayType !== 'CMA') return null;
  return (
    <>
      <ZANDText style={styles.small} testID={TEST_IDS.sticky_footer_bottom_complementary_text}>
        {getPriceDisplayTypeTranslation(priceDisplayType, t)}
      </ZANDText>
      {totalForStay ? (
        <ZANDText style={styles.small} testID={TEST_IDS.sticky_footer_total_for_stay}>
          {`${t('common.totalFrom')}: `}
          <ZANDText style={styles.total}>{formatBookingCurrency(totalForStay, currencyCode)}</ZANDText>
        </ZANDText>
      ) : null}
    </>
  );
}
