/*
 * Builds the parameters of the "modify" analytics event by setting the stay as it was against the
 * stay as it is now. The old side is read from currentStay, the new side from the selected hotel,
 * rate, room and dates together with the service's response. The totals of both sides are worked
 * out first, because the net changes, the upgrade amounts and the new daily rate all depend on
 * them. Room, guest and hotel details are then merged into one confirmation. A missing currentStay
 * still gives the same keys, filled with null, 0 or false where nothing else is known.
 */
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';
import { DateUtils } from '@/content/dates/DateUtils';
import { roundToCents } from '@/content/money/roundToCents';
import type { ModifyReservationResponse } from '@/services/reservations/types';
import type { BookingState } from '@/store/slices/bookingState';

import { countNights, describeHotel, toAmount, toDay, toText } from './eventValues';

type Selected =
  | 'adults'
  | 'children'
  | 'currentStay'
  | 'endDate'
  | 'roomCount'
  | 'selectedProperty'
  | 'selectedRate'
  | 'selectedRoom'
  | 'startDate';

interface ModifiedStay extends Pick<BookingState, Selected> {
  response: ModifyReservationResponse;
  /** The number before the change. */
  confirmationNumber: string;
  /**
   * Used as the new inclusive total when the selected rate has no total after tax.
   */
  totalForStay: number;
}

interface Totals {
  taxes: number;
  exclusive: number;
  inclusive: number;
}

/**
 * The fallback uses `||`, so an after-tax total of 0 counts as unknown just as a missing one does.
 */
const getNewTotals = ({ selectedRate: rate, totalForStay }: ModifiedStay): Totals => ({
  taxes: toAmount(rate?.totalTaxAmount),
  exclusive: toAmount(rate?.totalAmountBeforeTax),
  inclusive: toAmount(rate?.totalAmountAfterTax) || totalForStay,
});

/**
 * There is no fallback here: without a currentStay all three totals are 0, and the net change then
 * equals the whole new total.
 */
const getOriginalTotals = ({ currentStay }: ModifiedStay): Totals => ({
  taxes: toAmount(currentStay?.totalTaxAmount),
  exclusive: toAmount(currentStay?.totalRoomRate),
  inclusive: toAmount(currentStay?.totalRevenue),
});

/**
 * The two operators differ on an empty text. A null or missing modify.confirmation leads on to the
 * first of roomDetails, but '' skips that and goes straight to the number before the change. So
 * '2' gives '2', and '' keeps '1'.
 */
const getNewNumber = ({ response: { modify, roomDetails }, confirmationNumber }: ModifiedStay): string =>
  (modify.confirmation ?? roomDetails?.[0]?.confirmation) || confirmationNumber;

/**
 * Every key starts with "original", which keeps this object from overwriting the new room's values
 * when the two are spread into one confirmation.
 */
function getOriginalRoom({ currentStay: stay, confirmationNumber }: ModifiedStay) {
  // A missing stay yields 0 guests. The sum of adults and children is used only when the stay
  // doesn't tell its totalGuests.
  const { adults = 0, children = 0 } = stay ?? {};
  return {
    originalConfirmationNumber: toText(stay?.confirmationNumber ?? confirmationNumber),
    originalCheckIn: toDay(stay?.checkInDate),
    originalCheckOut: toDay(stay?.checkOutDate),
    originalRoomNights: countNights(stay?.checkInDate, stay?.checkOutDate),
    originalRooms: stay?.roomCount ?? 0,
    originalAdults: adults,
    originalChildren: children,
    originalTotalGuests: stay?.totalGuests ?? adults + children,
    originalRoomName: toText(stay?.roomName),
    originalBedType: toText(stay?.bedType),
    originalRatePlan: toText(stay?.ratePlan),
    originalRateName: toText(stay?.rateName),
    originalSpecialRate: stay?.specialRate ?? false,
    originalSpecialRateType: toText(stay?.specialRateType),
    originalSpecialRateCode: toText(stay?.specialRateCode),
  };
}

