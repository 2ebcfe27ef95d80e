/*
 * Answers four booking requests: confirming, changing, cancelling and retrieving a reservation.
 * Each handler reads the request into fields, then builds a wish from them, finds a stored
 * reservation by number and name, or both. Refusals travel back as plain values rather than
 * exceptions, and the handler or cancelOwn turns them into the error body its caller expects.
 * Confirming and changing also pass through answerOnce, which keeps successful answers in the
 * company's state by order id. The checks before a booking go from the cheapest to those that need
 * a quote, and consents are saved only once the rooms are booked.
 */
import { Hono } from 'hono';

import {
  canCancel,
  canModify,
  describeBooking,
  describeRetrieved,
  describeRoomDetail,
  resolve,
  type Booked,
} from '../answers/reservation';
import type { Company } from '../company';
import { toAmountText } from '../money';
import { readFields, readMember, readNumber, readParty, readText, type Fields } from '../request';
import { makeBookingError } from '../serviceErrors';
import { book, cancel, change, checkPoints, isRefusal, quoteWish, type Refusal, type Wish } from '../world/booking';
import { parseDay, toIso, toSlashed } from '../world/dates';
import { findHotel } from '../world/hotels';
import type { Member } from '../world/members';
import type { RatePlan } from '../world/ratePlans';
import { checkToken } from '../world/wallet';
import { giveConsents } from './consents';
import { describeBooker } from './enrolment';
import { getCheckOut, type Guest, type Reservation } from '../world/reservations';

/**
 * The amount is kept in hundredths, and rounding takes away the remainder of the multiplication:
 * 19.99 * 100 is slightly less than 1999 and becomes 1999. An empty total gives undefined, which
 * keeps "no price expected" apart from an expected price of zero.
 */
const readExpected = (fields: Fields): number | undefined =>
  readText(fields, 'totalAfterTax') === '' ? undefined : Math.round(readNumber(fields, 'totalAfterTax', 0) * 100);

/**
 * Days are plain numbers here, so their difference is the number of nights: check-in on day 20000
 * and check-out on day 20003 make 3.
 */
function readWish(fields: Fields): Wish | undefined {
  const checkIn = parseDay(readText(fields, 'checkInDate'));
  const checkOut = parseDay(readText(fields, 'checkOutDate'));
  const party = readParty(fields, { rooms: 'noOfRooms', adults: 'noOfAdults', children: 'noOfChildren' });
  // An unreadable party or date and a check-out that isn't after the check-in all end in
  // undefined, so a wish has at least one night.
  if (!party || checkIn === undefined || checkOut === undefined || checkOut <= checkIn) return undefined;
  // hotelId wins. Without it the code comes from propertyID, whose first two characters are cut
  // off because the brand code stands before the hotel code there.
  return {
    hotelCode: readText(fields, 'hotelId') || readText(fields, 'propertyID').slice(2),
    roomCode: readText(fields, 'roomTypeCode'),
    planCode: readText(fields, 'ratePlanCode'),
    stay: { ...party, checkIn, nights: checkOut - checkIn },
    expected: readExpected(fields),
  };
}

/**
 * The real service knows a stay by more fields than this company needs, and reads each in one form alone. One that says
 * something else than the others would bring another hotel, other days or other points there.
 */
const contradicts = (fields: Fields, stay: { [name: string]: string }): boolean =>
  Object.entries(stay).some(([name, value]) => !['', value].includes(readText(fields, name)));

/**
 * These texts are rebuilt from the parsed wish, so the request is compared with what was
 * understood from it. A propertyID that names another hotel than hotelId is refused, and so is a
 * date written in another form than toSlashed gives.
 */
const describeWish = ({ hotelCode, stay }: Wish) => ({
  propertyID: `${findHotel(hotelCode)?.brand.code}${hotelCode}`,
  checkInDate: toSlashed(stay.checkIn),
  checkOutDate: toSlashed(stay.checkIn + stay.nights),
});

/**
 * The counterpart of describeWish for a cancellation: it starts from the stored reservation, and
 * its fields have other names, such as checkinDate instead of checkInDate.
 */
const describeStay = (reservation: Reservation) => ({
  hotelCode: reservation.hotelCode,
  hotelBrand: findHotel(reservation.hotelCode)?.brand.code ?? '',
  checkinDate: toSlashed(reservation.checkIn),
  checkoutDate: toSlashed(getCheckOut(reservation)),
});

/**
 * Only the two names are required, and confirm checks them. An empty email keeps findBooker from
 * enrolling the guest.
 */
const readGuest = (fields: Fields): Guest => ({
  firstName: readText(fields, 'customerFirstName'),
  lastName: readText(fields, 'customerLastName'),
  address: readText(fields, 'customerAddress'),
  city: readText(fields, 'customerCity'),
  state: readText(fields, 'customerStateCode'),
  country: readText(fields, 'customerCountryCode'),
  postalCode: readText(fields, 'customerPostalCode'),
  email: readText(fields, 'customerEmail'),
  phone: readText(fields, 'customerPhone'),
});

