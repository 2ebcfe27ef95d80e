import { View } from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { TEST_IDS } from '@/services/mocks/testIds';

import { PriceCaptions } from './PriceCaptions';
import type { StickyFooterProps } from './StickyFooter';
import { styles } from './styles';

type PointsPriceProps = Pick<StickyFooterProps, 'priceInPoints' | 'priceDisplayType'>;

export function PointsPrice({ priceInPoints = '--', priceDisplayType }: PointsPriceProps) {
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
        <ZANDText style={styles.unit} testID={TEST_IDS.sticky_footer_bottom_complementary_text}>
          {`${t('book.search.points')}/${t('book.search.nightLabel')}`}
        </ZANDText>
      </View>
      <PriceCaptions priceDisplayType={priceDisplayType} />
    </>
  );
}
