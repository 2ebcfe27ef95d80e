import { EPIC_FLAG_DEFAULTS, type EpicFlagName } from '../constants';
import { asRecords, asStringArray, asText, getIn, isRecord, type UnknownRecord } from '../records';
import { builtInDocument } from './builtIn/document';
import { normalizeBrandInfo, normalizeRateBadges, normalizeSupportedLanguages } from './normalizeLists';
import {
  type AppConfig,
  type BrandShortName,
  CODE_LISTS,
  type CorpAndRateCodes,
  type FeatureFlags,
  type FluentConfig,
  type SameDayBooking,
} from './types';

const normalizeSameDayBooking = (item: UnknownRecord): SameDayBooking => {
  const enabled = item.sameDayBooking__enabled;
  return {
    enableJsonFormat: Boolean(item.sameDayBooking__enableJsonFormat),
    cutoffTime: asText(item.sameDayBooking__cutoffTime) ?? '04:00',
    enabled: typeof enabled === 'boolean' ? String(enabled) : (asText(enabled) ?? 'false'),
  };
};

const normalizeCodes = (value: unknown): CorpAndRateCodes => {
  const codes = isRecord(value) ? value : {};
  const lists = CODE_LISTS.map((name) => [name, asStringArray(codes[name])] as const);
  return { enableJsonFormat: Boolean(codes.enableJsonFormat), ...Object.fromEntries(lists) } as CorpAndRateCodes;
};

/** Only true itself and the text "true" switch anything on. */
const isTrue = (value: unknown) => value === true || value === 'true';

const normalizeFeatureFlags = (item: UnknownRecord): FeatureFlags => {
  const sendJourneyData = item.featureFlags__sendAdobeJourneyData;
  const hasValue = ['string', 'number', 'boolean'].includes(typeof sendJourneyData);
  return {
    enableJsonFormat: false,
    sendAdobeJourneyData: hasValue ? `${sendJourneyData as string | number | boolean}` : 'false',
    enableFluent: isTrue(item.featureFlags__enableFluent),
  };
};

const normalizeEpicFlags = (item: UnknownRecord): Record<EpicFlagName, boolean> => {
  const flags = Object.entries(EPIC_FLAG_DEFAULTS).map(([name, defaultValue]) => {
    const value = item[`featureFlags__${name}`];
    const isSet = typeof value === 'boolean' || typeof value === 'string';
    return [name, isSet ? isTrue(value) : defaultValue] as const;
  });
  return Object.fromEntries(flags) as Record<EpicFlagName, boolean>;
};

const normalizeFluent = (value: unknown): FluentConfig => ({
  referrerCode: asText(getIn(value, 'referrerCode')) ?? '',
  eligibleCountries: asStringArray(getIn(value, 'eligibleCountries')),
});

const normalizeShortNames = (value: unknown): BrandShortName[] | undefined => {
  const list = Array.isArray(value) ? value : getIn(value, 'brandNameShort');
  return Array.isArray(list) ? asRecords<BrandShortName>(list) : undefined;
};

const withoutAbsent = (config: AppConfig): AppConfig =>
  Object.fromEntries(Object.entries(config).filter(([, value]) => value !== undefined)) as unknown as AppConfig;

const normalizeFromDocument = (document: unknown): AppConfig | undefined => {
  const item = getIn(document, 'data', 'mobileAppConfig', 'item');
  if (!isRecord(item)) return undefined;
  const getItems = (group: string) => getIn(document, 'data', group, 'items');
  const deepLinkingPath = asText(getIn(item.deepLinkingConfigPath, 'path'));
  return withoutAbsent({
    maxRoomCount: typeof item.maxRoomCount === 'number' ? item.maxRoomCount : undefined,
    deepLinkingConfigPath: deepLinkingPath === undefined ? undefined : { path: deepLinkingPath },
    zrNonParticipatingBrands: asStringArray(item.zrNonParticipatingBrands),
    digitalPFPIATAList: asStringArray(item.digitalPFPIATAList),
    sameDayBooking: normalizeSameDayBooking(item),
    showOnlyConfigInfo: asRecords(item.showOnlyConfigInfo),
    corpAndRateCodes: normalizeCodes(item.corpAndRateCodes),
    featureFlags: normalizeFeatureFlags(item),
    epicFlags: normalizeEpicFlags(item),
    fluent: normalizeFluent(item.fluent),
    smsEligibleCountries: asStringArray(item.smsEligibleCountries),
    botmanProtectedEndpoints: asStringArray(item.botmanProtectedEndpoints),
    airlineMilesPartners: { defaultPartnerList: asRecords(getItems('airlineMilesPartners')) },
    deviceVersion: asRecords(getItems('deviceVersion')),
    unicodeCharacters: asRecords(getItems('unicodeCharacters')),
    brandInfo: normalizeBrandInfo(getItems('brandInfo')),
    rateBadges: normalizeRateBadges(item.rateBadges),
    brandNameShort: normalizeShortNames(item.brandNameShort),
    ABTest: item.ABTest,
    barclaysCardUs: item.barclaysCardUs,
    applebees: item.applebees,
    barclaysComponents: item.barclaysComponents,
    supportedLanguages: normalizeSupportedLanguages(item.supportedLanguages),
    glacivaWidgetURL: asText(item.glacivaWidgetURL),
    glacivaAuthPartnerURL: asText(item.glacivaAuthPartnerURL),
  });
};

/** The configuration that the app brings along: it stands in until a usable one has arrived. */
export const bundledAppConfig = normalizeFromDocument(builtInDocument) as AppConfig;

/**
 * Makes a complete configuration of any answer. A missing or mistyped setting takes its default; the built-in
 * configuration replaces the answer only as a whole, when it holds no settings at all.
 */
export const normalizeToAppConfig = (document: unknown): AppConfig =>
  normalizeFromDocument(document) ?? bundledAppConfig;
