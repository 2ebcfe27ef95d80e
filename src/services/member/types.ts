export interface MemberCurrency {
  /** "POINTS" for the points balance. */
  typeCode: string;
  available: number;
  /** The day on which all points are lost if nothing happens. */
  pointForfeitureDate?: string;
}

export interface MemberPreference {
  /** Null asks the service to make the row. */
  memberPreferenceId?: number | null;
  preferenceRuleCode: string;
  preferenceRuleDetailCode: string;
  value: string;
}

export interface MemberTier {
  tierCode: string;
  description: string;
  startDate?: string;
  endDate?: string;
  rolloverNights?: number;
  /** Qualifying nights so far and required. */
  accruedAmount?: number;
  requiredAmount?: number;
}

export interface EarningTier {
  tierCode: string;
  description: string;
  counterTypeCode?: string;
  typeCode?: string;
  accruedAmount: number;
  requiredAmount: number;
}

/** "PAC": points plus cash; "FNS": a free night paid in points alone. */
export const RedemptionTierType = { PAC: 'PAC', FNS: 'FNS' } as const;
export type RedemptionTierType = (typeof RedemptionTierType)[keyof typeof RedemptionTierType];

export interface RedemptionTier {
  redemptionItemId: number;
  typeCode: string;
  redemptionItemCode: string;
  currencyRequired: number;
  nightsRequired: number;
  type: RedemptionTierType;
  tier: number;
}

export interface MemberAddress {
  memberAddressId?: number;
  typeCode: string;
  address1: string;
  address2?: string;
  city: string;
  stateCode: string;
  countryCode: string;
  zip: string;
  order?: number;
}

export interface MemberEmail {
  memberEmailId?: number;
  email: string;
  typeCode?: string;
  order?: number;
}

export interface MemberPhone {
  memberPhoneId?: number;
  phoneNumber: string;
  typeCode?: string;
  order?: number;
}

/** The member's number in a partner's programme. */
export interface MemberAlias {
  memberAliasId?: number | null;
  typeCode?: string;
  partnerProgramCode?: string;
  alias?: string;
}

/** The points that expire next. */
export interface PointExpiry {
  available: number;
  expirationDate: string;
}

/** The loyalty service's profile, whose lists come only when they are asked for. */
export interface MemberProfileResponse {
  success: boolean;
  accountNumber?: string;
  firstName?: string;
  lastName?: string;
  birthDate?: string;
  accountStatusCode?: string;
  enrollmentCode?: string;
  enrollmentDateTime?: string;
  enrollmentDeviceTypeCode?: string;
  enrollmentLocation?: string;
  enrollmentSourceCode?: string;
  encryptedToken?: string;
  currentTier?: MemberTier;
  projectedTier?: MemberTier;
  earningTier?: EarningTier;
  aspirationTiers?: EarningTier[];
  currencies?: MemberCurrency[] | null;
  preferences?: MemberPreference[] | null;
  lists?: { code?: string }[] | null;
  paymentCardAccounts?: { typeCode: string }[] | null;
  redemptionTierInfo?: RedemptionTier[] | null;
  addresses?: MemberAddress[] | null;
  aliases?: MemberAlias[] | null;
  emails?: MemberEmail[] | null;
  phones?: MemberPhone[] | null;
  pointExpiryInfo?: PointExpiry | null;
  isCaesarsRewardsMember?: boolean;
}

export interface MemberProfileResult extends MemberProfileResponse {
  isMilitaryMember: boolean;
  /** Has the paid subscription. */
  isZandoroRewardsCorvia: boolean;
  isPlenorPremier: boolean;
  isPlenorPlus: boolean;
  /** Award nights that the balance buys, in points alone and in points plus cash. */
  numNivaroNights: number;
  numTessaroNights: number;
  pointsInfo?: MemberCurrency;
  /** "blue". */
  currentTierLevel: string;
  nightsNeeded: number;
}

/** The parts of the profile that are wanted. */
export interface MemberProfileParams {
  /** Tells answers apart. The service reads the language of the session's Cookie. */
  language?: string;
  memberIdentifier?: string;
  includeProfile?: boolean;
  includePointExpiry?: boolean;
  includeAddresses?: boolean;
  includeAliases?: boolean;
  includePreferences?: boolean;
  includeCurrencies?: boolean;
  includeTiers?: boolean;
  includeEmails?: boolean;
  includePhones?: boolean;
  includeMemberLists?: boolean;
  includePaymentCardAccounts?: boolean;
  includeRolloverNights?: boolean;
}

