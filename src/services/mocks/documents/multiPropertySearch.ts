/*
 * Builds a sample search result with 23 hotels from two compact tables, one for place and address,
 * one for tier, times and amenities. The tables are joined by hotel code while the module loads,
 * and the result keeps the order of the places. All hotels land in the list of other brands, while
 * the searched brand has an empty list. Totals and amenity counts are written by hand, so a hotel
 * added or removed means changing them too.
 */
import type { MultiPropertySearchItem, MultiPropertySearchResult } from '@/services/search/types';

/**
 * The keys also serve as the type of the brand column, so a place with an unknown brand does not
 * compile. The names go into hotel names and, as slugs, into page paths.
 */
export const brandNames = {
  BL: 'Belcora',
  BP: 'Brookpace',
  CV: 'Calvenly',
  MV: 'Minvelo',
  OV: 'Orvo 9',
  SK: 'Skerrow',
  TV: 'Tavrel Inn',
  VR: 'Vernosa',
};

/**
 * Everything is text, including distance and coordinates; as numbers, codes such as 00689 would
 * lose their leading zeros. Columns count by position, and the compiler does not notice when two
 * text columns such as city and quarter are swapped.
 */
type Place = [
  code: string,
  brand: keyof typeof brandNames,
  distance: string,
  city: string,
  quarter: string,
  street: string,
  postalCode: string,
  latitude: string,
  longitude: string,
];

/** Nearest first. */
const places: Place[] = [
  ['12674', 'OV', '2.4', 'Durham', 'West', '3710 Linden Road', '27705', '36.004581', '-78.941820'],
  ['11316', 'TV', '3.1', 'Durham', 'South Square', '20 Orchard Way', '27707', '35.953298', '-78.919213'],
  ['53030', 'VR', '4.6', 'Durham', 'Research Park', '415 Meridian Drive', '27713', '35.932787', '-78.871988'],
  ['53031', 'VR', '6.1', 'Durham', 'Chapel Road', '5208 Chapel Road', '27707', '35.922948', '-78.962985'],
  ['09822', 'SK', '8.6', 'Durham', 'Airport Area', '4620 Slate Creek Road', '27703', '35.887952', '-78.823534'],
  ['59040', 'BP', '9.6', 'Morrisville', 'North', '101 Alder Court', '27560', '35.862363', '-78.851922'],
  ['28373', 'MV', '10.3', 'Morrisville', 'Airport', '2200 Hangar Lane', '27560', '35.860954', '-78.821451'],
  ['53033', 'VR', '10.4', 'Morrisville', 'Airport West', '1005 Runway Drive', '27560', '35.853774', '-78.838702'],
  ['06494', 'TV', '10.5', 'Morrisville', 'Park Center', '300 Foundry Street', '27560', '35.846898', '-78.859976'],
  ['28257', 'MV', '12.3', 'Hillsborough', 'Old Town', '118 Ferry Lane', '27278', '36.074629', '-79.097767'],
  ['20534', 'TV', '14.2', 'Raleigh', 'Northwest', '8210 Quarry Road', '27617', '35.842953', '-78.730245'],
  ['58697', 'CV', '14.3', 'Creedmoor', 'Lakeside', '2055 Lake Road', '27522', '36.117961', '-78.693942'],
  ['21116', 'SK', '16.7', 'Raleigh', 'North Hills', '3901 Juniper Street', '27609', '35.867507', '-78.646883'],
  ['53034', 'VR', '16.8', 'Raleigh', 'Arena', '1500 Fairground Road', '27606', '35.801588', '-78.719469'],
  ['00689', 'BL', '17.3', 'Raleigh', 'Midtown', '4100 Glen Avenue', '27609', '35.831396', '-78.666787'],
  ['53028', 'VR', '19.1', 'Cary', 'Crossroads', '210 Crossing Way', '27518', '35.738025', '-78.776269'],
  ['15365', 'TV', '19.5', 'Raleigh', 'Northeast', '2641 Harvest Road', '27616', '35.854666', '-78.598728'],
  ['14141', 'OV', '20.9', 'Raleigh', 'East', '3520 Mill Brook Road', '27604', '35.817944', '-78.598277'],
  ['07927', 'VR', '21.0', 'Raleigh', 'Southwest', '1800 Walnut Road', '27606', '35.743701', '-78.690282'],
  ['15103', 'OV', '22.1', 'Raleigh', 'Downtown South', '1316 Depot Street', '27603', '35.765466', '-78.625800'],
  ['28814', 'MV', '22.8', 'Raleigh', 'New Hope', '5300 Garnet Road', '27616', '35.811098', '-78.562597'],
  ['04856', 'TV', '23.4', 'Raleigh', 'South', '2910 Tryon Lane', '27603', '35.736025', '-78.631296'],
  ['10921', 'SK', '23.5', 'Garner', 'White Oak', '1545 Timber Road', '27529', '35.732186', '-78.635121'],
];

