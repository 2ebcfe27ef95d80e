import type { QueryClient } from '@tanstack/react-query';

import { asMember } from '@/auth/session/asMember';
import { hasMemberLeft } from '@/auth/session/session';
import { isOver, lookUpRooms } from '@/booking/confirming/bookedRooms';
import { closeChange, keepChanges, readChanges } from '@/booking/confirming/changes';
import type { PlacedChange } from '@/booking/confirming/earlierOrder';
import { getKnownNumbers } from '@/booking/confirming/lostBooking';
import { describeStay, describeWish, nameChange } from '@/booking/confirming/orderedStay';
import { closeOrder, keepAdded } from '@/booking/confirming/orders';
import { failWithoutAnswer } from '@/booking/stays/answerLost';
import { lookUpStay } from '@/booking/stays/lookUpStay';
import { readDay } from '@/content/dates/writeDay';
import { roundToCents } from '@/content/money/roundToCents';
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

const describeRoom = ({ rooms: [room] }: RetrievedReservation): string =>
  JSON.stringify([
    readDay(room?.CheckInDate),
    readDay(room?.CheckOutDate),
    room?.roomTypeCode,
    room?.RatePlanCode,
    Number(room?.nAdults),
    Number(room?.nChildren ?? 0),
    roundToCents(Number(room?.TotalAfterTax)),
  ]);

const toYesNo = (flag: string): 'yes' | 'no' => (/^(y|yes|true)$/i.test(flag) ? 'yes' : 'no');

/** The answer that was lost, as far as the stay itself tells it. */
const buildAnswer = (stay: RetrievedReservation): ModifyReservationResponse => ({
  modify: {
    confirmation: stay.confirmation,
    cancellable: stay.cancellable,
    modifiable: stay.modifiable,
    reservationChannel: stay.reservationChannel,
  },
  roomDetails: [
    {
      confirmation: stay.confirmation,
      isCancellable: toYesNo(stay.cancellable),
      isModifiable: toYesNo(stay.modifiable),
    },
  ],
});

/**
 * Looks whether the stay has changed although no answer came. Of several rooms one alone proves nothing. Fails for a stay
 * that was canceled meanwhile: its change is over, whatever became of it.
 */
async function findChange(
  request: ModifyReservationRequest,
): Promise<ModifyReservationResponse | 'unchanged' | 'unknown'> {
  const { confirmation, customerFirstName, customerLastName } = request;
  const guest = { firstName: String(customerFirstName), lastName: String(customerLastName) };
  const stay = await lookUpStay({ confirmation, ...guest });
  if (stay?.cancellation) throw new Error('The stay is canceled');
  if (!stay?.rooms?.length || Number(request.noOfRooms) > 1) return 'unknown';
  return describeRoom(stay) === describeWish(request) ? buildAnswer(stay) : 'unchanged';
}

async function send(
  request: ModifyReservationRequest,
  change: OpenChange,
  memberNumber?: string,
): Promise<ModifyReservationResponse> {
  const others = readChanges().filter(({ wish }) => wish !== change.wish);
  // Once the stay has become another, the answer to an earlier change would tell nothing.
  const isOvertaken = ({ wish }: OpenChange) => wish.startsWith(`${request.confirmation} `);
  keepChanges([
    ...others.map((other) => (isOvertaken(other) ? { ...other, id: '' } : other)),
    { ...change, isLost: true },
  ]);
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
    // The change may be carried out later: that the stay is as it was proves nothing, but a refusal does.
    if (!isLost || (fate === 'refused' && found === 'unchanged')) throw failure;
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

/** Changes a stay once, however often it is sent. Fails only when the stay is as it was, or when nobody can know. */
export async function changeStay(queryClient: QueryClient, placed: PlacedChange): Promise<ModifyReservationResponse> {
  const { request, memberNumber } = placed;
  const wish = nameChange(request);
  const stay = describeStay(request);
  const open = readChanges().find((change) => change.wish === wish && change.id !== '');
  const earlier = open && (await asMember(memberNumber, () => findChange(request)));
  const change: OpenChange = {
    wish,
    // As the stay is as it was, the earlier change either never came or was taken back: its answer would tell nothing.
    id: (earlier !== 'unchanged' && open?.id) || makeUuid(),
    isLost: open?.isLost ?? false,
    sentOn: getToday(),
    ...(stay.rooms > 0 && {
      added: open?.added ?? { stay, knownNumbers: getKnownNumbers(queryClient, memberNumber) },
    }),
  };
  const answer = typeof earlier === 'object' ? earlier : await send(request, change, memberNumber);
  closeChange(wish);
  const newRooms = listNewRooms(answer, request.confirmation);
  if (!change.added || newRooms.length === 0) return answer;
  keepAdded(change.added, newRooms);
  if (!open) return answer;
  // It may be the answer to the first try, and the stay another by now.
  const [changed, ...added] = await lookUpRooms(request, [answer.modify.confirmation, ...newRooms]);
  if (isOver(added, stay)) {
    // The rooms that it has added are over, so the guest wants new ones.
    closeOrder({ stay });
    return asMember(memberNumber, () => changeStay(queryClient, placed));
  }
  return isOther(changed, stay) ? failWithoutAnswer(new Error('The stay was changed since')) : answer;
}
