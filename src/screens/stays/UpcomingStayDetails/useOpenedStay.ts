import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';

import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

/** The stay that the screen was opened with, else the one with its number among the member's. */
export function useOpenedStay() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.UpcomingStayDetails>>();
  const { reservations, isLoading, hasFailed, retry } = useGetMemberReservations();
  const isMeant = ({ confirmationNumber }: { confirmationNumber: string }) =>
    confirmationNumber === params.confirmationNumber;
  const { future = [], current = [] } = reservations;
  const found = params.reservation ?? [...future, ...current].find(isMeant);

  // A stay that is canceled under the guest's eyes leaves those lists, but not the page that tells of it.
  const [seen, setSeen] = useState(found);
  if (found && found !== seen) setSeen(found);
  return { reservation: found ?? (seen && isMeant(seen) ? seen : undefined), isLoading, hasFailed, retry };
}
