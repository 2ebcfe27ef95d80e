/*
 * Asks the map platform what lies at a pair of coordinates and returns the address text of the
 * most fitting result. askForPosition is the bare request, which getGoogleLocation shares;
 * getGoogleReverseGeocode sends request and HTTP failures through failLookup and reports an answer
 * without results with a message of its own.
 */
import { settings } from '@/platform/settings/settings';

import { describeFailure } from '../http/logFailure';

import { askMapPlatform } from './askMapPlatform';
import type { PlainAnswer } from './askPlainly';
import type { PlaceResultsResponse } from './types';

export const geocodePath = '/maps/api/geocode/json';

const areaTypes = new Set(['locality', 'administrative_area_level_1', 'administrative_area_level_2']);

export const askForPosition = (latitude: number, longitude: number): Promise<PlainAnswer<PlaceResultsResponse>> =>
  askMapPlatform(geocodePath, { latlng: `${latitude},${longitude}`, key: settings.mapPlatform.key });

/** The name of the town or area at a position. */
export async function getGoogleReverseGeocode(latitude: number, longitude: number): Promise<string> {
  const answer = await askForPosition(latitude, longitude).catch((failure: unknown) =>
    failLookup(describeFailure(failure)),
  );
  if (!answer.isOk) return failLookup(answer.httpStatus);
  const { status, results } = answer.body;
  const [first] = results ?? [];
  if (status !== 'OK' || !first) {
    console.error('Error in reverse geocoding:', status);
    throw new Error('No results found for current location');
  }
  // The platform's order decides between several areas. For a street address followed by a
  // locality the locality is taken; without any area the first result stands in.
  const area = results.find(({ types }) => types.some((type) => areaTypes.has(type)));
  return (area ?? first).formatted_address;
}

/**
 * The return type never keeps the catch above from adding undefined to the type of answer.
 */
function failLookup(reason: string | number): never {
  console.error('Network error in reverse geocoding:', reason);
  throw new Error('Failed to get location name');
}
