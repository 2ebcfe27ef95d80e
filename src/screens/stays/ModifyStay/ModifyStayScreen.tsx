/*
 * Finds the stay that is to be changed and hands it to the page for it. A reservation in the route
 * is used at once; otherwise it is picked from the member's upcoming stays by its confirmation
 * number.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { getUpcomingReservations } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { StayTrouble } from '../shared/details/StayTrouble';
import { ModifyStay } from './ModifyStay';

/** Where the change of a stay begins. */
export function ModifyStayScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.ModifyStay>>();
  const { reservations, isLoading, hasFailed, retry } = useGetMemberReservations();
  const reservation =
    params.reservation ??
    getUpcomingReservations(reservations).find(
      ({ confirmationNumber }) => confirmationNumber === params.confirmationNumber,
    );
  // Asked before isLoading, so a known stay doesn't wait for the list.
  if (reservation) return <ModifyStay propertyImageUrl={params.propertyImageUrl} reservation={reservation} />;
  if (isLoading) return <FullscreenLoadingSpinner />;
  // A retry is offered only where the list failed to load, not where it came without the stay.
  return <StayTrouble onRetry={hasFailed ? retry : undefined} />;
}
