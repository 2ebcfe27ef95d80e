export const RateTypeFilter = { Loyalty: 'loyalty', Price: 'price', All: 'all' } as const;
export type RateTypeFilter = (typeof RateTypeFilter)[keyof typeof RateTypeFilter];

/** How a points rate is paid: "29" in points and cash, "30" in points alone. Cash rates have none. */
export type RedemptionCode = '29' | '30';

interface RateSelection {
  childCount?: number;
  adultCount?: number;
  roomTypeNumberOfUnits?: number;
  rateTypeFilter?: RateTypeFilter;
  /** Member rates of the paid subscription. */
  includeCorviaRate?: boolean | null;
  /** Rates for holders of the company's credit cards. */
  includeCCRate?: boolean | null;
  /** Corporate and group rates. */
  includeCorpGrpRate?: boolean | null;
  /** Member rates of the programme. */
  includeZRScp?: boolean | null;
  promotionCode?: string;
  /** The code of a group's block of rooms. */
  invBlockCode?: string;
  /** Codes joined by "|". */
  additionalPromotionCodes?: string;
  /** Card type codes joined by "#". */
  accountTypeCodes?: string;
}

/** One hotel's rooms and rates. */
export interface DetailRetrieveSearchCriteria extends RateSelection {
  hotelCode: string;
  stayDateRangeStart: Date | string;
  stayDateRangeEnd: Date | string;
  /** In lower case, such as "en-us". */
  language?: string;
  includeMobScp?: boolean | null;
  /** Ages joined by "-". */
  childAges?: string;
  ratePlanCode?: string;
  roomTypeCode?: string;
  rateByDate?: Date | string;
}

/** The best rates of many hotels. */
export interface SummaryRetrieveSearchCriteria extends RateSelection {
  hotelCode: string[];
  /** "MM-dd-yyyy". */
  stayDateRangeStart: string;
  stayDateRangeEnd: string;
  languageCode?: string;
  childAges?: string[];
}

/** One hotel's prices for each day. */
export interface CalendarRetrieveCriteria {
  hotelCode: string;
  stayDateRangeStart: Date | string;
  stayDateRangeEnd: Date | string;
  adultCount?: number;
  childCount?: number;
  roomTypeNumberOfUnits?: number;
  promotionCode?: string;
  invBlockCode?: string;
  ratePlanCode?: string;
}

export interface BasicPropertyInfo {
  /** Five characters with their leading zeros; never a number. */
  hotelCode: string;
  brandCode?: string | null;
  hotelName?: string;
  availabilityStatus: 'Available' | 'UnAvailable' | 'Alternate';
  errorMessage?: string;
  errorCode?: string;
}

export interface RateTax {
  code: string;
  /** Two decimals. */
  amount: string;
  percent: string;
  frequency: string;
  /** "yyyy-MM-dd". */
  effectiveDate: string;
  expireDate: string;
  /** "1": for each night, "12": once for the stay. */
  chargeFrequency: string;
  /** Empty for a rate that was booked before. */
  type: 'TAX' | 'FEE' | '';
  name: string;
}

interface RateAmounts {
  priceDisplayType: string;
  ratePlanCode: string;
  roomTypeCode: string;
  redemptionType?: RedemptionCode;
  currencyCode: string;
  averageAmountAfterTax: number;
  averageAmountBeforeTax: number;
  averageAmountToDisplay: number;
  totalAmountToDisplay: number;
  totalAmountBeforeTax: number;
  totalAmountAfterTax: number;
  /** Missing when the rate has no taxes. */
  totalTaxAmount?: number;
  taxes: RateTax[];
}

export interface BedType {
  bedTypeCode: string;
  bedTypeName: string;
  /** Beds of this kind. */
  quantity?: number;
}

export interface RoomType {
  /** Rates name their room by it. Rooms may share one. */
  roomTypeCode: string;
  bedTypeCode: string;
  /** Rooms left of this type. */
  noOfUnits: number;
  roomName: string;
  accessible: boolean;
  maxOccupancy: number;
  roomDescription: string;
  bedTypes?: BedType[];
  bedTypeName: string;
  nonSmoking: boolean;
}

