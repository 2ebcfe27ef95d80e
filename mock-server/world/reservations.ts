import { makeSeed, mix, pick } from './chance';
import { toIso } from './dates';
import { findHotelsNear, type Hotel } from './hotels';
import type { Member } from './members';
import { isOpen } from './offers';
import { makeQuote, type Quote, type Stay } from './prices';
import { findPlan } from './ratePlans';

export type Guest = {
  firstName: string;
  lastName: string;
  address: string;
  city: string;
  state: string;
  country: string;
  postalCode: string;
  email: string;
  phone: string;
};

export type ReservedCharge = {
  code: string;
  name: string;
  type: 'TAX' | 'FEE';
  amount: number;
  from: number;
  to: number;
};

/**
 * One booked room. It keeps the price that the guest agreed to, in hundredths of the hotel's currency, because a price
 * may change after the booking.
 */
export type Reservation = {
  confirmation: string;
  /** Rooms that were booked together share it. */
  itinerary: string;
  memberNumber: string;
  hotelCode: string;
  roomCode: string;
  planCode: string;
  checkIn: number;
  nights: number;
  adults: number;
  children: number;
  childAges: string;
  guest: Guest;
  bookedOn: number;
  channel: string;
  currency: string;
  nightly: readonly number[];
  charges: readonly ReservedCharge[];
  beforeTax: number;
  taxes: number;
  afterTax: number;
  points: number;
  cancellation?: { number: string; on: number };
};

export const getCheckOut = ({ checkIn, nights }: Reservation): number => checkIn + nights;

export type Price = Pick<
  Reservation,
  'currency' | 'nightly' | 'charges' | 'beforeTax' | 'taxes' | 'afterTax' | 'points'
>;

export const freezePrice = (quote: Quote): Price => ({
  currency: quote.hotel.country.currency,
  nightly: quote.nightly,
  charges: quote.charges.map(({ rule, amount, from, to }) => ({
    code: rule.code,
    name: rule.name,
    type: rule.type,
    amount,
    from,
    to,
  })),
  beforeTax: quote.beforeTax,
  taxes: quote.fees + quote.taxes,
  afterTax: quote.afterTax,
  points: quote.points,
});

/** The stays that a member of the company's sample has, in days from today. */
const sampleStays = [
  { start: -210, nights: 2, plan: 'SZR1' },
  { start: -96, nights: 3, plan: 'RROD' },
  { start: -31, nights: 1, plan: 'SRB' },
  { start: -1, nights: 3, plan: 'SZR1' },
  { start: 16, nights: 2, plan: 'SZR1' },
  { start: 58, nights: 4, plan: 'RROD' },
  { start: 37, nights: 2, plan: 'SZR1', canceled: -5 },
] as const;

/** In the programme, so that every sample rate exists there, and open on all nights. */
function findStayHotel(member: Member, index: number, checkIn: number, nights: number): Hotel {
  const near = findHotelsNear(member.home.latitude, member.home.longitude, 15)
    .map(({ hotel }) => hotel)
    .filter((hotel) => !hotel.brand.isOutsideProgramme);
  const isOpenThroughout = (hotel: Hotel) =>
    Array.from({ length: nights }, (_, night) => checkIn + night).every((day) => isOpen(hotel, day));
  const start = mix(makeSeed(member.number), index) % near.length;
  const hotel = [...near.slice(start), ...near].find(isOpenThroughout);
  if (!hotel) throw new Error(`No hotel for the stays of ${member.number}`);
  return hotel;
}

const getGuest = (member: Member): Guest => {
  const [address] = member.addresses;
  return {
    firstName: member.firstName,
    lastName: member.lastName,
    address: address?.address1 ?? '',
    city: address?.city ?? '',
    state: address?.stateCode ?? '',
    country: address?.countryCode ?? '',
    postalCode: address?.zip ?? '',
    email: member.emails[0]?.email ?? '',
    phone: member.phones[0]?.phoneNumber ?? '',
  };
};

/** A confirmation number in the company's form: five digits, two letters, six digits. */
export const makeConfirmation = (serial: number): string =>
  `8${String(serial % 10_000).padStart(4, '0')}ZA${String(mix(77, serial) % 1_000_000).padStart(6, '0')}`;

function makeSampleStay(member: Member, index: number, today: number): Reservation {
  const { start, nights, plan: planCode, ...sample } = sampleStays[index] ?? sampleStays[0];
  const hotel = findStayHotel(member, index, today + start, nights);
  const room = pick(hotel.rooms, makeSeed(member.number), 20 + index);
  const plan = findPlan(planCode);
  if (!plan) throw new Error(`No rate ${planCode}`);
  const stay: Stay = { checkIn: today + start, nights, rooms: 1, adults: 2, children: 0 };
  const serial = 1000 + (makeSeed(member.number) % 800) * 10 + index;
  return {
    confirmation: makeConfirmation(serial),
    itinerary: `5136Z${serial}`,
    memberNumber: member.number,
    hotelCode: hotel.code,
    roomCode: room.code,
    planCode,
    checkIn: stay.checkIn,
    nights,
    adults: 2,
    children: 0,
    childAges: '',
    guest: getGuest(member),
    bookedOn: Math.min(today - 6, stay.checkIn - 12),
    channel: 'mobile',
    ...freezePrice(makeQuote(hotel, room, plan, stay)),
    ...('canceled' in sample && {
      cancellation: { number: `${makeConfirmation(serial + 5)}X`, on: today + sample.canceled },
    }),
  };
}

export const makeSampleStays = (member: Member, today: number): Reservation[] =>
  member.isNew ? [] : sampleStays.map((_, index) => makeSampleStay(member, index, today));

export type StayState = 'cancelled' | 'past' | 'current' | 'future';

export function getStayState(reservation: Reservation, today: number): StayState {
  if (reservation.cancellation) return 'cancelled';
  if (getCheckOut(reservation) < today) return 'past';
  return reservation.checkIn <= today ? 'current' : 'future';
}

export const describeStay = ({ confirmation, hotelCode, checkIn }: Reservation): string =>
  `${confirmation} at ${hotelCode} from ${toIso(checkIn)}`;
