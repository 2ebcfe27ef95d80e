import type { QueryClient } from '@tanstack/react-query';

import type {
  ConfirmReservationRequest,
  MemberReservationsResponse,
  ModifyReservationRequest,
} from '@/services/reservations/types';
import { QueryKeys } from '@/store/queryKeys';

import { isOver, lookUpRooms } from './bookedRooms';
import { findRecoveredReservation, loadStays } from './lostBooking';
import { closeOrder, findOpenOrders, keepBooked } from './orders';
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
  const orders = claimRooms(kept.flat(), stays, 'confirmation' in request ? request.confirmation : undefined);
  if (orders.length === 0) return undefined;
  const booked = orders.filter(({ numbers }) => numbers.length > 0);
  booked.forEach(({ order, numbers }) => keepBooked(order, numbers));
  // One of them may have brought the subscription, which the form still sells.
  if (booked.length > 0) void queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROFILE] });
  return {
    bookedNumbers: booked.flatMap(({ numbers }) => numbers),
    isSame: orders.some(({ isSame }) => isSame),
    hasOtherDetails: orders.some(({ hasOtherDetails }) => hasOtherDetails),
    closeBooked: () => booked.forEach(({ order }) => closeOrder(order)),
  };
}

/** A room that was canceled or moved since is nothing to ask about. */
async function forgetEnded(request: ConfirmReservationRequest, found: FoundOrder): Promise<FoundOrder[]> {
  const { order, isForSameGuest } = found;
  if (!order.numbers || !isForSameGuest) return [found];
  const rooms = await lookUpRooms(request, order.numbers);
  const numbers = order.numbers.filter((_, place) => !isOver([rooms[place]], order.stay));
  if (numbers.length > 0) return [{ ...found, order: { ...order, numbers } }];
  closeOrder(order);
  return [];
}

/**
 * The orders with their rooms. In the list a room may look like that of several: it belongs to the one that is booked.
 * Whoever changes a stay knows of it.
 */
function claimRooms(found: FoundOrder[], stays: MemberReservationsResponse | undefined, changed = '') {
  const claimed = new Set([changed]);
  const isUnknown = ({ order }: FoundOrder) => Number(!order.numbers);
  return found
    .sort((one, other) => isUnknown(one) - isUnknown(other))
    .flatMap((one) => {
      const all = listNumbers(one, stays);
      const numbers = all.filter((number) => !claimed.has(number));
      numbers.forEach((number) => claimed.add(number));
      return numbers.length === 0 && all.includes(changed) ? [] : [{ ...one, numbers }];
    });
}

function listNumbers({ order, isForSameGuest }: FoundOrder, stays: MemberReservationsResponse | undefined): string[] {
  if (order.numbers && isForSameGuest) return order.numbers;
  return findRecoveredReservation(stays, order).map(({ confirmationNumber }) => confirmationNumber);
}
