import type { QueryClient } from '@tanstack/react-query';

import type {
  ConfirmReservationRequest,
  MemberReservationsResponse,
  ModifyReservationRequest,
} from '@/services/reservations/types';
import { noteBooked } from '@/store/slices/ordersSlice';
import { store } from '@/store/store';

import { isOver, lookUpRooms } from './bookedRooms';
import { findRecoveredReservation, loadStays } from './lostBooking';
import { closeOrder, findOpenOrders } from './orders';
import type { PlacedOrder } from './placeOrder';

/** What a guest has to know of earlier orders before the next. */
export interface EarlierOrder {
  /** Empty while nobody knows whether there is a room, and where it is another guest's. */
  bookedNumbers: string[];
  /** The next order is the same, and brings the confirmation of the earlier one. */
  isSame: boolean;
  /** The guest has corrected something since the first try. */
  hasOtherDetails: boolean;
  /** To be called when the guest books another one: the app may end before they have read those numbers. */
  closeBooked: () => void;
}

type FoundOrder = ReturnType<typeof findOpenOrders>[number];
type Found = Promise<EarlierOrder | undefined> | undefined;

/** Nothing while no order may have booked a room at the hotel for any of the nights. */
export function findEarlierOrder(queryClient: QueryClient, placed: PlacedOrder): Found {
  const orders = placed.isInstantHold ? [] : findOpenOrders(placed.request);
  return orders.length > 0 ? lookUp(queryClient, placed, orders) : undefined;
}

export interface PlacedChange {
  request: ModifyReservationRequest;
  memberNumber?: string;
}

/** The same before a change that adds rooms. One that was sent before keeps its id, and adds none a second time. */
export function findOrderBeforeChange(queryClient: QueryClient, change: PlacedChange): Found {
  const addsRooms = Number(change.request.noOfRooms) > 1;
  const orders = addsRooms ? findOpenOrders(change.request).filter(({ isSame }) => !isSame) : [];
  return orders.length > 0 ? lookUp(queryClient, change, orders) : undefined;
}

async function lookUp(
  queryClient: QueryClient,
  { request, memberNumber }: PlacedChange | PlacedOrder,
  found: FoundOrder[],
): Promise<EarlierOrder | undefined> {
  const [stays, ...kept] = await Promise.all([
    memberNumber ? loadStays(queryClient, memberNumber) : undefined,
    ...found.map((one) => forgetEnded(request, one)),
  ]);
  const orders = kept
    .flat()
    .map((one) => ({ ...one, numbers: listNumbers(one, stays) }))
    // Whoever changes a stay knows that it is booked.
    .filter(({ numbers }) => !('confirmation' in request && numbers.includes(request.confirmation)));
  if (orders.length === 0) return undefined;
  const bookedNumbers = orders.flatMap(({ numbers }) => numbers);
  store.dispatch(noteBooked(bookedNumbers));
  return {
    bookedNumbers,
    isSame: orders.some(({ isSame }) => isSame),
    hasOtherDetails: orders.some(({ hasOtherDetails }) => hasOtherDetails),
    closeBooked: () => orders.filter(({ numbers }) => numbers.length > 0).forEach(({ order }) => closeOrder(order)),
  };
}

/** A stay that was canceled or moved since is nothing to ask about. */
async function forgetEnded(request: ConfirmReservationRequest, found: FoundOrder): Promise<FoundOrder[]> {
  const { numbers, stay } = found.order;
  if (!numbers || !found.isForSameGuest || !isOver(await lookUpRooms(request, numbers), stay)) return [found];
  closeOrder(found.order);
  return [];
}

function listNumbers({ order, isForSameGuest }: FoundOrder, stays: MemberReservationsResponse | undefined): string[] {
  if (order.numbers) return isForSameGuest ? order.numbers : [];
  return findRecoveredReservation(stays, order).map(({ confirmationNumber }) => confirmationNumber);
}
