import { shallowEqual } from 'react-redux';

import { DateUtils } from '@/content/dates/DateUtils';
import { readDay } from '@/content/dates/writeDay';
import { makeUuid } from '@/platform/random/random';
import type {
  CancelReservationRequest,
  ConfirmReservationRequest,
  ModifyReservationRequest,
} from '@/services/reservations/types';
import {
  noteBooked,
  noteBought,
  noteCanceled,
  type OpenOrder,
  type OrderedRooms,
  selectBookedNumbers,
  selectOpenOrders,
  setOpenOrders,
  setSubscription,
} from '@/store/slices/ordersSlice';
import { store } from '@/store/store';
import type { OfferedStay, RateWithPlan } from '@/store/types/selection';

import { closeChange, keepChanges, listAddedRooms, readChanges } from './changes';
import { describeStay, isRecentlySent, overlap, toFingerprint, writeDay } from './orderedStay';

/** What the guest may have corrected before they try again. */
export const describeDetails = (request: ConfirmReservationRequest): number[] => [
  toFingerprint(
    request.customerAddress,
    request.customerCity,
    request.customerStateCode,
    request.customerPostalCode,
    request.customerCountryCode,
  ),
  toFingerprint(request.customerEmail),
  toFingerprint(request.customerPhone),
  toFingerprint(request.specialRequests),
  // An account has no token.
  toFingerprint(request.paymentmethodradio, request.ccToken, request.dbNo),
];

export const readOrders = (): OpenOrder[] => selectOpenOrders(store.getState()).filter(isRecentlySent);

/**
 * The order that is about to be sent, and the one in whose place it stands. Whoever repeats one without an answer means
 * that one. Of one that has most likely booked nothing only the id stays: that isn't certain.
 */
export function openOrder(request: ConfirmReservationRequest, known: Pick<OpenOrder, 'isHold' | 'knownNumbers'>) {
  const stay = describeStay(request);
  const orders = readOrders();
  const earlier = orders.find((order) => shallowEqual(order.stay, stay));
  const id = earlier?.id || makeUuid();
  const order: OpenOrder =
    earlier?.id && !earlier.isUntouched
      ? earlier
      : { id, stay, details: describeDetails(request), sentOn: writeDay(DateUtils.now), ...known };
  store.dispatch(setOpenOrders([...orders.filter((other) => other !== earlier), order]));
  if (request.includeCorvia) {
    const memberNumber = String(request.customerZRNumber);
    store.dispatch(setSubscription({ memberNumber, orderId: id, orderedAt: Date.now(), isBought: false }));
  }
  return { order, earlier };
}

/** It is certain now that nothing is booked, or the guest knows what is. */
export function closeOrder({ stay }: Pick<OpenOrder, 'stay'>) {
  store.dispatch(setOpenOrders(readOrders().filter((order) => !shallowEqual(order.stay, stay))));
  if (stay.wish) closeChange(stay.wish);
}

const updateOrder = ({ stay }: OpenOrder, news: Partial<OpenOrder>) =>
  void store.dispatch(
    setOpenOrders(readOrders().map((order) => (shallowEqual(order.stay, stay) ? { ...order, ...news } : order))),
  );

/** It is certain now that the service has booked it. The phone may end the app before its guest can read so. */
export function keepBooked(order: OpenOrder, numbers: string[]) {
  store.dispatch(noteBooked(numbers));
  store.dispatch(noteBought(order.id));
  updateOrder(order, { id: '', numbers });
}

/** The same for rooms that a change has added. */
export function keepAdded(rooms: OrderedRooms, numbers: string[]) {
  store.dispatch(noteBooked(numbers));
  const order = { ...rooms, id: '', numbers, isHold: false, sentOn: writeDay(DateUtils.now) };
  store.dispatch(setOpenOrders([...readOrders().filter(({ stay }) => !shallowEqual(stay, rooms.stay)), order]));
}

