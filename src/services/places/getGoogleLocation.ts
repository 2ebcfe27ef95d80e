/*
 * Turns a search text or a place reference into coordinates, address and country code with one
 * question to the map platform. findPlace picks the question, read rejects an unsuccessful HTTP
 * answer, take rejects a bad status or a missing place, and toLocation flattens the rest. Whatever
 * fails on the way is logged and leaves as one general error with the failure as its cause.
 */
import { settings } from '@/platform/settings/settings';

import { describeFailure } from '../http/logFailure';

import { askMapPlatform } from './askMapPlatform';
import type { PlainAnswer } from './askPlainly';
import { askForPosition } from './getGoogleReverseGeocode';
import type { GoogleLocationResult, PlaceDetailsResponse, PlaceResult, PlaceResultsResponse } from './types';

const detailsPath = '/maps/api/place/details/json';
const textSearchPath = '/maps/api/place/textsearch/json';
const detailFields = 'geometry,formatted_address,types,address_components';

interface PlaceReference {
  placeId?: string | null;
  latitude?: number | null;
  longitude?: number | null;
}

/** The position of a place: by its coordinates, else by its id, else by its name. */
export async function getGoogleLocation(text: string, place: PlaceReference = {}): Promise<GoogleLocationResult> {
  try {
    return toLocation(await findPlace(text, place));
  } catch (failure) {
    // A PlaceError carries one of the fixed texts below, which can be logged as it stands; other
    // failures are put into words by describeFailure.
    const reason = failure instanceof PlaceError ? failure.message : describeFailure(failure);
    console.error('Error fetching google location:', reason);
    throw new Error('Failed to get location name', { cause: failure });
  }
}

class PlaceError extends Error {}

async function findPlace(text: string, { placeId, latitude, longitude }: PlaceReference): Promise<PlaceResult> {
  const { key } = settings.mapPlatform;
  // typeof keeps 0 as a valid coordinate, which a truthiness test would lose. With only one of the
  // two numbers the search falls through to the place id.
  if (typeof latitude === 'number' && typeof longitude === 'number') {
    const { status, results } = read(
      await askForPosition(latitude, longitude),
      'Failed to get location from coordinates',
    );
    return take(status, results?.[0], 'No results found for coordinates');
  }
  if (placeId) {
    const details = await askMapPlatform<PlaceDetailsResponse>(detailsPath, {
      place_id: placeId,
      fields: detailFields,
      key,
    });
    const { status, result } = read(details, 'Failed to get place details');
    return take(status, result, 'No results found for place id');
  }
  // An empty or null place id also ends here, so the text matters only when the reference gives
  // nothing to go by.
  const found = await askMapPlatform<PlaceResultsResponse>(textSearchPath, { key, query: text });
  const { status, results } = read(found, 'Failed to get location name');
  return take(status, results?.[0], 'No results found for search term');
}

function read<T>(answer: PlainAnswer<T>, failureText: string): T {
  if (!answer.isOk) throw new PlaceError(failureText);
  return answer.body;
}

/**
 * The platform can refuse inside a successful HTTP answer, so the status in the body is checked
 * too, and "OK" without a place still fails.
 */
function take(status: string, place: PlaceResult | undefined, emptyText: string): PlaceResult {
  if (status !== 'OK' || !place) throw new PlaceError(emptyText);
  return place;
}

const toLocation = ({ geometry, types, formatted_address, address_components }: PlaceResult): GoogleLocationResult => ({
  lat: geometry.location.lat,
  lng: geometry.location.lng,
  types,
  formatted_address,
  countryCode: address_components?.find((part) => part.types.includes('country'))?.short_name,
});
