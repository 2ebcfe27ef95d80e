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

/** One hotel as the search service describes it; field names are the service's. */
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
  hotelImage?: string;
  TierNum?: string;
  tierNum?: string;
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
  textingNumber?: string;
  rating?: number;
  ratingCount?: number;
  subRatings?: {
    ratingRoomsAverage?: number;
    ratingServiceAverage?: number;
    ratingValueAverage?: number;
    ratingCleanlinessAverage?: number;
  };
  /** Four digits, as in "1500". */
  checkInTime?: string;
  checkOutTime?: string;
  hotelPolicies?: HotelPolicies;
  amenitiesDetails?: AmenityGroup[];
  accessibleAmenities?: {
    amenityName?: string;
    amenityNameEN?: string;
    accessibleCode?: string;
    available?: string;
  }[];
  filterAmenities?: AmenityGroup[];
  tierPoints?: string;
}
