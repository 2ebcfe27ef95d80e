import { asMember } from '@/auth/session/asMember';
import { hasMemberLeft } from '@/auth/session/session';
import { isRecentlySent } from '@/booking/confirming/orders';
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
import { type OpenChange, selectOpenChanges, setOpenChanges } from '@/store/slices/ordersSlice';
import { flushState, store } from '@/store/store';

import { getChangeFate } from './changeErrors';

/** They outlive the screen and the app: a guest may come back to try again, and a change may add rooms. */
const readOpenChanges = (): OpenChange[] => selectOpenChanges(store.getState()).filter(isRecentlySent);

const readOthers = ({ wish }: OpenChange) => readOpenChanges().filter((other) => other.wish !== wish);
const closeChange = (change: OpenChange) => void store.dispatch(setOpenChanges(readOthers(change)));
const keepChange = (change: OpenChange) => void store.dispatch(setOpenChanges([...readOthers(change), change]));

const describeWish = (request: ModifyReservationRequest): string =>
  JSON.stringify([
    readDay(String(request.checkInDate)),
    readDay(String(request.checkOutDate)),
    request.roomTypeCode,
    request.ratePlanCode,
    Number(request.noOfAdults),
    Number(request.noOfChildren),
    roundToCents(Number(request.totalAfterTax)),
  ]);

const describeStay = ({ rooms: [room] }: RetrievedReservation): string =>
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
  if (Number(request.noOfRooms) > 1) return 'unknown';
  const { confirmation, customerFirstName, customerLastName } = request;
  const guest = { firstName: String(customerFirstName), lastName: String(customerLastName) };
  const stay = await lookUpStay({ confirmation, ...guest });
  if (!stay) return 'unknown';
  if (stay.cancellation) throw new Error('The stay is canceled');
  return describeStay(stay) === describeWish(request) ? buildAnswer(stay) : 'unchanged';
}

async function send(
  request: ModifyReservationRequest,
  change: OpenChange,
  memberNumber?: string,
): Promise<ModifyReservationResponse> {
  keepChange({ ...change, isLost: true });
  await flushState(); // the phone may end the app before the answer is there
  try {
    return await bookingService.modifyReservation(request, change.id);
  } catch (failure) {
    const fate = getChangeFate(failure);
    const isLost = fate === 'unknown' || change.isLost;
    const isOver = fate === 'refused' && !isLost;
    if (isOver) closeChange(change);
    else keepChange({ ...change, isLost });
    // A refusal of the second try may mean that the first has succeeded.
    if (isOver || hasMemberLeft(memberNumber)) throw failure;
    const found = await findChange(request);
    if (typeof found === 'object') return found;
    // The change may be carried out later: that the stay is as it was proves nothing, but a refusal does.
    if (!isLost || (fate === 'refused' && found === 'unchanged')) throw failure;
    return failWithoutAnswer(failure);
  }
}

/** Changes a stay once, however often it is sent. Fails only when the stay is as it was, or when nobody can know. */
export async function changeStay(
  request: ModifyReservationRequest,
  memberNumber?: string,
): Promise<ModifyReservationResponse> {
  const wish = `${request.confirmation} ${describeWish(request)} ${String(request.noOfRooms)}`;
  const open = readOpenChanges().find((change) => change.wish === wish);
  const earlier = open && (await asMember(memberNumber, () => findChange(request)));
  // As the stay is as it was, the earlier change either never came or was taken back: its answer would tell nothing.
  const id = (earlier !== 'unchanged' && open?.id) || makeUuid();
  const change = { wish, id, isLost: open?.isLost ?? false, sentOn: getToday() };
  const answer = typeof earlier === 'object' ? earlier : await send(request, change, memberNumber);
  closeChange(change);
  return answer;
}
