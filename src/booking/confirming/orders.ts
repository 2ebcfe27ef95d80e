import { shallowEqual } from 'react-redux';

import { DateUtils } from '@/content/dates/DateUtils';
import { makeUuid } from '@/platform/random/random';
import type { CancelReservationRequest, ConfirmReservationRequest } from '@/services/reservations/types';
import { type OpenOrder, type OrderedStay, selectOpenOrders, setOpenOrders } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

/** By then a guest has found the confirmation, or asked the hotel. */
const KEPT_DAYS = 3;

const writeDay = (date: Date): string => DateUtils.formatDate(date, 'yyyy-MM-dd');
type Field = ConfirmReservationRequest['hotelId'];
export const toDay = (date: Field): string => DateUtils.normalizeDateFormat(String(date ?? ''));

/** However the name was typed. Many names share a number, so that none can be read from it. */
export const toGuestNumber = (...names: Field[]): number =>
  Array.from(
    names
      .map((name) => String(name ?? '').trim())
      .join(' ')
      .toLowerCase(),
  ).reduce((sum, letter) => (Math.imul(sum, 31) + (letter.codePointAt(0) ?? 0)) | 0, 0);

/** Another card or address doesn't make another stay. */
const describeStay = (request: ConfirmReservationRequest): OrderedStay => ({
  hotelId: String(request.hotelId),
  checkIn: toDay(request.checkInDate),
  checkOut: toDay(request.checkOutDate),
  roomType: String(request.roomTypeCode),
  ratePlan: String(request.ratePlanCode),
  rooms: Number(request.noOfRooms ?? 1),
  party: `${String(request.noOfAdults)}+${String(request.noOfChildren)}`,
  guest: toGuestNumber(request.customerFirstName, request.customerLastName),
});

type Nights = Pick<OrderedStay, 'hotelId' | 'checkIn' | 'checkOut'>;
const overlap = (one: Nights, other: Nights): boolean =>
  one.hotelId === other.hotelId && one.checkIn < other.checkOut && other.checkIn < one.checkOut;

function readOrders(): OpenOrder[] {
  const oldest = writeDay(DateUtils.subtract(DateUtils.now, { days: KEPT_DAYS }));
  return selectOpenOrders(store.getState()).filter(({ sentOn }) => sentOn >= oldest);
}

/** The order that is about to be sent. Whoever repeats one without an answer means that one. */
export function openOrder(request: ConfirmReservationRequest, details: Pick<OpenOrder, 'isHold' | 'knownNumbers'>) {
  const stay = describeStay(request);
  const orders = readOrders();
  const earlier = orders.find((order) => shallowEqual(order.stay, stay));
  const order = earlier?.id ? earlier : { id: makeUuid(), stay, sentOn: writeDay(DateUtils.now), ...details };
  store.dispatch(setOpenOrders([...orders.filter((other) => other !== earlier), order]));
  return { order, isRepeated: earlier !== undefined };
}

/** It is certain now whether the service has booked it. */
export const closeOrder = ({ stay }: OpenOrder) =>
  void store.dispatch(setOpenOrders(readOrders().filter((order) => !shallowEqual(order.stay, stay))));

/**
 * Orders that may have booked a room at the same hotel for some of the nights, whatever the room, the rate and the name.
 * A hold costs nothing and ends by itself.
 */
export function findOpenOrders(request: ConfirmReservationRequest) {
  const stay = describeStay(request);
  return readOrders()
    .filter((order) => !order.isHold && overlap(order.stay, stay))
    .map((order) => ({ order, isSame: order.id !== '' && shallowEqual(order.stay, stay) }));
}

/**
 * What was canceled may be an order whose answer was lost. Whoever orders the same again wants a new stay, not the old
 * answer.
 */
export function renewLostOrders({ hotelCode, checkinDate, checkoutDate, confirmation }: CancelReservationRequest) {
  const canceled = { hotelId: hotelCode, checkIn: toDay(checkinDate), checkOut: toDay(checkoutDate) };
  const isMeant = ({ stay, knownNumbers }: OpenOrder) =>
    overlap(stay, canceled) && !knownNumbers.includes(confirmation);
  store.dispatch(setOpenOrders(readOrders().map((order) => (isMeant(order) ? { ...order, id: '' } : order))));
}
