/*
 * Draws the vendor's view of extras inside the shared wrapper, with the stay's details passed on
 * as its props.
 */
import { CanaryIds } from '../shared/canary/CanaryIds';
import { CanaryScreen } from '../shared/canary/CanaryScreen';
import { useStayView } from '../shared/canary/useStayView';

/** What the hotel sells beside the room. */
export function CanaryUpsellsScreen() {
  const stay = useStayView();
  return <CanaryScreen testID={CanaryIds.upsellsScreen}>{({ UpsellsView }) => <UpsellsView {...stay} />}</CanaryScreen>;
}
