/*
 * Draws the card for a booking in progress, from the property's name down to the total. The dates
 * come from `useBookingDates` and go with rate and room count to `usePricingSummary`, whose result
 * feeds the night count, the fees, both amounts and the rate label. The amounts go to
 * `OrderSummaryCardPricing` as drawn elements and, unless points and cash are mixed, as plain text
 * too. The prices themselves are not calculated here.
 */
import { View } from 'react-native';

import { useBookingDates } from '@/booking/pricing/useBookingDates';
import { type PricingSummaryModel, usePricingSummary } from '@/booking/pricing/usePricingSummary';
import { PricingSummaryDivider } from '@/components/PricingSummary/PricingSummary';
import { PricingSummaryTotalValue } from '@/components/PricingSummary/PricingSummaryTotalValue';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { type Translate, useLocale } from '@/content/useLocale';
import type { RoomRateDetailsParams } from '@/navigation/bookingParams';

import { BookingIds } from '../BookingIds';
import { OrderSummaryCardDateRange } from './OrderSummaryCardDateRange';
import { OrderSummaryCardPricing } from './OrderSummaryCardPricing';
import { OrderSummaryCardRateDetailsLink } from './OrderSummaryCardRateDetailsLink';
import { OrderSummaryCardRoomInfo } from './OrderSummaryCardRoomInfo';
import { orderSummaryStyles } from './orderSummaryStyles';

/**
 * All three may be missing, so the card can be drawn before a choice is made; property name and
 * room description are then undefined.
 */
type Chosen = Partial<Pick<RoomRateDetailsParams, 'selectedRate' | 'selectedRoom' | 'selectedProperty'>>;

/**
 * Only `roomCount` falls back to a number, 0, which goes both into the pricing and to the room
 * block; the other counts are passed on as they are.
 */
interface OrderSummaryCardBookingProps extends Chosen {
  roomCount?: number;
  adultCount?: number;
  childCount?: number;
  onRateDetailsPress?: () => void;
}

/** What is being booked, and for how much. */
export function OrderSummaryCardBooking({ selectedRate, roomCount = 0, ...props }: OrderSummaryCardBookingProps) {
  const { t } = useLocale();
  // `dates` keeps what is left, including the two formatted dates that `OrderSummaryCardDateRange`
  // requires, while `startDate` and `endDate` serve the pricing.
  const { startDate, endDate, ...dates } = useBookingDates();
  const summary = usePricingSummary({ rate: selectedRate, roomCount, startDate, endDate });
  const { isPointsOnly, isPointsAndCash, pointsFormatted, rateTotalFormatted, totalForStayFormatted } = summary;
  // Spread into both drawn amounts, so that rate and total follow the same choice between money,
  // points and both.
  const kind = { isPointsOnly, isPointsAndCash };
  return (
    <View style={orderSummaryStyles.card} testID={BookingIds.orderSummaryCard}>
      <ZANDText accessibilityRole="header" style={orderSummaryStyles.name} testID={BookingIds.propertyNameDetails}>
        {props.selectedProperty?.hotelName}
      </ZANDText>
      <OrderSummaryCardDateRange {...dates} />
      <PricingSummaryDivider />
      <OrderSummaryCardRoomInfo
        adultCount={props.adultCount}
        childCount={props.childCount}
        description={props.selectedRoom?.roomName}
        nightCount={summary.daysLength}
        roomCount={roomCount}
        testID={BookingIds.roomDetails}
      />
      <OrderSummaryCardPricing
        estimatedFees={summary.taxesAndFeesTotalFormatted}
        feesValueTestID={BookingIds.taxesAndFeesDetails}
        rateLabel={getRateLabel(selectedRate, summary, t)}
        rateLabelTestID={BookingIds.rateName}
        rateRowTestID={BookingIds.totalBeforeTaxesDetails}
        renderRateValue={
          <PricingSummaryTotalValue {...kind} formattedValue={rateTotalFormatted} pointsFormatted={pointsFormatted} />
        }
        renderTotalValue={
          <PricingSummaryTotalValue
            {...kind}
            formattedValue={totalForStayFormatted}
            pointsFormatted={summary.pointsTotalFormatted}
            variant="big"
          />
        }
        totalForStayLabelTestID={BookingIds.totalForStay}
        totalRowTestID={BookingIds.totalForStayDetails}
        {...getSpokenValues(summary)}
      />
      <OrderSummaryCardRateDetailsLink onPress={props.onRateDetailsPress} />
    </View>
  );
}

/** A row that holds money alone is read out as one; one with points is read in its parts, or the points would be lost. */
const getSpokenValues = ({ isPointsAndCash, rateTotalFormatted, totalForStayFormatted }: PricingSummaryModel) =>
  isPointsAndCash
    ? undefined
    : { rateValue: rateTotalFormatted ?? undefined, totalValue: totalForStayFormatted ?? undefined };

/**
 * The name inside `ratePlan` wins over the one on the rate itself, and an empty name counts as
 * none. Without a name, a rate in money alone gets the general label, and one with points is named
 * by its nights: a `daysLength` of 3 gives 'freeNights', 1 or less gives 'freeNight'.
 */
function getRateLabel(rate: Chosen['selectedRate'], summary: PricingSummaryModel, t: Translate): string {
  const name = rate?.ratePlan?.ratePlanName || rate?.ratePlanName;
  if (name) return name;
  if (!summary.isPointsOnly && !summary.isPointsAndCash)
    return t('book.booking.orderSummaryCard.bestAvailableRateName');
  return t(`book.booking.orderSummaryCard.${summary.daysLength > 1 ? 'freeNights' : 'freeNight'}`);
}
