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
import { readFields, readMember, readNumber, readText, type Fields } from '../request';
import { book, cancel, change, isRefusal, quoteWish, type Refusal, type Wish } from '../world/booking';
import { parseDay, toIso } from '../world/dates';
import { getCheckOut, type Guest, type Reservation } from '../world/reservations';

const readExpected = (fields: Fields): number | undefined =>
  readText(fields, 'totalAfterTax') === '' ? undefined : Math.round(readNumber(fields, 'totalAfterTax', 0) * 100);

function readWish(fields: Fields): Wish | undefined {
  const checkIn = parseDay(readText(fields, 'checkInDate'));
  const checkOut = parseDay(readText(fields, 'checkOutDate'));
  if (checkIn === undefined || checkOut === undefined || checkOut <= checkIn) return undefined;
  return {
    hotelCode: readText(fields, 'hotelId') || readText(fields, 'propertyID').slice(2),
    roomCode: readText(fields, 'roomTypeCode'),
    planCode: readText(fields, 'ratePlanCode'),
    stay: {
      checkIn,
      nights: checkOut - checkIn,
      rooms: Math.max(1, readNumber(fields, 'noOfRooms', 1)),
      adults: Math.max(1, readNumber(fields, 'noOfAdults', 1)),
      children: readNumber(fields, 'noOfChildren', 0),
    },
    expected: readExpected(fields),
  };
}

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
  const isOwn =
    reservation &&
    fold(reservation.guest.lastName) === fold(lastName) &&
    fold(reservation.guest.firstName) === fold(firstName);
  return isOwn ? reservation : undefined;
}

const notFound = {
  status: 'Error',
  errmsg: 'Reservation NOT Found ',
  statusCode: 111,
  errorCode: null,
  errorMessage: '111',
  InternalErrorCode: '111',
  InternalErrorMessage: 'No results',
};

const describeRefusal = ({ code, message }: Refusal) => ({
  status: 'Error',
  errorCode: code,
  errorMessage: message,
  errorText: message,
  errmsg: message,
});

const incomplete: Refusal = { code: '0001', message: 'Please fill in your name and the dates of your stay.' };

function confirm(fields: Fields, company: Company, signedIn: Parameters<typeof book>[1]['member']) {
  const { state, getToday } = company;
  const wish = readWish(fields);
  const guest = readGuest(fields);
  if (!wish || !guest.firstName || !guest.lastName) return describeRefusal(incomplete);
  const today = getToday();
  // Nobody joins the programme with a booking that fails.
  const quote = quoteWish(wish, today, state.countBooked);
  if (isRefusal(quote)) return describeRefusal(quote);
  const joins = readText(fields, 'zrLoginFlag') === 'Y' && guest.email !== '';
  const known = state.findMember(readText(fields, 'customerZRNumber')) ?? signedIn;
  const member =
    known ?? (joins ? (state.findMemberByEmail(guest.email) ?? state.enrol(guest.email, guest)) : undefined);
  const channel = readText(fields, 'channelId') || 'mobile';
  const result = book(wish, { guest, member, childAges: readText(fields, 'childAge'), channel, today }, state);
  if (isRefusal(result)) return describeRefusal(result);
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

function describeChange(booked: Booked, today: number) {
  const { reservation, plan, room } = booked;
  const detail = describeRoomDetail(booked, today);
  return {
    status: 'OK',
    modify: {
      confirmation: reservation.confirmation,
      rateCode: plan.code,
      roomCode: room.code,
      checkinDate: toIso(reservation.checkIn),
      checkoutDate: toIso(getCheckOut(reservation)),
      totalBeforeTax: toAmountText(reservation.beforeTax),
      amountAfterTax: toAmountText(reservation.afterTax),
      currencyCode: reservation.currency,
      nAdults: reservation.adults,
      nChildren: String(reservation.children),
      ratePlan: plan.name,
      rateDesc: plan.description,
      cancellable: detail.isCancellable,
      modifiable: detail.isModifiable,
      reservationChannel: reservation.channel,
    },
    roomDetails: [detail],
  };
}

function modify(fields: Fields, company: Company) {
  const today = company.getToday();
  const reservation = findOwn(fields, company);
  const wish = readWish(fields);
  if (!reservation) return notFound;
  if (!wish) return describeRefusal(incomplete);
  if (!canModify(resolve(reservation), today)) {
    return describeRefusal({ code: '325', message: 'This reservation cannot be changed.' });
  }
  const result = change(reservation, wish, today, company.state);
  return isRefusal(result) ? describeRefusal(result) : describeChange(resolve(result), today);
}

function cancelOwn(fields: Fields, company: Company) {
  const today = company.getToday();
  const reservation = findOwn(fields, company);
  if (!reservation) return { ...notFound, errorText: 'Reservation not found' };
  if (!canCancel(resolve(reservation), today)) {
    return describeRefusal({ code: '326', message: 'This reservation cannot be canceled.' });
  }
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
    .post('/confirmReservation', async (context) =>
      context.json(confirm(await readFields(context), company, readMember(context, company))),
    )
    .post('/modifyReservation', async (context) => context.json(modify(await readFields(context), company)))
    .post('/cancelReservation', async (context) => context.json(cancelOwn(await readFields(context), company)))
    .on(['GET', 'POST'], '/retrieveReservation', async (context) => {
      const reservation = findOwn(await readFields(context), company);
      if (!reservation) return context.json(notFound, 404);
      return context.json(describeRetrieved(resolve(reservation), company.getToday()));
    });
