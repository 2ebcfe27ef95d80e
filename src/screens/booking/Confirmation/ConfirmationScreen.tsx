import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { CancellationConfirmation } from './CancellationConfirmation';
import { NamedStay } from './NamedStay';

/** What became of a stay: the page that ends a cancellation, or that of the stay which a number names. */
export function ConfirmationScreen() {
  const { params = {} } = useRoute<RouteProp<RouteParams, typeof Screens.Confirmation>>();
  const cancellation = params.cancellationConfirmation;
  return cancellation ? <CancellationConfirmation {...cancellation} /> : <NamedStay {...params} />;
}