/**
 * Takes the totals already worked out for the new stay, since a rate without an average needs
 * them: 180.2 over 2 nights gives 90.1. With 0 nights the divisor is 1.
 */
function getNewRoom(stay: ModifiedStay, { exclusive }: Totals) {
  const { adults, children, endDate, roomCount, selectedRate: rate, selectedRoom: room, startDate } = stay;
  const newRoomNights = countNights(startDate, endDate);
  return {
    newConfirmationNumber: toText(getNewNumber(stay)),
    newCheckIn: toDay(startDate),
    newCheckOut: toDay(endDate),
    newRoomNights,
    newRooms: roomCount,
    newAdults: adults,
    newChildren: children,
    newTotalGuests: adults + children,
    roomName: toText(room?.roomName),
    bedType: toText(room?.bedTypeCode),
    rateName: toText(rate?.ratePlanName),
    ratePlan: toText(rate?.ratePlanCode),
    averageDailyRate: toAmount(rate?.averageAmountBeforeTax) || exclusive / (newRoomNights || 1),
    currencyCode: toText(rate?.currencyCode),
  };
}

/**
 * The hotel comes from the new selection, but the guest's address comes from the stay before the
 * change.
 */
function getPlaces({ currentStay, selectedProperty: property }: ModifiedStay) {
  const guest = currentStay?.guestInfo;
  return {
    ...describeHotel(property),
    brandId: toText(property?.brand),
    customerCity: toText(guest?.city),
    customerState: toText(guest?.stateProvince),
    customerPostal: toText(guest?.zipCode),
    customerCountry: toText(guest?.country),
  };
}

/** What a stay was and what has become of it. Take the dates from their selectors. */
export function createModifyReservationEventParams(stay: ModifiedStay) {
  const [now, before] = [getNewTotals(stay), getOriginalTotals(stay)];
  // Rounds after subtracting, as the difference of two fractions can miss the cent. With 180.2 now
  // and 200.1 before, the net change is -19.9. The upgrade amounts below cut anything negative to
  // 0, each on its own, so a cheaper stay can report an upgrade of 0 and still show 10.1 more in
  // taxes.
  const getChange = (total: keyof Totals) => roundToCents(now[total] - before[total]);
  return {
    originalItineraryNumber: toText(stay.currentStay?.itineraryNumber ?? stay.confirmationNumber),
    newItineraryNumber: toText(getNewNumber(stay)),
    taxesAndFees: now.taxes,
    totalExclusive: now.exclusive,
    totalInclusive: now.inclusive,
    originalTaxesAndFees: before.taxes,
    originalTotalExclusive: before.exclusive,
    originalTotalInclusive: before.inclusive,
    cartValueTotalExclusiveEcomm: now.exclusive,
    cartValueTaxesAndFeesEcomm: now.taxes,
    cartValueTotalInclusiveEcomm: now.inclusive,
    cartValueOriginalTotalExclusiveEcomm: before.exclusive,
    cartValueOriginalTaxesAndFeesEcomm: before.taxes,
    cartValueOriginalTotalInclusiveEcomm: before.inclusive,
    netChangeExclusive: getChange('exclusive'),
    netChangeInclusive: getChange('inclusive'),
    newBookingWindow: stay.startDate ? DateUtils.diff(DateUtils.now, stay.startDate).days : 0,
    roomUpgradeAmount: Math.max(0, getChange('exclusive')),
    roomUpgradeTaxesAndFeesAmount: Math.max(0, getChange('taxes')),
    roomUpgradeTotalAmountForUpgrade: Math.max(0, getChange('inclusive')),
    confirmations: [{ ...getOriginalRoom(stay), ...getNewRoom(stay, now), ...getPlaces(stay) }],
  };
}

export const createModifyReservationEvent = (
  modify: ReturnType<typeof createModifyReservationEventParams>,
): AnalyticsEvent => createEvent('modify', modify);
