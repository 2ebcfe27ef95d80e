import type { QueryClient } from '@tanstack/react-query';

import { asMember } from '@/auth/session/asMember';
import { hasMemberLeft } from '@/auth/session/session';
import { isOver, lookUpRooms } from '@/booking/confirming/bookedRooms';
import { closeChange, findChanges, keepChanges, readChanges } from '@/booking/confirming/changes';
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

/** Gives no answer where only the same change, sent again, can tell the stay's new number. */
async function send(
  request: ModifyReservationRequest,
  change: OpenChange,
  memberNumber?: string,
): Promise<ModifyReservationResponse | undefined> {
  const others = readChanges().filter(({ wish }) => wish !== change.wish);
  const ofStay = findChanges(request.confirmation).filter(({ wish }) => wish !== change.wish);
  const lostChange = { ...change, isLost: true };
  // Once the stay has become another, the answer to an earlier change would tell nothing.
  keepChanges([...others.map((other) => (ofStay.includes(other) ? { ...other, id: '' } : other)), lostChange]);
  await flushState(); // the phone may end the app before the answer is there
  try {
    return await bookingService.modifyReservation(request, change.id);
  } catch (failure) {
    const fate = getChangeFate(failure);
    const isLost = fate === 'unknown' || change.isLost;
    const isRefused = fate === 'refused' && !isLost;
    if (!isLost) keepChanges(isRefused ? others : [...others, change]);
    // A refusal of the second try may mean that the first has succeeded.
    if (isRefused || hasMemberLeft(memberNumber)) throw failure;
    const found = await findChange(request);
    if (typeof found === 'object') return found;
    if (fate === 'refused') {
      // Its id would have brought the answer to a change that was made.
      const isCanceled = found === 'canceled' && !ofStay.some((other) => other.isLost);
      if (found !== 'unchanged' && !isCanceled) return failWithoutAnswer(failure);
      keepChanges(others);
      throw isCanceled ? new StayCanceledError() : failure;
    }
    if (hasEnded(found)) {
      keepChanges([...others, lostChange]);
      return undefined;
    }
    // The change may be carried out later: that the stay is as it was proves nothing.
    if (!isLost) throw failure;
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
  if (changed?.cancellation && isOver(added, stay)) return 'canceled';
  // Under its new number a stay can't be changed from here.
  if (number === request.confirmation) {
    const isTakenBack = stay.rooms === 0 && changed?.rooms?.length && !isAsWished(changed, request);
    if (isTakenBack || (added.length > 0 && isOver(added, stay))) return 'taken back';
  }
  return isOther(changed, stay) || (added.length > 0 && isOver(added, stay)) ? 'unclear' : 'made';
}

/** Changes a stay once, however often it is sent. Fails only when the stay is as it was, or when nobody can know. */
export async function changeStay(queryClient: QueryClient, placed: PlacedChange): Promise<ModifyReservationResponse> {
  const { request, memberNumber } = placed;
  const wish = nameChange(request);
  const stay = describeStay(request);
  const again = () => asMember(memberNumber, () => changeStay(queryClient, placed));

  const openChanges = findChanges(request.confirmation).filter(({ id }) => id !== '');
  const open = openChanges.find((change) => change.wish === wish);
  const found = openChanges.length > 0 ? await asMember(memberNumber, () => findChange(request)) : undefined;
  // Another change may have given the stay a new number, which only that one can tell.
  if (!open && (hasEnded(found) || (!found && openChanges.some(({ isLost }) => isLost)))) {
    return failWithoutAnswer(new Error('The stay may have a new number'));
  }
  if (open && typeof found === 'object') {
    closeChange(wish);
    return found;
  }

  const change: OpenChange = {
    wish,
    id: open?.id ?? makeUuid(),
    isLost: open?.isLost ?? false,
    sentOn: getToday(),
    ...(stay.rooms > 0 && {
      added: open?.added ?? { stay, knownNumbers: getKnownNumbers(queryClient, memberNumber) },
    }),
  };
  const answer = await send(request, change, memberNumber);
  if (!answer) return hasEnded(found) ? failWithoutAnswer(new Error('No answer again')) : again();

  const number = answer.modify.confirmation || request.confirmation;
  const isRenamed = number !== request.confirmation;
  const newRooms = listNewRooms(answer, request.confirmation);
  if (change.added && newRooms.length > 0) keepAdded(change.added, newRooms);
  const fate = open ? await checkChange(request, number, newRooms) : 'made';
  if (fate === 'unclear') {
    if (!isRenamed) closeChange(wish); // else the end of the old number would pass for that of the stay
    return failWithoutAnswer(new Error('The stay was changed since'));
  }
  closeChange(wish);
  if (isRenamed) keepNewNumber(request.confirmation, number);
  if (fate === 'made') return answer;
  closeOrder({ stay }); // of the rooms that it had added
  if (fate === 'canceled') throw new StayCanceledError();
  return again();
}
