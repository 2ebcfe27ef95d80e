import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';
import { selectTrackingParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';
import type { OfferedStay } from '@/store/types/selection';

/** What the rooms would be asked for now, as their screen hands it on with a rate. */
export function offerStay(): OfferedStay {
  const state = store.getState();
  const { booking } = state;
  const { corpCode, groupCode } = selectTrackingParams(state);
  return {
    destination: booking.destination,
    adults: booking.adults,
    children: booking.children,
    childrenAges: booking.childrenAges,
    bringingPets: booking.bringingPets,
    roomCount: booking.roomCount,
    specialRate: booking.specialRate,
    specialRateType: booking.specialRateType,
    coupon: booking.coupon,
    bookWithPoints: booking.bookWithPoints,
    selectedProperty: booking.selectedProperty,
    corpCode,
    groupCode,
    startDate: selectStartDate(state),
    endDate: selectEndDate(state),
  };
}