/**
 * NFD splits an accented letter into its base and a combining mark, and the pattern then drops the
 * marks: " Müller" becomes "muller". Without that first step "ü" would be one character that the
 * pattern doesn't match.
 */
const fold = (name: string): string =>
  name
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .trim()
    .toLowerCase();

/** Whoever asks for a reservation must know its number and the guest's name. */
function findOwn(fields: Fields, { state }: Company): Reservation | undefined {
  const reservation = state.findReservation(readText(fields, 'confirmation'));
  const lastName = readText(fields, 'lastName') || readText(fields, 'customerLastName');
  const firstName = readText(fields, 'firstName') || readText(fields, 'customerFirstName');
  // Both names must match after folding, so case, accents and outer spaces don't matter.
  const isOwn =
    reservation &&
    fold(reservation.guest.lastName) === fold(lastName) &&
    fold(reservation.guest.firstName) === fold(firstName);
  // An unknown number and a wrong name give the same undefined, so callers answer both alike.
  return isOwn ? reservation : undefined;
}

const notFound = makeBookingError('111', 'Reservation NOT Found');

/** An order has other places for it than a change or a cancellation. */
export const describeRefusedOrder = ({ code, message }: Refusal) => ({
  status: 'Error',
  errorCode: code,
  errorText: message,
  hit: '1',
});

const incomplete: Refusal = { code: '0001', message: 'Please fill in your name and the dates of your stay.' };
const contradictory: Refusal = { code: '0006', message: 'This request contradicts itself.' };
export const notYours: Refusal = { code: '401', message: 'Please sign in again to book as this member.' };
const noCard: Refusal = { code: '330', message: 'Please choose a card for this booking.' };
const declined: Refusal = { code: '331', message: 'Your card was declined. Please choose another one.' };
const noAccount: Refusal = { code: '332', message: 'Please check your Zandoro Direct number.' };

/** A hold needs no guarantee, and neither does a night that points alone pay for. */
function checkPayment(fields: Fields, plan: RatePlan): Refusal | undefined {
  if (plan.isHeldWithoutCard || plan.payment === 'points') return undefined;
  if (readText(fields, 'paymentmethodradio') === 'directbill') {
    // A number is ZD and exactly six letters or digits, in either case: "zd12ab9F" passes,
    // "ZD12345" has one too few.
    return /^ZD[a-z0-9]{6}$/i.test(readText(fields, 'dbNo')) ? undefined : noAccount;
  }
  // The outcome of checkToken is the key into this table, and undefined under "valid" means that
  // there is no refusal. A new outcome needs an entry here.
  const refusals = { valid: undefined, missing: noCard, declined };
  return refusals[checkToken(readText(fields, 'ccToken'))];
}

/** Nobody joins the programme with a booking that fails, so this comes last. */
function findBooker(fields: Fields, { state }: Company, signedIn: Member | undefined): Member | undefined {
  const guest = readGuest(fields);
  // The signed-in member goes before a number typed into the form.
  const known = signedIn ?? state.findMember(readText(fields, 'customerZRNumber'));
  // Without a known member this returns undefined unless the guest asked to join and gave an
  // email; the booking then goes on without a member.
  if (known || readText(fields, 'zrLoginFlag') !== 'Y' || !guest.email) return known;
  // An email that already belongs to a member brings that member back instead of enrolling a
  // second one.
  return state.findMemberByEmail(guest.email) ?? state.enrol(guest.email, describeBooker(guest));
}

function confirm(fields: Fields, company: Company, signedIn: Member | undefined): Refusal | object {
  const { state, getToday } = company;
  const wish = readWish(fields);
  const guest = readGuest(fields);
  if (!wish || !guest.firstName || !guest.lastName) return incomplete;
  if (contradicts(fields, describeWish(wish))) return contradictory;
  const number = readText(fields, 'customerZRNumber');
  // A signed-in member may leave the number empty; only a different one is refused.
  if (signedIn && number && number !== signedIn.number) return notYours;
  const today = getToday();
  const quote = quoteWish(wish, today, state.countBooked);
  if (isRefusal(quote)) return quote;
  // The points can be compared only now, because they come from the quote and not from the wish.
  if (contradicts(fields, { propertyTierPoints: String(quote.points) })) return contradictory;
  // Payment is checked first, so a refused card is reported before missing points. Both checks
  // stand before findBooker because that call may enrol a new member.
  const refusal = checkPayment(fields, quote.plan) ?? checkPoints(quote, signedIn);
  if (refusal) return refusal;
  const member = findBooker(fields, company, signedIn);
  const channel = readText(fields, 'channelId') || 'mobile';
  const [childAges, requests] = [readText(fields, 'childAge'), readText(fields, 'specialRequests')];
  // The payer is the signed-in member or nobody, even where findBooker recognised a member by
  // number or email.
  const result = book(wish, { guest, member, payer: signedIn, childAges, channel, requests, today }, state);
  if (isRefusal(result)) return result;
  // Consents wait until the booking has succeeded, so a refused one leaves the member's
  // preferences as they were.
  if (member) giveConsents(member.number, fields, state);
  const rooms = result.map(resolve);
  return {
    status: 'success',
    booking: describeBooking(rooms),
    roomDetails: rooms.map((room) => describeRoomDetail(room, today)),
    welcome: null,
    errorCode: null,
    errorText: null,
    hit: '1',
  };
}

