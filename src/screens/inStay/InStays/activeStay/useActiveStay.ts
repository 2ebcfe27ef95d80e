import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useToday } from '@/booking/dates/useCalendarDay';
import { buildReservationFromRetrieveResponse } from '@/booking/stays/buildReservationFromRetrieveResponse';
import { isCancelledReservation, readMemberLists } from '@/booking/stays/reservationLists';
import { isInStay } from '@/booking/stays/stayWindow';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

/** A guest's own look-up of the stay, done again at each visit. Members have their list, which renews itself. */
function useLookup(stay: Reservation | undefined) {
  const isMember = useAppSelector(selectUser) !== null;
  const { firstName = '', lastName = '' } = stay?.rooms ?? {};
  const request = { confirmation: stay?.confirmationNumber ?? '', firstName, lastName };
  const isLookedUp = !isMember && stay !== undefined;
  const { reservation: answer, fetchReservation } = useRetrieveReservation(request, { enabled: isLookedUp });

  const navigation = useNavigation();
  const lookUpAgain = useEffectEvent(() => {
    if (isLookedUp) void fetchReservation({ cancelRefetch: false });
  });
  useEffect(() => navigation.addListener('focus', () => lookUpAgain()), [navigation]);

  return answer?.retrieve && isLookedUp
    ? { reservation: buildReservationFromRetrieveResponse(answer, request), hotel: answer.retrieve.property }
    : undefined;
}

/**
 * The stay that the hub was opened with, as it is now: it may have been changed since. When it is canceled or over, or
 * none was given, the first of the member's stays takes its place.
 */
export function useActiveStay(opened: Reservation | undefined) {
  const { data, inStays, properties, isLoading } = useGetMemberReservations();
  const lookup = useLookup(opened);
  const today = useToday();
  const { all, cancelled } = readMemberLists(data ?? undefined);
  const listed = [...all, ...cancelled].find(
    ({ confirmationNumber }) => confirmationNumber === opened?.confirmationNumber,
  );
  const current = listed ?? lookup?.reservation ?? opened;
  const isCanceled = current !== undefined && isCancelledReservation(current);
  return {
    activeStay: current && !isCanceled && isInStay(current, today) ? current : inStays[0],
    isCanceled,
    properties,
    /** As the guest's look-up tells of it. */
    foundHotel: lookup?.hotel,
    isLoadingReservations: isLoading,
  };
}
