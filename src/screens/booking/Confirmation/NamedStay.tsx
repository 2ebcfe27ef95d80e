import { StackActions, useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { getUpcomingReservations } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import type { ConfirmationParams } from '@/navigation/bookingParams';
import { resetNavigationToStayLookup, resetNavigationToUpcomingStays } from '@/navigation/resets';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { StayConfirmation } from './StayConfirmation';

type Stays = ReturnType<typeof useGetMemberReservations>['reservations'];

const findStay = (stays: readonly Reservation[] = [], number?: string) =>
  stays.find(({ confirmationNumber }) => confirmationNumber === number);

/** Finds the stay among the member's. A link leads to its details; who was sent here with its number reads what became of it. */
export function NamedStay({ confirmationCode, confirmationId, ...params }: ConfirmationParams) {
  const isMember = useAppSelector(selectUser) !== null;
  const { data, reservations, hasFailed } = useGetMemberReservations();
  // A stay that is canceled here leaves the list before its guest leaves the page.
  const found = findStay(getUpcomingReservations(reservations), confirmationCode);
  const [seen, setSeen] = useState(found);
  if (found && found !== seen) setSeen(found);
  const reservation = found ?? seen;
  if (reservation) return <StayConfirmation {...params} reservation={reservation} />;
  if (isMember && !data && !hasFailed) return <FullscreenLoadingSpinner />;
  return <LeadOn isMember={isMember} number={confirmationId ?? confirmationCode} stays={reservations} />;
}

/** Opens the stay's own page, which also finds one that the lists lack. Guests look theirs up by its number. */
function LeadOn({ isMember, number, stays }: { isMember: boolean; number?: string; stays: Stays }) {
  const navigation = useNavigation();
  const leadOn = useEffectEvent(() => {
    if (!isMember) return resetNavigationToStayLookup(navigation);
    if (!number) return resetNavigationToUpcomingStays(navigation);
    const pages = [
      { screen: Screens.PastStayDetails, reservation: findStay(stays.past, number) },
      { screen: Screens.CanceledStayDetails, reservation: findStay(stays.cancelled, number) },
    ];
    const { screen } = pages.find(({ reservation }) => reservation) ?? { screen: Screens.UpcomingStayDetails };
    return navigation.dispatch(StackActions.replace(screen, { confirmationNumber: number }));
  });
  useEffect(() => leadOn(), []);
  return <FullscreenLoadingSpinner />;
}
