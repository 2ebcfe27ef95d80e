/*
 * Collects the booking's rate, room, hotel, dates and guests into the parameters of the rate
 * details screen, and tells how the rate is paid and whether it brings a subscription. The pieces
 * come from the booking slice, the booking dates and the member's data.
 */
import { useNavigation } from '@react-navigation/native';

import { useMemberData } from '@/auth/member/useMemberData';
import { useBookingDates } from '@/booking/pricing/useBookingDates';
import { isCorviaRate } from '@/booking/rates/ratePlanKinds';
import { getRedemptionTypeRate, RedemptionType } from '@/booking/rates/redemption';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectBookingScreenState, selectCurrentStay } from '@/store/slices/bookingSlice';

/** What is being booked. A room that was chosen for a booked stay is none of it. */
export function useChosenStay() {
  const navigation = useNavigation();
  const { selectedRate, selectedRoom, selectedProperty, ...booking } = useAppSelector(selectBookingScreenState);
  const { startDate, endDate } = useBookingDates();
  const { isZandoroRewardsCorvia } = useMemberData();
  const isChange = useAppSelector(selectCurrentStay) !== null;
  // Both a rate and a room are needed, otherwise there is no stay at all. A missing hotel doesn't
  // prevent one: it becomes an empty object.
  const stay: RoomRateDetailsParams | null =
    isChange || !selectedRate || !selectedRoom
      ? null
      : {
          selectedRate,
          selectedRoom,
          selectedProperty: selectedProperty ?? {},
          roomCount: booking.roomCount,
          startDate,
          endDate,
          adultCount: booking.adults,
          childCount: booking.children,
        };
  // The two flags look at the selected rate itself, so they can be true while stay is null.
  return {
    stay,
    isPointsOnly: getRedemptionTypeRate(selectedRate?.redemptionType) === RedemptionType.NIVARO,
    /** A member who has no subscription yet gets one with this rate. */
    isSubscribing: isZandoroRewardsCorvia === false && isCorviaRate(selectedRate?.ratePlanCode),
    openRateDetails: () => {
      if (stay) navigation.navigate(Screens.RoomRateDetails, stay);
    },
  };
}
