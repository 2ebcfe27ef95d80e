/**
 * Holds the testID strings of the amenities page's container, list and carousel.
 */
export const AmenitiesScreenIds = {
  scrollViewContainer: 'amenities-screen-scroll-view-container',
  accessibleAmenitiesList: 'amenities-screen-accessible-amenities-list',
  imageCarousel: 'amenities-screen-image-carousel',
} as const;
