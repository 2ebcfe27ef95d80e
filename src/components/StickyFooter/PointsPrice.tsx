/*
 * Shows what a night costs in points, with money beside them where a price is given. The points
 * come as finished text and are drawn as they are, while the price goes to PointsPlusMoney as a
 * number. The captions get only the display type.
 */
import { View } from 'react-native';

import { PointsPlusMoney } from '@/components/PropertyCard/PointsPlusMoney';
import { TEST_IDS } from '@/components/testIds';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { PriceCaptions } from './PriceCaptions';
import type { StickyFooterProps } from './StickyFooter';
import { styles } from './styles';

/**
 * Leaves out totalForStay, so no total for the stay appears under a points price.
 */
type PointsPriceProps = Pick<StickyFooterProps, 'priceInPoints' | 'price' | 'currencyCode' | 'priceDisplayType'>;

/** Some nights cost money beside the points. */
export function PointsPrice({ priceInPoints = '--', price, currencyCode = '', priceDisplayType }: PointsPriceProps) {
  // Below, a price that is missing or 0 gives the plain unit, Points/Night. With 45.5 in USD,
  // PointsPlusMoney takes the unit's place and the row reads 3,000Points + $45.5 USD / Night.
  const { t } = useLocale();
  return (
    <>
      <ZANDText style={styles.small} testID={TEST_IDS.sticky_footer_rate_label}>
        {t('common.from')}
      </ZANDText>
      <View style={styles.row}>
        <ZANDText style={styles.figures} testID={TEST_IDS.sticky_footer_rate_number}>
          {priceInPoints}
        </ZANDText>
        {price ? (
          <PointsPlusMoney amount={price} currencyCode={currencyCode} />
        ) : (
          <ZANDText style={styles.unit} testID={TEST_IDS.sticky_footer_bottom_complementary_text}>
            {`${t('book.search.points')}/${t('book.search.nightLabel')}`}
          </ZANDText>
        )}
      </View>
      <PriceCaptions priceDisplayType={priceDisplayType} />
    </>
  );
}
