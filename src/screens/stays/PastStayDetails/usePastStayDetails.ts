import { roundToCents } from '@/content/money/roundToCents';
import { type Translate, useLocale } from '@/content/useLocale';
import type { Reservation } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';

import { useRetrievedStay } from '../shared/details/useRetrievedStay';
import { useStayReports } from '../shared/details/useStayReports';
import { writeAmount, writeCost } from '../shared/details/writeAmount';
import { staysAnalyticsUrls } from '../shared/events/staysEvents';
import { formatRoomDescription } from '../shared/guestSummary';
import { usePastStaysActions } from '../shared/usePastStaysActions';

/** All nights before tax, their taxes and fees, and the two together. */
function describePrice(reservation: Reservation, currencyCode: string, language: string, t: Translate) {
  const { rateDesc = '', roomRevenue, totalTaxAmount, pointsUsed: points } = reservation.rooms;
  const payment = { currencyCode, points, language };
  const total = roomRevenue && roundToCents(Number(roomRevenue) + Number(totalTaxAmount ?? 0));
  return {
    roomDescription: formatRoomDescription(reservation, t),
    rateDescription: rateDesc,
    roomRate: writeCost(roomRevenue, payment, t),
    estimatedFees: writeAmount(totalTaxAmount, currencyCode),
    totalForStay: writeCost(total, payment, t),
  };
}

export function usePastStayDetails(reservation: Reservation) {
  const { t } = useLocale();
  const isMember = useAppSelector(selectUser) !== null;
  const language = useAppSelector(selectLanguage);
  // A member's list tells all of it, but for some hotels not the room.
  const { stay, price } = useRetrievedStay(reservation, { isAsked: !isMember || !reservation.rooms.roomTitle });
  const { reportButton } = useStayReports(stay, 'past');
  const { handleBookAgainPress, handlePastStayFeedbackPress, isBookAgainLoading } = usePastStaysActions();
  const { propertyName } = stay;
  const listed = describePrice(reservation, stay.currencyCode, language, t);
  return {
    stay,
    price: isMember
      ? { ...listed, roomDescription: price?.roomDescription || listed.roomDescription }
      : (price ?? listed),
    isBookAgainLoading,
    leaveFeedback: () => {
      reportButton(propertyName, 'Leave Feedback', staysAnalyticsUrls.feedback);
      handlePastStayFeedbackPress(reservation, propertyName);
    },
    bookAgain: () => {
      reportButton(propertyName, 'Book Again', staysAnalyticsUrls.bookAnotherRoom);
      return handleBookAgainPress(reservation, propertyName);
    },
  };
}
