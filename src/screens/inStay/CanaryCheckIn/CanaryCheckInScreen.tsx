import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { setStatusBarHidden } from '@/platform/statusBar/StatusBar';

import { CanaryIds } from '../shared/canary/CanaryIds';
import { CanaryScreen } from '../shared/canary/CanaryScreen';
import { useStayView } from '../shared/canary/useStayView';
import { emitCheckInRefresh } from '../shared/checkInRefresh';

/** After these the hotel knows more of the guest than the hub does. */
const steps = ['flowCompleted', 'registrationSucceeded', 'idUploadSucceeded', 'mobileKeyProvisioningSucceeded'];

function handleEvent(name: string) {
  setStatusBarHidden(false, 'none'); // the vendor's camera hides it
  if (steps.includes(name)) emitCheckInRefresh();
}

/** The guest checks in. The last page stays open until the guest has read it. */
export function CanaryCheckInScreen() {
  const stay = useStayView();
  return (
    <>
      <FocusAwareStatusBar hidden={false} style="dark" />
      <CanaryScreen testID={CanaryIds.checkInScreen}>
        {({ CheckInFlowView }) => <CheckInFlowView {...stay} onComplete={emitCheckInRefresh} onEvent={handleEvent} />}
      </CanaryScreen>
    </>
  );
}