/** A changed stay has a new number: the old one has ended, and the new one is no room of a lost order. */
export function keepNewNumber(previous: string, number: string) {
  store.dispatch(noteCanceled(previous));
  store.dispatch(noteBooked([number]));
  const update = <Rooms extends OrderedRooms>(rooms: Rooms): Rooms => {
    const { knownNumbers } = rooms;
    return knownNumbers.includes(previous) ? { ...rooms, knownNumbers: [...knownNumbers, number] } : rooms;
  };
  const rename = ({ numbers, ...order }: OpenOrder): OpenOrder =>
    numbers ? { ...order, numbers: numbers.map((one) => (one === previous ? number : one)) } : order;
  store.dispatch(setOpenOrders(readOrders().map(update).map(rename)));
  keepChanges(readChanges().map((change) => (change.added ? { ...change, added: update(change.added) } : change)));
}

/** As far as anybody can tell, no try has booked anything. */
export const keepUntouched = (order: OpenOrder) => updateOrder(order, { isUntouched: true });

/**
 * Orders that may have booked a room at the same hotel for some of the nights, whatever the room, the rate and the name.
 * So may changes that add rooms. A hold costs nothing and ends by itself.
 */
export function findOpenOrders(request: ConfirmReservationRequest | ModifyReservationRequest) {
  const stay = describeStay(request);
  const details = describeDetails(request);
  return [...readOrders(), ...listAddedRooms()]
    .filter((order) => !order.isHold && !order.isUntouched && overlap(order.stay, stay))
    .map((order) => ({
      order,
      isSame: order.id !== '' && shallowEqual(order.stay, stay),
      isForSameGuest: order.stay.guest === stay.guest,
      // An earlier version of the app has kept fewer of them, or none.
      hasOtherDetails:
        shallowEqual(order.stay, stay) && (order.details ?? []).some((detail, place) => detail !== details[place]),
    }));
}

/**
 * Whether an order at the hotel for some of the nights is without an end, and may have taken its points. One that has
 * most likely booked nothing counts only where the same is taken again.
 */
export function hasOpenOrder(
  { selectedProperty: hotel, startDate, endDate }: OfferedStay,
  { roomTypeCode: roomType, ratePlanCode: ratePlan }: RateWithPlan,
): boolean {
  const nights = { hotelId: hotel?.hotelId ?? hotel?.hotelCode ?? '', checkIn: startDate, checkOut: endDate };
  const isSame = ({ stay }: OpenOrder) => shallowEqual(stay, { ...stay, ...nights, roomType, ratePlan });
  return readOrders().some(
    (order) => !order.isHold && overlap(order.stay, nights) && (!order.isUntouched || isSame(order)),
  );
}

/** Its guest can read that it is booked. */
export const closeBooked = (confirmation = '') =>
  void store.dispatch(setOpenOrders(readOrders().filter(({ numbers }) => !numbers?.includes(confirmation))));

/**
 * What was canceled is booked no longer. It may also be an order whose answer was lost: whoever orders the same again
 * wants a new stay, not the old answer.
 */
export function renewLostOrders({ hotelCode, checkinDate, checkoutDate, confirmation }: CancelReservationRequest) {
  const canceled = { hotelId: hotelCode, checkIn: readDay(checkinDate), checkOut: readDay(checkoutDate) };
  store.dispatch(noteCanceled(confirmation));
  const bookedNumbers = selectBookedNumbers(store.getState());
  const isMeant = ({ stay, knownNumbers }: OrderedRooms) =>
    overlap(stay, canceled) && ![...knownNumbers, ...bookedNumbers].includes(confirmation);
  const renew = (order: OpenOrder): OpenOrder | [] => {
    if (!order.numbers) {
      if (!isMeant(order)) return order;
      store.dispatch(noteBought(order.id)); // only the room was canceled
      return { ...order, id: '' };
    }
    const numbers = order.numbers.filter((number) => number !== confirmation);
    return numbers.length > 0 ? { ...order, numbers } : [];
  };
  store.dispatch(setOpenOrders(readOrders().flatMap(renew)));
}
