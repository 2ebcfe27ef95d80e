import { makeUuid } from '@/platform/random/random';
import type { ConfirmReservationRequest, ConfirmReservationResponse, Reservation } from '@/services/reservations/types';

/** What is certainly booked. The answer is missing when it was lost and the rooms were found among the member's stays. */
export type ConfirmedOrder = { response: ConfirmReservationResponse } | { found: Reservation[] };

/** What the guest wants once, however often it is sent. */
export interface Order {
  /** The service knows it by this id, and answers it a second time as it did the first. */
  id: string;
  /** The hotel's brand and code. */
  hotel: string;
  /** What was ordered, whoever comes. */
  room: string;
  /** The member's stays before it was sent; one of them may look just like it. */
  knownNumbers: readonly string[];
  /** No answer came, so the room may be booked. */
  isLost: boolean;
  /** It is on its way: whoever orders the same now gets the same answer. */
  answer?: Promise<ConfirmedOrder>;
}

/** Those without an answer. They outlive the screen: a guest may leave it and come back to try again. */
const openOrders = new Map<string, Order>();

const describeRoom = (request: ConfirmReservationRequest): string => {
  const { propertyID, roomTypeCode, ratePlanCode, checkInDate, checkOutDate, noOfRooms } = request;
  return JSON.stringify([propertyID, roomTypeCode, ratePlanCode, checkInDate, checkOutDate, noOfRooms]);
};

/** Another card or address doesn't make another stay. */
const describeStay = (request: ConfirmReservationRequest): string => {
  const { noOfAdults, noOfChildren, customerFirstName, customerLastName } = request;
  return JSON.stringify([describeRoom(request), noOfAdults, noOfChildren, customerFirstName, customerLastName]);
};

export function openOrder(request: ConfirmReservationRequest, knownNumbers: readonly string[]): Order {
  const stay = describeStay(request);
  const order = openOrders.get(stay) ?? {
    id: makeUuid(),
    hotel: String(request.propertyID),
    room: describeRoom(request),
    knownNumbers,
    isLost: false,
  };
  openOrders.set(stay, order);
  return order;
}

/** The service has booked or refused it. */
export const closeOrder = (request: ConfirmReservationRequest) => void openOrders.delete(describeStay(request));

/** The same room was ordered before, and may be booked, though perhaps under a name that the guest has corrected since. */
export const isOrderLost = (request: ConfirmReservationRequest): boolean =>
  [...openOrders.values()].some(({ isLost, room }) => isLost && room === describeRoom(request));

/**
 * What was canceled at a hotel may be an order whose answer was lost. Whoever orders the same again wants a new stay, not
 * the old answer.
 */
export function renewLostOrders(hotel: string) {
  for (const order of openOrders.values()) if (order.isLost && order.hotel === hotel) order.id = makeUuid();
}
