import type { QueryClient } from '@tanstack/react-query';

import { asMember } from '@/auth/session/asMember';
import { hasMemberLeft } from '@/auth/session/session';
import { isOver, lookUpRooms } from '@/booking/confirming/bookedRooms';
import { closeChange, findChanges, keepChange, mayHaveNewNumber, settleChange } from '@/booking/confirming/changes';
import type { PlacedChange } from '@/booking/confirming/earlierOrder';
import { getKnownNumbers } from '@/booking/confirming/lostBooking';
import { describeStay, nameChange } from '@/booking/confirming/orderedStay';
import { closeOrder, keepAdded, keepNewNumber } from '@/booking/confirming/orders';
import { failWithoutAnswer } from '@/booking/stays/answerLost';
import { makeUuid } from '@/platform/random/random';
import { bookingService } from '@/services/bookingService';
import type {
  ModifyReservationRequest,
  ModifyReservationResponse,
  RetrievedReservation,
} from '@/services/reservations/types';
import { getToday } from '@/store/slices/bookingDates';
import type { OpenChange, OrderedStay } from '@/store/slices/ordersSlice';
import { flushState } from '@/store/store';

import { getChangeFate } from './changeErrors';
import { findChange, hasEnded, isAsWished } from './findChange';

/** The stay is canceled, under whatever number. */
export class StayCanceledError extends Error {
  override name = 'StayCanceledError';
}

interface Sent {
  request: ModifyReservationRequest;
  change: OpenChange;
  memberNumber?: string;
  /** That the old number has ended is known by now: the change has left again for its answer. */
  isLastTry: boolean;
}

/** Gives the answer, or what the stay shows of it. */
async function send({ request, change, memberNumber, isLastTry }: Sent): Promise<ModifyReservationResponse> {
  keepChange({ ...change, isLost: true });
  await flushState(); // the phone may end the app before the answer is there
  try {
    return await bookingService.modifyReservation(request, change.id);
  } catch (failure) {
    const fate = getChangeFate(failure);
    // That of a second try may mean that the first has succeeded.
    if (fate === 'refused' && !change.isLost) {
      closeChange(change.wish);
      if (!isLastTry) throw failure; // else the stay may be canceled
    }
    if (hasMemberLeft(memberNumber)) throw failure;
    const found = await findChange(request);
    if (typeof found === 'object') return found;
    if (fate === 'refused') {
      // Its id would have brought the answer to a change that was made.
      if (found === 'unchanged' || found === 'canceled') closeChange(change.wish);
      if (found === 'unchanged') throw failure;
    } else {
      const kept = { ...change, isLost: change.isLost || fate === 'unknown' || found === 'not known' };
      keepChange(kept);
      if (hasEnded(found) && !isLastTry) {
        return asMember(memberNumber, () => send({ request, change: kept, memberNumber, isLastTry: true }));
      }
      // It may be carried out later: that the stay is as it was proves nothing.
      if (!kept.isLost && found !== 'canceled') throw failure;
    }
    if (found === 'canceled' && !mayHaveNewNumber(request.confirmation)) throw new StayCanceledError();
    return failWithoutAnswer(failure);
  }
}

/** Whether a stay that was looked up has other nights or another rate. Of several rooms one alone tells no more. */
function isOther(stay: Partial<RetrievedReservation> | undefined, wanted: OrderedStay): boolean {
  const { RatePlanCode: rate = wanted.ratePlan } = stay?.rooms?.[0] ?? {};
  return isOver([stay], wanted) || rate.toLowerCase() !== wanted.ratePlan.toLowerCase();
}

/** The rooms that were booked beside the changed one, unless all have one number. */
export const listNewRooms = ({ modify, roomDetails = [] }: ModifyReservationResponse, changed: string): string[] =>
  roomDetails
    .map(({ confirmation }) => confirmation)
    .filter((number) => number && ![modify.confirmation, changed].includes(number));

/** What has become of a change whose answer may be that to the first try: the stay may be another by now. */
async function checkChange(
  request: ModifyReservationRequest,
  number: string,
  newRooms: string[],
): Promise<'made' | 'taken back' | 'canceled' | 'unclear'> {
  const stay = describeStay(request);
  const [changed, ...added] = await lookUpRooms(request, [number, ...newRooms]);
  const areAddedOver = added.length > 0 && isOver(added, stay);
  if (changed?.cancellation && (areAddedOver || added.length === 0)) return 'canceled';
  // Under its new number a stay can't be changed from here.
  if (number === request.confirmation) {
    // Another change may have been made since.
    if (!changed && findChanges(number).length > 1) return 'unclear';
    // A hotel may total the price in another way, with a fee for example.
    const wanted = { ...request, totalAfterTax: changed?.rooms?.[0]?.TotalAfterTax };
    const isTakenBack = stay.rooms === 0 && changed?.rooms?.length && !isAsWished(changed, wanted);
    if (isTakenBack || areAddedOver) return 'taken back';
  }
  return isOther(changed, stay) || areAddedOver ? 'unclear' : 'made';
}

/** Changes a stay once, however often it is sent. Fails only when the stay is as it was, or when nobody can know. */
export async function changeStay(queryClient: QueryClient, placed: PlacedChange): Promise<ModifyReservationResponse> {
  const { request, memberNumber } = placed;
  const { confirmation } = request;
  const wish = nameChange(request);
  const stay = describeStay(request);

  const unanswered = findChanges(confirmation);
  const earlier = unanswered.find((change) => change.wish === wish);
  const found = unanswered.length > 0 ? await asMember(memberNumber, () => findChange(request)) : undefined;
  if (earlier && typeof found === 'object') {
    settleChange(request);
    return found;
  }
  // Another change may have given the stay a new number, which only that one can tell.
  if (!earlier && (!found || hasEnded(found)) && mayHaveNewNumber(confirmation)) {
    return failWithoutAnswer(new Error('The stay may have a new number'));
  }

  const change: OpenChange = {
    wish,
    id: earlier?.id ?? makeUuid(),
    isLost: earlier?.isLost ?? false,
    sentOn: getToday(),
    ...(stay.rooms > 0 && {
      added: earlier?.added ?? { stay, knownNumbers: getKnownNumbers(queryClient, memberNumber) },
    }),
  };
  const answer = await send({ request, change, memberNumber, isLastTry: hasEnded(found) });
  const number = answer.modify.confirmation || confirmation;
  const newRooms = listNewRooms(answer, confirmation);
  if (change.added && newRooms.length > 0) keepAdded(change.added, newRooms);

  const fate = earlier ? await checkChange(request, number, newRooms) : 'made';
  const isRenamed = number !== confirmation;
  if (fate === 'unclear') {
    if (!isRenamed) settleChange(request); // else the end of the old number would pass for that of the stay
    return failWithoutAnswer(new Error('The stay was changed since'));
  }
  settleChange(request);
  if (isRenamed) keepNewNumber(confirmation, number);
  if (fate === 'made') return answer;
  closeOrder({ stay }); // of the rooms that it had added
  if (fate === 'canceled') throw new StayCanceledError();
  return asMember(memberNumber, () => changeStay(queryClient, placed));
}
