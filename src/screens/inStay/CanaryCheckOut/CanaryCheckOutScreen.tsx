import { type RouteProp, useRoute } from '@react-navigation/native';

import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';

import { CanaryIds } from '../shared/canary/CanaryIds';
import { CanaryScreen } from '../shared/canary/CanaryScreen';
import { useCloseView } from '../shared/canary/useCloseView';

/** The hub asks the vendor again when it comes back, and then knows that the guest has left. */
export function CanaryCheckOutScreen() {
  const { hotelSlug, checkOutSlug } = useRoute<RouteProp<RouteParams, typeof Screens.CanaryCheckOut>>().params;
  const close = useCloseView();
  return (
    <CanaryScreen testID={CanaryIds.checkOutScreen}>
      {({ CheckOutFlowView }) => (
        <CheckOutFlowView checkOutSlug={checkOutSlug} hotelSlug={hotelSlug} onComplete={close} onDismiss={close} />
      )}
    </CanaryScreen>
  );
}