export interface RatePlan {
  ratePlanCode: string;
  ratePlanName: string;
  redemptionType?: RedemptionCode;
  ratePlanDescription: string;
  /** True, or "true": whoever books this joins the programme. */
  autoEnrollmentIndicator?: boolean | string;
  /** For whoever subscribes with the booking. */
  bonusPoints?: number | string;
  accrualIndicator?: string;
}

export interface NightlyRateEntry {
  /** "M/d/yyyy". */
  date: string;
  price: number;
  fee: number;
}

/** One rate plan for one room type. */
export interface RoomRate extends RateAmounts {
  /** Rooms left at this rate. */
  numberOfUnits: number;
  cancelPenaltyCode: string;
  cancelPenaltyDescription: string;
  /** Spelled so by the service, like the flag below. */
  guranteeCode: string;
  guaranteePolicyDescription: string;
  /** Points for the stay and for a night; points rates only. */
  totalRedemptionQuantity?: number;
  redemptionQuantity?: number;
  /** What holders of the company's credit cards save on this rate. */
  redemptionPercentage?: number | string;
  nightlyRate: NightlyRateEntry[];
  gauranteeConfigFlag: string;
  cancelConfigFlag: string;
  AbsoluteDeadline?: string;
  /** Points that the stay earns; cash rates only. */
  qualifiedPoints?: number;
}

export interface RoomStay {
  basicPropertyInfo: BasicPropertyInfo;
  roomTypes: RoomType[];
  ratePlans: RatePlan[];
  roomRates: RoomRate[];
}

export interface DetailRetrieveResponse {
  Status?: string;
  roomStays?: RoomStay[];
}

export interface SummaryRoomRate extends RateAmounts {
  /** Rooms left at this rate, as text. */
  numberOfUnits: string;
  /** Points for the stay and for a night, as text; points rates only. */
  totalRedemptionQuantity?: string;
  redemptionQuantity?: string;
}

export interface SummaryRoomStay {
  basicPropertyInfo: BasicPropertyInfo;
  roomTypes?: Pick<RoomType, 'roomTypeCode' | 'roomName'>[];
  ratePlans?: Pick<RatePlan, 'ratePlanCode' | 'ratePlanName'>[];
  roomRates: SummaryRoomRate[];
}

export interface SummaryRetrieveResponse {
  Status?: string;
  roomStays: SummaryRoomStay[];
}

/** A run of days with one price, both ends included; dates as "MM/dd/yyyy", amounts as text with two decimals. */
export interface CalendarAvailability {
  /** The nights of a minimum stay, else empty. */
  quantity: string;
  status: 'Open' | 'Close' | 'MinStay';
  endDate: string;
  startDate: string;
  priceDisplayType: string;
  tpdCmaOverride: boolean;
  amountAfterTax: string;
  amountBeforeTax: string;
  amountToDisplay: string;
}

export interface CalendarRetrieveData {
  hotelCode: string;
  /** "MM-dd-yyyy". */
  stayDateRangeStart: string;
  stayDateRangeEnd: string;
  currencyCode: string;
  adultCount: number | string;
  childCount: number | string;
  roomTypeNumberOfUnits: number | string;
  ratePlanCode: string;
  promotionCode: string;
  hotelStayAvailability: CalendarAvailability[];
}

export interface RoomImagesRequest {
  brandId: string;
  propertyId: string;
  roomIds: string[];
}

export interface RoomImages {
  roomId: string;
  images: {
    id: string;
    src: string;
    altText: string;
    caption?: string;
    jwpId?: string;
    variations?: { url: string; breakpoint: number; width: number }[];
  }[];
}

/** The content servlets send some lists bare, others in a record. */
export type RoomImagesResponse = RoomImages[] | { results: RoomImages[] };

export interface PropertyFeeRequest {
  /** Brand and code, where other requests take the code alone; nothing as long as the hotel isn't known. */
  propertyId: `${string}:${string}` | '';
  locale: string;
}

/** The hotel's fee notice, shown as a banner. */
export interface PropertyFeeResponse {
  resortFee?: string;
}

interface NamedFee extends PropertyFeeResponse {
  resortFeeToken?: string;
}

/** A bare list, or its only record. */
export type PropertyFeeAnswer = NamedFee[] | NamedFee;
