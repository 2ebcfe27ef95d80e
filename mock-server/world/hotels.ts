import { findTown, findTownsNear, getDistance, type Town } from '../places/gazetteer';
import { amenities, badges, type BadgeCode } from './amenities';
import { ashore } from './ashore';
import { brands, makeSlug, type Brand, type BrandClass } from './brands';
import { getChance, getNumber, makeSeed, mix, pick } from './chance';
import { cities, type City } from './cities';
import { countries, type Country } from './countries';
import { makeRooms, type Room } from './rooms';

export type Hotel = {
  /** Five digits, leading zeros kept. */
  code: string;
  seed: number;
  brand: Brand;
  name: string;
  city: City;
  country: Country;
  countryCode: string;
  countryName: string;
  /** The town in the address: the city itself or a suburb. */
  town: string;
  regionName: string;
  regionCode: string;
  street: string;
  postalCode: string;
  phone: string;
  latitude: number;
  longitude: number;
  /** The cheapest room's price on an ordinary night, in whole units of the hotel's currency. */
  ordinaryRate: number;
  /** 1 to 3: what an award night costs. */
  awardTier: number;
  rating: number;
  ratingCount: number;
  amenityCodes: readonly string[];
  badgeCodes: readonly BadgeCode[];
  rooms: readonly Room[];
  floors: number;
  isLargest: boolean;
};

/** Thirty kinds of rooms and every rate: shows how the app bears it. */
const LARGEST = '59234';

type Frame = {
  city: City;
  centre: Town;
  /** Towns within the city's reach. */
  suburbs: readonly Town[];
  /** Towns that lie around, near or far. */
  neighbours: readonly Town[];
  names: Set<string>;
};
type Place = { latitude: number; longitude: number; town: Town; miles: number };

const dollarRates: { [Kind in BrandClass]: number } = {
  economy: 68,
  midscale: 104,
  upscale: 168,
  luxury: 285,
  extended: 98,
  resort: 215,
  casino: 190,
};
const awardTiers: { [Kind in BrandClass]: number } = {
  economy: 1,
  midscale: 2,
  upscale: 2,
  luxury: 3,
  extended: 1,
  resort: 3,
  casino: 3,
};

/** Many simple hotels, few grand ones. */
const frequency: { [Kind in BrandClass]: number } = {
  economy: 5,
  midscale: 6,
  upscale: 4,
  luxury: 2,
  extended: 3,
  resort: 1,
  casino: 0,
};
const ordinaryBrands = brands.flatMap((brand) => Array.from({ length: frequency[brand.kind] }, () => brand));
const casinoBrand = brands.find((brand) => brand.kind === 'casino');

const centralPhrases = [
  'Center',
  'Central Station',
  'Market Square',
  'Museum Quarter',
  'Theatre District',
  'Old Town',
  'Convention Center',
  'University',
  'City Park',
  'Opera',
  'Library Square',
  'Arts District',
];
const outerPhrases = [
  '',
  'North',
  'South',
  'East',
  'West',
  'Gardens',
  'Parkway',
  'Business Park',
  'Medical Center',
  'Expo',
  'Airport',
  'Crossing',
];

/** A little way from one town towards another: hotels of coastal cities stand on land, not in the bay. */
function walk(from: Town, towards: Town, miles: number, seed: number) {
  const away = getDistance(from.latitude, from.longitude, towards.latitude, towards.longitude);
  const part = away > 0 ? Math.min(1, miles / away) : 0;
  const scatter = (topic: number) => (getChance(seed, topic) - 0.5) * 0.009;
  return {
    latitude: from.latitude + (towards.latitude - from.latitude) * part + scatter(3),
    longitude: from.longitude + (towards.longitude - from.longitude) * part + scatter(4),
  };
}

