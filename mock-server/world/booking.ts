import type { State } from '../state';
import { findHotel, type Hotel } from './hotels';
import type { Member } from './members';
import { findRooms, getOfferedPlans, type CountBooked } from './offers';
import { makeQuote, type Quote, type Stay } from './prices';
import { entitled, findPlan, type RatePlan } from './ratePlans';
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

/** Who may have which special rate was settled when it was shown; here only the hotel's own offer counts. */
const isSold = (hotel: Hotel, plan: RatePlan, stay: Stay): boolean =>
  getOfferedPlans(hotel, stay, { ...entitled, groupCode: plan.code }).includes(plan);

export function quoteWish(wish: Wish, today: number, countBooked: CountBooked): Quote | Refusal {
  const { stay, expected } = wish;
  const hotel = findHotel(wish.hotelCode);
  const plan = findPlan(wish.planCode);
  if (!hotel || !plan || !isSold(hotel, plan, stay)) return notAvailable();
  const offer = findRooms(hotel, stay, today, countBooked).find(({ room }) => room.code === wish.roomCode);
  if (!offer) return notAvailable();
  const quote = makeQuote(hotel, offer.room, plan, stay);
  return expected === undefined || expected === quote.afterTax
    ? quote
    : refuse('323', 'The price of this room has changed. Please choose it again.');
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

type Booker = { guest: Guest; member?: Member; childAges: string; channel: string; today: number };

function makeReservations(quote: Quote, booker: Booker, state: State): Reservation[] {
  const { hotel, room, plan, stay } = quote;
  const price = freezePrice(quote);
  const itinerary = `5136Z${state.takeSerial()}`;
  return Array.from({ length: stay.rooms }, (_, index) => ({
    confirmation: makeConfirmation(state.takeSerial()),
    itinerary,
    memberNumber: booker.member?.number ?? '',
    hotelCode: hotel.code,
    roomCode: room.code,
    planCode: plan.code,
    checkIn: stay.checkIn,
    nights: stay.nights,
    adults: share(stay.adults, stay.rooms, index),
    children: share(stay.children, stay.rooms, index),
    childAges: booker.childAges,
    guest: booker.guest,
    bookedOn: booker.today,
    channel: booker.channel,
    ...sharePrice(price, stay.rooms, index),
  }));
}

function payPoints(quote: Quote, member: Member | undefined, state: State): Refusal | undefined {
  if (quote.points === 0) return undefined;
  if (!member) return refuse('401', 'Please sign in to book with points.');
  if (member.points < quote.points) return refuse('1020', "You don't have enough points for this stay.");
  state.saveMember({ ...member, points: member.points - quote.points });
  return undefined;
}

export function book(wish: Wish, booker: Booker, state: State): Reservation[] | Refusal {
  const quote = quoteWish(wish, booker.today, state.countBooked);
  if (isRefusal(quote)) return quote;
  const refusal = payPoints(quote, booker.member, state);
  if (refusal) return refusal;
  const reservations = makeReservations(quote, booker, state);
  for (const reservation of reservations) state.saveReservation(reservation);
  return reservations;
}

/** The guest's own room counts as free while another stay is looked for. */
const countOthers =
  (own: Reservation, countBooked: CountBooked): CountBooked =>
  (hotelCode, roomCode, day) => {
    const isOwn =
      own.hotelCode === hotelCode && own.roomCode === roomCode && day >= own.checkIn && day < own.checkIn + own.nights;
    return countBooked(hotelCode, roomCode, day) - (isOwn ? 1 : 0);
  };

export function change(reservation: Reservation, wish: Wish, today: number, state: State): Reservation | Refusal {
  const quote = quoteWish(wish, today, countOthers(reservation, state.countBooked));
  if (isRefusal(quote)) return quote;
  if (quote.points > 0) return refuse('324', 'A stay cannot be changed to a rate that is paid with points.');
  const changed: Reservation = {
    ...reservation,
    hotelCode: quote.hotel.code,
    roomCode: quote.room.code,
    planCode: quote.plan.code,
    checkIn: wish.stay.checkIn,
    nights: wish.stay.nights,
    adults: wish.stay.adults,
    children: wish.stay.children,
    ...freezePrice(quote),
  };
  state.saveReservation(changed);
  return changed;
}

export function cancel(reservation: Reservation, today: number, state: State): Reservation {
  const canceled = {
    ...reservation,
    cancellation: { number: `${makeConfirmation(state.takeSerial())}X`, on: today },
  };
  const member = state.findMember(reservation.memberNumber);
  if (member && reservation.points > 0) state.saveMember({ ...member, points: member.points + reservation.points });
  state.saveReservation(canceled);
  return canceled;
}
