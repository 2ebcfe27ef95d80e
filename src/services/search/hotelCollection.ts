import type { AxiosRequestConfig } from 'axios';

import {
  buildSearchParameters,
  type HotelCollectionCriteria,
  HotelCollectionFieldNames as fields,
} from './hotelCollectionParameters';
import { postGraphQuery, writeQuery } from './postGraphQuery';

export const getHotelCollectionEndpoint = '/TQRServices/services/search/property/collection-hotel';

interface DistinctCollection {
  distinctCollection?: { name: string; values?: unknown }[];
}

interface Answer<T> {
  data?: { searchProperties?: T };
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

/** Offered, not called yet. */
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

/** Offered, not called yet. */
export async function getHotelCollectionUrls(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<HotelUrl[] | undefined> {
  const parameters = buildSearchParameters(criteria, { limit: 50 });
  const answer = await askCollection<{ properties: HotelUrl[] }>(urlsQuery, parameters, options);
  return answer.data?.searchProperties?.properties;
}

const countQuery = writeQuery('HotelCollectionCount', 'totalCount');

/** Offered, not called yet. */
export async function getHotelCollectionCount(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<number> {
  const answer = await askCollection<{ totalCount: number }>(countQuery, buildSearchParameters(criteria), options);
  return answer.data?.searchProperties?.totalCount ?? 0;
}

const distinctQuery = writeQuery('HotelCollectionDistinct', 'distinctCollection { name values }');
const brandsAndAmenities = { distinctBy: [fields.BRAND_ID, fields.SEARCHABLE_AMENITIES] };

/** The brands and amenities that the hotels have between them. Offered, not called yet. */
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

/** Offered, not called yet. */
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

/** Offered, not called yet. */
export function getHotelCollectionProperties(
  criteria: HotelCollectionCriteria,
  options?: AxiosRequestConfig,
): Promise<Answer<DistinctCollection & { totalCount: number; properties: Record<string, unknown>[] }>> {
  const parameters = buildSearchParameters(criteria, { limit: 200, ...brandsAndAmenities });
  return askCollection(propertiesQuery, parameters, options);
}
