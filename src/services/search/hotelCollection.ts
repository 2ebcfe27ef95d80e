import type { AxiosRequestConfig } from 'axios';

import { isEmpty } from '../http/isEmpty';

import { postGraphQuery, writeQuery } from './postGraphQuery';

export const getHotelCollectionEndpoint = '/TQRServices/services/search/property/collection-hotel';

export const HotelCollectionFieldNames = {
  BRAND_ID: 'hotel.brand_id',
  COUNTRY_CODE: 'hotel.country_code',
  ZANDORO_REWARD_TIER_POINTS: 'hotel.zandoro_reward_tier_points',
  SEARCHABLE_AMENITIES: 'hotel.searchable_amenities',
  UNIQUE_AMENITY_LIST: 'hotel_full_view.unique_amenity_list',
} as const;

const fields = HotelCollectionFieldNames;

interface Filter {
  name: string;
  value: string | number;
}

export interface HotelCollectionCriteria {
  language?: string;
  limit?: number;
  offset?: number;
  countryCodes?: string[];
  stateCodes?: string[];
  cities?: string[];
  brandIds?: string[];
  /** For the addresses only, in place of a list. */
  brandId?: string;
  propertyIds?: string[];
  amenityCodes?: string[];
  tierPoints?: (string | number)[];
  filters?: Filter[];
  sortBy?: unknown;
  distinctBy?: string[];
}

type Defaults = Pick<HotelCollectionCriteria, 'language' | 'limit' | 'offset' | 'distinctBy'>;

interface DistinctCollection {
  distinctCollection?: { name: string; values?: unknown }[];
}

interface Answer<T> {
  data?: { searchProperties?: T };
}

const toUpper = (codes?: string[]): string[] | undefined => codes?.map((code) => code.toUpperCase());

export function buildSearchParameters(criteria: HotelCollectionCriteria, defaults: Defaults = {}): object {
  const byPoints = (criteria.tierPoints ?? []).map((value) => ({ name: fields.ZANDORO_REWARD_TIER_POINTS, value }));
  const optional = {
    countryCodes: toUpper(criteria.countryCodes),
    stateCodes: toUpper(criteria.stateCodes),
    cities: criteria.cities,
    brandIds: criteria.brandIds,
    propertyIds: criteria.propertyIds,
    hotelSearchableAmenityCodes: criteria.amenityCodes,
    filters: [...byPoints, ...(criteria.filters ?? [])],
    sortBy: criteria.sortBy,
    distinctBy: isEmpty(criteria.distinctBy) ? defaults.distinctBy : criteria.distinctBy,
  };
  return {
    language: criteria.language ?? defaults.language ?? 'en-us',
    limit: criteria.limit ?? defaults.limit ?? 1,
    offset: criteria.offset ?? defaults.offset ?? 0,
    ...Object.fromEntries(Object.entries(optional).filter(([, value]) => !isEmpty(value))),
  };
}

function askCollection<T>(query: string, searchParameters: object, options?: AxiosRequestConfig): Promise<Answer<T>> {
  return postGraphQuery(getHotelCollectionEndpoint, { query, searchParameters }, options);
}

export interface HotelAddress {
  propertyId: string;
  address: { state: string; stateCode: string; city: string; countryCode: string };
}

const addressesQuery = writeQuery(
  'HotelCollectionByCountry',
  'properties { propertyId address { state stateCode city countryCode } }',
);

export function getHotelCollectionAddresses(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<Answer<{ properties: HotelAddress[] }>> {
  const brandIds = criteria.brandIds ?? (criteria.brandId ? [criteria.brandId] : []);
  return askCollection(addressesQuery, buildSearchParameters({ ...criteria, brandIds }, { limit: 10_000 }), options);
}

export interface HotelUrl {
  propertyId: string;
  name: string;
  uniqueUrl: string;
}

const urlsQuery = writeQuery('HotelCollectionByIds', 'properties { propertyId name uniqueUrl }');

export async function getHotelCollectionUrls(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<HotelUrl[] | undefined> {
  const parameters = buildSearchParameters(criteria, { limit: 50 });
  const answer = await askCollection<{ properties: HotelUrl[] }>(urlsQuery, parameters, options);
  return answer.data?.searchProperties?.properties;
}

const countQuery = writeQuery('HotelCollectionCount', 'totalCount');

export async function getHotelCollectionCount(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<number> {
  const answer = await askCollection<{ totalCount: number }>(countQuery, buildSearchParameters(criteria), options);
  return answer.data?.searchProperties?.totalCount ?? 0;
}

const distinctQuery = writeQuery('HotelCollectionDistinct', 'distinctCollection { name values }');
const brandsAndAmenities = { distinctBy: [fields.BRAND_ID, fields.SEARCHABLE_AMENITIES] };

/** The brands and amenities that the hotels have between them. */
export async function getHotelCollectionDistinct(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<{ brandIds: string[]; amenityCodes: string[] }> {
  const parameters = buildSearchParameters(criteria, brandsAndAmenities);
  const answer = await askCollection<DistinctCollection>(distinctQuery, parameters, options);
  return {
    brandIds: getDistinctValues(answer, [fields.BRAND_ID]).flat(),
    amenityCodes: getDistinctValues(answer, [fields.SEARCHABLE_AMENITIES, fields.UNIQUE_AMENITY_LIST]).flat(),
  };
}

export async function getHotelCollectionDistinctCountries(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<string[]> {
  const parameters = buildSearchParameters(criteria, { distinctBy: [fields.COUNTRY_CODE] });
  const answer = await askCollection<DistinctCollection>(distinctQuery, parameters, options);
  return getDistinctValues(answer, [fields.COUNTRY_CODE])[0] ?? [];
}

function getDistinctValues(answer: Answer<DistinctCollection>, names: string[]): string[][] {
  const entries = answer.data?.searchProperties?.distinctCollection ?? [];
  return entries
    .filter(({ name, values }) => names.includes(name) && Array.isArray(values))
    .map(({ values }) => values as string[]);
}

const propertiesQuery = writeQuery(
  'HotelCollectionProperties',
  `totalCount
    distinctCollection { name values }
    properties {
      id propertyId name headline
      additionalDetails { name values }
      ratingSiteStatus rating ratingCount
      subRatings { ratingRoomsAverage ratingServiceAverage ratingValueAverage ratingCleanlinessAverage }
      uniqueUrl
      location { latitude longitude }
      address { address1 address2 city state stateCode postalCode country countryCode }
      brand brandTier brandTierCode sabreId
      otherAmenities { rankId amenityName amenityNameEn otaCode accessibleCode }
    }`,
);

export function getHotelCollectionProperties(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<Answer<DistinctCollection & { totalCount: number; properties: Record<string, unknown>[] }>> {
  const parameters = buildSearchParameters(criteria, { limit: 200, ...brandsAndAmenities });
  return askCollection(propertiesQuery, parameters, options);
}