/** About half of the hotels stand in the centre, the others in the towns around it. */
function placeHotel({ centre, neighbours, suburbs }: Frame, seed: number): Place {
  const isCentral = suburbs.length === 0 || getChance(seed, 1) < 0.45;
  const town = isCentral ? centre : pick(suburbs, seed, 2);
  const towards = isCentral ? pick(neighbours, seed, 7) : centre;
  const position = walk(town, towards, getChance(seed, 8) * (isCentral ? 1.1 : 0.6), seed);
  const miles = getDistance(position.latitude, position.longitude, centre.latitude, centre.longitude);
  return { ...position, town, miles };
}

function nameHotel(frame: Frame, brand: Brand, { town }: Place, seed: number): string {
  const phrases = town === frame.centre ? centralPhrases : outerPhrases;
  for (let attempt = 0; ; attempt += 1) {
    const phrase = phrases[(mix(seed, 5) + attempt) % phrases.length];
    const number = attempt < phrases.length ? '' : ` ${Math.floor(attempt / phrases.length) + 1}`;
    const name = `${brand.name} ${town.name}${phrase ? ` ${phrase}` : ''}${number}`;
    if (frame.names.has(name)) continue;
    frame.names.add(name);
    return name;
  }
}

/** The first digits of a ZIP code tell the state. */
const zipPatterns: { [regionCode: string]: string } = {
  FL: '328##',
  NY: '112##',
  NJ: '073##',
  CA: '921##',
  IL: '606##',
  NV: '891##',
  WA: '981##',
  MA: '021##',
  DC: '200##',
  MD: '208##',
  VA: '222##',
  PA: '191##',
  GA: '303##',
  TX: '770##',
  CO: '802##',
  AZ: '850##',
  TN: '372##',
  LA: '701##',
  NC: '277##',
  MN: '554##',
  UT: '841##',
  HI: '968##',
};

