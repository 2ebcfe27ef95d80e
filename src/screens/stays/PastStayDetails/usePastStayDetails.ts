/*
 * Prepares what the details page of a past stay shows and does: the stay, its price and two button
 * handlers. The reservation from the list goes to useRetrievedStay, whose answer can supply a
 * missing room name and, for guests who aren't signed in, the price. What the list itself tells is
 * always written out too, since members see that price and everybody else falls back on it.
 */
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

/** Keeps the place of a room's name until it comes, or the buttons below would move from under a finger. */
const EMPTY_LINE = '\u00A0';

/** All nights before tax, their taxes and fees, and the two together. */
function describePrice(reservation: Reservation, currencyCode: string, language: string, t: Translate) {
  const { rateDesc = '', roomRevenue, totalTaxAmount, pointsUsed: points } = reservation.rooms;
  const payment = { currencyCode, points, language };
  // Missing or empty revenue passes through as it is, so no total is made of taxes alone. The
  // string '0' is truthy and does count: with '12.50' of tax it gives 12.5.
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
  const { rooms } = reservation;
  // A member's list tells all of it, but for some hotels not the room.
  const isAsked = !isMember || !rooms.roomTitle;
  const { stay, price, roomName, isLoading } = useRetrievedStay(reservation, { isAsked });
  // An empty title counts as missing here, hence || and not ??. Once loading is over without a
  // name the line is given up.
  const roomTitle = rooms.roomTitle || roomName || (isLoading ? EMPTY_LINE : '');
  const listed = describePrice({ ...reservation, rooms: { ...rooms, roomTitle } }, stay.currencyCode, language, t);
  const { reportButton } = useStayReports(stay, 'past');
  const { handleBookAgainPress, handlePastStayFeedbackPress, isBookAgainLoading } = usePastStaysActions();
  const { propertyName } = stay;
  return {
    stay,
    price: isMember ? listed : (price ?? listed),
    isBookAgainLoading,
    leaveFeedback: () => {
      reportButton(propertyName, 'Leave Feedback', staysAnalyticsUrls.feedback);
      handlePastStayFeedbackPress(reservation, propertyName);
    },
    // Hands back what the action returns, so the caller can wait for it; the report goes out
    // first.
    bookAgain: () => {
      reportButton(propertyName, 'Book Again', staysAnalyticsUrls.bookAnotherRoom);
      return handleBookAgainPress(reservation, propertyName);
    },
  };
}
