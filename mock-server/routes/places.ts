/*
 * Answers autocomplete, details, text search and geocoding requests with JSON. The handlers first
 * look places up, then speak translates what was found for devices that prefer German, and the
 * describe functions shape the result. Finding nothing is no HTTP error here: the status field
 * says ZERO_RESULTS or NOT_FOUND.
 */
import { Hono, type Context } from 'hono';

import {
  findPlace,
  findPlacesAt,
  getAddress,
  searchPlaces,
  translatePlace,
  type Place,
  type PlaceGroup,
} from '../places/places';
import { readsGerman } from '../request';

/** The map platform's public web services, answered from the city data. */

/** The platform speaks the language that the device prefers. */
const speak = async (context: Context, places: readonly Place[]): Promise<readonly Place[]> =>
  (await readsGerman(context)) ? places.map(translatePlace) : places;

/**
 * Offsets count characters from the start of the joined text, with two more for the ", " between
 * terms. "Paris" and "France" get 0 and 7.
 */
function listTerms(place: Place) {
  let offset = 0;
  return [place.name, ...place.surroundings].map((value) => {
    const term = { offset, value };
    offset += value.length + 2;
    return term;
  });
}

/**
 * The match is taken to start at the first letter of the name. For "Paris" the input " par " gives
 * length 3, and input longer than the name is cut to the name's length so that highlighting stays
 * inside it.
 */
function describePrediction(place: Place, input: string) {
  const matched = [{ length: Math.min(input.trim().length, place.name.length), offset: 0 }];
  return {
    description: getAddress(place),
    matched_substrings: matched,
    place_id: place.id,
    reference: place.id,
    structured_formatting: {
      main_text: place.name,
      main_text_matched_substrings: matched,
      secondary_text: place.surroundings.join(', '),
    },
    terms: listTerms(place),
    types: place.types,
  };
}

const component = (long: string, short: string, type: string) => ({
  long_name: long,
  short_name: short,
  types: [type, 'political'],
});

/**
 * The place itself is a component only if it is a locality. A region without a code repeats its
 * name as the short form, and the country is always there.
 */
const listComponents = (place: Place) => [
  ...(place.types.includes('locality') ? [component(place.name, place.name, 'locality')] : []),
  ...(place.regionName
    ? [component(place.regionName, place.regionCode || place.regionName, 'administrative_area_level_1')]
    : []),
  component(place.countryName, place.countryCode, 'country'),
];

const describeResult = (place: Place) => ({
  place_id: place.id,
  name: place.name,
  formatted_address: getAddress(place),
  types: place.types,
  geometry: { location: { lat: place.latitude, lng: place.longitude } },
  address_components: listComponents(place),
});

/**
 * Text search and geocoding share this answer; both return full results rather than predictions.
 */
async function answer(context: Context, places: readonly Place[]) {
  const results = (await speak(context, places)).map(describeResult);
  return context.json({ status: results.length > 0 ? 'OK' : 'ZERO_RESULTS', results });
}

/**
 * Types that are not listed here, or none, search in all groups.
 */
const groups: { [types: string]: PlaceGroup } = { '(cities)': 'cities', '(regions)': 'regions' };

/**
 * "52.5,13.4" becomes two numbers. With one part missing the default NaN applies, and text turns
 * into NaN as well, so both lead to an empty list instead of a lookup.
 */
function locate(latlng: string): Place[] {
  const [latitude = Number.NaN, longitude = Number.NaN] = latlng.split(',').map(Number);
  return Number.isFinite(latitude) && Number.isFinite(longitude) ? findPlacesAt(latitude, longitude) : [];
}

export const placeRoutes = new Hono()
  .get('/place/autocomplete/json', async (context) => {
    const input = context.req.query('input') ?? '';
    const places = await speak(context, searchPlaces(input, groups[context.req.query('types') ?? ''] ?? 'all'));
    return context.json({
      status: places.length > 0 ? 'OK' : 'ZERO_RESULTS',
      predictions: places.map((place) => describePrediction(place, input)),
    });
  })
  .get('/place/details/json', async (context) => {
    const found = findPlace(context.req.query('place_id') ?? '');
    // Taking the first item of an empty list gives undefined, which leads to NOT_FOUND below.
    const [place] = found ? await speak(context, [found]) : [];
    return context.json(place ? { status: 'OK', result: describeResult(place) } : { status: 'NOT_FOUND' });
  })
  .get('/place/textsearch/json', (context) => answer(context, searchPlaces(context.req.query('query') ?? '', 'all', 3)))
  .get('/geocode/json', (context) => {
    // Coordinates win over an address when both are sent; an empty latlng counts as not sent.
    const { latlng, address = '' } = context.req.query();
    return answer(context, latlng ? locate(latlng) : searchPlaces(address, 'all', 1));
  });
