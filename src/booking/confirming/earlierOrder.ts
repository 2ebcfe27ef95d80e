import type { QueryClient } from '@tanstack/react-query';

import type { ConfirmReservationRequest, MemberReservationsResponse } from '@/services/reservations/types';
import type { OpenOrder } from '@/store/slices/ordersSlice';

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
  /** To be called when the guest answers: the app may end before they have read those numbers. */
  closeBooked: () => void;
}

type FoundOrder = ReturnType<typeof findOpenOrders>[number];

/** Nothing while no order may have booked a room at the hotel for any of the nights. */
export function findEarlierOrder(
  queryClient: QueryClient,
  placed: PlacedOrder,
): Promise<EarlierOrder | undefined> | undefined {
  const orders = placed.isInstantHold ? [] : findOpenOrders(placed.request);
  return orders.length > 0 ? lookUp(queryClient, placed, orders) : undefined;
}

async function lookUp(
  queryClient: QueryClient,
  { request, memberNumber }: PlacedOrder,
  found: FoundOrder[],
): Promise<EarlierOrder | undefined> {
  const [stays, ...kept] = await Promise.all([
    memberNumber ? loadStays(queryClient, memberNumber) : undefined,
    ...found.map((one) => forgetEnded(request, one)),
  ]);
  const orders = kept.flat();
  if (orders.length === 0) return undefined;
  const booked = orders
    .map(({ order, isForSameGuest }) => ({ order, numbers: listNumbers(order, isForSameGuest, stays) }))
    .filter(({ numbers }) => numbers.length > 0);
  return {
    bookedNumbers: booked.flatMap(({ numbers }) => numbers),
    isSame: orders.some(({ isSame }) => isSame),
    hasOtherDetails: orders.some(({ hasOtherDetails }) => hasOtherDetails),
    closeBooked: () => booked.forEach(({ order }) => closeOrder(order)),
  };
}

/** A stay that was canceled or moved since is nothing to ask about. */
async function forgetEnded(request: ConfirmReservationRequest, found: FoundOrder): Promise<FoundOrder[]> {
  const { numbers, stay } = found.order;
  if (!numbers || !found.isForSameGuest || !isOver(await lookUpRooms(request, numbers), stay)) return [found];
  closeOrder(found.order);
  return [];
}

function listNumbers(
  order: OpenOrder,
  isForSameGuest: boolean,
  stays: MemberReservationsResponse | undefined,
): string[] {
  if (order.numbers) return isForSameGuest ? order.numbers : [];
  return findRecoveredReservation(stays, order).map(({ confirmationNumber }) => confirmationNumber);
}
