/*
 * Expands compact tables of hotels and stays into the answer of the reservations service. Hotels
 * become a map keyed by brand and code, and stays become reservations that refer to them by the
 * same two values. The stays are then listed three times: together, reserved and cancelled. This
 * happens once, when the module loads, so the tables must be defined above the lines that map
 * them.
 */
import { ENVIRONMENT_CONFIG } from '@/services/environments/environmentConfig';

/**
 * The keys are the brands that a hotel may have; another one in the table below doesn't compile.
 */
const brandNames = {
  CV: 'Calvenly',
  KV: 'KORV',
  OV: 'Orvo 9',
  RS: 'Roamstead',
  SK: 'Skerrow',
  TV: 'Tavrel Inn',
  VR: 'Vernosa',
};

/**
 * Times are hours and minutes; the seconds are added later. Coordinates stay strings, so that
 * trailing zeros survive.
 */
type Hotel = [
  code: string,
  brand: keyof typeof brandNames,
  city: string,
  state: string,
  postalCode: string,
  latitude: string,
  longitude: string,
  checkIn: string,
  checkOut: string,
  updated: string,
];

/**
 * The state '**' marks a hotel outside the United States and decides its country, currency, phone
 * prefix, folder and time zone.
 */
const hotels: Hotel[] = [
  ['17679', 'CV', 'Kissimmee', 'FL', '34746', '28.330871', '-81.493024', '15:00', '11:00', '2016-06-08 19:21:46'],
  ['17863', 'CV', 'Miami', 'FL', '33166', '25.808312', '-80.311846', '15:00', '12:00', '2016-06-08 19:23:04'],
  ['25696', 'CV', 'Orlando', 'FL', '32819', '28.451209', '-81.472133', '15:00', '11:00', '2016-06-08 19:25:18'],
  ['30451', 'SK', 'New York', 'NY', '10018', '40.753418', '-73.992360', '15:00', '11:00', '2016-06-08 18:17:28'],
  ['45264', 'KV', 'New York City', 'NY', '10036', '40.758255', '-73.986102', '15:00', '12:00', '2016-06-08 19:37:34'],
  ['46971', 'OV', 'Caxias do Sul', '**', '95020', '-29.167904', '-51.179211', '12:00', '12:00', '2016-06-08 19:11:24'],
  ['53041', 'VR', 'Orlando', 'FL', '32817', '28.588528', '-81.207217', '15:00', '12:00', '2018-07-13 19:57:04'],
  ['09745', 'RS', 'Orlando', 'FL', '32801', '28.541033', '-81.379470', '15:30', '12:30', '2016-06-08 18:45:36'],
  ['01729', 'TV', 'Monterey', 'CA', '93940', '36.594127', '-121.867349', '15:00', '11:00', '2016-06-08 19:07:26'],
];

/**
 * Applies to each state without an entry in the table below, so a hotel in another zone needs one
 * there.
 */
const easternTime = ['-05:00', 'America/New_York'];
const otherTimes: Record<string, string[]> = {
  CA: ['-08:00', 'America/Los_Angeles'],
  '**': ['-03:00', 'America/Sao_Paulo'],
};

function describeHotel([code, brand, city, state, postalCode, latitude, longitude, checkIn, checkOut, updated]: Hotel) {
  const isAbroad = state === '**';
  const country = isAbroad ? 'BR' : 'US';
  // The hotel in Caxias do Sul gets 'ov/br/others/caxias-do-sul/46971'. Lowering the case comes
  // last, so it covers the brand, country and city alike.
  const folder = [brand, country, isAbroad ? 'others' : state, city.replaceAll(' ', '-'), code].join('/').toLowerCase();
  // One brand names its exterior picture differently.
  const picture = `${code}_${brand === 'KV' ? 'exterior_day_2' : 'exterior_view_1'}.jpg?downsize=1280px:*`;
  const [gmtOffset, timezone] = otherTimes[state] ?? easternTime;
  return {
    status: 'Bookable',
    phone: `${isAbroad ? '+55' : '+1'}-444-555-0150`,
    imgurl: `${ENVIRONMENT_CONFIG.rqa.endpoint}/content/dam/property-images/en-us/${folder}/${picture}`,
    brandId: brand,
    propertyCode: code,
    ordId: 'NA',
    propertyName: `${brandNames[brand]} by Zandoro ${city}`,
    propertyAddress: '100 Sample Street',
    propertyCity: city,
    propertyState: state,
    propertyPostalCode: postalCode,
    propertyCountryCode: country,
    latitude,
    longitude,
    currency: { code: isAbroad ? 'BRL' : 'USD', decimalPosition: '' },
    checkInTime: `${checkIn}:00`,
    checkOutTime: `${checkOut}:00`,
    gmtOffset,
    timezone,
    tzDefaulted: false,
    statusCode: '1',
    updated,
    preArrivalFlag: 'false',
    preArrivalEmail: '',
    mobileCheckIn: '',
    pmsType: '',
  };
}

