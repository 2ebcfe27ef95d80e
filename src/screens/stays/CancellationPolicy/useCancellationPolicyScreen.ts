/*
 * Looks the stay up by the number and the name in the route and turns the answer into the policy
 * text and the states of the screen.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';

import { useRetrieveReservation } from '@/booking/stays/useRetrieveReservation';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { joinCancellationPolicies } from './joinCancellationPolicies';

/** Money hangs on these words, so the guest reads them only as the hotel has them now. */
export function useCancellationPolicyScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.CancellationPolicy>>();
  const { confirmationNumber: confirmation, firstName, lastName } = params;
  const { reservation, isFetching, fetchReservation } = useRetrieveReservation({ confirmation, firstName, lastName });
  // A missing stay counts as a failure even before the first answer, so isLoading has to be asked
  // first. A stay without policies is no failure and gives an empty text.
  return {
    isLoading: isFetching,
    reservationPolicyBody: joinCancellationPolicies(reservation),
    hasFailed: !reservation?.retrieve,
    retry: () => void fetchReservation(),
  };
}
