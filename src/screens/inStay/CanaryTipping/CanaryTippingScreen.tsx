/*
 * Draws the vendor's tipping view inside the shared wrapper, with the stay's details passed on as
 * its props.
 */
import { CanaryIds } from '../shared/canary/CanaryIds';
import { CanaryScreen } from '../shared/canary/CanaryScreen';
import { useStayView } from '../shared/canary/useStayView';

/** The guest thanks those who work there. */
export function CanaryTippingScreen() {
  const stay = useStayView();
  return <CanaryScreen testID={CanaryIds.tippingScreen}>{({ TippingView }) => <TippingView {...stay} />}</CanaryScreen>;
}
