import { useContentCard } from '@/components/journeyOffers/useContentCard';

import type { EnhanceYourStayCard } from './enhanceYourStayCards';

/** What the experience platform says to this guest, on the home page too, takes the place of what editors say of cars. */
export function useCarRentalOffer() {
  const offer = useContentCard('home-screen');
  return (card: EnhanceYourStayCard): EnhanceYourStayCard => {
    if (!offer || card.key !== 'car-rentals') return card;
    return {
      ...card,
      title: offer.title,
      description: offer.description,
      ctaLabel: offer.ctaLabel ?? card.ctaLabel,
      ctaLink: offer.ctaLink ?? card.ctaLink,
      tapThroughLink: offer.tapThroughLink ?? card.tapThroughLink,
    };
  };
}
