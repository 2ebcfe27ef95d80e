import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { FullscreenLoadingSpinner } from '@/components/LoadingSpinner/FullscreenLoadingSpinner';

import { StayTrouble } from '../shared/details/StayTrouble';
import { UpcomingStayDetailsContent } from './UpcomingStayDetailsContent';
import { useOpenedStay } from './useOpenedStay';

/** The page of a stay to come or under way, as soon as that stay is known. */
export function UpcomingStayDetailsScreen() {
  const { reservation, isLoading, hasFailed, retry } = useOpenedStay();
  return (
    <>
      <FocusAwareStatusBar style="dark" />
      {reservation ? (
        <UpcomingStayDetailsContent reservation={reservation} />
      ) : isLoading ? (
        <FullscreenLoadingSpinner />
      ) : (
        <StayTrouble onRetry={hasFailed ? retry : undefined} />
      )}
    </>
  );
}
