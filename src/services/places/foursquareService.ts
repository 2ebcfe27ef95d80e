import { secrets } from '@/platform/settings/secrets';
import { settings } from '@/platform/settings/settings';
import { isMockEnvironment } from '@/services/environments/environments';
import { store } from '@/store/store';

import { describeFailure } from '../http/logFailure';
import { askPlainly } from './askPlainly';

const searchPath = '/places/search';
const API_VERSION = '2025-06-17';
const fields =
  'fsq_place_id,name,latitude,longitude,categories,location,photos,description,website,distance,rating,price';

export const DEFAULT_FOURSQUARE_CATEGORIES = '';
/** In metres, like all distances here. */
export const DEFAULT_FOURSQUARE_RADIUS = 10_000;
export const DEFAULT_FOURSQUARE_LIMIT = 5;
export const MAP_FETCH_LIMIT = 50;
export const MAX_RADIUS = 25_000;

interface SearchOptions {
  radius?: number;
  categories?: string;
  limit?: number;
}

/** A place as the service knows it. It may leave out whatever can be missing in life. */
export interface FoursquarePlace {
  fsq_place_id: string;
  name: string;
  latitude?: number | null;
  longitude?: number | null;
  categories?: { name?: string; short_name?: string }[];
  location?: { formatted_address?: string };
  photos?: { prefix?: string; suffix?: string }[];
  description?: string;
  website?: string;
  /** From the middle of the search. */
  distance?: number;
  rating?: number;
  /** From 1, which is cheap, to 4. */
  price?: number;
}

/** Only builds for development and testers have a key. Guests ask a server of the company, which adds its own. */
function getService(): { address: string; headers: Record<string, string> } {
  const { environment, environmentConfig } = store.getState().app;
  const headers = { Accept: 'application/json' };
  if (isMockEnvironment(environment)) return { address: `${environmentConfig.endpoint}/foursquare`, headers };
  const key = secrets.placesKey;
  return {
    address: settings.placesService,
    headers: key ? { ...headers, Authorization: `Bearer ${key}`, 'X-Places-Api-Version': API_VERSION } : headers,
  };
}

async function ask(query: Record<string, string>): Promise<FoursquarePlace[]> {
  const { address, headers } = getService();
  const url = `${address}${searchPath}?${new URLSearchParams(query).toString()}`;
  const answer = await askPlainly<{ results?: FoursquarePlace[] }>(url, { headers }).catch((failure: unknown) => {
    console.error('Error fetching Foursquare places:', describeFailure(failure));
    throw new Error('Failed to search for places', { cause: failure });
  });
  if (answer.isOk) return answer.body.results ?? [];
  console.error('Foursquare API error:', answer.httpStatus);
  throw new Error('Failed to search for places');
}

/** What there is to see around a point. Fails when the service does: no answer is not the same as no places. */
export const foursquareService = {
  searchNearbyPlaces: (
    latitude: number | string,
    longitude: number | string,
    { radius, categories, limit }: SearchOptions = {},
  ): Promise<FoursquarePlace[]> => {
    const wanted = categories ?? DEFAULT_FOURSQUARE_CATEGORIES;
    return ask({
      ll: `${latitude},${longitude}`,
      radius: String(radius ?? DEFAULT_FOURSQUARE_RADIUS),
      limit: String(limit ?? DEFAULT_FOURSQUARE_LIMIT),
      fields,
      ...(wanted && { categories: wanted }),
    });
  },
  searchByRegion: (
    latitude: number | string,
    longitude: number | string,
    radius: number,
    options: SearchOptions = {},
  ): Promise<FoursquarePlace[]> =>
    foursquareService.searchNearbyPlaces(latitude, longitude, {
      ...options,
      radius: Math.min(radius, MAX_RADIUS),
      limit: options.limit ?? MAP_FETCH_LIMIT,
    }),
};
