/*
 * Canned choices for the hotel search: amenities, distances, brands and tiers of points. Each
 * group ends as a list of names to show and values to filter by. The first three are written as
 * name-to-value records and go through toOptions, while the tiers are worked out from pairs of
 * numbers.
 */
import type { SearchFiltersContent } from '@/content/types';

/**
 * Keeps the order in which the names are written, so distances come as 25, 50, 10 and 5 miles.
 * That holds because no name is a bare whole number; such keys would be moved to the front. A name
 * can stand only once in a record, though two names may share a value.
 */
export const toOptions = (values: Readonly<Record<string, string>>) =>
  Object.entries(values).map(([name, value]) => ({ name, value }));

/** In each tier: the points of a free night, and the fewest of one that is paid in cash for the rest. */
const tiers = [
  [5000, 750],
  [15_000, 1500],
  [30_000, 3000],
  [45_000, 3000],
] as const;
/**
 * The locale is fixed, so 15000 reads '15,000' whatever the device's language.
 */
const write = (points: number) => points.toLocaleString('en-US');

/**
 * In a tier the value is the free night's points without a separator. The first pair gives the
 * value '5000' and the name 'Free Night: 5,000 points / Discounted Night: From 750 points + cash'.
 * The lower figure could not serve as the value, as the last two tiers share 3000.
 */
export const mockFilterData: SearchFiltersContent = {
  amenities: toOptions({
    'Free WiFi': 'FREWFI',
    'Meeting Banquet Facilities': 'b_meet',
    'EV Charging': 'EVCHRG',
    'TV Streaming': 'TVSTRM',
    'Free Bus & Truck Parking': 'BTPRKG',
    'Dogs Welcome': 'DOGWLC',
    'Pets Allowed': 'PETS',
    '100% Smoke-Free Hotel': 'NONSMK',
    '24-Hour Front Desk': 'FRNDSK',
    'Free Coffee & Breakfast Item': 'LIBKFT',
    'Near Public Transportation': 'PUTRNS',
    Dishwasher: 'DSHWSH',
    Restaurants: 'RSTRNT',
    'All Inclusive': 'ALLINC',
    'Free Breakfast': 'BRKFST',
    Pools: 'POOL',
    WiFi: 'HSINET',
    'Digital Room Key': 'DGRMKY',
    'Truck Bus Parking': 'b_tprk',
    'Business Center': 'BSCNT',
    'Airport Shuttle': 'SHUTL',
    'Full Kitchen': 'FULKIT',
    'On-Site Guest Laundry': 'LNDRMT',
    'Fitness Center': 'GYM',
  }),
  'distance-options': toOptions({ '25 miles': '25', '50 miles': '50', '10 miles': '10', '5 miles': '5' }),
  'hotel-brands': toOptions({
    'Tavrel Inn by Zandoro': 'TV',
    'Orvo 9 by Zandoro': 'OV',
    'Skerrow by Zandoro': 'SK',
    'Vernosa by Zandoro': 'VR',
    'Minvelo by Zandoro': 'MV',
    'Calvenly by Zandoro': 'CV',
    'Belcora by Zandoro': 'BL',
    'Roamstead by Zandoro': 'RS',
    'Corbel House by Zandoro': 'CB',
    'Brookpace Extended Stay by Zandoro': 'BP',
    'KORV by Zandoro': 'KV',
    'Tressal Suites by Zandoro': 'TS',
    'Zandoro Garden': 'ZG',
    Zandoro: 'ZH',
    'Zandoro Grand': 'ZC',
    'Glimmet by Zandoro': 'GM',
    'Relumbra by Zandoro': 'RL',
    'Dravina Hotels and Resorts by Zandoro': 'DV',
    'Mardrel Collection by Zandoro': 'MD',
    'IVRA Suites Extended Stay by Zandoro': 'IV',
    'Vantry Inn': 'VN',
    'Heartvale Inn by Zandoro': 'HV',
    upvale: 'UV',
    'Zandoro Totavra': 'ZT',
    'Ledgermoor Collection': 'LM',
    'Surplo Holidays': 'SP',
    'Zandoro Vacation Ownership': 'ZV',
  }),
  'points-tiers': tiers.map(([free, discounted]) => ({
    value: String(free),
    name: `Free Night: ${write(free)} points / Discounted Night: From ${write(discounted)} points + cash`,
  })),
};
