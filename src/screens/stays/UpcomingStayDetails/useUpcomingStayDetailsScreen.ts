/*
 * Gathers the live reservation, the hotel's record, the stay's details and the guest's actions
 * into one object for the page. The order matters: the live stay names the hotel to search for,
 * the search and the live answer give the details, and all of these feed the actions. A press on a
 * control goes through one function that reports it and then carries it out.
 */
import { useMemberData } from '@/auth/member/useMemberData';
import { useGetPropertySearch } from '@/booking/property/useGetPropertySearch';
import { useIsInstantHoldRate } from '@/booking/rates/useIsInstantHoldRate';
import { useCanaryHotelTimes } from '@/screens/inStay/shared/canary/useCanaryHotelTimes';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { findStayHotel, useStayDetails } from '../shared/details/useStayDetails';
import { getExclusiveFeatures } from './getExclusiveFeatures';
import { useCancelStay } from './useCancelStay';
import { useLiveReservation } from './useLiveReservation';
import { useStayActions } from './useStayActions';
import { type StayControl, useUpcomingStayDetailsAnalytics } from './useUpcomingStayDetailsAnalytics';

/** All that is known of a stay, and what its guest may do. */
export function useUpcomingStayDetailsScreen(opened: Reservation) {
  const live = useLiveReservation(opened);
  // From here on the live hook's reservation is used, not the opened one, so that details,
  // cancellation and actions speak of the same state.
  const { reservation } = live;
  const { propertyCode, ratePlan, rateCode } = reservation.rooms;
  const { data: search } = useGetPropertySearch({
    propertyId: propertyCode,
    language: useAppSelector(selectLanguage),
    channelId: 'mobile',
    isRoomAmenitiesNeeded: true,
    isAmenitiesNeeded: true,
  });
  const details = useStayDetails(reservation, findStayHotel(live.answer, search), useCanaryHotelTimes(propertyCode));
  // The retrieved room's rate counts first, then the booking's plan, then its code. Only null or
  // undefined moves on to the next.
  const isInstantHold = useIsInstantHoldRate(live.room?.RatePlanCode ?? ratePlan ?? rateCode);
  const stay = { reservation, details, live };
  const { handleCancelReservationPress, isLoading: isCanceling } = useCancelStay(stay, isInstantHold);
  // The keys have to cover every StayControl, as press looks the action up by the control's name.
  const actions = { ...useStayActions(stay, search), cancelReservation: handleCancelReservationPress };
  const reportControl = useUpcomingStayDetailsAnalytics(details);
  return {
    details,
    live,
    isInstantHold,
    isCanceling,
    exclusiveFeatures: getExclusiveFeatures(details.property, search),
    /** Missing for a guest, and until the profile has come. */
    memberLevel: useMemberData().memberProfile.currentTierLevel,
    press: (control: StayControl) => {
      // Reported before the action runs, so the report doesn't wait for a page to open or a
      // question to be answered.
      reportControl(control);
      return actions[control]();
    },
  };
}
