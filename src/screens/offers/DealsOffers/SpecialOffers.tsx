import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';

import type { OffersDealsItem } from '../shared/offersDeals';
import { DealsOffersIds } from './DealsOffersIds';
import { OffersSection } from './OffersSection';
import { SpecialOfferCard } from './SpecialOfferCard';

interface SpecialOffersProps {
  offers: readonly OffersDealsItem[];
  onPress: (offer: OffersDealsItem) => void;
}

/** Two in a row. */
export function SpecialOffers({ offers, onPress }: SpecialOffersProps) {
  const { t } = useLocale();
  return (
    <OffersSection title={t('dealsOffers.specialOffersHeading')}>
      <View style={styles.grid}>
        {offers.map((offer, index) => (
          <View key={offer.offerId} style={styles.cell}>
            <SpecialOfferCard
              offer={offer}
              onPress={() => onPress(offer)}
              testID={DealsOffersIds.specialOfferCardIndex(index)}
            />
          </View>
        ))}
      </View>
    </OffersSection>
  );
}

const HALF_GAP = theme.spacing.md / 2;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', margin: -HALF_GAP },
  cell: { padding: HALF_GAP, width: '50%' },
});
