/**
 * Test ids for the intro: each row has one for its number and one for its label, and the logo has
 * its own.
 */
export const SplashTextAnimationIds = {
  hotelsCountText: 'splash-text-animation-hotels-count-text',
  hotelsText: 'splash-text-animation-hotels-number-text',
  brandsCountText: 'splash-text-animation-brands-count-text',
  brandsText: 'splash-text-animation-hotel-brands-text',
  countriesCountText: 'splash-text-animation-countries-count-text',
  countriesText: 'splash-text-animation-hotel-countries-text',
  logoImage: 'splash-text-animation-logo-image',
} as const;
