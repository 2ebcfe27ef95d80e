import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';

import { SpecialRateType } from '@/content/constants';
import type { Reservation } from '@/services/reservations/types';
import { useAppStore } from '@/store/hooks';
import {
  clearCurrentStay,
  discardBookingModificationState,
  resetPricingCalendarSpecialRate,
  setRetrievedRoomName,
  setSearchCriteria,
  setSelectedProperty,
} from '@/store/slices/bookingSlice';
import { emptyDestination } from '@/store/slices/bookingState';
import { SpecialRateNames } from '@/store/types/rates';
import type { SearchCriteria } from '@/store/types/search';

/** The search that finds the stay as it is booked. */
function describeStay({ rooms }: Reservation): SearchCriteria {
  const children = Number(rooms.noOfChildren ?? 0);
  return {
    destination: emptyDestination,
    startDate: rooms.checkInDate,
    endDate: rooms.checkOutDate,
    adults: Number(rooms.noOfAdults ?? 1),
    children,
    childrenAges: Array.from({ length: children }, () => null),
    bringingPets: false,
    roomCount: Number(rooms.noOfRooms ?? 1),
    specialRate: SpecialRateNames[SpecialRateType.STANDARD],
    specialRateType: SpecialRateType.STANDARD,
    coupon: null,
    bookWithPoints: false,
  };
}

/**
 * The choice of a room begins with the stay as it is, whatever was searched for before. Whoever goes back has given the
 * change up and finds the earlier search again; where another screen takes this one's place, that one says what becomes
 * of the choice.
 */
export function useStayChoice(reservation: Reservation): void {
  const store = useAppStore();
  const { dispatch } = store;
  const navigation = useNavigation();
  const [earlier] = useState(() => store.getState().booking);
  const begin = useEffectEvent(() => {
    const { propertyCode: hotelCode, brandId: brand } = reservation.rooms;
    dispatch(setSelectedProperty({ hotelCode, hotelId: hotelCode, brand }));
    dispatch(setSearchCriteria(describeStay(reservation)));
    dispatch(resetPricingCalendarSpecialRate());
  });
  useLayoutEffect(() => begin(), []);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (action.type !== 'RESET') dispatch(discardBookingModificationState(earlier));
      }),
    [dispatch, earlier, navigation],
  );
  useEffect(
    () => () => {
      dispatch(clearCurrentStay());
      dispatch(setRetrievedRoomName(''));
    },
    [dispatch],
  );
}