/**
 * Gives undefined for a code that isn't in the table, so a new stay needs its hotel there first.
 */
const findBrand = (code: string) => hotels.find(([hotel]) => hotel === code)?.[1];

const member = { firstName: 'Sample', lastName: 'Member' };

/** All in 2025. */
type Stay = [confirmation: string, itinerary: string, booked: string, checkIn: string, checkOut: string, hotel: string];

/**
 * The added date is month and day with a hyphen, like the check-in, because the year is put before
 * it. The booking date has a slash, because its year goes after it.
 */
type CancelledStay = [...Stay, cancellation: string, cancelled: string];

/**
 * The first stay was cancelled after its check-out date, so the cancellation date needn't precede
 * the stay.
 */
const cancelledStays: CancelledStay[] = [
  ['81564CY000225', '5136B2363917', '03/12', '03-19', '03-20', '17679', '81564CY000228X', '03-25'],
  ['87033CY000027', '5136B2363860', '03/12', '04-08', '04-09', '46971', '87033CY000028X', '03-12'],
  ['85272CY061785', '5136B2363910', '03/12', '05-14', '05-15', '30451', '85272CY061786X', '03-12'],
  ['80004CY030857', '5136B2456385', '07/21', '07-21', '07-22', '45264', '80004CY030858X', '07-21'],
];

/**
 * Revenue and tax cover the whole stay, the rate one night: 3 nights at 68.90 make 206.70. Nothing
 * computes this, so the values must be kept consistent by hand.
 */
type ReservedStay = [
  ...Stay,
  ratePlan: keyof typeof rates,
  roomType: string,
  nights: number,
  revenue: string,
  rate: string,
  tax: string,
];

/**
 * Keys are matched by case, so 'rrod' must stay in small letters here and in the stay that uses
 * it.
 */
const rates = { RACK: 'Best Available Rate', SZR1: 'Member Rate', SWK: 'Weekly Rate', rrod: 'Room Rate of the Day' };

const reservedStays: ReservedStay[] = [
  ['81630CY007272', '5136B2415194', '05/19', '05-19', '05-20', '25696', 'RACK', 'DD1', 1, '63', '63', '7.88'],
  ['81671CY000152', '5136B2415739', '05/20', '05-20', '05-21', '17863', 'SZR1', 'SND1', 1, '116.10', '116.10', '15.10'],
  ['81630CY007282', '5136B2415755', '05/20', '05-20', '05-21', '25696', 'RACK', 'DD1', 1, '63', '63', '7.88'],
  ['89287CY155096', '5136B2436663', '06/25', '06-25', '06-26', '53041', 'SWK', 'ENK1', 1, '68.90', '68.90', '24.64'],
  ['89287CY155095', '5136B2435956', '06/23', '06-27', '06-30', '53041', 'SWK', 'ND1', 3, '206.70', '68.90', '73.92'],
  ['84322CY139736', '5136B2437923', '07/02', '07-02', '07-03', '09745', 'RACK', 'GN3', 1, '120', '120', '25'],
  ['82279CY000181', '5136B2456381', '07/21', '07-21', '07-22', '01729', 'rrod', 'PD1', 1, '80', '80', '0'],
  ['84322CY139698', '5136B2437438', '07/01', '09-01', '09-05', '09745', 'RACK', 'NQQ1', 4, '480', '120', '100'],
  ['84322CY139731', '5136B2437865', '07/02', '09-01', '09-05', '09745', 'RACK', 'NQQ1', 4, '480', '120', '100'],
  ['84322CY142362', '5136B2472053', '08/21', '09-09', '09-10', '09745', 'RACK', 'NQQ1', 1, '70', '70', '18.75'],
];

