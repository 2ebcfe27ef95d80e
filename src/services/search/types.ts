/** Hotels around a point. */
export interface MultiPropertySearchRequest {
  useLimitedProperties: boolean;
  recordsPerPage: number;
  pageNumber: number;
  distanceUnit: string;
  radius: number | string;
  language: string;
  latitude: number | string;
  longitude: number | string;
  checkin_date: string;
  checkout_date: string;
}

/** A hotel found; it carries no rates. Numbers travel as text. */
export interface MultiPropertySearchItem {
  hotelCode: string;
  hotelId: string;
  brand: string;
  location: null;
  hotelName: string;
  latitude: string;
  longitude: string;
  /** "1500". */
  checkInTime: string;
  checkOutTime: string;
  rating: number | string | null;
  ratingUrl: string | null;
  /** The hotel's page on the web site: brand/city/hotel/overview. */
  uniqueUrl: string;
  propUrl: string | null;
  guestConnectUrl: string | null;
  domainUrl: string | null;
  brandTier: string;
  hotelImage: string | null;
  hotelPolicy: null;
  hotelFees: null;
  amenityCompare: null;
  amenityBrand: null;
  /** Amenity codes. */
  amenities: string[];
  /** Badge codes. */
  filterAmenities: string[];
  propertyAttributes: string[];
  reviewNum: number | string | null;
  /** What a free night costs in points. */
  tierPoints: string;
  tierNum: string;
  address1: string;
  address2: string | null;
  address3: string | null;
  city: string;
  state: string;
  stateCode: string;
  postalCode: string;
  country: string;
  countryCode: string;
  phone1: string;
  fax: string;
  email: string;
  freeStay: boolean;
  rooms: null;
  ratePlans: null;
  /** From the centre of the search, one decimal. */
  distance: string;
  pacRate: null;
}

export interface MultiPropertySearchSection {
  availabilityCount: number;
  totalPropertyCount: number;
  amenitylist: string[] | null;
  availability: MultiPropertySearchItem[] | null;
}

export interface MultiPropertySearchResult {
  status: 'OK';
  radius: string;
  distanceUnit: string;
  latitude: string;
  longitude: string;
  inLanguageCity: string | null;
  inLanguageState: string | null;
  inLanguageCountry: string | null;
  searchURL: string | null;
  availability: {
    /** Hotels of the searched brand. */
    hostBrand: MultiPropertySearchSection;
    /** Hotels of the other brands: those that the app shows. */
    altSell: MultiPropertySearchSection;
    amenities: MultiPropertySearchSection;
  };
}

/** What a search without hits answers. */
export interface EmptyMultiPropertySearchResponse {
  status: 'Error';
  errmsg: string | null;
}

export type MultiPropertySearchResponse = MultiPropertySearchResult | EmptyMultiPropertySearchResponse;

export interface PropertySearchRequest {
  propertyId: string;
  language?: string;
  channelId: string;
  isOverviewNeeded?: boolean;
  isAmenitiesNeeded?: boolean;
  isRoomAmenitiesNeeded?: boolean;
}

export interface AmenityGroup {
  /** May be negative; the lowest comes first. */
  groupRank: number;
  groupDetails: {
    rankId: number;
    amenityName: string;
    amenityNameEN: string;
    inLangSource: string | null;
    otaCode: string | null;
  }[];
}

export interface HotelPolicies {
  checkInTime: string;
  checkOutTime: string;
  /** "true" or "false". */
  childStayFree: string;
  childMaxAge: string;
  petPolicyindicator: string;
  petpolicy: string;
  smokeFreePolicy: string;
  hotelAlertsPriority: string;
  hotelAlertsMessage: string;
  cancellationPolicy?: string;
}

