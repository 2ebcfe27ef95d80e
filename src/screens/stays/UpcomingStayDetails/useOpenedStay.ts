import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectUser } from '@/store/slices/authSlice';

import { useUnlistedStay } from './useUnlistedStay';

/** The stay that the screen was opened with, else the one with its number: among the member's, or as the hotel knows it. */
export function useOpenedStay() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.UpcomingStayDetails>>();
  const isMember = useAppSelector(selectUser) !== null;
  const { data, reservations, inStays, hasFailed, retry } = useGetMemberReservations();
  const isMeant = ({ confirmationNumber }: { confirmationNumber: string }) =>
    confirmationNumber === params.confirmationNumber;
  const { future = [], current = [] } = reservations;
  const listed = params.reservation ?? [...future, ...current, ...inStays].find(isMeant);

  const areListsLoading = isMember && !data && !hasFailed;
  // One that is over or canceled stands in the other lists.
  const isListed = listed !== undefined || Object.values(reservations).flat().some(isMeant);
  const isUnlisted = isMember && !areListsLoading && !isListed;
  const unlisted = useUnlistedStay(isUnlisted ? params.confirmationNumber : '');
  const found = listed ?? unlisted.reservation;

  // A stay that is canceled under the guest's eyes leaves those lists, but not the page that tells of it.
  const [seen, setSeen] = useState(found);
  if (found && found !== seen) setSeen(found);
  return {
    reservation: found ?? (seen && isMeant(seen) ? seen : undefined),
    isLoading: areListsLoading || unlisted.isLoading,
    hasFailed: hasFailed || unlisted.hasFailed,
    retry: () => {
      if (hasFailed) retry();
      if (unlisted.hasFailed) unlisted.retry();
    },
  };
}
