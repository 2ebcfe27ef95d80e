import { OrderSummaryCardBooking } from './OrderSummaryCardBooking';
import { OrderSummaryCardCompareReservation } from './OrderSummaryCardCompareReservation';
import { OrderSummaryCardDateRange } from './OrderSummaryCardDateRange';
import { OrderSummaryCardModifyStay } from './OrderSummaryCardModifyStay';
import { OrderSummaryCardPricing } from './OrderSummaryCardPricing';
import { OrderSummaryCardRateDetailsLink } from './OrderSummaryCardRateDetailsLink';
import { OrderSummaryCardRoomInfo } from './OrderSummaryCardRoomInfo';

/** One stay on a card: being booked, being changed, or compared. The other members are the blocks of these cards. */
export const OrderSummaryCard = {
  Booking: OrderSummaryCardBooking,
  ModifyStay: OrderSummaryCardModifyStay,
  CompareReservation: OrderSummaryCardCompareReservation,
  DateRange: OrderSummaryCardDateRange,
  RoomInfo: OrderSummaryCardRoomInfo,
  Pricing: OrderSummaryCardPricing,
  RateDetailsLink: OrderSummaryCardRateDetailsLink,
};
