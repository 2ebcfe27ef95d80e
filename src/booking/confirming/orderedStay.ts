import { DateUtils } from '@/content/dates/DateUtils';
import { readDay } from '@/content/dates/writeDay';
import { roundToCents } from '@/content/money/roundToCents';
import type { ConfirmReservationRequest, ModifyReservationRequest } from '@/services/reservations/types';
import type { OpenOrder, OrderedStay } from '@/store/slices/ordersSlice';

/** By then a guest has found the confirmation, or asked the hotel. */
const KEPT_DAYS = 3;

export const writeDay = (date: Date): string => DateUtils.formatDate(date, 'yyyy-MM-dd');

export const isRecentlySent = ({ sentOn }: Pick<OpenOrder, 'sentOn'>): boolean =>
  sentOn >= writeDay(DateUtils.subtract(DateUtils.now, { days: KEPT_DAYS }));

/** However it was typed. Many texts share a number, so that none can be read from it. */
export const toFingerprint = (...texts: ConfirmReservationRequest['hotelId'][]): number =>
  Array.from(
    texts
      .map((text) => String(text ?? '').trim())
      .join(' ')
      .toLowerCase(),
  ).reduce((sum, letter) => (Math.imul(sum, 31) + (letter.codePointAt(0) ?? 0)) | 0, 0);

/** What is to become of a stay. */
export const describeWish = (request: ModifyReservationRequest): string =>
  JSON.stringify([
    readDay(String(request.checkInDate)),
    readDay(String(request.checkOutDate)),
    request.roomTypeCode,
    request.ratePlanCode,
    Number(request.noOfAdults),
    Number(request.noOfChildren),
    roundToCents(Number(request.totalAfterTax)),
  ]);

/** Which stay, and what is to become of it. Names nobody. */
export const nameChange = (request: ModifyReservationRequest): string =>
  `${request.confirmation} ${describeWish(request)} ${String(request.noOfRooms)}`;

/** Another card or address doesn't make another stay. Of a change, these are the rooms that it adds to the first. */
export function describeStay(request: ConfirmReservationRequest | ModifyReservationRequest): OrderedStay {
  const stay = {
    hotelId: String(request.hotelId),
    checkIn: readDay(String(request.checkInDate)),
    checkOut: readDay(String(request.checkOutDate)),
    roomType: String(request.roomTypeCode),
    ratePlan: String(request.ratePlanCode),
    rooms: Number(request.noOfRooms ?? 1),
    party: `${String(request.noOfAdults)}+${String(request.noOfChildren)}`,
    guest: toFingerprint(request.customerFirstName, request.customerLastName),
  };
  return 'confirmation' in request ? { ...stay, rooms: stay.rooms - 1, wish: nameChange(request) } : stay;
}

type Nights = Pick<OrderedStay, 'hotelId' | 'checkIn' | 'checkOut'>;
export const overlap = (one: Nights, other: Nights): boolean =>
  one.hotelId === other.hotelId && one.checkIn < other.checkOut && other.checkIn < one.checkOut;
