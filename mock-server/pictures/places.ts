/*
 * Decides what surrounds a hotel: the land, the trees and the building style. A hotel's city is
 * looked up first, then its country, and a plain American setting is the last resort. Other
 * painters read the result to choose their scenery.
 */
import type { Hotel } from '../world/hotels';

/** What the land around a hotel looks like. */
export type Land = 'sea' | 'mountains' | 'hills' | 'desert' | 'plain';
/**
 * The tree painters are a record over these names, so a new name needs a painter before the code
 * compiles.
 */
export type Tree = 'round' | 'palm' | 'pine' | 'cypress' | 'cherry' | 'poplar';
export type Style = 'american' | 'northern' | 'southern' | 'tropical' | 'gulf' | 'eastern';

export type Surroundings = { land: Land; trees: readonly Tree[]; style: Style; isCentral: boolean };

type Row = readonly [land: Land, trees: readonly Tree[], style: Style];

/**
 * Keyed by country code. The order of the trees matters, since the pool picture plants the first
 * one.
 */
const countries: Readonly<Record<string, Row>> = {
  US: ['plain', ['round', 'poplar'], 'american'],
  CA: ['plain', ['pine', 'round'], 'american'],
  MX: ['hills', ['palm', 'round'], 'tropical'],
  GB: ['hills', ['round'], 'northern'],
  IE: ['hills', ['round'], 'northern'],
  DE: ['hills', ['round', 'poplar'], 'northern'],
  AT: ['hills', ['pine', 'round'], 'northern'],
  CH: ['mountains', ['pine'], 'northern'],
  FR: ['hills', ['poplar', 'round'], 'northern'],
  NL: ['plain', ['poplar', 'round'], 'northern'],
  ES: ['hills', ['cypress', 'palm'], 'southern'],
  PT: ['sea', ['cypress', 'palm'], 'southern'],
  IT: ['hills', ['cypress', 'round'], 'southern'],
  GR: ['sea', ['cypress', 'palm'], 'southern'],
  TR: ['hills', ['cypress', 'round'], 'southern'],
  AE: ['desert', ['palm'], 'gulf'],
  BR: ['mountains', ['palm', 'round'], 'tropical'],
  AU: ['sea', ['round', 'palm'], 'american'],
  JP: ['mountains', ['cherry', 'pine'], 'eastern'],
};

/**
 * A row here replaces the country's row as a whole; nothing is merged. Las Vegas therefore has
 * desert, palms and the gulf style, and takes nothing from the US row.
 */
const cities: Readonly<Record<string, Row>> = {
  Orlando: ['plain', ['palm', 'round'], 'tropical'],
  Miami: ['sea', ['palm'], 'tropical'],
  Honolulu: ['sea', ['palm'], 'tropical'],
  Cancún: ['sea', ['palm'], 'tropical'],
  'Rio de Janeiro': ['sea', ['palm'], 'tropical'],
  'Los Angeles': ['hills', ['palm', 'cypress'], 'american'],
  'San Diego': ['sea', ['palm'], 'american'],
  'San Francisco': ['hills', ['cypress', 'round'], 'american'],
  'Las Vegas': ['desert', ['palm'], 'gulf'],
  Phoenix: ['desert', ['palm'], 'american'],
  Seattle: ['mountains', ['pine'], 'american'],
  Vancouver: ['mountains', ['pine'], 'american'],
  Denver: ['mountains', ['pine', 'round'], 'american'],
  Calgary: ['mountains', ['pine'], 'american'],
  'Salt Lake City': ['mountains', ['pine', 'poplar'], 'american'],
  Salzburg: ['mountains', ['pine'], 'northern'],
  Munich: ['mountains', ['pine', 'round'], 'northern'],
  Nice: ['sea', ['palm', 'cypress'], 'southern'],
  Barcelona: ['sea', ['palm'], 'southern'],
  Antalya: ['sea', ['palm', 'cypress'], 'southern'],
};

export function getSurroundings({ city, countryCode, town }: Hotel): Surroundings {
  // A hotel in Miami gets sea, palm and tropical from the city table. A US city without a row
  // there gets plain, round and poplar, and american.
  const [land, trees, style] = cities[city.name] ?? countries[countryCode] ?? ['plain', ['round'], 'american'];
  // A hotel counts as central when its town has exactly the city's name, so a suburb with a name
  // of its own does not.
  return { land, trees, style, isCentral: town === city.name };
}
