import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';

import { SpecialRateType } from '@/content/constants';
import type { Reservation } from '@/services/reservations/types';
import { useAppStore } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';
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

/** When the stay is booked, and for whom. */
function describeStay({ rooms }: Reservation) {
  const children = Number(rooms.noOfChildren ?? 0);
  return {
    startDate: rooms.checkInDate,
    endDate: rooms.checkOutDate,
    adults: Number(rooms.noOfAdults ?? 1),
    children,
    childrenAges: Array.from({ length: children }, () => null),
    roomCount: 1, // several under one number are changed by telephone
  };
}

const standardSearch = {
  destination: emptyDestination,
  bringingPets: false,
  specialRate: SpecialRateNames[SpecialRateType.STANDARD],
  specialRateType: SpecialRateType.STANDARD,
  coupon: null,
  bookWithPoints: false,
} satisfies Partial<SearchCriteria>;

/**
 * The choice of a room begins with the stay as it is, whatever was searched for before. Whoever goes back has given the
 * change up and finds the earlier search again; where another screen takes this one's place, that one says what becomes
 * of the choice.
 */
export function useStayChoice(reservation: Reservation): void {
  const store = useAppStore();
  const { dispatch } = store;
  const navigation = useNavigation();
  const [earlier] = useState(() => store.getState());
  const begin = useEffectEvent(() => {
    const { propertyCode: hotelCode, brandId: brand } = reservation.rooms;
    dispatch(setSelectedProperty({ hotelCode, hotelId: hotelCode, brand }));
    dispatch(setSearchCriteria({ ...standardSearch, ...describeStay(reservation) }));
    dispatch(resetPricingCalendarSpecialRate());
  });
  const hasBegun = useRef(false);
  useLayoutEffect(() => {
    // Phones run this again whenever the guest comes back from further pages: by then other days may be chosen.
    if (!hasBegun.current) begin();
    hasBegun.current = true;
  }, []);
  useLaterAnswer(reservation);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', ({ data: { action } }) => {
        if (action.type === 'RESET') return;
        // What a member has entered is given back to nobody else.
        const member = selectUser(earlier)?.membership_number;
        const isSameGuest = !member || member === selectUser(store.getState())?.membership_number;
        dispatch(discardBookingModificationState(isSameGuest ? earlier.booking : undefined));
      }),
    [dispatch, earlier, navigation, store],
  );
  useEffect(
    () => () => {
      dispatch(clearCurrentStay());
      dispatch(setRetrievedRoomName(''));
    },
    [dispatch],
  );
}

const searched = ['checkInDate', 'checkOutDate', 'noOfAdults', 'noOfChildren'] as const;

/** The hotel may tell other days than those with which the choice has begun. What the guest has chosen since stays. */
function useLaterAnswer(reservation: Reservation): void {
  const store = useAppStore();
  const begun = useRef(reservation.rooms);
  useEffect(() => {
    const { booking } = store.getState();
    const before = begun.current;
    const isChosen = booking.startDate !== before.checkInDate || booking.endDate !== before.checkOutDate;
    // Whoever has seen prices for these days has chosen them too.
    if (isChosen || booking.propertyDates || booking.currentStay) return;
    if (searched.every((field) => reservation.rooms[field] === before[field])) return;
    begun.current = reservation.rooms;
    store.dispatch(setSearchCriteria({ ...booking, ...describeStay(reservation) }));
  }, [reservation, store]);
}
