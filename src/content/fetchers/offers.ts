/*
 * Fetches deals, membership perks and credit card offers from persisted queries, whose language,
 * page and user codes are checked before they enter the path. Deals are passed on as they came
 * once their list is found, while card mappings are rebuilt field by field, so that only known
 * names with usable values reach the app. Where `withLog` wraps the request, a failure is logged
 * and then thrown on.
 */
import { type PageType, SupportedLanguages, type UserType } from '@/services/http/constants';
import { apiClient, dataApiClient } from '@/services/http/registry';

import { asFilledText, asRecords, getIn, isRecord, type UnknownRecord } from '../records';
import type { ApplyFlowSettings, CardOfferMapping, DealsContent, MembershipPerk, PerkContent } from '../types';
import { expect, getBody, getQueryPath, requireCode, type RequestOptions, withJsonHeader, withLog } from './request';

interface LanguageParams {
  language?: string;
}

export interface BookingDealsParams extends LanguageParams {
  pageType: (typeof PageType)[keyof typeof PageType];
  userType: (typeof UserType)[keyof typeof UserType];
}

/** An answer without a list is a failure: it must not take away the deals that are there. */
export const expectDeals = (answer: DealsContent): DealsContent =>
  expect(answer, Array.isArray(getIn(answer, 'data', 'orderdealList', 'items')), 'Can not find');

/** Offered, not called yet. */
export const getAvailableDealsForBookingScreen = async (
  { pageType, userType, language }: BookingDealsParams,
  options?: RequestOptions,
): Promise<DealsContent> => {
  const page = requireCode(pageType, 'pageType');
  const user = requireCode(userType, 'userType');
  // The keys are written in this order, giving `;lang=…;page=…;user=…`, so reordering them changes
  // the address that is asked for.
  const path = getQueryPath('deals', { lang: language || SupportedLanguages.EN_US, page, user });
  return withLog('Error fetching property content:', async () => {
    const body = await getBody<DealsContent>(apiClient, path, withJsonHeader(options));
    // Comes before `expectDeals` so that a body that is no record at all gets its own message.
    expect(body, isRecord(body), 'Invalid response format from property content service');
    return expectDeals(body);
  });
};

export const getEnrollmentPerks = (
  { language }: LanguageParams,
  options?: RequestOptions,
): Promise<PerkContent[] | undefined> =>
  withLog('Error fetching enrollment perks:', async () => {
    const path = getQueryPath('perks', { lang: language || SupportedLanguages.EN_US });
    // A missing list becomes undefined and an empty one stays an empty list, so callers can tell
    // the two apart. A failed request still rejects.
    const items = getIn(await getBody(apiClient, path, options), 'data', 'perksList', 'items');
    return Array.isArray(items) ? asRecords<PerkContent>(items) : undefined;
  });

/** A second source of the perks, and the only one of the local hotel company. */
export const getMockMembershipPerks = async (
  language: string = SupportedLanguages.EN_US,
): Promise<{ perks: MembershipPerk[] }> =>
  getBody(apiClient, getQueryPath('mobile-membership-perks', { lang: language }));

type Texts<K extends string> = { [key in K]?: string };

/**
 * Copies the named texts that are filled. A name without one gives no entry, so its key is absent
 * from the result instead of holding undefined or an empty text.
 */
const pickTexts = <K extends string>(record: UnknownRecord, names: readonly K[]): Texts<K> => {
  const filled = names.flatMap((name) => {
    const text = asFilledText(record[name]);
    return text ? [[name, text]] : [];
  });
  return Object.fromEntries(filled) as Texts<K>;
};

/**
 * Serves twice: at run time as the names to copy, and through `as const` as the keys of
 * `NormalizedCardMapping`. A name added here appears in both; its spelling must match the
 * content's field exactly.
 */
const mappingTexts = [
  'country',
  'debitCardCpcCode',
  'cardCpcCode',
  'ipsOfferId',
  'fullAppOfferId',
  'upsellIpsOfferId',
  'upsellFullAppOfferId',
  'upsellOfferingCardCpcCode',
  'cardTitleText',
  'cardSubtitleText',
  'cardDescription',
  'cardDisclaimertext',
] as const;

