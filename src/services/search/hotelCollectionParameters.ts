import { isEmpty } from '../http/isEmpty';

export const HotelCollectionFieldNames = {
  BRAND_ID: 'hotel.brand_id',
  COUNTRY_CODE: 'hotel.country_code',
  ZANDORO_REWARD_TIER_POINTS: 'hotel.zandoro_reward_tier_points',
  SEARCHABLE_AMENITIES: 'hotel.searchable_amenities',
  UNIQUE_AMENITY_LIST: 'hotel_full_view.unique_amenity_list',
} as const;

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

const toUpper = (codes?: string[]): string[] | undefined => codes?.map((code) => code.toUpperCase());

export function buildSearchParameters(criteria: HotelCollectionCriteria, defaults: Defaults = {}): object {
  const byPoints = (criteria.tierPoints ?? []).map((value) => ({
    name: HotelCollectionFieldNames.ZANDORO_REWARD_TIER_POINTS,
    value,
  }));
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
