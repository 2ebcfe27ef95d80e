import type { SpecialRateType } from '@/content/constants';

export interface Destination {
  description: string;
  mainText: string;
  secondaryText: string;
  placeId?: string;
  /** Only for a destination taken from the device's position. */
  latitude?: number;
  longitude?: number;
}

/** Null until the guest has chosen the age. */
export type ChildAge = number | null;

/** What a search is made of. Dates are days of the calendar, "yyyy-MM-dd". */
export interface SearchCriteria {
  destination: Destination;
  startDate: string;
  endDate: string;
  adults: number;
  children: number;
  childrenAges: ChildAge[];
  bringingPets: boolean;
  roomCount: number;
  specialRate: string;
  specialRateType: SpecialRateType;
  coupon: string | null;
  bookWithPoints: boolean;
}

/** A special rate whole: its label, its kind and, where the guest types one, its code. */
export type SpecialRateChoice = Pick<SearchCriteria, 'specialRate' | 'specialRateType' | 'coupon'>;

/** An open edit of the search from the rooms screen. */
export interface RoomsSearchEdit {
  propertyDestinationDescription: string;
  /** What comes back when the guest leaves without a change: the search, and the rate of the hotel's own calendar. */
  snapshot: SearchCriteria & { propertyDates: PropertyDates | null };
}

/**
 * Dates applied on a hotel's pricing calendar or taken from a stay that is being changed. The special rate counts for
 * that hotel alone, in place of the search's.
 */
export interface PropertyDates {
  startDate: string;
  endDate: string;
  specialRate?: string;
  specialRateType?: SpecialRateType;
  coupon?: string | null;
}
