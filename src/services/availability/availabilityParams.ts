import { DateUtils } from '@/content/dates/DateUtils';

import type { CalendarRetrieveCriteria, DetailRetrieveSearchCriteria, SummaryRetrieveSearchCriteria } from './types';

type Params = Record<string, string | number | boolean | undefined>;

const writeDate = (date: Date | string): string => DateUtils.formatDate(date, 'MM-dd-yyyy');

const rateFlags = [
  'includeCorviaRate',
  'includeCCRate',
  'includeCorpGrpRate',
  'includeZRScp',
  'includeMobScp',
] as const;

/** A flag that the criteria hold at all is sent, an unset one as "false". */
export const buildFilterParams = (criteria: DetailRetrieveSearchCriteria): Params =>
  Object.fromEntries(
    rateFlags.filter((flag) => criteria[flag] !== undefined).map((flag) => [flag, String(criteria[flag] ?? false)]),
  );

const optionalTexts = [
  'childAges',
  'ratePlanCode',
  'rateTypeFilter',
  'invBlockCode',
  'roomTypeCode',
  'promotionCode',
  'additionalPromotionCodes',
  'accountTypeCodes',
] as const;

/** Adds what the criteria hold beyond hotel, dates and party. */
export function assignOptionalParams(criteria: DetailRetrieveSearchCriteria, params: Params): Params {
  if (isGiven(criteria.roomTypeNumberOfUnits)) params.roomTypeNumberOfUnits = criteria.roomTypeNumberOfUnits;
  for (const name of optionalTexts) if (criteria[name]) params[name] = criteria[name];
  if (criteria.rateByDate) params.rateByDate = writeDate(criteria.rateByDate);
  return params;
}

const isGiven = <T>(value: T | null | undefined): value is T => value !== undefined && value !== null;

/** The services read the parameters in this order; those without a value are not sent. */
export function buildDetailParams(criteria: DetailRetrieveSearchCriteria): Params {
  const params: Params = {
    stayDateRangeStart: writeDate(criteria.stayDateRangeStart),
    stayDateRangeEnd: writeDate(criteria.stayDateRangeEnd),
    adultCount: criteria.adultCount || 1,
    childCount: criteria.childCount ?? 0,
    language: criteria.language || 'en-us',
    hotelCode: criteria.hotelCode,
    ratePlanCode: criteria.ratePlanCode,
    roomTypeCode: criteria.roomTypeCode,
    ...buildFilterParams(criteria),
  };
  return assignOptionalParams(criteria, params);
}

/** Lists travel as one text, joined by commas. */
export function buildSummaryParams(criteria: SummaryRetrieveSearchCriteria): Params {
  const entries = Object.entries(criteria) as [string, string | number | boolean | string[] | null | undefined][];
  return Object.fromEntries(
    entries
      .filter(([, value]) => isGiven(value))
      .map(([name, value]) => [name, Array.isArray(value) ? value.join(',') : String(value)]),
  );
}

export function buildCalendarParams(criteria: CalendarRetrieveCriteria): Params {
  return {
    stayDateRangeStart: writeDate(criteria.stayDateRangeStart),
    stayDateRangeEnd: writeDate(criteria.stayDateRangeEnd),
    hotelCode: criteria.hotelCode,
    adultCount: criteria.adultCount,
    childCount: criteria.childCount,
    roomTypeNumberOfUnits: criteria.roomTypeNumberOfUnits,
    promotionCode: criteria.promotionCode || undefined,
    invBlockCode: criteria.invBlockCode || undefined,
    ratePlanCode: criteria.ratePlanCode || undefined,
  };
}