export interface NormalizedCardMapping extends Texts<(typeof mappingTexts)[number]> {
  isDebitCard?: boolean;
  upsellOfferApplicable?: boolean;
  cardImage?: string;
  cardStatementcreditamount?: number;
  termsAndConditionsLink?: string;
  offerDetails?: string;
}

/**
 * `satisfies` makes the compiler refuse a name that `ApplyFlowSettings` lacks, while the literal
 * names stay available for `ApplyFlowConfig`.
 */
const applyFlowTexts = [
  'barclaysUrl',
  'barclaysRedirectUrl',
  'barclaysEncryptionType',
  'defaultBarclaysCardCpcCode',
  'defaultBarclaysCardIpsOfferId',
  'defaultBarclaysCardFullAppOfferId',
  'defaultExternalBankCardCpcCode',
  'debitButtonUrl',
  'externalBankCardUrl',
] as const satisfies readonly (keyof ApplyFlowSettings)[];

export type ApplyFlowConfig = Texts<(typeof applyFlowTexts)[number]>;

/** The content holds some texts bare and some inside a record. */
const asTextOf = (value: unknown, member: string) => asFilledText(value) ?? asFilledText(getIn(value, member));
/**
 * Only real booleans count: the text "true" or the number 1 gives undefined, and the flag is then
 * left out.
 */
const asFlag = (value: unknown) => (typeof value === 'boolean' ? value : undefined);

const normalizeMapping = (mapping: CardOfferMapping): NormalizedCardMapping => {
  const amount = mapping.cardStatementcreditamount;
  const others: NormalizedCardMapping = {
    isDebitCard: asFlag(mapping.isDebitCard),
    upsellOfferApplicable: asFlag(mapping.upsellOfferApplicable),
    cardImage: asTextOf(mapping.cardImage, 'path'),
    cardStatementcreditamount: typeof amount === 'number' ? amount : undefined,
    termsAndConditionsLink: asTextOf(mapping.termsAndConditionsLink, 'path'),
    offerDetails: asTextOf(mapping.offerDetails, 'html'),
  };
  // Only undefined is dropped, so meaningful falsy values stay: `isDebitCard: false` and an amount
  // of 0 both reach the result.
  const present = Object.fromEntries(Object.entries(others).filter(([, value]) => value !== undefined));
  return { ...pickTexts(mapping as UnknownRecord, mappingTexts), ...present };
};

export const getCreditCardOfferMappingsEndpoint = (language: string = SupportedLanguages.EN_US): string =>
  getQueryPath('credit-card-offer-mappings', { lang: language });

/** The app calls `contentService.getCreditCardOfferMappings`. */
export const getCreditCardOfferMappings = async (
  { language = SupportedLanguages.EN_US }: LanguageParams,
  options?: RequestOptions,
): Promise<{ cardMapping: NormalizedCardMapping[]; applyFlowConfig: ApplyFlowConfig }> => {
  // The default covers a missing language only; an empty text is refused with "Language is
  // required". This runs outside `withLog`, so such a refusal is not logged.
  const path = getCreditCardOfferMappingsEndpoint(requireCode(language, 'Language'));
  return withLog('Error fetching credit card offer mappings:', async () => {
    const body = await getBody(dataApiClient, path, withJsonHeader(options));
    const groups = asRecords<UnknownRecord>(getIn(body, 'data', 'creditCardOfferMappings', 'items'));
    // Joins the mappings of all groups in their order: groups of two and three mappings give one
    // list of five.
    const mappings = groups.flatMap((group) => asRecords<CardOfferMapping>(group.items));
    expect(mappings, mappings.length > 0, 'Can not find credit card offer mappings');
    // The apply flow settings come from the first group alone, even if its own list of mappings is
    // empty; settings in later groups are not read.
    return { cardMapping: mappings.map(normalizeMapping), applyFlowConfig: pickTexts(groups[0] ?? {}, applyFlowTexts) };
  });
};