/**
 * The confirmation and cancellation numbers appear both on the reservation and on its room. The
 * room has no rate, tax or address, unlike that of a reserved stay.
 */
function describeCancelled([confirmation, itinerary, booked, checkIn, checkOut, hotel, number, date]: CancelledStay) {
  return {
    bookingDate: `${booked}/2025`,
    confirmationNumber: confirmation,
    cancellationNumber: number,
    cancellationDate: `2025-${date}`,
    itineraryNumber: itinerary,
    status: 'Cancelled',
    modifiable: 'N',
    cancellable: 'N',
    rooms: {
      status: 'Cancelled',
      gnr: confirmation,
      cancellationNumber: number,
      checkInDate: `2025-${checkIn}`,
      checkOutDate: `2025-${checkOut}`,
      propertyCode: hotel,
      brandId: findBrand(hotel),
      ...member,
    },
  };
}

function describeReserved([confirmation, itinerary, booked, checkIn, checkOut, hotel, ...room]: ReservedStay) {
  // The rest of the tuple holds the six values that a reserved stay adds, in the order of its
  // type.
  const [ratePlan, roomType, nights, revenue, rate, tax] = room;
  // Guests of these two hotels have a phone number with the country code, the others one without,
  // so both forms occur.
  const hasCountryPrefix = ['53041', '09745'].includes(hotel);
  return {
    bookingDate: `${booked}/2025`,
    confirmationNumber: confirmation,
    cancellationNumber: '',
    itineraryNumber: itinerary,
    status: 'Reserved',
    modifiable: 'N',
    cancellable: 'N',
    rooms: {
      status: 'Reserved',
      gnr: confirmation,
      cancellationNumber: '',
      pmsConfirmationNumber: '',
      ratePlan,
      roomType,
      los: String(nights),
      checkInDate: `2025-${checkIn}`,
      checkOutDate: `2025-${checkOut}`,
      noOfRooms: '1',
      noOfAdults: '1',
      noOfChildren: '0',
      rateCode: ratePlan,
      pointsUsed: '',
      roomRevenue: revenue,
      roomRate: rate,
      totalTaxAmount: tax,
      propertyCode: hotel,
      brandId: findBrand(hotel),
      rateSupressionFlag: '',
      awardNumber: '',
      channel: 'Synxis',
      roomTitle: '',
      roomDesc: '',
      rateDesc: rates[ratePlan],
      ...member,
      addressLine: '100 Sample Street',
      cityName: 'Durham',
      state: 'NC',
      countryCode: '',
      zip: '27701',
      phone: `${hasCountryPrefix ? '+1' : ''}9195550150`,
      email: 'member@guests.example',
    },
  };
}

/**
 * The one field that sorting needs, so reserved and cancelled stays can share the functions below.
 */
interface Dated {
  rooms: { checkInDate: string };
}

/**
 * Comparing as text gives the order of time because the dates have the year first and a fixed
 * width.
 */
const compareDates = (a: Dated, b: Dated) => a.rooms.checkInDate.localeCompare(b.rooms.checkInDate);
/**
 * Sorts a copy, since sorting works in place. Swapping the arguments, instead of reversing the
 * result, keeps stays with equal dates in table order, as the two from September 1.
 */
const sortLatestFirst = <T extends Dated>(stays: T[]) => [...stays].sort((a, b) => compareDates(b, a));

const reserved = reservedStays.map(describeReserved);
const cancelled = cancelledStays.map(describeCancelled);

/**
 * The property keys join brand and code, as in 'CV17679', which a reader can rebuild from a room's
 * `brandId` and `propertyCode`. The complete list runs from the earliest check-in, the other two
 * from the latest.
 */
export const mockSuccessResponse = {
  success: true,
  body: {
    zonRewardsNumber: '500063675G',
    channel: 'responsive',
    property: Object.fromEntries(hotels.map((hotel) => [hotel[1] + hotel[0], describeHotel(hotel)])),
    reservations: {
      all: [...reserved, ...cancelled].sort(compareDates),
      past: sortLatestFirst(reserved),
      cancelled: sortLatestFirst(cancelled),
    },
  },
  statusCode: 200,
};

/**
 * The body has another shape than above: an empty `data` list and no `reservations`, and its own
 * `success` is a string. A reader must not count on the lists being there.
 */
export const mockEmptySuccessResponse = { success: true, body: { success: 'true', data: [] }, statusCode: 200 };
