import { onlineManager, type QueryClient } from '@tanstack/react-query';

import { getMemberReservationsQuery } from '@/auth/member/memberReservationsQuery';
import { bookingService } from '@/services/bookingService';
import type { ConfirmReservationRequest, MemberReservationsResponse } from '@/services/reservations/types';

import { findRecoveredReservation, isRecoverableConfirmReservationError } from './lostBooking';
import { closeOrder, type ConfirmedOrder, openOrder, type Order } from './orders';

export interface PlacedOrder {
  request: ConfirmReservationRequest;
  isInstantHold: boolean;
  /** Missing for a guest, whose stays nobody can look up. */
  memberNumber?: string;
}

/** No answer came and no stay was found: the room may be booked or not. */
export class AnswerLostError extends Error {
  override name = 'AnswerLostError';
}

/** Sends an order once. Fails only when the room isn't booked, or when nobody can know. */
export function placeOrder(queryClient: QueryClient, placed: PlacedOrder): Promise<ConfirmedOrder> {
  const order = openOrder(placed.request, getKnownNumbers(queryClient, placed));
  order.answer ??= book(queryClient, placed, order).finally(() => delete order.answer);
  return order.answer;
}

async function book(queryClient: QueryClient, placed: PlacedOrder, order: Order): Promise<ConfirmedOrder> {
  const earlier = order.isLost ? await findOrder(queryClient, placed, order) : undefined;
  const confirmed = earlier ?? (await send(queryClient, placed, order));
  closeOrder(placed.request);
  return confirmed;
}

async function send(queryClient: QueryClient, placed: PlacedOrder, order: Order): Promise<ConfirmedOrder> {
  const canLeave = onlineManager.isOnline();
  try {
    return { response: await bookingService.confirmReservation(placed.request, order.id) };
  } catch (failure) {
    if (!canLeave || !isRecoverableConfirmReservationError(failure as Error)) {
      closeOrder(placed.request);
      throw failure;
    }
    order.isLost = true;
    const found = await findOrder(queryClient, placed, order);
    if (found) return found;
    throw new AnswerLostError('No answer to the order', { cause: failure });
  }
}

/** A hold is never looked for: it costs nothing and ends by itself. */
async function findOrder(
  queryClient: QueryClient,
  { request, isInstantHold, memberNumber }: PlacedOrder,
  { knownNumbers }: Order,
): Promise<ConfirmedOrder | undefined> {
  if (isInstantHold || !memberNumber) return undefined;
  try {
    const stays = await queryClient.fetchQuery({ ...getMemberReservationsQuery(memberNumber), staleTime: 0 });
    const found = findRecoveredReservation(stays, request, knownNumbers);
    return found.length > 0 ? { found } : undefined;
  } catch {
    return undefined; // the loss of the answer is what the guest has to know
  }
}

function getKnownNumbers(queryClient: QueryClient, { memberNumber = '' }: PlacedOrder): string[] {
  const { queryKey } = getMemberReservationsQuery(memberNumber);
  const body = queryClient.getQueryData<MemberReservationsResponse>(queryKey)?.body;
  const all = body && 'reservations' in body ? (body.reservations.all ?? []) : [];
  return all.map(({ confirmationNumber }) => confirmationNumber);
}
