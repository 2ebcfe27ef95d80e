import { createEvent } from '@/analytics/events/createEvent';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { CreditCardCard } from '@/screens/home/shared/cardPlacement/CreditCardCard';
import { useHomeCreditCardPlacement } from '@/screens/home/shared/cardPlacement/useHomeCreditCardPlacement';

const offer = { id: '11eab062-92ef-45a2-a463-b6d95012cc21', type: 'Instant Credit' };

interface CreditCardPromoBannerProps {
  /** Both win over what editors write of the card. */
  topText?: string;
  bottomText?: string;
}

/** The company's credit card, for those to whom the home page offers it too. */
export function CreditCardPromoBanner({ topText, bottomText }: CreditCardPromoBannerProps) {
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  const card = useHomeCreditCardPlacement();
  if (!card) return null;
  const open = () => {
    dispatchEvent(createEvent('offer', offer));
    void openLink(card.url);
  };
  return (
    <CreditCardCard
      card={{ ...card, title: topText ?? card.title, subtitle: bottomText ?? card.subtitle }}
      onPress={open}
      testID="account-credit-card-promo-banner"
    />
  );
}
