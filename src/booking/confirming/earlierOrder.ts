import type { QueryClient } from '@tanstack/react-query';

import { waitAtMost } from '@/services/waitAtMost';

import { findRecoveredReservation, loadStays } from './lostBooking';
import { closeOrder, findOpenOrders } from './orders';
import type { PlacedOrder } from './placeOrder';

const LOOK_UP_LIMIT_MS = 10_000;

/** What a guest has to know of earlier orders before the next. */
export interface EarlierOrder {
  /** Empty while nobody knows whether there is a room. */
  bookedNumbers: string[];
  /** The next order is the same, and brings the confirmation of the earlier one. */
  isSame: boolean;
  /** To be called once the guest learns of those numbers. */
  closeBooked: () => void;
}

/** Nothing while no order may have booked a room at the hotel for any of the nights. */
export function findEarlierOrder(queryClient: QueryClient, placed: PlacedOrder): Promise<EarlierOrder> | undefined {
  const orders = placed.isInstantHold ? [] : findOpenOrders(placed.request);
  return orders.length > 0 ? lookUp(queryClient, placed, orders) : undefined;
}

async function lookUp(
  queryClient: QueryClient,
  { memberNumber }: PlacedOrder,
  orders: ReturnType<typeof findOpenOrders>,
): Promise<EarlierOrder> {
  const answer = memberNumber && (await waitAtMost(LOOK_UP_LIMIT_MS, loadStays(queryClient, memberNumber)));
  const stays = typeof answer === 'object' ? answer : undefined;
  const booked = orders
    .map(({ order }) => ({ order, rooms: findRecoveredReservation(stays, order) }))
    .filter(({ rooms }) => rooms.length > 0);
  return {
    bookedNumbers: booked.flatMap(({ rooms }) => rooms.map(({ confirmationNumber }) => confirmationNumber)),
    isSame: orders.some(({ isSame }) => isSame),
    closeBooked: () => booked.forEach(({ order }) => closeOrder(order)),
  };
}
