import { hotels } from '../world/hotels';
import { findTownAt, getShortCountryName, towns, type Town } from './gazetteer';
import { germanTowns, nameCountryInGerman, nameRegionInGerman, nameTownInGerman } from './germanNames';
import { otherNames } from './otherNames';

/** Everything that can be searched for: towns, regions, countries and the company's own hotels. */

export type Place = {
  id: string;
  name: string;
  /** What follows the name in an address, most particular first. */
  surroundings: readonly string[];
  types: readonly string[];
  latitude: number;
  longitude: number;
  countryCode: string;
  countryName: string;
  regionName: string;
  regionCode: string;
};

export const getAddress = ({ name, surroundings }: Place): string => [name, ...surroundings].join(', ');

const foldLetters = (text: string): string =>
  text
    .replaceAll('ß', 'ss')
    .replaceAll('ø', 'o')
    .replaceAll('ł', 'l')
    .replaceAll('ı', 'i')
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '');

const plainLetters = /^[a-z ]*$/;

/** Small letters without accents and punctuation, as people type in a hurry. Most names need no more than the first. */
export function fold(text: string): string {
  const small = text.toLowerCase();
  if (plainLetters.test(small)) return small.trim();
  return foldLetters(small)
    .replace(/[.'’]/g, '')
    .replace(/[^\p{L}\p{N}]+/gu, ' ')
    .trim();
}

export const describeTown = (town: Town): Place => ({
  id: `town-${town.id}`,
  name: town.name,
  surroundings: [town.regionCode, getShortCountryName(town.countryCode)].filter(Boolean),
  types: ['locality', 'political', 'geocode'],
  latitude: town.latitude,
  longitude: town.longitude,
  countryCode: town.countryCode,
  countryName: town.countryName,
  regionName: town.regionName,
  regionCode: town.regionCode,
});

/** A region or a country is found at its largest town, where its hotels are. */
const describeRegion = (town: Town): Place => ({
  ...describeTown(town),
  id: `region-${town.countryCode}-${fold(town.regionName).replaceAll(' ', '-')}`,
  name: town.regionName,
  surroundings: [getShortCountryName(town.countryCode)],
  types: ['administrative_area_level_1', 'political', 'geocode'],
});

const describeCountry = (town: Town): Place => ({
  ...describeTown(town),
  id: `country-${town.countryCode}`,
  name: town.countryName,
  surroundings: [],
  types: ['country', 'political', 'geocode'],
  regionName: '',
  regionCode: '',
});

function getGermanName({ name, types, countryCode }: Place): string {
  if (types.includes('locality')) return nameTownInGerman(countryCode, name);
  if (types.includes('country')) return nameCountryInGerman(countryCode);
  return types.includes('political') ? nameRegionInGerman(countryCode, name) : name;
}

export function translatePlace(place: Place): Place {
  const { countryCode, surroundings, regionName } = place;
  const english = getShortCountryName(countryCode);
  return {
    ...place,
    name: getGermanName(place),
    surroundings: surroundings.map((part) =>
      part === english ? nameCountryInGerman(countryCode) : nameTownInGerman(countryCode, part),
    ),
    countryName: nameCountryInGerman(countryCode),
    regionName: nameRegionInGerman(countryCode, regionName),
  };
}

const hotelPlaces: readonly Place[] = hotels.map((hotel) => ({
  id: `hotel-${hotel.code}`,
  name: hotel.name,
  surroundings: [hotel.town, hotel.regionCode, getShortCountryName(hotel.countryCode)].filter(Boolean),
  types: ['lodging', 'point_of_interest', 'establishment'],
  latitude: hotel.latitude,
  longitude: hotel.longitude,
  countryCode: hotel.countryCode,
  countryName: hotel.countryName,
  regionName: hotel.regionName,
  regionCode: hotel.regionCode,
}));

type Entry = { folded: string; population: number; describe: () => Place };

function collectLargest(getKey: (town: Town) => string): Town[] {
  const largest = new Map<string, Town>();
  for (const town of towns) {
    const key = getKey(town);
    if (key && town.population >= (largest.get(key)?.population ?? 0)) largest.set(key, town);
  }
  return [...largest.values()];
}

const makeEntry = (name: string, population: number, describe: () => Place): Entry => ({
  folded: fold(name),
  population,
  describe,
});

const typedNames = [...otherNames, ...germanTowns];

function makeTownEntries(): Entry[] {
  const entries = towns.map((town) => makeEntry(town.name, town.population, () => describeTown(town)));
  const known = new Map(
    typedNames.map(([, name, countryCode]) => [`${name}/${countryCode}`, undefined as Town | undefined]),
  );
  for (const town of towns) {
    const key = `${town.name}/${town.countryCode}`;
    if (known.has(key) && town.population >= (known.get(key)?.population ?? 0)) known.set(key, town);
  }
  for (const [typed, name, countryCode] of typedNames) {
    const town = known.get(`${name}/${countryCode}`);
    if (town) entries.push(makeEntry(typed, town.population, () => describeTown(town)));
  }
  return entries;
}

/** A place under its English and its German name. */
const makeEntries = (population: number, describe: () => Place): Entry[] =>
  [...new Set([describe().name, translatePlace(describe()).name])].map((name) => makeEntry(name, population, describe));

const makeRegionEntries = (): Entry[] => [
  ...collectLargest((town) => town.countryCode).flatMap((town) =>
    makeEntries(town.population, () => describeCountry(town)),
  ),
  ...collectLargest((town) => town.regionName && `${town.countryCode}/${town.regionName}`).flatMap((town) =>
    makeEntries(town.population / 2, () => describeRegion(town)),
  ),
];

/** Made at the first search, so that the company starts quickly. */
function once<Value>(make: () => Value): () => Value {
  let made: { value: Value } | undefined;
  return () => {
    made ??= { value: make() };
    return made.value;
  };
}
const getTownEntries = once(makeTownEntries);
const getRegionEntries = once(makeRegionEntries);
/** Towns whose addresses name the country right after the town, as those of regions do. */
const getBareTowns = once(() => {
  const bare = towns.filter(({ regionCode }) => !regionCode).map(({ countryCode, name }) => `${countryCode} ${name}`);
  return new Set([...bare, ...germanTowns.map(([german, , countryCode]) => `${countryCode} ${german}`)]);
});
const isCalledLikeTown = (place: Place): boolean =>
  place.regionName !== '' &&
  [place, translatePlace(place)].some(({ countryCode, name }) => getBareTowns().has(`${countryCode} ${name}`));
/** "Lisbon, Portugal" twice would leave people guessing. */
const getOwnNamedRegions = once(() => getRegionEntries().filter(({ describe }) => !isCalledLikeTown(describe())));
const getHotelEntries = once(() => hotelPlaces.map((place) => makeEntry(place.name, 0, () => place)));

/** "orlando fl": what follows a whole name must fit the place's surroundings, word by word. */
function fitsSurroundings({ describe }: Entry, rest: string): boolean {
  const { surroundings, regionName, countryCode } = describe();
  const otherCountryNames = [
    countryCode,
    nameCountryInGerman(countryCode),
    countryCode === 'US' ? 'united states' : '',
  ];
  const words = fold([...surroundings, regionName, ...otherCountryNames].join(' ')).split(' ');
  return rest.split(' ').every((typed) => words.some((word) => word.startsWith(typed)));
}

const matches = (entry: Entry, query: string): boolean =>
  entry.folded.startsWith(query) ||
  (query.startsWith(`${entry.folded} `) && fitsSurroundings(entry, query.slice(entry.folded.length + 1)));

export type PlaceGroup = 'cities' | 'regions' | 'all';

const getEntries = (group: PlaceGroup): readonly Entry[] => {
  if (group === 'cities') return getTownEntries();
  return group === 'regions' ? getOwnNamedRegions() : [...getTownEntries(), ...getOwnNamedRegions()];
};

function chooseBest(entries: readonly Entry[], query: string, count: number): Place[] {
  const isWhole = (entry: Entry) => (entry.folded === query && entry.population > 50_000 ? 1 : 0);
  const ordered = entries.toSorted((one, other) => isWhole(other) - isWhole(one) || other.population - one.population);
  const places = new Map<string, Place>();
  for (const entry of ordered) {
    if (places.size >= count) break;
    const place = entry.describe();
    // Smaller towns of the same name and country couldn't be told apart.
    const address = getAddress(place);
    if (!places.has(address)) places.set(address, place);
  }
  return [...places.values()];
}

export function searchPlaces(text: string, group: PlaceGroup, count = 5): Place[] {
  const query = fold(text);
  if (!query) return [];
  const entries = getEntries(group).filter((entry) => entry.folded && matches(entry, query));
  const found = chooseBest(entries, query, count);
  if (group !== 'all' || found.length >= count) return found;
  const words = query.split(' ');
  const lodgings = getHotelEntries().filter(({ folded }) => words.every((word) => folded.includes(word)));
  return [...found, ...chooseBest(lodgings, query, count - found.length)];
}

export function findPlace(id: string): Place | undefined {
  const [kind, ...rest] = id.split('-');
  const key = rest.join('-');
  if (kind === 'hotel') return hotelPlaces.find((place) => place.id === id);
  if (kind === 'town') {
    const town = towns.find((one) => one.id === key);
    return town && describeTown(town);
  }
  return getRegionEntries()
    .map(({ describe }) => describe())
    .find((place) => place.id === id);
}

/** What lies at a position, most particular first. */
export function findPlacesAt(latitude: number, longitude: number): Place[] {
  const town = findTownAt(latitude, longitude);
  return town ? [describeTown(town), ...(town.regionName ? [describeRegion(town)] : []), describeCountry(town)] : [];
}
