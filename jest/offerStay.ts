import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';
import { selectTrackingParams } from '@/store/slices/deeplinkSlice';
import { store } from '@/store/store';
import type { OfferedStay } from '@/store/types/selection';

/** What the rooms would be asked for now, as their screen hands it on with a rate. */
export function offerStay(): OfferedStay {
  const state = store.getState();
  const { destination, adults, children, childrenAges, bringingPets, roomCount, ...booking } = state.booking;
  const { specialRate, specialRateType, coupon, bookWithPoints, selectedProperty } = booking;
  const { corpCode, groupCode } = selectTrackingParams(state);
  return {
    ...{ destination, adults, children, childrenAges, bringingPets, roomCount },
    ...{ specialRate, specialRateType, coupon, bookWithPoints, selectedProperty, corpCode, groupCode },
    startDate: selectStartDate(state),
    endDate: selectEndDate(state),
  };
}
