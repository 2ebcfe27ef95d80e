import { useEffect, useEffectEvent } from 'react';

import {
  CanadaCCOffer,
  CanadaCCOfferComponentDescriptions,
  createCanadaCCOfferClickDataEvent,
  createCanadaCCOfferImpressionDataEvent,
} from '@/analytics/events/cardOfferEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useIsInTime } from '@/navigation/useIsInTime';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';

import { CreditCardCard } from '../../shared/cardPlacement/CreditCardCard';
import { useHomeCreditCardPlacement } from '../../shared/cardPlacement/useHomeCreditCardPlacement';
import { HomeScreenIds } from '../HomeScreenIds';
import { HomeSection } from '../HomeSection';

const americanOffer = { offerId: 'barclays_credit_card_apply', offerType: 'credit_card' };

interface HomeCreditCardPlacementProps {
  /** Whether the sections below can be pressed: the bank's page must not come under the finger then. */
  canPressBelow: boolean;
}

/** The company's credit card, for those who may like it. */
export function HomeCreditCardPlacement({ canPressBelow }: HomeCreditCardPlacementProps) {
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const found = useHomeCreditCardPlacement();
  const card = useIsInTime(found !== null, canPressBelow) ? found : null;
  const { offerId, offerType } = card?.countryCode === 'CA' ? CanadaCCOffer : americanOffer;
  const seenOfferId = useSafeIsFocused() && card ? offerId : undefined;

  const reportImpression = useEffectEvent((seenId: string) =>
    dispatchEvent(createCanadaCCOfferImpressionDataEvent(seenId, offerType)),
  );
  useEffect(() => {
    if (seenOfferId) reportImpression(seenOfferId);
  }, [seenOfferId]);

  if (!card) return null;
  const { url } = card;
  const open = () => {
    dispatchEvent(createCanadaCCOfferClickDataEvent(offerId, offerType, url, CanadaCCOfferComponentDescriptions.home));
    void openLink(url);
  };
  return (
    <HomeSection testID={HomeScreenIds.creditCardPlacement}>
      <CreditCardCard card={card} onPress={open} testID={HomeScreenIds.creditCardPromoBanner} />
    </HomeSection>
  );
}
