/** The answers of the company's services, in their own field names, misspelt ones included. */

export type ServiceError = {
  /**
   * The literal lets a caller tell an error from other answers by `Status` alone, which matters
   * where an error comes with HTTP status 200.
   */
  Status: 'Error';
  ErrorCode: string;
  ErrorMessage: string;
  InternalErrorCode: string;
  InternalErrorMessage: string;
  Source: string;
};

/**
 * Amount and percent are texts here, unlike the totals in the rate that holds the taxes: convert
 * them before adding them up.
 */
export type RateTax = {
  code: string;
  amount: string;
  percent: string;
  frequency: string;
  effectiveDate: string;
  expireDate: string;
  chargeFrequency: string;
  type: string;
  name: string;
};

/**
 * Shared by the summary's rates and the detailed ones, so a change here reaches both. Only the
 * total of the taxes may be missing; the list itself is there even when empty.
 */
type RateAmounts = {
  averageAmountAfterTax: number;
  averageAmountBeforeTax: number;
  averageAmountToDisplay: number;
  totalAmountToDisplay: number;
  totalAmountBeforeTax: number;
  totalAmountAfterTax: number;
  totalTaxAmount?: number;
  taxes: RateTax[];
};

/**
 * Units and redemption quantities are texts in this answer, but numbers in `RoomRate`. Code that
 * serves both has to convert them.
 */
export type SummaryRoomRate = RateAmounts & {
  priceDisplayType: string;
  ratePlanCode: string;
  roomTypeCode: string;
  numberOfUnits: string;
  redemptionType?: string;
  currencyCode: string;
  totalRedemptionQuantity?: string;
  redemptionQuantity?: string;
};

export type BasicPropertyInfo = {
  hotelCode: string;
  brandCode: string | null;
  hotelName?: string;
  availabilityStatus: string;
  errorMessage?: string;
  errorCode?: string;
};

/**
 * Names of rooms and plans may be left out here, though the rates still carry their codes.
 * `RoomStay` requires all three lists.
 */
export type SummaryRoomStay = {
  basicPropertyInfo: BasicPropertyInfo;
  roomTypes?: { roomTypeCode: string; roomName: string }[];
  ratePlans?: { ratePlanCode: string; ratePlanName: string }[];
  roomRates: SummaryRoomRate[];
};

/**
 * Names neither its room nor its plan: `roomTypeCode` and `ratePlanCode` lead to the entries with
 * the same codes in the stay's `roomTypes` and `ratePlans`.
 */
export type RoomRate = RateAmounts & {
  priceDisplayType: string;
  ratePlanCode: string;
  roomTypeCode: string;
  numberOfUnits: number;
  redemptionType?: string;
  cancelPenaltyCode: string;
  cancelPenaltyDescription: string;
  guranteeCode: string;
  guaranteePolicyDescription: string;
  currencyCode: string;
  totalRedemptionQuantity?: number;
  redemptionQuantity?: number;
  nightlyRate: { date: string; price: number; fee: number }[];
  gauranteeConfigFlag: string;
  cancelConfigFlag: string;
  qualifiedPoints?: number;
};

export type RoomType = {
  roomTypeCode: string;
  bedTypeCode: string;
  noOfUnits: number;
  roomName: string;
  accessible: boolean;
  maxOccupancy: number;
  roomDescription: string;
  bedTypes: { bedTypeCode: string; bedTypeName: string; quantity: number }[];
  bedTypeName: string;
  nonSmoking: boolean;
};

export type RatePlanAnswer = {
  ratePlanCode: string;
  ratePlanName: string;
  redemptionType?: string;
  ratePlanDescription: string;
};

export type RoomStay = {
  basicPropertyInfo: BasicPropertyInfo;
  roomTypes: RoomType[];
  ratePlans: RatePlanAnswer[];
  roomRates: RoomRate[];
};

/**
 * One stretch of dates in the calendar; its amounts are texts.
 */
export type StayAvailability = {
  quantity: string;
  status: string;
  endDate: string;
  startDate: string;
  priceDisplayType: string;
  tpdCmaOverride: boolean;
  amountAfterTax: string;
  amountBeforeTax: string;
  amountToDisplay: string;
};

export type CalendarRetrieveData = {
  hotelCode: string;
  stayDateRangeStart: string;
  stayDateRangeEnd: string;
  currencyCode: string;
  adultCount: number;
  /**
   * An empty text is allowed in place of a number, so check before calculating: `'' + 1` gives the
   * text "1".
   */
  childCount: number | '';
  roomTypeNumberOfUnits: number;
  ratePlanCode: string;
  promotionCode: string;
  hotelStayAvailability: StayAvailability[];
};
