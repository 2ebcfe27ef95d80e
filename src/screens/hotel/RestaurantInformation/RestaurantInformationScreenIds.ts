/**
 * Test IDs of the restaurant page; as const keeps each string a literal type.
 */
export const RestaurantInformationScreenIds = {
  makeReservationButton: 'make-reservation-button',
  heroImage: 'restaurant-information-hero-image',
  stickyBottomBar: 'restaurant-information-sticky-bottom-bar',
  contentContainer: 'restaurant-information-content',
} as const;
