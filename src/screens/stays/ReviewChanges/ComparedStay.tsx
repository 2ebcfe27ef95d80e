/*
 * Draws one card of the comparison from the parameters of a room rate. The pricing summary gives
 * nights, taxes and totals, and the points are worked out from its night count, so both prices on
 * the card rest on the same stay. The same parameters open the rate details, and presses are
 * reported under the card's fixed name, not its translated title.
 */
import { useNavigation } from '@react-navigation/native';

import { usePricingSummary } from '@/booking/pricing/usePricingSummary';
import { useStayRangeDateDisplay } from '@/booking/pricing/useStayRangeDateDisplay';
import { getStayPoints, isPaidInPoints } from '@/booking/rates/rateCost';
import { useLocale } from '@/content/useLocale';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import { OrderSummaryCard } from '@/screens/booking/shared/orderSummary/OrderSummaryCard';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { writeCost } from '../shared/details/writeAmount';
import { useReviewChangesEvents } from './useReviewChangesEvents';

interface ComparedStayProps {
  title: string;
  /** What reports call the card. */
  name: 'Original Reservation' | 'Modified Reservation';
  stay: RoomRateDetailsParams;
}

/** The stay before the change, or after it. */
export function ComparedStay({ title, name, stay }: ComparedStayProps) {
  const { t } = useLocale();
  const language = useAppSelector(selectLanguage);
  const navigation = useNavigation();
  const report = useReviewChangesEvents();
  const { selectedRate: rate, roomCount, startDate, endDate } = stay;
  const summary = usePricingSummary({ rate, roomCount, startDate, endDate });
  // A rate paid in money gets 0 points, and getStayPoints is asked only about rates that are paid
  // in points.
  const points = isPaidInPoints(rate) ? getStayPoints(rate, summary.daysLength) : 0;
  // Shared by the room rate and the total, so both are written in the same currency, points and
  // language.
  const payment = { currencyCode: rate.currencyCode, points, language };
  const openRateDetails = () => {
    report.rateDetails(name);
    navigation.navigate(Screens.RoomRateDetails, stay);
  };
  // The name nested in ratePlan is used only if the rate's own is null or undefined; an empty one
  // stays empty.
  return (
    <OrderSummaryCard.CompareReservation
      {...useStayRangeDateDisplay({ startDate, endDate })}
      adultCount={stay.adultCount}
      childCount={stay.childCount}
      estimatedFees={summary.taxesAndFeesTotalFormatted}
      nightCount={summary.daysLength}
      onHeaderPressAnalytics={(wasExpanded) => report.toggle(name, wasExpanded)}
      onRateDetailsPress={openRateDetails}
      rateDescription={rate.ratePlanName ?? rate.ratePlan?.ratePlanName}
      roomCount={roomCount}
      roomDescription={stay.selectedRoom.roomName}
      roomRate={writeCost(summary.rateTotal, payment, t)}
      title={title}
      totalForStay={writeCost(summary.totalForStay, payment, t)}
    />
  );
}
