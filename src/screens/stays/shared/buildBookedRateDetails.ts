import type { RoomRateDetailsParams } from '@/navigation/bookingParams';
import type { RetrieveReservationResponse } from '@/services/reservations/types';
import type { CurrentStay } from '@/store/types/currentStay';

import { buildRateDetailsFromReservation } from './details/buildRateDetailsFromReservation';

/** What a booked stay costs. Its nights, charges and policies are known once it has been looked up. */
export function buildBookedRateDetails(
  stay: CurrentStay,
  hotelName: string,
  lookup: RetrieveReservationResponse | undefined,
): RoomRateDetailsParams {
  const known = lookup && buildRateDetailsFromReservation(lookup);
  return {
    selectedRate: known?.rate ?? {
      totalAmountBeforeTax: stay.totalRoomRate,
      totalTaxAmount: stay.totalTaxAmount,
      totalAmountAfterTax: stay.totalRevenue,
      currencyCode: stay.currencyCode,
      ratePlanName: stay.rateName,
      taxes: [],
    },
    selectedRoom: { roomName: stay.roomName, roomDescription: stay.roomDescription ?? '' },
    selectedProperty: { hotelName },
    roomCount: stay.roomCount,
    startDate: stay.checkInDate,
    endDate: stay.checkOutDate,
    adultCount: stay.adultCount,
    childCount: stay.childCount,
  };
}
