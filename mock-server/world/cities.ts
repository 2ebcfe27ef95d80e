/*
 * Turns a compact table of cities into objects with named fields, once, when the module loads.
 * Each city points to its country by code, and through it to currency, taxes and address style.
 * The position in the table carries meaning, so rows must not be sorted, removed or inserted in
 * the middle.
 */
import type { CountryCode } from './countries';

/** Where the company has hotels. Add new cities at the end: a hotel's code follows from its place in this list. */
export type City = {
  /**
   * May hold accents and punctuation, so it isn't fit for a URL as it stands; `makeSlug` in
   * brands.ts would make 'washington-d-c' of 'Washington, D.C.' and 'koln' of 'Köln'.
   */
  name: string;
  /**
   * A key of the `countries` table, so a city in a country without an entry there doesn't compile.
   */
  country: CountryCode;
  /**
   * Set for cities in the United States and Canada, undefined for the others.
   */
  region?: string;
  hotels: number;
  /** How far from the centre they stand, in miles. */
  reach: number;
  /** The month in which rooms are dearest, 0 for January. */
  peak: number;
  /** How dear the city is beside the rest of its country, in hundredths. */
  level: number;
};

/**
 * The labels only document: the last four are all numbers, so the compiler doesn't notice when two
 * are swapped.
 */
type Row = [
  name: string,
  country: CountryCode,
  region: string,
  hotels: number,
  reach: number,
  peak: number,
  level: number,
];

/**
 * Durham's row reads as 23 hotels within 13 miles, dearest in May because months count from 0, at
 * 85% of the country's usual level.
 */
const rows: readonly Row[] = [
  ['Orlando', 'US', 'FL', 204, 13, 2, 100],
  ['London', 'GB', '', 204, 13, 6, 140],
  ['Manhattan', 'US', 'NY', 64, 9, 11, 210],
  ['Los Angeles', 'US', 'CA', 44, 13, 6, 150],
  ['Chicago', 'US', 'IL', 36, 11, 6, 130],
  ['Las Vegas', 'US', 'NV', 34, 7, 3, 105],
  ['Miami', 'US', 'FL', 32, 9, 1, 150],
  ['San Francisco', 'US', 'CA', 26, 7, 8, 175],
  ['San Diego', 'US', 'CA', 24, 10, 6, 140],
  ['Seattle', 'US', 'WA', 20, 9, 6, 140],
  ['Boston', 'US', 'MA', 22, 9, 8, 170],
  ['Washington, D.C.', 'US', 'DC', 24, 8, 3, 145],
  ['Philadelphia', 'US', 'PA', 18, 9, 6, 115],
  ['Atlanta', 'US', 'GA', 24, 11, 5, 105],
  ['Dallas', 'US', 'TX', 26, 12, 9, 100],
  ['Houston', 'US', 'TX', 24, 13, 2, 95],
  ['Austin', 'US', 'TX', 16, 9, 2, 120],
  ['Denver', 'US', 'CO', 18, 10, 6, 115],
  ['Phoenix', 'US', 'AZ', 20, 12, 2, 105],
  ['Nashville', 'US', 'TN', 16, 9, 5, 125],
  ['New Orleans', 'US', 'LA', 14, 5, 1, 115],
  ['Durham', 'US', 'NC', 23, 13, 4, 85],
  ['Minneapolis', 'US', 'MN', 14, 9, 6, 95],
  ['Salt Lake City', 'US', 'UT', 12, 9, 1, 95],
  ['Savannah', 'US', 'GA', 10, 6, 3, 110],
  ['Honolulu', 'US', 'HI', 12, 5, 11, 190],
  ['Toronto', 'CA', 'ON', 26, 11, 6, 130],
  ['Vancouver', 'CA', 'BC', 16, 8, 6, 140],
  ['Montréal', 'CA', 'QC', 16, 8, 6, 115],
  ['Calgary', 'CA', 'AB', 10, 8, 6, 90],
  ['Mexico City', 'MX', '', 16, 8, 10, 115],
  ['Cancún', 'MX', '', 12, 5, 1, 160],
  ['Manchester', 'GB', '', 14, 8, 6, 90],
  ['Edinburgh', 'GB', '', 14, 5, 7, 120],
  ['Birmingham', 'GB', '', 12, 8, 5, 80],
  ['Dublin', 'IE', '', 12, 6, 6, 125],
  ['Berlin', 'DE', '', 24, 8, 5, 100],
  ['Munich', 'DE', '', 18, 7, 8, 135],
  ['Hamburg', 'DE', '', 16, 7, 6, 110],
  ['Köln', 'DE', '', 12, 6, 5, 100],
  ['Frankfurt am Main', 'DE', '', 14, 7, 8, 110],
  ['Vienna', 'AT', '', 14, 6, 11, 120],
  ['Salzburg', 'AT', '', 6, 4, 7, 125],
  ['Zürich', 'CH', '', 10, 6, 5, 115],
  ['Genève', 'CH', '', 8, 4, 5, 115],
  ['Paris', 'FR', '', 34, 8, 5, 150],
  ['Nice', 'FR', '', 10, 4, 6, 120],
  ['Lyon', 'FR', '', 10, 6, 5, 95],
  ['Amsterdam', 'NL', '', 16, 6, 4, 140],
  ['Madrid', 'ES', '', 16, 7, 4, 110],
  ['Barcelona', 'ES', '', 18, 6, 6, 135],
  ['Sevilla', 'ES', '', 8, 4, 3, 95],
  ['Lisbon', 'PT', '', 12, 5, 6, 125],
  ['Rome', 'IT', '', 18, 6, 4, 130],
  ['Milan', 'IT', '', 14, 6, 3, 135],
  ['Florence', 'IT', '', 10, 3, 5, 130],
  ['Athens', 'GR', '', 10, 5, 7, 115],
  ['Istanbul', 'TR', '', 16, 8, 6, 130],
  ['Antalya', 'TR', '', 10, 6, 7, 120],
  ['Dubai', 'AE', '', 18, 9, 0, 120],
  ['Abu Dhabi', 'AE', '', 10, 7, 0, 105],
  ['São Paulo', 'BR', '', 12, 8, 9, 105],
  ['Rio de Janeiro', 'BR', '', 12, 7, 1, 130],
  ['Sydney', 'AU', '', 16, 8, 0, 140],
  ['Melbourne', 'AU', '', 14, 8, 0, 120],
  ['Tokyo', 'JP', '', 20, 9, 3, 130],
  ['Kyoto', 'JP', '', 10, 4, 3, 125],
];

/**
 * `map` keeps the order of the rows. `||` turns the empty region into undefined, which `??` would
 * not.
 */
export const cities: readonly City[] = rows.map(([name, country, region, hotels, reach, peak, level]) => ({
  name,
  country,
  region: region || undefined,
  hotels,
  reach,
  peak,
  level,
}));
