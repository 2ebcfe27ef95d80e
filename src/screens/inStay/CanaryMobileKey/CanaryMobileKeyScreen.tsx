/*
 * Shows the vendor's room key view under a back button of the app's own, and reports what becomes
 * of the key.
 */
import { CanaryIds } from '../shared/canary/CanaryIds';
import { CanaryScreen } from '../shared/canary/CanaryScreen';
import { RoundBackButton } from '../shared/canary/RoundBackButton';
import { useStayView } from '../shared/canary/useStayView';
import { useReportKeys } from './useReportKeys';

/** The key to the guest's room. */
export function CanaryMobileKeyScreen() {
  const stay = useStayView();
  // Called here and not beside the view, so its memory lasts as long as the screen.
  const reports = useReportKeys();
  return (
    <CanaryScreen testID={CanaryIds.mobileKeyScreen}>
      {({ MobileKeyView }) => (
        <>
          <RoundBackButton testID={CanaryIds.mobileKeyBack} />
          <MobileKeyView {...stay} {...reports} />
        </>
      )}
    </CanaryScreen>
  );
}
