/*
 * Builds the parameters of the "cancel" analytics event from one of two sources: a retrieved
 * reservation, or the booking state of a stay that has just been booked. Both builders bring their
 * source into the CancelledStay shape with the converters from eventValues, and createParams turns
 * that shape into the event's parameters, so both paths report the same keys. Building the
 * parameters and wrapping them in an event are separate steps, with the parameters handed from one
 * to the other.
 */
import { createEvent } from '@/analytics/events/createEvent';
import type { AnalyticsEvent } from '@/analytics/types';
import { roundToCents } from '@/content/money/roundToCents';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import type { BookingState } from '@/store/slices/bookingState';

import { countNights, describeHotel, toAmount, toDay, toText } from './eventValues';

interface CancelledStay {
  hotel: ReturnType<typeof describeHotel>;
  brandId: string | null;
  tierBrand: string | null;
  itineraryNumber: string | null;
  /**
   * Both totals cover the whole stay, the first before tax and the second with it.
   */
  totalExclusive: number;
  totalInclusive: number;
  room: {
    confirmationNumber: string | null;
    roomName: string | null;
    bedType: string | null;
    rateName: string | null;
    ratePlan: string | null;
    checkIn: string | null;
    checkOut: string | null;
    /**
     * Stays 0 when no usable number or pair of dates is known; createParams then divides by 1
     * instead.
     */
    roomNights: number;
    rooms: number;
    adults: number;
    children: number;
    /** 0 where only the total is known. */
    averageDailyRate: number;
    currencyCode: string | null;
  };
}

/**
 * Reports each total under two keys with the same value, and repeats the hotel fields inside the
 * single confirmation, where the tier brand is called tierBrandId. A daily rate of 0 is replaced
 * by the total before tax divided by the nights: 200.1 over 2 nights gives 100.05. With 0 nights
 * the divisor is 1, so the result is the total itself and never Infinity or NaN.
 */
function createParams({ hotel, brandId, tierBrand, itineraryNumber, room, ...totals }: CancelledStay) {
  const { totalExclusive, totalInclusive } = totals;
  return {
    ...hotel,
    brandId,
    tierBrand,
    itineraryNumber,
    canceledTotalExclusive: totalExclusive,
    cancellationTotalExclusive: totalExclusive,
    canceledTotalInclusive: totalInclusive,
    cancellationTotalInclusive: totalInclusive,
    penaltyFee: 0,
    confirmations: [
      {
        ...room,
        totalGuests: room.adults + room.children,
        averageDailyRate: room.averageDailyRate || totalExclusive / (room.roomNights || 1),
        ...hotel,
        tierBrandId: tierBrand,
      },
    ],
  };
}

export type CancelReservationEventParams = ReturnType<typeof createParams>;

/** Of a reservation's money `roomRevenue` is the whole stay before tax. */
export function createCancelReservationEventParamsFromReservation(
  { confirmationNumber, itineraryNumber, rooms }: Reservation,
  property?: ReservationProperty,
  rateName?: string,
): CancelReservationEventParams {
  // The amounts arrive as texts, so they are parsed before they are added: '200.10' and '30.20'
  // must give 230.3, not a joined text. The sum is rounded because adding fractions can leave a
  // remainder beyond the cents. Further down, a length of stay of '0' counts as unknown and the
  // nights come from the dates; rooms and adults fall back to 1, while children may be 0.
  const totalExclusive = toAmount(rooms.roomRevenue);
  // One brand fills both the brand and the tier brand on this path, whereas a booking can tell
  // them apart.
  const brandId = toText(rooms.brandId);
  return createParams({
    hotel: {
      siteId: toText(rooms.propertyCode),
      propertyName: toText(property?.propertyName),
      propertyCity: toText(property?.propertyCity),
      propertyState: toText(property?.propertyState),
      propertyPostal: toText(property?.propertyPostalCode),
      propertyCountry: toText(property?.propertyCountryCode),
    },
    brandId,
    tierBrand: brandId,
    itineraryNumber: toText(itineraryNumber),
    totalExclusive,
    totalInclusive: roundToCents(totalExclusive + toAmount(rooms.totalTaxAmount)),
    room: {
      confirmationNumber: toText(confirmationNumber),
      roomName: toText(rooms.roomTitle),
      bedType: toText(rooms.roomType),
      rateName: toText(rateName) ?? toText(rooms.rateDesc),
      ratePlan: toText(rooms.ratePlan ?? rooms.rateCode),
      checkIn: toDay(rooms.checkInDate),
      checkOut: toDay(rooms.checkOutDate),
      roomNights: toAmount(rooms.los) || countNights(rooms.checkInDate, rooms.checkOutDate),
      rooms: toAmount(rooms.noOfRooms) || 1,
      adults: toAmount(rooms.noOfAdults) || 1,
      children: toAmount(rooms.noOfChildren),
      averageDailyRate: 0,
      currencyCode: toText(property?.currency.code),
    },
  });
}

type Selected =
  | 'adults'
  | 'children'
  | 'endDate'
  | 'roomCount'
  | 'selectedProperty'
  | 'selectedRate'
  | 'selectedRoom'
  | 'startDate';

interface BookedStay extends Pick<BookingState, Selected> {
  confirmationNumber: string;
  itineraryNumber?: string;
}

/** For a stay that has just been booked. Take the dates from their selectors. */
export function createCancelReservationEventParamsFromBooking({
  selectedProperty: property,
  selectedRate: rate,
  selectedRoom: room,
  ...stay
}: BookedStay): CancelReservationEventParams {
  // Without a total after tax, the inclusive amount is this total plus tax, so 180.2 and 20.1 give
  // 200.3. A rate without an average passes 0 on, and createParams works out the daily rate from
  // the same total.
  const totalExclusive = toAmount(rate?.totalAmountBeforeTax);
  return createParams({
    hotel: describeHotel(property),
    brandId: toText(property?.brand),
    tierBrand: toText(property?.brandTier ?? property?.brand),
    itineraryNumber: toText(stay.itineraryNumber ?? stay.confirmationNumber),
    totalExclusive,
    totalInclusive:
      toAmount(rate?.totalAmountAfterTax) || roundToCents(totalExclusive + toAmount(rate?.totalTaxAmount)),
    room: {
      confirmationNumber: toText(stay.confirmationNumber),
      roomName: toText(room?.roomName),
      bedType: toText(room?.bedTypeCode),
      rateName: toText(rate?.ratePlanName),
      ratePlan: toText(rate?.ratePlanCode),
      checkIn: toDay(stay.startDate),
      checkOut: toDay(stay.endDate),
      roomNights: countNights(stay.startDate, stay.endDate),
      rooms: stay.roomCount,
      adults: stay.adults,
      children: stay.children,
      averageDailyRate: toAmount(rate?.averageAmountBeforeTax),
      currencyCode: toText(rate?.currencyCode),
    },
  });
}

export const createCancelReservationEvent = (cancel: CancelReservationEventParams): AnalyticsEvent =>
  createEvent('cancel', cancel);
