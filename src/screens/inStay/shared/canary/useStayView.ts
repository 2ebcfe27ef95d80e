import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import type { StayViewProps } from '@/platform/guestMessaging/types';

import { useCloseView } from './useCloseView';

type StayRoute = RouteProp<RouteParams, typeof Screens.CanaryChat>;

/** What every view of the vendor's is given of the stay that its route names. */
export function useStayView(): StayViewProps {
  const { hotelSlug, confirmationNumber, lastName } = useRoute<StayRoute>().params;
  const reservationIdentifier = { type: 'lastName', value: lastName } as const;
  return { hotelSlug, confirmationNumber, reservationIdentifier, onDismiss: useCloseView() };
}
