/*
 * Holds fixed tables of what a mock hotel can offer or be praised for, in English and, for most
 * entries, in German. Nothing here decides which hotel gets what: the tables only give codes,
 * texts and probabilities. An amenity's probability depends on the hotel's brand class, which ties
 * the table to the classes in brands.ts, while a badge has one probability for hotels of every
 * class. The tables have no state and need no order of calls. Codes are what other code can hold
 * on to, so a text may be reworded freely but a code may not.
 */
import type { BrandClass } from './brands';

/** What a hotel offers: the code that searches filter by, the words that guests read and how important it is. */
export type Amenity = {
  /**
   * Plain `string`, so the compiler doesn't catch a mistyped code. Each code occurs once in the
   * table and should stay unique, or a lookup by code becomes ambiguous. Upper and lower case both
   * occur, as in 'POOL' and 'b_meet', so changing the case of a code before comparing it would
   * lose some entries.
   */
  code: string;
  /**
   * The wording for the choice among many hotels, which can differ from the wording for one hotel:
   * the filter says 'Pools' where the hotel's list says 'Pool - Outdoor'. Both are needed even
   * where they are equal.
   */
  filterName: string;
  /** The name in a hotel's own list; smaller ranks stand first. */
  name: string;
  /**
   * Only the order of the ranks counts, not their distance, and they may be negative: breakfast at
   * -22 comes before WiFi at -18. No two entries share a rank, so sorting gives one definite
   * order. Gaps such as the one between 28 and 43 leave room for a new entry without renumbering
   * the others.
   */
  rank: number;
  /**
   * Required, with both texts, so that an amenity without a translation doesn't compile. The pair
   * mirrors the two English names and can differ in the same way: 'Pools' for the filter,
   * 'Außenpool' for the hotel.
   */
  german: { filterName: string; name: string };
  /** The icon that the app draws beside the name. */
  icon: string;
  /** How likely a hotel of each class has it; 1 means always. */
  share: { [Kind in BrandClass]?: number };
};

/**
 * Gives every class the same chance, for things that don't depend on the kind of hotel:
 * `everywhere(0.4)` yields 0.4 for all seven classes. The keys of `share` are optional, so a class
 * added to BrandClass but not here causes no compile error; its hotels would simply have no chance
 * set.
 */
const everywhere = (share: number): Amenity['share'] => ({
  economy: share,
  midscale: share,
  upscale: share,
  luxury: share,
  extended: share,
  resort: share,
  casino: share,
});

/**
 * Entries stand in ascending rank, which keeps the table readable in the order that guests see;
 * keep it so when adding one. A class that `share` leaves out gives undefined, not 0: breakfast
 * has 0.95 for midscale and nothing for luxury, so calculating with the missing value without a
 * fallback gives NaN. Each chance stands for itself, and those of one entry needn't add up to 1.
 * `readonly` guards the list at compile time only and doesn't cover the fields of its entries.
 */
