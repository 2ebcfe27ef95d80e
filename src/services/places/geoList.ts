/**
 * Offers a fixed list of countries and looks up one country's states by its trimmed, lower-cased
 * code, with an empty list for a country that has no table. The lists are built once, when the
 * module loads, and handed out uncopied, so callers must not change them.
 */
export interface GeoEntry {
  code: string;
  name: string;
}

const countries: GeoEntry[] = [
  { code: 'ca', name: 'Canada' },
  { code: 'mx', name: 'Mexico' },
  { code: 'us', name: 'United States of America' },
];

/**
 * Cuts each row by position: "BC British Columbia" gives "BC" from the first two characters and
 * the name from index 3 on, so a code must have exactly two letters.
 */
const toEntries = (table: string): GeoEntry[] =>
  table.split('|').map((row) => ({ code: row.slice(0, 2), name: row.slice(3) }));

/**
 * These keys must be lower case to match the look-up; the codes inside the tables keep the case
 * they are written in.
 */
const states: Record<string, GeoEntry[]> = {
  ca: toEntries(
    'AB Alberta|BC British Columbia|MB Manitoba|NB New Brunswick|NL Newfoundland and Labrador|NS Nova Scotia|' +
      'NT Northwest Territories|NU Nunavut|ON Ontario|PE Prince Edward Island|QC Quebec|SK Saskatchewan|YT Yukon',
  ),
  us: toEntries(
    'al Alabama|ak Alaska|az Arizona|ar Arkansas|ca California|co Colorado|ct Connecticut|de Delaware|fl Florida|' +
      'ga Georgia|hi Hawaii|id Idaho|il Illinois|in Indiana|ia Iowa|ks Kansas|ky Kentucky|la Louisiana|me Maine|' +
      'md Maryland|ma Massachusetts|mi Michigan|mn Minnesota|ms Mississippi|mo Missouri|mt Montana|ne Nebraska|' +
      'nv Nevada|nh New Hampshire|nj New Jersey|nm New Mexico|ny New York|nc North Carolina|nd North Dakota|' +
      'oh Ohio|ok Oklahoma|or Oregon|pa Pennsylvania|ri Rhode Island|sc South Carolina|sd South Dakota|' +
      'tn Tennessee|tx Texas|ut Utah|vt Vermont|va Virginia|wa Washington|wv West Virginia|wi Wisconsin|' +
      'wy Wyoming|dc District of Columbia',
  ),
};

/** The countries with most members, and one country's states or provinces. Offered, not called yet. */
export const getGeoList = (countryCode = 'us'): { countries: GeoEntry[]; states: GeoEntry[] } => ({
  countries,
  states: states[countryCode.trim().toLowerCase()] ?? [],
});
