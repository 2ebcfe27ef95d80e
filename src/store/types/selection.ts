import type { CarouselImage } from '@/content/images/types';
import type { RatePlan, RoomRate, RoomType, SummaryRoomRate } from '@/services/availability/types';
import type { AmenityGroup, MultiPropertySearchItem, PropertySearchResult } from '@/services/search/types';

import type { CurrentStay } from './currentStay';
import type { SearchCriteria } from './search';

type PropertyField =
  | 'address1'
  | 'brand'
  | 'brandTier'
  | 'checkInTime'
  | 'checkOutTime'
  | 'city'
  | 'country'
  | 'countryCode'
  | 'hotelId'
  | 'hotelName'
  | 'latitude'
  | 'longitude'
  | 'phone1'
  | 'postalCode'
  | 'rating'
  | 'state'
  | 'stateCode'
  | 'tierNum'
  | 'uniqueUrl';

/**
 * The hotel being viewed or booked. It may come from a search's results, from the hotel's own record or from a
 * reservation, so only its code is certain. Everything else that is known of it is asked for by that code.
 */
export type SelectedProperty = {
  [Field in PropertyField]?: (MultiPropertySearchItem | PropertySearchResult)[Field];
} & {
  hotelCode: string;
  hotelImage?: string | null;
  /** Its best rate, when it was chosen among a search's results. The others below come from its card as well. */
  roomRates?: SummaryRoomRate;
  cardImages?: CarouselImage[];
  cardHeadlineBadgeTitle?: string | null;
  filterAmenities?: (AmenityGroup | string)[] | null;
};

export type SelectedRoom = RoomType;

export interface RateWithPlan extends RoomRate {
  ratePlan?: RatePlan;
}

/** The chosen rate with what belongs to it, so that it stands without the list that it was chosen from. */
export interface SelectedRate extends RateWithPlan {
  roomType?: RoomType;
  ratePlanName?: string;
  autoEnrollmentIndicator?: boolean;
}

/** What a hotel's rooms were asked for: their prices hold for exactly this. */
export interface OfferedStay extends SearchCriteria {
  selectedProperty: SelectedProperty | null;
  /** The codes of the link that led to the hotel, which an order at its prices repeats. */
  corpCode?: string;
  groupCode?: string;
}

/**
 * What a guest has taken, as it stood on the screen. It has the names of the booking's own fields, which it covers for all
 * that comes behind the choice.
 */
export interface Choice extends OfferedStay {
  selectedRoom: SelectedRoom;
  selectedRate: SelectedRate;
  /** The stay that it changes; null for a new one. */
  currentStay: CurrentStay | null;
  hotelAmenities: HotelAmenity[];
  accessibleAmenities: AccessibleAmenity[];
}

export interface HotelAmenity {
  name: string;
  nameEn: string;
  /** Smaller ranks are the more important groups; a rank may be negative. */
  groupRank?: number;
  iconId?: string;
}

export type AccessibleAmenity = Pick<HotelAmenity, 'name' | 'nameEn'>;
