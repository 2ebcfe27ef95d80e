import { CanadaCCBanner } from './canadaCard/CanadaCCBanner';
import { useCanadaCCBanner } from './canadaCard/useCanadaCCBanner';
import { CardPartnerOffer } from './cardPartner/CardPartnerOffer';

/** One payment card on offer: the Canadian one to Canadians, else one of the card partner's. */
export function CardOffers({ isSignedIn }: { isSignedIn: boolean }) {
  const { isVisible, shouldShow, isLoading } = useCanadaCCBanner();
  if (isVisible) return <CanadaCCBanner />;
  return shouldShow && isLoading ? null : <CardPartnerOffer isAuthenticated={isSignedIn} />;
}