const fillPattern = (pattern: string, seed: number): string =>
  pattern.replace(/[#A]/g, (sign, position: number) =>
    sign === '#'
      ? String(getNumber(seed, 40 + position, 0, 9))
      : 'ABCEGHKLMNPRSTVWX'.charAt(mix(seed, 60 + position) % 17),
  );

function makeAddress(country: Country, regionCode: string, seed: number) {
  const number = getNumber(seed, 10, 2, country === countries.US ? 8900 : 180);
  const street = pick(country.streets, seed, 11);
  return {
    street: country.isNumberFirst ? `${number} ${street}` : `${street} ${number}`,
    postalCode: fillPattern(zipPatterns[regionCode] ?? country.postalCode, seed),
    // 555-01xx numbers are kept free for invented addresses.
    phone: `+${country.dialCode}-${getNumber(seed, 12, 201, 989)}-555-01${getNumber(seed, 13, 10, 99)}`,
  };
}

function rateHotel(brand: Brand, city: City, country: Country, miles: number, seed: number): number {
  const location = 1.18 - Math.min(miles, 14) * 0.025;
  const own = 0.8 + getChance(seed, 14) * 0.45;
  const dollars = dollarRates[brand.kind] * (city.level / 100) * country.priceLevel * location * own;
  return Math.max(country.step, Math.round((dollars * country.exchangeRate) / country.step) * country.step);
}

function makeFacilities(brand: Brand, rating: number, seed: number) {
  const amenityCodes = amenities
    .filter(({ share }, index) => getChance(seed, 100 + index) < (share[brand.kind] ?? 0))
    .map(({ code }) => code);
  const badgeCodes = badges
    .filter(({ code, share }, index) => (code === 'BESTOF' ? rating >= 4.6 : getChance(seed, 140 + index) < share))
    .filter(({ code }) => code !== 'GATHRA' || amenityCodes.includes('b_meet'))
    .map(({ code }) => code);
  return { amenityCodes, badgeCodes };
}

function makeHotel(frame: Frame, code: string, brand: Brand): Hotel {
  const { city } = frame;
  const seed = makeSeed(code);
  const country: Country = countries[city.country];
  const place = placeHotel(frame, seed);
  const rating = Math.min(4.9, Math.round((2.9 + getChance(seed, 15) * 1.5 + awardTiers[brand.kind] * 0.2) * 10) / 10);
  const facilities = makeFacilities(brand, rating, seed);
  const [latitude, longitude] = ashore[code] ?? [place.latitude, place.longitude];
  const isLargest = code === LARGEST;
  const mostUnits = brand.kind === 'luxury' || brand.kind === 'casino' ? 320 : 140;
  const house = {
    kind: brand.kind,
    seed,
    totalUnits: isLargest ? 1400 : getNumber(seed, 16, 60, mostUnits),
    isSmokeFree: facilities.amenityCodes.includes('NONSMK'),
  };
  return {
    code,
    seed,
    brand,
    name: nameHotel(frame, brand, place, seed),
    city,
    country,
    countryCode: city.country,
    countryName: place.town.countryName,
    town: place.town.name,
    regionName: place.town.regionName,
    regionCode: place.town.regionCode,
    ...makeAddress(country, place.town.regionCode, seed),
    latitude,
    longitude,
    ordinaryRate: rateHotel(brand, city, country, place.miles, seed),
    awardTier: awardTiers[brand.kind],
    rating,
    ratingCount: getNumber(seed, 17, 24, 1900),
    ...facilities,
    rooms: makeRooms(house, { hasTwins: brand.code === 'TV', isLargest }),
    floors: getNumber(seed, 18, 2, brand.kind === 'economy' ? 4 : 18),
    isLargest,
  };
}

/** 7919 and 100,000 share no factor, so no code comes twice. */
const makeCode = (index: number): string => String((index * 7919 + 6929) % 100_000).padStart(5, '0');

/** A city begins with one hotel of each brand as far as it has room, so that every brand can be found somewhere. */
function chooseBrand(city: City, index: number, code: string): Brand {
  const ownBrands = brands.filter(({ kind }) => kind !== 'casino');
  if (casinoBrand && city.name === 'Las Vegas' && index < 3) return casinoBrand;
  if (city.hotels > 2 * ownBrands.length && index < ownBrands.length)
    return ownBrands[index] ?? pick(ordinaryBrands, 0);
  return pick(ordinaryBrands, makeSeed(code), 6);
}

function makeFrame(city: City): Frame {
  const centre = findTown(city.name, city.country, city.region);
  const neighbours = findTownsNear(centre.latitude, centre.longitude, 25).filter(
    (town) => town.countryCode === city.country && town !== centre,
  );
  const suburbs = neighbours.filter(
    (town) => getDistance(centre.latitude, centre.longitude, town.latitude, town.longitude) <= city.reach,
  );
  return { city, centre, suburbs, neighbours, names: new Set() };
}

function makeHotels(): Hotel[] {
  const hotels: Hotel[] = [];
  for (const city of cities) {
    const frame = makeFrame(city);
    for (let index = 0; index < city.hotels; index += 1) {
      const code = makeCode(hotels.length);
      hotels.push(makeHotel(frame, code, chooseBrand(city, index, code)));
    }
  }
  return hotels;
}

export const hotels: readonly Hotel[] = makeHotels();

const byCode = new Map(hotels.map((hotel) => [hotel.code, hotel]));

export const findHotel = (code: string | undefined): Hotel | undefined => byCode.get(code?.trim() ?? '');

export const getHotelPath = (hotel: Hotel): string =>
  [makeSlug(hotel.brand.name), makeSlug(`${hotel.town} ${hotel.regionName}`), makeSlug(hotel.name), 'overview'].join(
    '/',
  );

export type FoundHotel = { hotel: Hotel; miles: number };

/** Nearest first. */
export function findHotelsNear(latitude: number, longitude: number, miles: number): FoundHotel[] {
  const rows = miles / 69 + 0.01;
  return hotels
    .filter((hotel) => Math.abs(hotel.latitude - latitude) <= rows)
    .map((hotel) => ({ hotel, miles: getDistance(latitude, longitude, hotel.latitude, hotel.longitude) }))
    .filter((found) => found.miles <= miles)
    .toSorted((one, other) => one.miles - other.miles);
}
