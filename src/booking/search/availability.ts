/*
 * Reads what services say of a hotel: its code and whether it can be booked. The sort below builds
 * on that status and keeps no state.
 */
import { readNumber } from '../rates/readNumber';

export const isBookableAvailability = (status: string | null | undefined): boolean =>
  status === 'Available' || status === 'Alternate';

type Id = string | null | undefined;

/** Services name a hotel's code in different fields. */
export const getValidPropertyOrHotelId = (property: {
  propertyId?: Id;
  hotelId?: Id;
  hotelCode?: Id;
  id?: Id;
}): string =>
  [property.propertyId, property.hotelId, property.hotelCode, property.id].map((id) => id?.trim()).find(Boolean) ?? '';

interface Listed {
  availabilityStatus?: string;
  rating?: number | string | null;
}

/** Hotels that can be booked come first; the order is kept otherwise. */
export function applyAvailabilityAndRatingTiers<P extends Listed>(
  properties: readonly P[],
  { splitZeroRated = false }: { splitZeroRated?: boolean } = {},
): P[] {
  // Tiers are 0 for bookable, 1 for bookable but unrated when those are split off, and 2 for the
  // rest. A missing, unreadable or zero rating counts as unrated.
  const getTier = ({ availabilityStatus, rating }: P): number => {
    if (!isBookableAvailability(availabilityStatus)) return 2;
    return splitZeroRated && !((readNumber(rating) ?? 0) > 0) ? 1 : 0;
  };
  return [0, 1, 2].flatMap((tier) => properties.filter((property) => getTier(property) === tier));
}
