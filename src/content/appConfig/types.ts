import type { EpicFlagName, RateBadgeRateType } from '../constants';

export interface LogoAsset {
  path?: string | null;
  type?: string;
  _dmS7Url?: string | null;
}

export interface BrandInfo {
  /** Two letters, in any case. */
  brandId?: string;
  brandCode?: string;
  brandName?: string;
  brandNameShort?: string | null;
  /** Whether the brand takes part in the loyalty programme; only false says no. */
  brandInZR?: boolean | null;
  /** Content paths or absolute addresses. */
  brandLogoAndroid: string | null;
  brandLogoIos2x: string | null;
  brandLogoIos3x: string | null;
  brandLogoWhite?: LogoAsset | null;
  brandLogoBlack?: LogoAsset | null;
  brandLogoShort?: LogoAsset | null;
  lastUpdated?: string | null;
}

export interface RateBadge {
  rateType: RateBadgeRateType;
  rateCodes: string[];
  corpCode?: string;
  labelKey: string;
  enabled: boolean;
}

export interface SupportedLanguage {
  code: string;
  translationKey: string;
  fallbackLabel: string;
  aemLocale: string;
}

export interface DeviceVersion {
  deviceName: string;
  version: string;
  dropDeadDate: string;
  notificationCTAURL: string;
  notificationLinkURL: string;
}

export interface AirlineMilesPartner {
  partnerProgramCode: string;
  description: string;
}

export interface UnicodeCharacterEntry {
  /** An amenity's name, spelled as the property services do. */
  name: string;
  /** Backslash, "u" and four hexadecimal digits: a code point of the icon font. */
  value?: string | null;
}

export interface ShowOnlyInfo {
  code?: string;
  displayText?: string;
}

export interface BrandShortName {
  brandId?: string;
  value?: string;
}

export interface SameDayBooking {
  enableJsonFormat: boolean;
  /** "HH:mm" */
  cutoffTime: string;
  /** On only when it is "true". */
  enabled: string;
}

export interface FluentConfig {
  referrerCode: string;
  eligibleCountries: string[];
}

export interface FeatureFlags {
  enableJsonFormat: boolean;
  /** On only when it is "true". */
  sendAdobeJourneyData: string;
  enableFluent: boolean;
}

export const CODE_LISTS = [
  'additionalCorpCodes',
  'evergreenRateCodes',
  'instantHoldCorpCodes',
  'instantHoldRateCodes',
  'memberRatePlanCodes',
  'zrccCodes',
  'zrccCorpCodes',
  'zrccRateCodes',
  'corviaRatePlanCodes',
  'corviaCorpCodes',
  'channelSpecificRateCodes',
] as const;

export type CorpAndRateCodes = { enableJsonFormat: boolean } & Record<(typeof CODE_LISTS)[number], string[]>;

export interface AppConfig {
  maxRoomCount?: number;
  deepLinkingConfigPath?: { path: string };
  /** Codes of the brands outside the loyalty programme. */
  zrNonParticipatingBrands: string[];
  digitalPFPIATAList: string[];
  sameDayBooking: SameDayBooking;
  showOnlyConfigInfo: ShowOnlyInfo[];
  corpAndRateCodes: CorpAndRateCodes;
  featureFlags: FeatureFlags;
  /** Read them with `useFeatureFlag`, which knows the developer menu's overrides. */
  epicFlags: Record<EpicFlagName, boolean>;
  fluent: FluentConfig;
  smsEligibleCountries: string[];
  /** Request paths that carry the bot manager's sensor data. */
  botmanProtectedEndpoints: string[];
  airlineMilesPartners: { defaultPartnerList: AirlineMilesPartner[] };
  deviceVersion: DeviceVersion[];
  unicodeCharacters: UnicodeCharacterEntry[];
  brandInfo: BrandInfo[];
  rateBadges?: RateBadge[];
  brandNameShort?: BrandShortName[];
  ABTest?: unknown;
  barclaysCardUs?: unknown;
  applebees?: unknown;
  barclaysComponents?: unknown;
  supportedLanguages: SupportedLanguage[];
  glacivaWidgetURL?: string;
  glacivaAuthPartnerURL?: string;
}
