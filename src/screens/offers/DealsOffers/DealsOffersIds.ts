/**
 * Test IDs for the offers page, fixed ones and ones made from a card's position.
 */
export const DealsOffersIds = {
  offersHero: 'offers-hero',
  offersHeroBackButton: 'offers-hero-back-button',
  offersHeroCtaButton: 'offers-hero-cta-button',
  specialOfferCard: 'special-offer-card',
  // Counts from zero as the list does: the first card is "special-offer-card-0".
  specialOfferCardIndex: (index: number) => `special-offer-card-${index}`,
  brandOfferCard: 'brand-offer-card',
  brandOfferCardIndex: (index: number) => `brand-offer-card-${index}`,
  multiplierBadge: 'multiplier-badge',
} as const;