export const amenities: readonly Amenity[] = [
  {
    code: 'BRKFST',
    german: { filterName: 'Kostenloses Frühstück', name: 'Kostenloses Frühstück' },
    filterName: 'Free Breakfast',
    name: 'Free Breakfast',
    rank: -22,
    icon: 'breakfast',
    share: { midscale: 0.95, economy: 0.35, extended: 0.7 },
  },
  {
    code: 'FREWFI',
    german: { filterName: 'Kostenloses WLAN', name: 'Kostenloses WLAN' },
    filterName: 'Free WiFi',
    name: 'Free WiFi',
    rank: -18,
    icon: 'wifi',
    share: everywhere(1),
  },
  {
    code: 'POOL',
    german: { filterName: 'Pools', name: 'Außenpool' },
    filterName: 'Pools',
    name: 'Pool - Outdoor',
    rank: -16,
    icon: 'pool',
    share: { economy: 0.25, midscale: 0.6, upscale: 0.6, luxury: 0.85, extended: 0.4, resort: 1, casino: 1 },
  },
  {
    code: 'FREPRK',
    german: { filterName: 'Kostenlose Parkplätze', name: 'Kostenlose Parkplätze' },
    filterName: 'Free Parking',
    name: 'Free Parking',
    rank: -12,
    icon: 'parking',
    share: { economy: 0.9, midscale: 0.7, extended: 0.8 },
  },
  {
    code: 'PETS',
    german: { filterName: 'Haustiere erlaubt', name: 'Haustierfreundlich' },
    filterName: 'Pets Allowed',
    name: 'Pet Friendly',
    rank: -11,
    icon: 'pets',
    share: { economy: 0.7, midscale: 0.5, upscale: 0.35, luxury: 0.3, extended: 0.9, resort: 0.3 },
  },
  {
    code: 'GYM',
    german: { filterName: 'Fitnessraum', name: 'Fitnessraum' },
    filterName: 'Fitness Center',
    name: 'Fitness Center',
    rank: -10,
    icon: 'gym',
    share: { midscale: 0.7, upscale: 0.95, luxury: 1, extended: 0.7, resort: 1, casino: 1 },
  },
  {
    code: 'NONSMK',
    german: { filterName: 'Rauchfreies Hotel', name: '100 % rauchfreies Hotel' },
    filterName: '100% Smoke-Free Hotel',
    name: '100% Smoke-Free Hotel',
    rank: -8,
    icon: 'smokeFree',
    share: { economy: 0.4, midscale: 0.9, upscale: 1, luxury: 1, extended: 0.9, resort: 0.9 },
  },
  {
    code: 'FULKIT',
    german: { filterName: 'Voll ausgestattete Küche', name: 'Voll ausgestattete Küche' },
    filterName: 'Full Kitchen',
    name: 'Full Kitchen',
    rank: -6,
    icon: 'kitchen',
    share: { extended: 1, resort: 0.4 },
  },
  {
    code: 'LNDRMT',
    german: { filterName: 'Waschmaschinen für Gäste', name: 'Waschmaschinen für Gäste' },
    filterName: 'On-Site Guest Laundry',
    name: 'On-Site Guest Laundry',
    rank: -5,
    icon: 'laundry',
    share: { economy: 0.5, midscale: 0.7, extended: 1, resort: 0.5 },
  },
  {
    code: 'RSTRNT',
    german: { filterName: 'Restaurants', name: 'Restaurant' },
    filterName: 'Restaurants',
    name: 'Restaurant',
    rank: 2,
    icon: 'restaurant',
    share: { midscale: 0.15, upscale: 0.9, luxury: 1, resort: 1, casino: 1 },
  },
  {
    code: 'BAR',
    german: { filterName: 'Bar', name: 'Bar' },
    filterName: 'Bar',
    name: 'Bar',
    rank: 4,
    icon: 'bar',
    share: { upscale: 0.8, luxury: 1, resort: 0.9, casino: 1 },
  },
  {
    code: 'SPA',
    german: { filterName: 'Wellnessbereich', name: 'Wellnessbereich' },
    filterName: 'Spa',
    name: 'Spa',
    rank: 6,
    icon: 'spa',
    share: { luxury: 0.8, resort: 0.7, casino: 0.8 },
  },
  {
    code: 'CASINO',
    german: { filterName: 'Kasino', name: 'Kasino' },
    filterName: 'Casino',
    name: 'Casino',
    rank: 7,
    icon: 'casino',
    share: { casino: 1 },
  },
  {
    code: 'b_meet',
    german: { filterName: 'Tagungs- und Festräume', name: 'Tagungsräume' },
    filterName: 'Meeting Banquet Facilities',
    name: 'Meeting Rooms',
    rank: 12,
    icon: 'meetingRoom',
    share: { midscale: 0.35, upscale: 0.9, luxury: 1, resort: 0.8, casino: 1 },
  },
  {
    code: 'BSCNT',
    german: { filterName: 'Businesscenter', name: 'Businesscenter' },
    filterName: 'Business Center',
    name: 'Business Center',
    rank: 16,
    icon: 'businessCenter',
    share: { midscale: 0.6, upscale: 0.9, luxury: 0.9, extended: 0.5 },
  },
  {
    code: 'SHUTL',
    german: { filterName: 'Flughafentransfer', name: 'Flughafentransfer' },
    filterName: 'Airport Shuttle',
    name: 'Airport Shuttle',
    rank: 20,
    icon: 'shuttle',
    share: { midscale: 0.2, upscale: 0.25, resort: 0.3 },
  },
  {
    code: 'EVCHRG',
    german: { filterName: 'Ladestation für E-Autos', name: 'Ladestation für E-Autos' },
    filterName: 'EV Charging',
    name: 'Electric Car Charging Station',
    rank: 24,
    icon: 'charging',
    share: { midscale: 0.2, upscale: 0.45, luxury: 0.7, extended: 0.2, resort: 0.5, casino: 0.8 },
  },
  {
    code: 'DGRMKY',
    german: { filterName: 'Digitaler Zimmerschlüssel', name: 'Digitaler Zimmerschlüssel' },
    filterName: 'Digital Room Key',
    name: 'Digital Room Key',
    rank: 28,
    icon: 'key',
    share: { midscale: 0.4, upscale: 0.7, luxury: 0.6, extended: 0.3 },
  },
  {
    code: 'b_tprk',
    german: { filterName: 'Lkw- und Busparkplätze', name: 'Lkw- und Busparkplätze' },
    filterName: 'Truck Bus Parking',
    name: 'Bus/Truck Parking',
    rank: 43,
    icon: 'truckParking',
    share: { economy: 0.7, midscale: 0.2 },
  },
  {
    code: 'FRNDSK',
    german: { filterName: 'Rezeption rund um die Uhr', name: 'Rezeption rund um die Uhr' },
    filterName: '24-Hour Front Desk',
    name: '24-Hour Front Desk',
    rank: 45,
    icon: 'frontDesk',
    share: everywhere(0.9),
  },
  {
    code: 'PUTRNS',
    german: { filterName: 'Nahe an Bus und Bahn', name: 'Nahe an Bus und Bahn' },
    filterName: 'Near Public Transportation',
    name: 'Near Public Transportation',
    rank: 47,
    icon: 'transport',
    share: everywhere(0.4),
  },
];

