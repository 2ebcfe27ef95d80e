/** Ids that the app made itself: of the device's position and of a hotel on the wishlist. */
const ownIdPrefixes = ['current_location_', 'property_'];

/** Whether the map platform knows a place by this id. */
export const isResolvableGooglePlaceId = (placeId: string | null | undefined): placeId is string =>
  Boolean(placeId) && !ownIdPrefixes.some((prefix) => placeId?.startsWith(prefix));