/**
 * Both the key and the value reach the result: tier 102 gives tierNum '102' and tierPoints
 * '15000'.
 */
const tierPoints = { 101: '7500', 102: '15000', 103: '30000' };

/**
 * Amenities and badges are lists separated by single spaces, since they are split at each space.
 * Badges may be left out, which gives an empty filterAmenities list.
 */
type Offer = [
  code: string,
  tier: keyof typeof tierPoints,
  checkIn: string,
  checkOut: string,
  amenities: string,
  badges?: string,
];

/**
 * Rows are found by code, so their order has no effect on the result. Each code in the places
 * needs a row here; if a code stood here twice, the first row would win.
 */
const offers: Offer[] = [
  ['12674', 101, '1330', '1100', 'FRNDSK HSINET LIBKFT PETS b_tprk'],
  ['11316', 102, '1500', '1100', 'LIBKFT PETS'],
  ['53030', 102, '1500', '1100', 'BRKFST FRNDSK GYM HSINET LNDRMT NONSMK PETS POOL b_meet b_tprk'],
  ['53031', 102, '1500', '1100', 'BRKFST FRNDSK GYM HSINET LNDRMT NONSMK PETS POOL b_meet b_tprk'],
  ['09822', 102, '1500', '1200', 'BRKFST BSCNT GYM HSINET LNDRMT NONSMK SHUTL b_meet b_tprk', 'BESTOF ZDGREN'],
  ['59040', 103, '1500', '1200', 'BNPLEX BSCNT FRNDSK FULKIT GYM HSINET ISLNRY PETS'],
  ['28373', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK HSINET LNDRMT NONSMK SHUTL b_tprk'],
  ['53033', 102, '1500', '1100', 'BRKFST FRNDSK GYM HSINET LNDRMT NONSMK PETS POOL SHUTL b_meet'],
  ['06494', 102, '1600', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET NONSMK SHUTL b_meet b_tprk', 'ZDGREN'],
  ['28257', 102, '1500', '1100', 'BRKFST FRNDSK HSINET LNDRMT b_tprk'],
  ['20534', 102, '1500', '1100', 'BNPLEX BSCNT FRNDSK GYM HSINET LIBKFT LNDRMT PETS PUTRNS b_tprk'],
  ['58697', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET LNDRMT NONSMK b_meet b_tprk'],
  ['21116', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET LNDRMT NONSMK b_meet b_tprk'],
  ['53034', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET LNDRMT NONSMK PETS POOL b_meet'],
  ['00689', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK HSINET LNDRMT NONSMK PETS POOL PUTRNS b_meet b_tprk', 'BESTOF'],
  ['53028', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET LNDRMT NONSMK PETS POOL b_meet b_tprk'],
  ['15365', 102, '1500', '1100', 'BNPLEX BRKFST BSCNT FRNDSK GYM HSINET LNDRMT PETS POOL b_tprk'],
  ['14141', 102, '1500', '1100', 'FRNDSK HSINET LIBKFT LNDRMT PETS b_tprk'],
  ['07927', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET LNDRMT NONSMK PETS POOL b_meet b_tprk', 'BESTOF'],
  ['15103', 102, '1500', '1100', 'FRNDSK HSINET LIBKFT PETS'],
  ['28814', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK HSINET NONSMK b_tprk'],
  ['04856', 102, '1500', '1100', 'FRNDSK HSINET LIBKFT POOL PUTRNS b_tprk'],
  ['10921', 102, '1500', '1100', 'BRKFST BSCNT FRNDSK GYM HSINET LNDRMT NONSMK POOL b_meet b_tprk', 'BESTOF ZDGREN'],
];

/**
 * Replaces every space, not just the first: 'Orvo 9' becomes 'orvo-9'. Other punctuation stays as
 * it is, so names need to be free of characters that do not belong in a path.
 */
const makeSlug = (text: string): string => text.toLowerCase().replaceAll(' ', '-');

/**
 * Joins a place with its offer and fills the remaining fields with constants. The index only
 * shapes the phone and fax numbers, so moving a place changes these for the hotels that shift.
 * State and country are fixed, which means that each place has to lie in North Carolina.
 */
function makeHotel(place: Place, index: number): MultiPropertySearchItem {
  const [hotelCode, brand, distance, city, quarter, address1, postalCode, latitude, longitude] = place;
  // A place without an offer would make this destructuring throw, and since the list is built at
  // load time, importing the module would fail.
  const [, tier, checkInTime, checkOutTime, amenities, badges] = offers.find(([code]) => code === hotelCode)!;
  const brandName = brandNames[brand];
  // Brand BP stands without the suffix: 'Brookpace Morrisville North', but 'Orvo 9 by Zandoro
  // Durham West'.
  const hotelName = `${brandName}${brand === 'BP' ? '' : ' by Zandoro'} ${city} ${quarter}`;
  // The page path has no leading slash, as the property list puts host and slash before it; the
  // first hotel gets 'orvo-9/durham-north-carolina/orvo-9-by-zandoro-durham-west/overview'. Phones
  // start with 1- at every third index, faxes at every second: index 0 gives 1-919-555-0110 and
  // 1-919-555-0150, index 1 gives 919-555-0111 and 919 555 0151. Adding 10 and 50 keeps two digits
  // at the end, for faxes up to index 49.
  return {
    hotelCode,
    hotelId: hotelCode,
    brand,
    location: null,
    hotelName,
    latitude,
    longitude,
    checkInTime,
    checkOutTime,
    rating: null,
    ratingUrl: null,
    uniqueUrl: `${makeSlug(brandName)}/${makeSlug(city)}-north-carolina/${makeSlug(hotelName)}/overview`,
    propUrl: null,
    guestConnectUrl: null,
    domainUrl: null,
    brandTier: '',
    hotelImage: null,
    hotelPolicy: null,
    hotelFees: null,
    amenityCompare: null,
    amenityBrand: null,
    amenities: amenities.split(' '),
    filterAmenities: badges?.split(' ') ?? [],
    propertyAttributes: ['Direct Bill'],
    reviewNum: null,
    tierPoints: tierPoints[tier],
    tierNum: String(tier),
    address1,
    address2: '',
    address3: null,
    city,
    state: 'North Carolina',
    stateCode: 'NC',
    postalCode,
    country: 'United States',
    countryCode: 'US',
    // Hotels write their numbers as they like.
    phone1: index % 3 ? `919-555-01${index + 10}` : `1-919-555-01${index + 10}`,
    fax: index % 2 ? `919 555 01${index + 50}` : `1-919-555-01${index + 50}`,
    email: `stay${hotelCode}@hotels.example`,
    freeStay: false,
    rooms: null,
    ratePlans: null,
    distance,
    pacRate: null,
  };
}

/**
 * These must agree with the offers: LIBKFT stands in six rows, PETS in 14, and BESTOF and ZDGREN
 * are counted from the badges column. DIRBIL is in no row; its 23 equals the number of hotels, all
 * of which carry the 'Direct Bill' attribute. The space at the end of the first string keeps
 * POOL:10 and BESTOF:4 apart when the text is split.
 */
const amenityCounts =
  'b_tprk:18 DIRBIL:23 FRNDSK:21 HSINET:22 LIBKFT:6 PETS:14 b_meet:12 BRKFST:16 GYM:14 LNDRMT:16 NONSMK:14 POOL:10 ' +
  'BESTOF:4 BSCNT:14 SHUTL:4 ZDGREN:3 BNPLEX:3 FULKIT:1 ISLNRY:1 PUTRNS:3';

/** Hotels around Durham, none of them of the searched brand. */
export const multiPropertySearchDocument: MultiPropertySearchResult = {
  status: 'OK',
  radius: '25',
  distanceUnit: 'mile',
  latitude: '35.9955684',
  longitude: '-78.9002077',
  inLanguageCity: null,
  inLanguageState: null,
  inLanguageCountry: null,
  searchURL: null,
  availability: {
    hostBrand: { availabilityCount: 0, totalPropertyCount: 23, amenitylist: null, availability: [] },
    altSell: {
      availabilityCount: 23,
      totalPropertyCount: 23,
      amenitylist: null,
      availability: places.map(makeHotel),
    },
    amenities: {
      availabilityCount: 0,
      totalPropertyCount: 0,
      amenitylist: amenityCounts.split(' '),
      availability: null,
    },
  },
};
