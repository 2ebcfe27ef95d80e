import type { State } from '../state';
import { payAward, returnAward } from './activity';
import { findHotel } from './hotels';
import type { Member } from './members';
import { findRooms, isSold, type CountBooked } from './offers';
import { makeQuote, type Quote, type Stay } from './prices';
import { findPlan } from './ratePlans';
import { freezePrice, makeConfirmation, type Guest, type Price, type Reservation } from './reservations';

/** Booking, changing and cancelling. Each either happens whole or says in a guest's words why it didn't. */

export type Refusal = { code: string; message: string };
export type Wish = {
  hotelCode: string;
  roomCode: string;
  planCode: string;
  stay: Stay;
  /** What the guest was shown, in hundredths; nothing when the request doesn't say. */
  expected?: number;
};

const refuse = (code: string, message: string): Refusal => ({ code, message });
export const isRefusal = (result: object): result is Refusal => 'message' in result;

const notAvailable = () =>
  refuse('322', 'The room or rate you selected is no longer available. Please choose another.');

export function quoteWish(wish: Wish, today: number, countBooked: CountBooked): Quote | Refusal {
  const { stay, expected } = wish;
  const hotel = findHotel(wish.hotelCode);
  const plan = findPlan(wish.planCode);
  if (!hotel || !plan || !isSold(hotel, plan, stay, today)) return notAvailable();
  // Rooms may share a code; then the price tells which one the guest has seen.
  const quotes = findRooms(hotel, stay, today, countBooked)
    .filter(({ room }) => room.code === wish.roomCode)
    .map(({ room }) => makeQuote(hotel, room, plan, stay));
  if (quotes.length === 0) return notAvailable();
  return (
    quotes.find((quote) => expected === undefined || expected === quote.afterTax) ??
    refuse('323', 'The price of this room has changed. Please choose it again.')
  );
}

/** What can't be divided evenly goes to the first room, so that the rooms add up to the price that was agreed. */
const share = (amount: number, rooms: number, index: number): number =>
  Math.floor(amount / rooms) + (index === 0 ? amount % rooms : 0);

function sharePrice(price: Price, rooms: number, index: number): Price {
  const nightly = price.nightly.map((amount) => share(amount, rooms, index));
  const charges = price.charges.map((charge) => ({ ...charge, amount: share(charge.amount, rooms, index) }));
  const beforeTax = nightly.reduce((sum, amount) => sum + amount, 0);
  const taxes = charges.reduce((sum, { amount, from, to }) => sum + amount * (to - from + 1), 0);
  return { ...price, nightly, charges, beforeTax, taxes, afterTax: beforeTax + taxes, points: price.points / rooms };
}

type Booker = {
  guest: Guest;
  /** Whose stay it is. */
  member?: Member;
  /** Who is signed in, and so may pay with points. */
  payer?: Member;
  childAges: string;
  channel: string;
  requests: string;
  today: number;
};

function makeReservations(quote: Quote, booker: Booker, state: State): Reservation[] {
  const { hotel, room, plan, stay } = quote;
  const price = freezePrice(quote);
  const itinerary = `5136Z${state.takeSerial()}`;
  return Array.from({ length: stay.rooms }, (_, index) => ({
    confirmation: makeConfirmation(state.takeSerial()),
    itinerary,
    memberNumber: booker.member?.number ?? '',
    hotelCode: hotel.code,
    roomId: room.id,
    planCode: plan.code,
    checkIn: stay.checkIn,
    nights: stay.nights,
    adults: share(stay.adults, stay.rooms, index),
    children: share(stay.children, stay.rooms, index),
    childAges: booker.childAges,
    guest: booker.guest,
    bookedOn: booker.today,
    channel: booker.channel,
    requests: booker.requests,
    ...sharePrice(price, stay.rooms, index),
  }));
}

export function checkPoints({ points }: Quote, payer: Member | undefined): Refusal | undefined {
  if (points === 0) return undefined;
  if (!payer) return refuse('401', 'Please sign in to book with points.');
  return payer.points < points ? refuse('1020', "You don't have enough points for this stay.") : undefined;
}

/** Early in the morning a guest may still book the night that has begun. A stay under way is changed at any hour. */
const isNightOver = ({ checkIn }: Stay, today: number): boolean => checkIn < today && new Date().getHours() >= 4;

export function book(wish: Wish, booker: Booker, state: State): Reservation[] | Refusal {
  if (isNightOver(wish.stay, booker.today)) return notAvailable();
  const quote = quoteWish(wish, booker.today, state.countBooked);
  if (isRefusal(quote)) return quote;
  const { payer } = booker;
  const refusal = checkPoints(quote, payer);
  if (refusal) return refusal;
  const reservations = makeReservations(quote, booker, state);
  if (payer && quote.points > 0) state.saveMember(reservations.reduce(payAward, payer));
  for (const reservation of reservations) state.saveReservation(reservation);
  return reservations;
}

/** The guest's own room counts as free while another stay is looked for. */
const countOthers =
  (own: Reservation, countBooked: CountBooked): CountBooked =>
  (hotelCode, roomId, day) => {
    const isOwn =
      own.hotelCode === hotelCode && own.roomId === roomId && day >= own.checkIn && day < own.checkIn + own.nights;
    return countBooked(hotelCode, roomId, day) - (isOwn ? 1 : 0);
  };

/** It stays that of the changed stay, or it ends and the stay gets a new one: then it is canceled, or nobody knows it. */
export const oldNumbers = ['kept', 'canceled', 'unknown'] as const;
export type OldNumber = (typeof oldNumbers)[number];

type Change = { wish: Wish; today: number; oldNumber: OldNumber };

/** The first room keeps its guest; rooms that the change adds are booked beside it. */
export function change(
  reservation: Reservation,
  { wish, today, oldNumber }: Change,
  state: State,
): Reservation[] | Refusal {
  const quote = quoteWish(wish, today, countOthers(reservation, state.countBooked));
  if (isRefusal(quote)) return quote;
  if (quote.points > 0) return refuse('324', 'A stay cannot be changed to a rate that is paid with points.');
  const { guest, childAges, channel, requests, memberNumber } = reservation;
  const booker = { guest, childAges, channel, requests, member: state.findMember(memberNumber), today };
  const rooms = makeReservations(quote, booker, state).map((room, index) => ({
    ...room,
    itinerary: reservation.itinerary,
    bookedOn: reservation.bookedOn,
    ...(index === 0 && oldNumber === 'kept' && { confirmation: reservation.confirmation }),
  }));
  if (oldNumber !== 'kept') {
    state.saveReservation({ ...endReservation(reservation, today, state), isForgotten: oldNumber === 'unknown' });
  }
  for (const room of rooms) state.saveReservation(room);
  return rooms;
}

const endReservation = (reservation: Reservation, today: number, state: State): Reservation => ({
  ...reservation,
  cancellation: { number: `${makeConfirmation(state.takeSerial())}X`, on: today },
});

export function cancel(reservation: Reservation, today: number, state: State): Reservation {
  const canceled = endReservation(reservation, today, state);
  const member = state.findMember(reservation.memberNumber);
  if (member && reservation.points > 0) state.saveMember(returnAward(member, reservation, today));
  state.saveReservation(canceled);
  return canceled;
}
