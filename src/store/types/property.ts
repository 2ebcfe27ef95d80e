export interface HotelAmenity {
  name: string;
  nameEn: string;
  /** Smaller ranks are the more important groups; a rank may be negative. */
  groupRank?: number;
  iconId?: string;
}

export type AccessibleAmenity = Pick<HotelAmenity, 'name' | 'nameEn'>;

export interface AmenityGroup {
  groupRank?: number;
  groupDetails?: { amenityName?: string; amenityNameEN?: string; rankId?: number }[];
}

export interface HotelPolicies {
  checkInTime?: string;
  checkOutTime?: string;
  childStayFree?: string;
  childMaxAge?: string;
  petPolicyindicator?: string;
  petpolicy?: string;
  smokeFreePolicy?: string;
  hotelAlertsPriority?: string;
  hotelAlertsMessage?: string;
}

/** What the availability service knows of the hotel's best rate. */
interface BestRate {
  ratePlanCode: string;
  currencyCode?: string;
  averageAmountToDisplay?: number;
  totalAmountToDisplay?: number;
  priceDisplayType?: string;
}

/** One hotel as the search service describes it, alone or among the results; field names are the service's. */
export interface PropertySearchResult {
  id?: string;
  propertyId?: string;
  hotelId?: string | null;
  /** Missing in the answer for a single hotel; filled in when the record becomes the selected property. */
  hotelCode?: string;
  brand?: string;
  brandTier?: string;
  hotelName?: string;
  uniqueUrl?: string;
  hotelImage?: string | null;
  TierNum?: string | null;
  tierNum?: string | null;
  address1?: string;
  city?: string;
  state?: string;
  stateCode?: string;
  postalCode?: string;
  country?: string;
  countryCode?: string;
  latitude?: string;
  longitude?: string;
  phone1?: string;
  textingNumber?: string | null;
  rating?: number | string | null;
  ratingCount?: number | null;
  subRatings?: {
    ratingRoomsAverage?: number;
    ratingServiceAverage?: number;
    ratingValueAverage?: number;
    ratingCleanlinessAverage?: number;
  } | null;
  /** Four digits, as in "1500". */
  checkInTime?: string;
  checkOutTime?: string;
  hotelPolicies?: HotelPolicies | null;
  amenitiesDetails?: AmenityGroup[] | null;
  accessibleAmenities?: {
    amenityName?: string;
    amenityNameEN?: string;
    accessibleCode?: string;
    available?: string | boolean;
  }[];
  /** Codes behind badges: in groups from the answer for a single hotel, bare from the results. */
  filterAmenities?: AmenityGroup[] | string[] | null;
  tierPoints?: string | null;
  /** From the results only. */
  availabilityStatus?: string;
  roomRates?: BestRate;
}
