import { describeWish } from '@/booking/confirming/orderedStay';
import { askForStay } from '@/booking/stays/lookUpStay';
import { readDay } from '@/content/dates/writeDay';
import { roundToCents } from '@/content/money/roundToCents';
import type {
  ModifyReservationRequest,
  ModifyReservationResponse,
  RetrievedReservation,
} from '@/services/reservations/types';

const describeRoom = ({ rooms: [room] = [] }: Partial<RetrievedReservation>): string =>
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

/** Codes come in any case. */
export const isAsWished = (stay: Partial<RetrievedReservation>, request: ModifyReservationRequest): boolean =>
  describeRoom(stay).toLowerCase() === describeWish(request).toLowerCase();

/**
 * What the stay's number tells of a change without an answer: that it was made, or that the stay is as it was. It may also
 * have ended: with the stay, or because that has a new one now. Of several rooms one alone proves nothing.
 */
type Found = ModifyReservationResponse | 'unchanged' | 'one of several' | 'canceled' | 'not known' | undefined;

export const hasEnded = (found: Found): boolean => found === 'canceled' || found === 'not known';

/** Nothing when nobody says so in time. */
export async function findChange(request: ModifyReservationRequest): Promise<Found> {
  const { confirmation, customerFirstName, customerLastName } = request;
  const guest = { firstName: String(customerFirstName), lastName: String(customerLastName) };
  const answer = await askForStay({ confirmation, ...guest });
  if (!answer) return undefined;
  const { retrieve: stay } = answer;
  if (!stay) return 'not known';
  if (stay.cancellation) return 'canceled';
  if (!stay.rooms?.length || Number(request.noOfRooms) > 1) return 'one of several';
  return isAsWished(stay, request) ? buildAnswer(stay) : 'unchanged';
}
