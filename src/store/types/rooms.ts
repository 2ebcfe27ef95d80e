/** Rooms and rates as the availability service names them; its misspelt names are kept. */
export interface BedType {
  bedTypeCode?: string;
  bedTypeName?: string;
  quantity?: number;
}

export interface RoomType {
  roomTypeCode: string;
  roomName?: string;
  roomDescription?: string;
  accessible?: boolean;
  nonSmoking?: boolean;
  /** Rooms of this type still available. */
  noOfUnits?: number;
  bedTypes?: BedType[];
  bedTypeCode?: string;
  bedTypeName?: string;
  maxOccupancy?: number;
}

export interface RatePlan {
  ratePlanCode: string;
  ratePlanName?: string;
  ratePlanDescription?: string;
  autoEnrollmentIndicator?: boolean | string;
  accrualIndicator?: string;
  redemptionType?: string;
}

export interface RateTax {
  code?: string;
  name?: string;
  amount?: string;
  /** First and last night on which the charge applies, both included. */
  effectiveDate?: string;
  expireDate?: string;
  chargeFrequency?: string;
  type?: string;
  percent?: string;
  frequency?: string;
}

export interface NightlyRateEntry {
  date: string;
  price?: number;
  fee?: number;
}

/** One rate plan for one room type. */
export interface RoomRate {
  roomTypeCode: string;
  ratePlanCode: string;
  /** "30": paid in points; "29": points and money; anything else: money. */
  redemptionType?: string;
  redemptionQuantity?: number;
  totalRedemptionQuantity?: number;
  redemptionPercentage?: number | string;
  currencyCode?: string;
  averageAmountToDisplay?: number;
  averageAmountBeforeTax?: number;
  averageAmountAfterTax?: number;
  totalAmountToDisplay?: number;
  totalAmountBeforeTax?: number;
  totalAmountAfterTax?: number;
  totalTaxAmount?: number;
  taxes?: RateTax[];
  nightlyRate?: NightlyRateEntry[];
  qualifiedPoints?: number;
  priceDisplayType?: string;
  numberOfUnits?: number;
  cancelPenaltyDescription?: string;
  guaranteePolicyDescription?: string;
  cancelPenaltyCode?: string;
  guranteeCode?: string;
  gauranteeConfigFlag?: string;
  cancelConfigFlag?: string;
  AbsoluteDeadline?: string;
}

export interface SelectedRoom extends RoomType {
  roomName: string;
}

export interface SelectedRate extends RoomRate {
  ratePlan?: RatePlan;
  roomType?: RoomType;
  ratePlanName?: string;
  autoEnrollmentIndicator?: boolean;
}
