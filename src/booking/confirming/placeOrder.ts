import type { QueryClient } from '@tanstack/react-query';

import { asMember } from '@/auth/session/asMember';
import { bookingService } from '@/services/bookingService';
import { getFate } from '@/services/http/getFate';
import type { ConfirmReservationRequest, ConfirmReservationResponse, Reservation } from '@/services/reservations/types';
import type { OpenOrder } from '@/store/slices/ordersSlice';
import { flushState } from '@/store/store';

import { failWithoutAnswer } from '../stays/answerLost';
import { hasFirstDetails, isOver, lookUpRooms } from './bookedRooms';
import { findRecoveredReservation, getKnownNumbers, loadStays } from './lostBooking';
import { closeOrder, keepBooked, keepUntouched, openOrder } from './orders';

export interface PlacedOrder {
  request: ConfirmReservationRequest;
  isInstantHold: boolean;
  /** Missing for a guest, whose stays nobody can look up. */
  memberNumber?: string;
}

/** What is certainly booked. The answer is missing when it was lost and the rooms were found among the member's stays. */
type Answer = { response: ConfirmReservationResponse } | { found: Reservation[] };

export type ConfirmedOrder = Answer & {
  /** One for each room. */
  numbers: string[];
  /** The answer was that to an earlier try, and the guest has corrected something since. */
  hasFirstDetails?: boolean;
};

/** How long a confirmation waits to learn what became of an earlier try that has most likely booked nothing. */
const UNLIKELY_LIMIT_MS = 3000;

/** By the order's id: whoever orders the same while it is on its way gets the same answer. */
const answers = new Map<string, Promise<ConfirmedOrder>>();

/** Sends an order once. Fails only when the room isn't booked, or when nobody can know. */
export function placeOrder(queryClient: QueryClient, placed: PlacedOrder): Promise<ConfirmedOrder> {
  const knownNumbers = getKnownNumbers(queryClient, placed.memberNumber);
  const { order, earlier } = openOrder(placed.request, { isHold: placed.isInstantHold, knownNumbers });
  const answer =
    answers.get(order.id) ?? book(queryClient, placed, order, earlier).finally(() => answers.delete(order.id));
  answers.set(order.id, answer);
  return answer;
}

async function book(
  queryClient: QueryClient,
  placed: PlacedOrder,
  order: OpenOrder,
  earlier?: OpenOrder,
): Promise<ConfirmedOrder> {
  await flushState(); // the phone may end the app before the answer is there
  const answer = await send(queryClient, placed, order, earlier);
  const numbers = listNumbers(answer);
  keepBooked(order, numbers);
  if (placed.isInstantHold) closeOrder(order);
  if (!earlier || 'found' in answer) return { ...answer, numbers };
  // The answer may be that to the first try. Once that stay is over, the guest wants a new one.
  const rooms = await lookUpRooms(placed.request, numbers, earlier.isUntouched ? UNLIKELY_LIMIT_MS : undefined);
  if (!isOver(rooms, order.stay)) {
    return { ...answer, numbers, hasFirstDetails: hasFirstDetails(rooms, earlier, placed.request) };
  }
  closeOrder(order);
  const request = { ...placed.request, includeCorvia: false }; // the first one has brought the subscription
  return asMember(placed.memberNumber, () => placeOrder(queryClient, { ...placed, request }));
}

const listNumbers = (answer: Answer): string[] =>
  'found' in answer
    ? answer.found.map(({ confirmationNumber }) => confirmationNumber)
    : answer.response.roomDetails.map(({ confirmation }) => confirmation).filter(Boolean);

async function send(
  queryClient: QueryClient,
  { request, isInstantHold, memberNumber }: PlacedOrder,
  order: OpenOrder,
  earlier?: OpenOrder,
): Promise<Answer> {
  try {
    return { response: await bookingService.confirmReservation(request, order.id) };
  } catch (failure) {
    const fate = getFate(failure);
    // A refusal of the second try may mean that the first has succeeded. A hold costs nothing and ends by itself.
    if (memberNumber && !isInstantHold && (fate !== 'refused' || earlier)) {
      const found = findRecoveredReservation(await loadStays(queryClient, memberNumber), order);
      if (found.length > 0) return { found };
    }
    // This says nothing of an earlier try that got no answer: whoever gives up now may have a room.
    const isOpen = earlier !== undefined && !earlier.isUntouched;
    if (fate === 'unknown' || (fate === 'untouched' && isOpen)) failWithoutAnswer(failure);
    if (fate === 'refused') closeOrder(order);
    else keepUntouched(order);
    throw failure;
  }
}
