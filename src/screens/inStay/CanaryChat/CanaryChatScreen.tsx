/*
 * Draws the vendor's chat inside the shared wrapper, with the stay's details passed on as its
 * props.
 */
import { CanaryIds } from '../shared/canary/CanaryIds';
import { CanaryScreen } from '../shared/canary/CanaryScreen';
import { useStayView } from '../shared/canary/useStayView';

/** The guest writes to the hotel. */
export function CanaryChatScreen() {
  const stay = useStayView();
  return <CanaryScreen testID={CanaryIds.chatScreen}>{({ ChatView }) => <ChatView {...stay} />}</CanaryScreen>;
}
