import { type RouteProp, useRoute } from '@react-navigation/native';
import type { ComponentType } from 'react';

import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';

import { StayTrouble } from './StayTrouble';

type EndedStayRoute = RouteProp<RouteParams, typeof Screens.PastStayDetails | typeof Screens.CanceledStayDetails>;

interface EndedStayPageProps {
  /** Where among the member's stays it stands. */
  list: 'past' | 'cancelled';
  Content: ComponentType<{ reservation: Reservation }>;
}

/** The page of a stay that is over or canceled, as soon as that stay is known. */
export function EndedStayPage({ list, Content }: EndedStayPageProps) {
  const { params } = useRoute<EndedStayRoute>();
  const { reservations, isLoading, hasFailed, retry } = useGetMemberReservations();
  const reservation =
    params.reservation ??
    reservations[list]?.find(({ confirmationNumber }) => confirmationNumber === params.confirmationNumber);
  return (
    <>
      <FocusAwareStatusBar style="dark" />
      {reservation ? (
        <Content reservation={reservation} />
      ) : isLoading ? (
        <FullscreenLoadingSpinner />
      ) : (
        <StayTrouble onRetry={hasFailed ? retry : undefined} />
      )}
    </>
  );
}
