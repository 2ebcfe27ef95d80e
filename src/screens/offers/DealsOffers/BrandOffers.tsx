/*
 * Lists the brand offers under their own heading and hands the pressed offer back to the parent.
 * `offerId` must be unique within the list, as it is the key; the test ID follows the position
 * instead.
 */
import { useLocale } from '@/content/useLocale';

import type { OffersDealsItem } from '../shared/offersDeals';
import { BrandOfferCard } from './BrandOfferCard';
import { DealsOffersIds } from './DealsOffersIds';
import { OffersSection } from './OffersSection';

interface BrandOffersProps {
  offers: readonly OffersDealsItem[];
  onPress: (offer: OffersDealsItem) => void;
}

export function BrandOffers({ offers, onPress }: BrandOffersProps) {
  const { t } = useLocale();
  return (
    <OffersSection title={t('dealsOffers.brandOffersHeading')}>
      {offers.map((offer, index) => (
        <BrandOfferCard
          key={offer.offerId}
          offer={offer}
          onPress={() => onPress(offer)}
          testID={DealsOffersIds.brandOfferCardIndex(index)}
        />
      ))}
    </OffersSection>
  );
}