export interface RecentSearch {
  /** Free text. */
  Location: string;
  /** "yyyy-MM-dd". */
  CheckInDate: string;
  CheckOutDate: string;
  [field: string]: unknown;
}

export interface MemberPreferences {
  FavoriteHotels?: { PropertyId: string }[];
  /** Newest first. */
  RecentSearches?: RecentSearch[];
  /** Only the first is read. */
  FilterCriteria?: Record<string, unknown>[];
  ProfileBadge?: { EarningDate: string; Code: string; UnlockCode: string }[];
}

export interface MemberPreferencesRequest {
  uniqueId: string;
  /** "" reads everything. */
  type: '' | 'FavoriteHotels' | 'RecentSearches' | 'FilterCriteria';
  action: 'GET' | 'ADD' | 'DELETE';
  data?: Record<string, unknown>;
}

export interface FavoriteHotelRequest {
  propertyId: string;
  memberId: string;
  action: 'ADD' | 'DELETE';
}

export interface MemberPromotion {
  promotionCode: string;
  registerStartDateTime?: string;
  registerEndDateTime?: string;
  autoRegister?: boolean;
  registered?: boolean;
  counters?: { target?: number; progress?: number; remaining?: number; complete?: boolean };
}

export interface MemberPromotionsResponse {
  success: boolean;
  data: MemberPromotion[];
}

export interface PromotionProgress {
  total: number;
  complete: number;
  remaining: number;
  isComplete: boolean;
}

export interface NormalizedPromotion {
  code: string;
  startDate?: string;
  endDate?: string;
  requiresRegistration: boolean;
  memberRegistered: boolean;
  progress: PromotionProgress | null;
}

export interface PromotionRegistration {
  memberIdentifier: string;
  promotionCode: string;
}

interface Earning {
  currencyTypeCode?: string;
  amount?: number;
}

export interface ActivityPosting {
  typeDescription?: string;
  description?: string;
  earn?: Earning;
  spend?: { spendAmount?: number };
}

export interface ActivityStay {
  /** The hotel's code and name. */
  ace03?: string;
  ace03Description?: string;
  checkInDate?: string;
  checkOutDate?: string;
  eligibleNights?: number;
  totalRevenueAmount?: number;
  isoCurrencyCode?: string;
  earn?: Earning;
}

/** What the loyalty service tells of one activity of the member. */
export interface ActivityTransaction {
  transactionId?: string;
  /** "yyyy-MM-ddTHH:mm:ss". */
  transactionDateTime?: string;
  transactionGroupDateTime?: string;
  translatedType?: string;
  typeCode?: string;
  /** Among them "Stay", "Adjustment", "Partner" and "Redemption". */
  typeDescription?: string;
  description?: string;
  transactionGroupDescription?: string;
  transactionGroupEarn?: Earning[];
  transactions?: ActivityPosting[];
  /** Only the first is read. */
  stay?: ActivityStay[];
}

export interface MemberActivityResponse {
  data?: ActivityTransaction[];
  nextCursor?: string;
}

export interface ServiceNumberResponse {
  data: { phoneNumber: string }[];
}

export interface WalletTokenResponse {
  /** Handed to the digital-wallet page. */
  refreshToken: string;
}

/** A change of the member's record; each flag says whether the data that it names is to be taken over. */
export interface UpdateMemberProfileRequest {
  memberIdentifier: string;
  firstName?: string;
  lastName?: string;
  updateCustomer: boolean;
  updateAddress: boolean;
  updateAlias: boolean;
  updatePreferences: boolean;
  updateEmail: boolean;
  updatePhone?: boolean;
  emails?: MemberEmail[];
  phones?: MemberPhone[];
  addresses?: MemberAddress[];
  preferences?: MemberPreference[];
  aliases?: MemberAliasUpdate[];
  /** "yyyy-MM-dd". */
  birthDate?: string;
}

export interface MemberAliasUpdate {
  method: 'add' | 'update' | 'delete';
  /** Null for an addition. */
  memberAliasId: number | null;
  typeCode: string;
  /** Left out of a deletion, like the alias. */
  partnerProgramCode?: string;
  alias?: string;
}

/** An answer that says no more than whether it worked. */
export interface MemberWriteResponse {
  success?: boolean;
  message?: string;
  [field: string]: unknown;
}
