import { differenceInCalendarDays } from 'date-fns/differenceInCalendarDays';

import { DateUtils } from '@/content/dates/DateUtils';

type Field = string | number | boolean | null;
/** A search in the partner's form, as reports name its parts. */
export type SearchRecord = { tabName: string } & Record<string, Field>;

type Query = (name: string) => string;

/** "March 14th, 2025". */
const readDate = (text: string): string => text && DateUtils.formatDate(DateUtils.parseDate(text), 'MMMM do, yyyy');

const countNights = (checkIn: string, checkOut: string): number =>
  checkIn && checkOut
    ? Math.abs(differenceInCalendarDays(DateUtils.parseDate(checkOut), DateUtils.parseDate(checkIn)))
    : 0;

/** "1 Room, 2 Adults, 1 Child". */
function readTravelers(text: string) {
  const count = (word: string) => Number(new RegExp(String.raw`(\d+)\s*(?:${word})\b`, 'i').exec(text)?.[1] ?? 0);
  return {
    rooms: count('rooms?'),
    adults: count('adults?'),
    children: count('child(?:ren)?'),
    infants: count('infants?'),
  };
}

function readPackage(query: Query): SearchRecord {
  const party = readTravelers(query('travelers'));
  const rate = query('rate');
  const specialRate = rate !== '' && rate !== 'Special Rates';
  return {
    tabName: query('allInclusive') === 'true' ? 'All Inclusive' : 'Hotels + Flights',
    destination: query('destination'),
    checkIn: readDate(query('checkIn')),
    checkOut: readDate(query('checkOut')),
    nights: countNights(query('checkIn'), query('checkOut')),
    ...party,
    totalGuests: party.adults + party.children,
    specialRate,
    specialRateType: specialRate ? rate : null,
    specialRateCode: null,
    bookWithPoints: false,
    from: null,
    to: null,
    depart: null,
    return: null,
    class: null,
    stops: null,
  };
}

function readFlight(query: Query): SearchRecord {
  const { adults, children, infants } = readTravelers(query('travelers'));
  return {
    tabName: 'Flights',
    travelers: adults + children + infants,
    from: query('origin'),
    to: query('destination'),
    depart: readDate(query('departureDate')),
    return: readDate(query('returnDate')),
    class: query('cabin'),
    stops: query('stops'),
  };
}

const readCar = (query: Query): SearchRecord => ({
  tabName: 'Cars',
  carPickUpDate: readDate(query('pickupDate')),
  carDropOffDate: readDate(query('dropoffDate')),
  pickUpLocation: query('pickupLocation'),
  dropOffLocation: query('dropoffLocation'),
});

const readActivity = (query: Query): SearchRecord => ({
  tabName: 'Activities',
  tourDestination: query('destination'),
  pickUpDate: readDate(query('startDate')),
  dropOffDate: readDate(query('endDate')),
});

const readTransfer = (query: Query): SearchRecord => ({
  tabName: 'Transfers',
  pickUpLocation: query('pickupLocation'),
  transferPickUpDate: readDate(query('pickupDate')),
  passengers: Number.parseInt(query('passengers'), 10) || 0,
});

/** The first path that an address holds decides: that of packages begins like that of flights. */
const readers: readonly [path: string, read: (query: Query) => SearchRecord][] = [
  ['/search/air-hotel', readPackage],
  ['/search/air', readFlight],
  ['/search/car', readCar],
  ['/search/activities', readActivity],
  ['/search/transfers', readTransfer],
];

/** Results that the partner's form asks for carry its mark. */
export const isWidgetSubmit = (address: string): boolean =>
  URL.canParse(address) && new URL(address).searchParams.get('request_source') === 'zandoro_widget';

/** The search that leads to these results; nothing for another address, or one with a date that doesn't exist. */
export function parseWidgetSearchUrl(address: string): SearchRecord | undefined {
  if (!isWidgetSubmit(address)) return undefined;
  const { pathname, searchParams } = new URL(address);
  const read = readers.find(([path]) => pathname.toLowerCase().includes(path))?.[1];
  try {
    return read?.((name) => searchParams.get(name) ?? '');
  } catch {
    return undefined;
  }
}
