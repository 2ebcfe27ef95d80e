/*
 * Asks the map platform three autocomplete questions at once and merges the predictions into one
 * list without repeated places. predict returns an empty list for no matches but undefined for a
 * refusal, and getGooglePlaces relies on that difference to pass over failed questions as long as
 * one was answered.
 */
import { settings } from '@/platform/settings/settings';

import { describeFailure } from '../http/logFailure';

import { askMapPlatform } from './askMapPlatform';
import type { PlacePrediction, PlacePredictionsResponse } from './types';

const autocompletePath = '/maps/api/place/autocomplete/json';

/** Places that fit the typed text: cities first, then anything, then regions. Fails when no question got an answer. */
export async function getGooglePlaces(input: string, signal?: AbortSignal): Promise<PlacePrediction[]> {
  let cause: unknown;
  const ask = (types?: string) =>
    predict(input, types, signal).catch((failure: unknown) => {
      // A cancelled search must reject as a whole; counted as a failed question it would be logged
      // and could end in a partial list.
      if (signal?.aborted) throw failure;
      console.error('Error fetching predictions:', describeFailure(failure));
      cause = failure;
    });
  const answers = await Promise.all([ask('(cities)'), ask(), ask('(regions)')]);
  // An empty list is truthy, so three answers without matches give [] and no error.
  if (answers.every((answer) => !answer)) throw new Error('The map platform names no places now', { cause });
  const places = new Map<string, PlacePrediction>();
  for (const place of answers.flatMap((answer) => answer ?? [])) {
    // The first entry wins: a place named by both cities and regions keeps its spot among the
    // cities.
    if (!places.has(place.place_id)) places.set(place.place_id, place);
  }
  return [...places.values()];
}

/** Nothing when the question failed, which is not the same as no places. */
async function predict(input: string, types?: string, signal?: AbortSignal): Promise<PlacePrediction[] | undefined> {
  const params = { input, key: settings.mapPlatform.key, ...(types && { types }) };
  const answer = await askMapPlatform<PlacePredictionsResponse>(autocompletePath, params, signal);
  if (!answer.isOk) return undefined;
  const { status, predictions } = answer.body;
  if (status === 'ZERO_RESULTS') return [];
  return status === 'OK' ? predictions : undefined;
}
