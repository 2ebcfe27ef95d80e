import { makeSeed, mix, pick } from './chance';
import { findHotelsNear, type Hotel } from './hotels';
import type { Member } from './members';
import { isOpen } from './offers';
import { makeQuote, type Stay } from './prices';
import { findPlan, isSoldAt, type RatePlan } from './ratePlans';
import { freezePrice, makeConfirmation, type Guest, type Reservation } from './reservations';

/** Days are counted from today. */
type SampleStay = {
  start: number;
  nights: number;
  plan: string;
  canceled?: number;
  /** Booked together; one unless told otherwise. */
  rooms?: number;
  /** At a hotel of this brand. */
  brand?: string;
};

const past: readonly SampleStay[] = [
  { start: -210, nights: 2, plan: 'SZR1' },
  { start: -96, nights: 3, plan: 'RROD' },
  { start: -31, nights: 1, plan: 'SRB' },
];
const later: readonly SampleStay[] = [
  { start: 16, nights: 2, plan: 'SZR1' },
  { start: 58, nights: 4, plan: 'RROD' },
  { start: 37, nights: 2, plan: 'SZR1', canceled: -5 },
];
const usual: readonly SampleStay[] = [...past, { start: -1, nights: 3, plan: 'SZR1' }, ...later];

/** For seeing how a very long list scrolls. */
const manyPast = Array.from({ length: 200 }, (_, index) => ({
  start: -8 - 4 * index,
  nights: 1 + (index % 3),
  plan: index % 8 === 7 ? 'SRB' : index % 2 ? 'SZR1' : 'RROD',
}));

/** Members whose stays differ from the usual ones, by first name. */
const ownStays: { [firstName: string]: readonly SampleStay[] } = {
  Blake: [...past, { start: 2, nights: 2, plan: 'RROD' }, ...later],
  Amos: [...past, { start: -2, nights: 2, plan: 'RROD' }, ...later],
  Dina: [...usual, { start: 24, nights: 2, plan: 'SPD4' }, { start: 72, nights: 3, plan: 'RROD', rooms: 3 }],
  Theo: [...usual, { start: 9, nights: 2, plan: 'SRB' }, { start: 44, nights: 3, plan: 'RROD', brand: 'ZV' }],
  Odile: [...usual, { start: 0, nights: 1, plan: 'SMO1' }],
  Maren: [...manyPast, ...later],
};

type Search = { member: Member; index: number; plan: RatePlan; stay: Stay; brand?: string };

/** In the programme, so that every member's rate exists there, and open on all nights if any is. */
function findStayHotel({ member, index, plan, stay, brand }: Search): Hotel {
  const near = findHotelsNear(member.home.latitude, member.home.longitude, 15)
    .map(({ hotel }) => hotel)
    .filter((hotel) => (brand ? hotel.brand.code === brand : !hotel.brand.isOutsideProgramme));
  const nights = Array.from({ length: stay.nights }, (_, night) => stay.checkIn + night);
  const start = mix(makeSeed(member.number), index) % near.length;
  const inOrder = [...near.slice(start), ...near];
  const isFree = (hotel: Hotel) => isSoldAt(plan, hotel) && nights.every((day) => isOpen(hotel, day));
  const hotel = inOrder.find(isFree) ?? inOrder[0];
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

/** Ten numbers for each member. Whoever needs more gets them from far above those of new bookings. */
const getSerial = (member: Member, index: number): number =>
  1000 + (makeSeed(member.number) % 800) * 10 + (index % 10) + Math.floor(index / 10) * 1_000_000;

function makeSampleStay(member: Member, sample: SampleStay, index: number, today: number): Reservation[] {
  const plan = findPlan(sample.plan);
  if (!plan) throw new Error(`No rate ${sample.plan}`);
  const stay: Stay = { checkIn: today + sample.start, nights: sample.nights, rooms: 1, adults: 2, children: 0 };
  const hotel = findStayHotel({ member, index, plan, stay, brand: sample.brand });
  const room = pick(hotel.rooms, makeSeed(member.number), 20 + index);
  const serial = getSerial(member, index);
  const first: Reservation = {
    confirmation: makeConfirmation(serial),
    itinerary: `5136Z${serial}`,
    memberNumber: member.number,
    hotelCode: hotel.code,
    roomId: room.id,
    planCode: plan.code,
    checkIn: stay.checkIn,
    nights: stay.nights,
    adults: 2,
    children: 0,
    childAges: '',
    guest: getGuest(member),
    bookedOn: Math.min(today - 6, stay.checkIn - 12),
    channel: 'web',
    requests: '',
    ...freezePrice(makeQuote(hotel, room, plan, stay)),
    ...(sample.canceled !== undefined && {
      cancellation: { number: `${makeConfirmation(serial + 5)}X`, on: today + sample.canceled },
    }),
  };
  return Array.from({ length: sample.rooms ?? 1 }, (_, more) => ({
    ...first,
    confirmation: makeConfirmation(getSerial(member, index + more)),
  }));
}

export function makeSampleStays(member: Member, today: number): Reservation[] {
  if (member.isNew) return [];
  return (ownStays[member.firstName] ?? usual).flatMap((sample, index) => makeSampleStay(member, sample, index, today));
}