/** Everything that the search index knows of one hotel. */
export interface PropertySearchResult {
  id: string;
  name: string;
  propertyThumbnailImage: string | null;
  imageUrl?: string | null;
  alertPriority: string | null;
  url: string | null;
  videos: unknown[] | null;
  imageList: unknown[];
  description: string | null;
  alertMessage: string | null;
  propertyId: string;
  brand: string;
  brandTier: string;
  synxis: boolean;
  sabreId: string;
  address1: string;
  address2: string | null;
  address3: string | null;
  city: string;
  state: string;
  stateCode: string;
  postalCode: string;
  country: string;
  countryCode: string;
  phone1?: string;
  phone2: string;
  fax: string;
  email: string | null;
  rating: number | null;
  ratingSiteStatus?: string | null;
  ratingCount?: number | null;
  subRatings?: {
    ratingRoomsAverage: number;
    ratingServiceAverage: number;
    ratingValueAverage: number;
    ratingCleanlinessAverage: number;
  } | null;
  reviewCount: number | null;
  checkInTime: string;
  checkOutTime: string;
  longitude: string;
  latitude: string;
  directBillSupported: boolean;
  attractions: string | null;
  diningOptions: string | null;
  tierPoints: string | null;
  brandDinningFlag: string | null;
  phInFlag: string | null;
  preArrivalFlag: boolean;
  preArrivalEmail: string | null;
  roomAmenityList: unknown[];
  accessibleAmenities: {
    accessibleCode: string;
    amenityName: string;
    amenityNameEN: string;
    available: boolean;
  }[];
  /** Texts of a label, "#" and a value. */
  hotelPolicy: string[] | null;
  hotelPolicies: HotelPolicies | null;
  hotelFees: unknown[] | null;
  amenityCompare: unknown[] | null;
  amenityBrand: unknown[] | null;
  otherAmenities?: unknown[] | null;
  /** The codes behind badges, as amenity names. */
  filterAmenities?: AmenityGroup[] | null;
  TierNum: string | null;
  brandName: string | null;
  stateName: string | null;
  countryName: string | null;
  ratingUrl: string | null;
  uri: string | null;
  uniqueUrl: string;
  amenities: unknown[] | null;
  creditCards: { ccid: string; ccName: string }[] | null;
  images: unknown[] | null;
  promotions: unknown[] | null;
  restaurants: unknown[] | null;
  dining: { brandDining: unknown; onsiteRestaurants: OnsiteRestaurant[] } | null;
  attractionsList: unknown[] | null;
  hotelName: string;
  hotelAddressLine: string;
  hotelCity: string;
  hotelState: string;
  hotelPostalCode: string;
  hotelCountryName: string;
  altPropertyID: string | null;
  hotelId: string | null;
  amenitiesDetails: AmenityGroup[] | null;
  roomAmenities:
    | {
        roomType: string;
        amenitiesDetails: AmenityGroup[];
        featuresDetails: { featureName: string; featureNameEN: string; inLangSource: string }[];
      }[]
    | null;
  tierNum: string | null;
  textingNumber?: string | null;
  drkMapId?: string | null;
  restrictions?: { adultsOnly: string | boolean | null };
}

export type OnsiteRestaurant = Record<string, unknown>;

export interface PropertySearchResponse {
  status: string;
  errmsg: string | null;
  statusCode: string | number | null;
  errorCode: string | null;
  errorMessage: string | null;
  properties: PropertySearchResult[];
  hit?: string;
}

export const ReviewsSortKey = { REVIEW_DATE: 'reviewsResponseDate', RATING: 'reviewsOsatAverage' } as const;
export type ReviewsSortKey = (typeof ReviewsSortKey)[keyof typeof ReviewsSortKey];

export const SortOrder = { ASC: 'ASC', DESC: 'DESC' } as const;
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

export interface PropertyReviewsRequest {
  propertyId: string;
  brandId: string;
  sortKey: ReviewsSortKey;
  sortOrder: SortOrder;
  /** From 1. */
  page: number;
  pageSize: number;
}

/** Any of it may be missing. */
export interface PropertyReview {
  reviewsSurveyId: string | null;
  reviewsInteractionId: string | null;
  reviewsGuestName: string | null;
  reviewsGuestStateProvince: string | null;
  reviewsGuestCountry: string | null;
  reviewsGuestRewardsLevel: string | null;
  /** "yyyy-MM-dd HH:mm:ss.SSS", like the two after it. */
  reviewsGuestResponseDate: string | null;
  reviewsCreatedTimestamp: string | null;
  reviewsUpdatedTimestamp: string | null;
  reviewsRating: number | null;
  reviewsService: number | null;
  reviewsCleanliness: number | null;
  reviewsGuestroom: number | null;
  reviewsValue: number | null;
  reviewsMainComment: string | null;
  reviewsMainCommentEnglishTranslation: string | null;
  reviewsRapidResponseComment: string | null;
  reviewsActivities: string | null;
  reviewsSurveyStatus: string | null;
  reviewsOptInFlag: string | null;
  reviewsMemberLocation: string | null;
}

export interface PropertyReviewsResponse {
  data: {
    version: string;
    searchProperties: {
      properties: {
        propertyId: string;
        brand: string | null;
        /** Pages count from 1. */
        pagination?: { totalRecords?: number; totalPages?: number; currentPage?: number; pageSize?: number };
        reviews?: PropertyReview[];
      };
    };
  };
}
