/*
 * Turns a booked reservation into the `CurrentStay` shape that the store and the screens of a
 * change work with. It takes everything from its arguments and touches no store, so the same
 * reservation, name, currency and language give the same stay. Amounts and counts become numbers
 * first, and the totals, the rate per night and the party's summary are then derived from them.
 */
import { roundToCents } from '@/content/money/roundToCents';
import type { Translate } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';
import type { CurrentStay } from '@/store/types/currentStay';

import { writeCost } from '../shared/details/writeAmount';
import { countNights, toAmount } from '../shared/events/eventValues';
import { buildGuestSummary, writeCount } from '../shared/guestSummary';

/**
 * Despite the plural name this is one room's record, which is why the room count is written as 1
 * below.
 */
type Room = Reservation['rooms'];

/** "2 Adults, 1 Room, 3 Nights". */
function describeParty(room: Room, t: Translate): string {
  const nights = countNights(room.checkInDate, room.checkOutDate);
  return [
    ...buildGuestSummary(room, t),
    writeCount(1, 'common.room', 'common.rooms', t),
    writeCount(nights, 'common.night', 'common.nights', t),
  ].join(', ');
}

/**
 * The names pass through as they are; the other details become empty strings when missing.
 */
const readGuest = (room: Room): CurrentStay['guestInfo'] => ({
  firstName: room.firstName,
  lastName: room.lastName,
  address: room.addressLine ?? '',
  city: room.cityName ?? '',
  stateProvince: room.state ?? '',
  country: room.countryCode ?? '',
  zipCode: room.zip ?? '',
  email: room.email ?? '',
  phone: room.phone ?? '',
});

interface BookedStay {
  reservation: Reservation;
  /** As the hotel calls the room. */
  roomName: string | null;
  currencyCode: string;
  language: string;
}

/** The stay as it is booked. Of its money `totalRoomRate` and `totalRevenue` are all nights, before and after tax. */
export function buildCurrentStay(
  { reservation, roomName, currencyCode, language }: BookedStay,
  t: Translate,
): CurrentStay {
  const { rooms: room, itineraryNumber, isOneOfSeveral, confirmationNumber } = reservation;
  const [beforeTax, tax] = [toAmount(room.roomRevenue), toAmount(room.totalTaxAmount)];
  // Without `Number`, counts that arrive as texts would be joined in `totalGuests`: '2' and '1'
  // would make '21', not 3. A missing count means one adult and no children.
  const [adults, children] = [Number(room.noOfAdults ?? 1), Number(room.noOfChildren ?? 0)];
  // The empty string stands for no special rate: `specialRate` is then false, and
  // `specialRateType` stays '' because `&&` hands back its empty left side.
  const rateCode = room.rateCode ?? '';
  const points = toAmount(room.pointsUsed);
  // 10000 points over 3 nights give 3333 a night. Zero nights are counted as one, since a division
  // by zero would give no usable number. The rounded figure serves the nightly rate only; `points`
  // keeps the whole sum.
  const nightPoints = Math.round(points / (countNights(room.checkInDate, room.checkOutDate) || 1));
  return {
    itineraryNumber,
    isOneOfSeveral,
    confirmationNumber,
    roomName: roomName || (room.roomTitle ?? ''),
    roomTypeCode: room.roomType ?? '',
    roomDescription: room.roomDesc,
    bedType: room.roomType ?? '',
    rateName: room.rateDesc ?? '',
    ratePlan: room.ratePlan ?? rateCode,
    specialRate: rateCode !== '',
    specialRateType: rateCode && 'corporate-code',
    specialRateCode: rateCode,
    points,
    nightlyRate: writeCost(toAmount(room.roomRate), { currencyCode, points: nightPoints, language }, t),
    partyAndRoomSummary: describeParty(room, t),
    checkInDate: room.checkInDate,
    checkOutDate: room.checkOutDate,
    totalRoomRate: beforeTax,
    totalTaxAmount: tax,
    totalRevenue: roundToCents(beforeTax + tax),
    currencyCode,
    roomCount: 1,
    adults,
    adultCount: adults,
    children,
    childCount: children,
    totalGuests: adults + children,
    guestInfo: readGuest(room),
  };
}
