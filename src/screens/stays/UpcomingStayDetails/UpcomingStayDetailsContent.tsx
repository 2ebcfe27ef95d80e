/*
 * Lays out the details page of a stay and decides when its parts appear. The screen's hook runs at
 * once and feeds the hero, the summary and, after a short wait, the sections below. The overlay
 * stands beside the container, not in it, and covers the page while a cancellation runs.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { useHasPainted } from '@/navigation/useHasPainted';
import type { Reservation } from '@/services/reservations/types';

import { StayDetails } from '../shared/details/StayDetails';
import { StayHero } from '../shared/details/StayHero';
import { StaySections } from './StaySections';
import { useUpcomingStayDetailsScreen } from './useUpcomingStayDetailsScreen';

/** So long the summary has the phone to itself: drawing the rest would keep it from sliding in. */
const FIRST_LOOK_MS = 100;

/** A stay to come or under way. */
export function UpcomingStayDetailsContent({ reservation }: { reservation: Reservation }) {
  const { t } = useLocale();
  const { bottom } = useSafeAreaInsets();
  // Turns true after the first look; until then only the hero and the summary are drawn.
  const hasPainted = useHasPainted(FIRST_LOOK_MS);
  // Called here and not in StaySections, so its work starts with the first render and needn't wait
  // for the sections to be drawn.
  const screen = useUpcomingStayDetailsScreen(reservation);
  const { details, isInstantHold } = screen;
  // The bottom inset is added to the padding, which keeps the last row clear of the system's bar.
  return (
    <>
      <StayDetails.Container contentContainerStyle={{ paddingBottom: bottom + theme.spacing['3xl'] }}>
        <StayHero stay={details} stayType="upcoming" />
        <StayDetails.Summary
          checkInFormatted={details.checkInShortFormatted}
          checkInTimeFormatted={details.checkInTimeFormatted}
          checkOutFormatted={details.checkOutShortFormatted}
          checkOutTimeFormatted={details.checkOutTimeFormatted}
          holdMessage={isInstantHold ? t('stays.upcomingStayDetails.holdTimeLimitMessage') : undefined}
          numberOfNights={details.numberOfNights}
          orderNumber={reservation.confirmationNumber}
          propertyName={details.propertyName}
        />
        {hasPainted && <StaySections {...screen} />}
      </StayDetails.Container>
      <FullscreenBlurLoadingOverlay visible={screen.isCanceling} />
    </>
  );
}