/** Programmes and awards, shown as badges. The list of all badges has another code for one of them. */
export const badges = [
  {
    code: 'ZDGREN',
    listedAs: 'ZDGREEN',
    title: 'Zandoro Green',
    type: 'image-badge',
    description: 'This hotel saves water and energy and keeps waste low, checked every year.',
    share: 0.25,
  },
  {
    code: 'GATHRA',
    listedAs: 'GATHRA',
    title: 'Gathra Meetings',
    type: 'image-badge',
    description: 'Meeting planners earn points here for every qualified event.',
    share: 0.18,
  },
  {
    code: 'BESTOF',
    listedAs: 'BESTOF',
    title: 'Guest Favorite',
    type: 'headline-badge',
    description: 'Among the best rated hotels of its brand.',
    share: 0,
  },
] as const;

/** Prizes of travellers' magazines, which hang in some lobbies. */
export const awards = [
  { code: 'QUIET', title: 'Quiet Nights Award', german: 'Preis für ruhige Nächte', colour: '#3d3a5c' },
  { code: 'MORNING', title: 'Best Breakfast in Town', german: 'Bestes Frühstück der Stadt', colour: '#b5502d' },
  { code: 'FAMILY', title: 'Families’ First Choice', german: 'Erste Wahl der Familien', colour: '#22577a' },
  { code: 'DESIGN', title: 'House of the Year', german: 'Haus des Jahres', colour: '#7a5c1e' },
] as const;

/**
 * Follows from the table, so a new badge extends the union without a second edit. It works because
 * `as const` keeps each code as a literal; without that the type would be just `string`. It is
 * taken from `code`, not `listedAs`, so 'ZDGREN' belongs to it and 'ZDGREEN' doesn't.
 */
export type BadgeCode = (typeof badges)[number]['code'];

/**
 * Each entry is a code, the English text and the German text, told apart by position alone:
 * swapping the two texts would still be a valid tuple of strings. The codes look like numbers but
 * are strings, so comparing one with the number 139 by `===` fails. They don't stand in numeric
 * order, and unlike amenities these features carry no chance, rank or icon.
 */
export const accessibleFeatures = [
  ['139', 'Accessible Front Desk', 'Barrierefreie Rezeption'],
  ['129', 'Accessible Public Entrance', 'Barrierefreier Eingang'],
  ['131', 'Accessible Route to Accessible Guestrooms', 'Barrierefreier Weg zu barrierefreien Zimmern'],
  ['50', 'Accessible Route to Accessible Parking', 'Barrierefreier Weg zu barrierefreien Parkplätzen'],
  ['145', 'Accessible Car Self-Park', 'Barrierefreie Parkplätze'],
  ['29', 'Service Animals Welcome', 'Assistenztiere willkommen'],
  ['71', 'Staff Trained in Service to Guests with Disabilities', 'Für Gäste mit Behinderung geschultes Personal'],
  ['74', 'TVs with Closed Captioning', 'Fernseher mit Untertiteln'],
] as const;
