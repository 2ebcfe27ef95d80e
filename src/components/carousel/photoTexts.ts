import type { CarouselAccessibilityKeys } from './types';

const TEXTS = 'components.heroCarousel.carousel';

/** What is read out of a strip of photos. `interpolationParams` adds `carouselTitle`, which names them. */
export const photoTexts: CarouselAccessibilityKeys = {
  noImagesAvailableKey: `${TEXTS}.noImagesAvailable`,
  accessibilityLabelKey: `${TEXTS}.image.altText`,
  accessibilityHintKey: `${TEXTS}.image.accessibilityHint`,
  containerAccessibilityLabelKey: `${TEXTS}.container.accessibilityLabel`,
  containerAccessibilityHintKey: `${TEXTS}.container.accessibilityHint`,
  counterAccessibilityLabelKey: `${TEXTS}.counter.accessibilityLabel`,
};
