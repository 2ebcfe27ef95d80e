import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { mayHaveNewNumber } from '@/booking/confirming/changes';
import { useToday } from '@/booking/dates/useCalendarDay';
import { isCancelledReservation, readMemberLists } from '@/booking/stays/reservationLists';
import { isInStay } from '@/booking/stays/stayWindow';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { useLatestStay } from '@/booking/stays/useLatestStay';
import { useStayOfNow } from '@/booking/stays/useStayOfNow';
import type { Reservation } from '@/services/reservations/types';

/** The hotel is asked about the stay at each visit. */
function useVisitedStay(known: Reservation | undefined) {
  const { stay, lookup } = useLatestStay(known);
  const navigation = useNavigation();
  const lookUpAgain = useEffectEvent(() => {
    if (known) void lookup.fetchReservation({ cancelRefetch: false });
  });
  useEffect(() => navigation.addListener('focus', () => lookUpAgain()), [navigation]);
  return { stay, hotel: lookup.reservation?.retrieve?.property };
}

/**
 * The stay that the hub was opened with, or the one that the member is about, as it is now: it may have been changed
 * since. When it is canceled or over, another of the member's stays takes its place.
 */
export function useActiveStay(opened: Reservation | undefined) {
  const { data, inStays, properties, isLoading } = useGetMemberReservations();
  const stayOfNow = useStayOfNow(inStays, properties);
  const today = useToday();
  const { all, cancelled } = readMemberLists(data ?? undefined);
  const isOpened = ({ confirmationNumber }: Reservation) => confirmationNumber === opened?.confirmationNumber;
  const { stay, hotel } = useVisitedStay([...all, ...cancelled].find(isOpened) ?? opened ?? stayOfNow);
  const isCanceled = stay !== undefined && isCancelledReservation(stay);
  const isOther = ({ confirmationNumber }: Reservation) => confirmationNumber !== stay?.confirmationNumber;
  return {
    activeStay: stay && !isCanceled && isInStay(stay, today) ? stay : inStays.find(isOther),
    isCanceled: isCanceled && !mayHaveNewNumber(stay.confirmationNumber),
    properties,
    /** As the hotel's answer tells of it. */
    foundHotel: hotel,
    isLoadingReservations: isLoading,
  };
}
