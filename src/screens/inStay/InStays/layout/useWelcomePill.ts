/*
 * Chooses the hub's pill in a fixed order: a countdown in the last three days before arrival, then
 * the pill of the phase, which the notice of a held room replaces on the day of arrival. The
 * countdown has to come first, since check-in can already be available the day before.
 */
import { useToday } from '@/booking/dates/useCalendarDay';
import { useIsInstantHoldRate } from '@/booking/rates/useIsInstantHoldRate';
import { useLocale } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';

import { InStayTestIds } from '../InStayTestIds';
import { countDaysUntil } from '../phase/computePhase';
import type { StayHubPhase } from '../phase/types';

const enjoyYourStay = { key: 'enjoyYourStay', testID: InStayTestIds.enjoyYourStayBadge };

const pills: Partial<Record<StayHubPhase, { key: string; testID: string }>> = {
  CHECK_IN_AVAILABLE: enjoyYourStay,
  CHECKED_IN: enjoyYourStay,
  DIGITAL_KEY_INACTIVE: enjoyYourStay,
  DIGITAL_KEY_ACTIVE: enjoyYourStay,
  CHECKOUT: { key: 'timeToCheckout', testID: InStayTestIds.timeToCheckoutBadge },
  CHECKOUT_COMPLETE: { key: 'checkedOut', testID: InStayTestIds.checkedOutBadge },
};

/** How the stay stands, in a few words, and what its guest must know. Nothing when there is nothing to say yet. */
export function useWelcomePill(phase: StayHubPhase, { rooms }: Reservation) {
  const { t } = useLocale();
  const days = countDaysUntil(rooms.checkInDate, useToday());
  const isHeld = useIsInstantHoldRate(rooms.ratePlan ?? rooms.rateCode);
  // With today at 2026-05-04, arrival on 05-05 gives 1 and the singular text, on 05-07 it gives 3
  // and the other one; 05-08 falls through to the phase.
  if (days >= 1 && days <= 3) {
    const key = days === 1 ? 'upcomingStayCountdownOne' : 'upcomingStayCountdownOther';
    return { label: t(`stays.inStays.${key}`, { count: days }), testID: InStayTestIds.upcomingStayCountdown };
  }
  const pill = pills[phase];
  // Not the same as days > 0: an unreadable arrival gives NaN, which fails both comparisons, and
  // so ends here without a pill.
  if (!pill || (phase === 'CHECK_IN_AVAILABLE' && !(days <= 0))) return undefined;
  if (isHeld && days === 0 && phase === 'CHECK_IN_AVAILABLE') {
    return {
      label: t('book.search.confirmation.holdHeadline'),
      testID: InStayTestIds.heldRoomBadge,
      explanation: t('book.search.confirmation.holdTimeLimitMessage'),
    };
  }
  return { label: t(`stays.inStays.${pill.key}`), testID: pill.testID };
}
