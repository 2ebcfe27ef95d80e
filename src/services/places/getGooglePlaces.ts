import { settings } from '@/platform/settings/settings';

import { describeFailure } from '../http/logFailure';

import { askMapPlatform } from './askMapPlatform';
import type { PlacePrediction, PlacePredictionsResponse } from './types';

const autocompletePath = '/maps/api/place/autocomplete/json';

/** Places that fit the typed text: cities first, then anything, then regions. Never fails. */
export async function getGooglePlaces(input: string): Promise<PlacePrediction[]> {
  const cities = await predict(input, '(cities)');
  const others = await predict(input);
  const regions = await predict(input, '(regions)');
  const places = new Map<string, PlacePrediction>();
  for (const place of [...cities, ...others, ...regions]) {
    if (!places.has(place.place_id)) places.set(place.place_id, place);
  }
  return [...places.values()];
}

async function predict(input: string, types?: string): Promise<PlacePrediction[]> {
  const params = { input, key: settings.mapPlatform.key, ...(types && { types }) };
  try {
    const answer = await askMapPlatform<PlacePredictionsResponse>(autocompletePath, params);
    return answer.isOk && answer.body.status === 'OK' ? answer.body.predictions : [];
  } catch (failure) {
    console.error('Error fetching predictions:', describeFailure(failure));
    return [];
  }
}
