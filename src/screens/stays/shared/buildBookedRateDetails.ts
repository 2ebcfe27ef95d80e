/*
 * Merges the stay kept in the app with the hotel's answer into the parameters of the rate page.
 * Without an answer, the stored stay alone fills them.
 */
import { readDay } from '@/content/dates/writeDay';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';
import type { RetrieveReservationResponse } from '@/services/reservations/types';
import type { CurrentStay } from '@/store/types/currentStay';

import { buildRateDetailsFromReservation, readPoints } from './details/buildRateDetailsFromReservation';
import { countNights } from './events/eventValues';

/** A booked stay and what it costs. Once it has been looked up the hotel's answer counts, with its nights and charges. */
export function buildBookedRateDetails(
  stay: CurrentStay,
  hotelName: string,
  lookup: RetrieveReservationResponse | undefined,
): RoomRateDetailsParams {
  // The rate is taken whole from one side and not mixed field by field, so totals, taxes and
  // points belong together. The stored rate lists no single taxes.
  const known = lookup && buildRateDetailsFromReservation(lookup);
  const room = lookup?.retrieve?.rooms?.[0];
  // Two kinds of fallback are used. Room name and days give way to the stored ones when empty,
  // while description and counts do so only when null or undefined: 0 children in the answer stay
  // 0.
  return {
    selectedRate: known?.rate ?? {
      totalAmountBeforeTax: stay.totalRoomRate,
      totalTaxAmount: stay.totalTaxAmount,
      totalAmountAfterTax: stay.totalRevenue,
      ...readPoints(
        { points: stay.points, TotalAfterTax: String(stay.totalRevenue) },
        countNights(stay.checkInDate, stay.checkOutDate),
      ),
      currencyCode: stay.currencyCode,
      ratePlanName: stay.rateName,
      taxes: [],
    },
    selectedRoom: {
      roomName: known?.roomName || stay.roomName,
      roomDescription: room?.roomTypeDescription ?? stay.roomDescription ?? '',
    },
    selectedProperty: { hotelName },
    roomCount: stay.roomCount,
    startDate: readDay(room?.CheckInDate) || stay.checkInDate,
    endDate: readDay(room?.CheckOutDate) || stay.checkOutDate,
    adultCount: room?.nAdults ?? stay.adultCount,
    childCount: Number(room?.nChildren ?? stay.childCount),
  };
}