/** The app keeps an order's id while it waits for the answer, so whoever asks again gets the answer that was lost. */
function answerOnce(orderId: string | undefined, { state }: Company, carryOut: () => object): object {
  // Without an order id nothing is looked up or saved, and each request is carried out anew.
  // Confirming and changing look in the same store, so an id must not serve for both.
  const known = orderId && state.findOrder(orderId);
  if (known) return known;
  const answer = carryOut();
  // Refusals aren't saved, so a guest can correct the request and send it again under the same id.
  // carryOut has to stay synchronous: an await between lookup and saving would let a repeated
  // request be carried out twice.
  if (orderId && !isRefusal(answer)) state.saveOrder(orderId, answer);
  return answer;
}

function describeChange(rooms: readonly Booked[], today: number) {
  // The first room speaks for the dates, plan, room code and channel, while amounts and guests are
  // added up over all rooms.
  const [first] = rooms;
  if (!first) throw new Error('A change leaves at least one room');
  const { reservation, plan, room } = first;
  const { isCancellable, isModifiable } = describeRoomDetail(first, today);
  // Amounts are added as numbers and turned into text once: rooms of 10000 and 12050 give the text
  // for 22050.
  const total = (field: 'beforeTax' | 'afterTax') =>
    toAmountText(rooms.reduce((sum, one) => sum + one.reservation[field], 0));
  const count = (field: 'adults' | 'children') => rooms.reduce((sum, one) => sum + one.reservation[field], 0);
  return {
    status: 'OK',
    modify: {
      confirmation: reservation.confirmation,
      rateCode: plan.code,
      roomCode: room.code,
      checkinDate: toIso(reservation.checkIn),
      checkoutDate: toIso(getCheckOut(reservation)),
      totalBeforeTax: total('beforeTax'),
      amountAfterTax: total('afterTax'),
      currencyCode: reservation.currency,
      nAdults: count('adults'),
      nChildren: String(count('children')),
      ratePlan: plan.name,
      rateDesc: plan.description,
      cancellable: isCancellable,
      modifiable: isModifiable,
      reservationChannel: reservation.channel,
    },
    roomDetails: rooms.map((one) => describeRoomDetail(one, today)),
  };
}

function modify(fields: Fields, company: Company): Refusal | object {
  const today = company.getToday();
  const reservation = findOwn(fields, company);
  const wish = readWish(fields);
  // A reservation that isn't found is reported before an incomplete wish, though both have been
  // read by now.
  if (!reservation) return { code: '111', message: notFound.InternalErrorMessage };
  if (!wish) return incomplete;
  if (contradicts(fields, describeWish(wish))) return contradictory;
  if (!canModify(resolve(reservation), today)) return { code: '325', message: 'This reservation cannot be changed.' };
  // company.changes brings the oldNumber setting that the control routes switch. It is spread at
  // each call, so a switch counts from the next change on.
  const result = change(reservation, { wish, today, ...company.changes }, company.state);
  return isRefusal(result) ? result : describeChange(result.map(resolve), today);
}

function cancelOwn(fields: Fields, company: Company) {
  const today = company.getToday();
  const reservation = findOwn(fields, company);
  if (!reservation) return notFound;
  // The request is compared with the stored stay before the right to cancel is checked, so other
  // dates than the booked ones are refused first.
  if (contradicts(fields, describeStay(reservation)))
    return makeBookingError(contradictory.code, contradictory.message);
  if (!canCancel(resolve(reservation), today)) return makeBookingError('326', 'This reservation cannot be canceled.');
  const canceled = cancel(reservation, today, company.state);
  return {
    status: 'OK',
    cancellation: canceled.cancellation?.number,
    confirmation: canceled.confirmation,
    errorText: null,
  };
}

export const createBookingRoutes = (company: Company) =>
  new Hono()
    .post('/confirmReservation', async (context) => {
      const fields = await readFields(context);
      const member = readMember(context, company);
      const answer = answerOnce(context.req.header('X-Order-Id'), company, () => confirm(fields, company, member));
      // A refused order has status 400. A refused change or cancellation below keeps status 200
      // and tells the error in its body alone.
      return isRefusal(answer) ? context.json(describeRefusedOrder(answer), 400) : context.json(answer);
    })
    .post('/modifyReservation', async (context) => {
      const fields = await readFields(context);
      const answer = answerOnce(context.req.header('X-Order-Id'), company, () => modify(fields, company));
      return context.json(isRefusal(answer) ? makeBookingError(answer.code, answer.message) : answer);
    })
    .post('/cancelReservation', async (context) => context.json(cancelOwn(await readFields(context), company)))
    .on(['GET', 'POST'], '/retrieveReservation', async (context) => {
      const reservation = findOwn(await readFields(context), company);
      if (!reservation) return context.json(notFound, 404);
      return context.json(describeRetrieved(resolve(reservation), company.getToday()));
    });
