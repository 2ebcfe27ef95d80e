/*
 * Sets the stay as it was booked beside the stay as it is chosen now, for a review of the change.
 * The booked side is built from the current stay in the store and the looked-up reservation, the
 * chosen side from the selections in the store. Either can be undefined, and the difference in
 * price is worked out only when both are there.
 */
import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import { roundToCents } from '@/content/money/roundToCents';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';
import { useAppSelector } from '@/store/hooks';
import {
  selectAdults,
  selectChildren,
  selectCurrentStay,
  selectEndDate,
  selectRoomCount,
  selectSelectedProperty,
  selectSelectedRate,
  selectSelectedRoom,
  selectStartDate,
} from '@/store/slices/bookingSlice';

import { buildBookedRateDetails } from '../shared/buildBookedRateDetails';

/** The stay as it is chosen now. */
function useChoice(hotelName: string): RoomRateDetailsParams | undefined {
  const selectedRate = useAppSelector(selectSelectedRate);
  const selectedRoom = useAppSelector(selectSelectedRoom);
  const choice = {
    roomCount: useAppSelector(selectRoomCount),
    startDate: useAppSelector(selectStartDate),
    endDate: useAppSelector(selectEndDate),
    adultCount: useAppSelector(selectAdults),
    childCount: useAppSelector(selectChildren),
  };
  // A choice without a room or a rate is no choice yet, so there is nothing to compare.
  return selectedRate && selectedRoom
    ? { ...choice, selectedRate, selectedRoom, selectedProperty: { hotelName } }
    : undefined;
}

const getTotal = ({ selectedRate }: RoomRateDetailsParams): number => selectedRate.totalAmountAfterTax ?? 0;

export type ComparedStays = ReturnType<typeof useComparedStays>;

/** The stay before and after the change, and what the change costs. */
export function useComparedStays(confirmationNumber: string) {
  const currentStay = useAppSelector(selectCurrentStay);
  // The number comes after the guest's details, so it wins over one that they might hold.
  const { reservation: lookup } = useRetrieveReservation({
    ...currentStay?.guestInfo,
    confirmation: confirmationNumber,
  });
  const hotelName = useAppSelector(selectSelectedProperty)?.hotelName ?? '';
  const original = currentStay ? buildBookedRateDetails(currentStay, hotelName, lookup) : undefined;
  const choice = useChoice(hotelName);
  /** A room that was taken since for another stay, or for a new one, is no change of this one. */
  const modified = currentStay?.confirmationNumber === confirmationNumber ? choice : undefined;
  // A total of 450 after one of 400 gives 50, and a cheaper choice gives a negative number. 0 may
  // also mean that one side is missing, so it doesn't prove equal prices.
  return {
    lookup,
    original,
    modified,
    priceDelta: original && modified ? roundToCents(getTotal(modified) - getTotal(original)) : 0,
    currencyCode: currentStay?.currencyCode ?? modified?.selectedRate.currencyCode ?? 'USD',
  };
}
