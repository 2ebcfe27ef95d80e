/*
 * Turns a confirmed reservation and the selection behind it into the fields of the confirmation
 * event. Only the itinerary and confirmation numbers come from the answer; prices, hotel, room and
 * guest are read from the selection, which must therefore still be that of this booking. The
 * helpers each fill one group of fields, with fallbacks for what is missing, and
 * createBookingConfirmationEventParams joins them. Its result is what
 * createBookingConfirmationEvent wraps as an event.
 */
import type { AnalyticsEvent } from '@/analytics/types';
import { diff } from '@/content/dates/compareDates';
import { formatDate } from '@/content/dates/writeDates';
import type { ConfirmReservationResponse } from '@/services/reservations/types';
import type { BookingState } from '@/store/slices/bookingState';

import { createEvent } from './createEvent';
import { toAnalyticsPriceDisplayType } from './toAnalyticsPriceDisplayType';

/** Award rates; all others are paid by card. */
export const RedemptionTypeEnum = { TESSARO: '29', NIVARO: '30' } as const;

export const BookingConfirmationPaymentType = {
  CREDIT_CARD: 'Credit Card',
  TESSARO: 'Tessaro',
  NIVARO: 'Nivaro',
} as const;

type Selected =
  | 'additionalGuestsCount'
  | 'adults'
  | 'bookWithPoints'
  | 'children'
  | 'coupon'
  | 'endDate'
  | 'enrollInZandoroRewards'
  | 'guestInformation'
  | 'paymentMethodDisplay'
  | 'selectedProperty'
  | 'selectedRate'
  | 'selectedRoom'
  | 'specialRateType'
  | 'startDate';

/** What was booked. Take the dates from their selectors: an empty one in the state stands for a day. */
export type BookingSelection = Pick<BookingState, Selected>;

/**
 * The codes are compared as strings, and a missing type falls through to 'Credit Card' just as an
 * unknown one does.
 */
const getPaymentType = (redemptionType: string | undefined): string => {
  if (redemptionType === RedemptionTypeEnum.TESSARO) return BookingConfirmationPaymentType.TESSARO;
  if (redemptionType === RedemptionTypeEnum.NIVARO) return BookingConfirmationPaymentType.NIVARO;
  return BookingConfirmationPaymentType.CREDIT_CARD;
};

/**
 * An empty date stays empty and never reaches formatDate.
 */
const writeDay = (date: string): string => (date ? formatDate(date) : '');

/** What the whole booking and each of its rooms tell alike. */
function getSharedFields(selection: BookingSelection) {
  // Additional guests are counted apart from `adults`, so 1 additional guest, 2 adults and 1 child
  // give a total of 4.
  const { adults, additionalGuestsCount, bookWithPoints, children, selectedRate: rate } = selection;
  return {
    currencyCode: rate?.currencyCode ?? '',
    adults,
    children,
    totalGuests: additionalGuestsCount + adults + children,
    rewardPoints: bookWithPoints,
    pointsRedeemed: rate?.qualifiedPoints ?? 0,
    partnerRedeemed: false,
    checkout: true,
  };
}

/**
 * Without a hotel each key is still present with an empty string, and the price display type goes
 * through its converter even when it is undefined.
 */
function getPropertyFields(property: BookingSelection['selectedProperty']) {
  return {
    bookedBrandId: property?.brand ?? '',
    propertyName: property?.hotelName ?? '',
    propertyCity: property?.city ?? '',
    propertyState: property?.stateCode ?? '',
    propertyZip: property?.postalCode ?? '',
    propertyCountry: property?.countryCode ?? '',
    propertyTierNumber: property?.tierNum ?? '',
    propertyId: property?.hotelCode ?? '',
    tierBrandId: property?.brandTier ?? '',
    totalPriceDisplay: toAnalyticsPriceDisplayType(property?.roomRates?.priceDisplayType),
  };
}

/** One booked room; all rooms of a booking are alike but for their confirmation number. */
function getRoomFields(selection: BookingSelection, roomNights: number, specialRate: boolean) {
  // `rooms` is 1 because an entry stands for a single room; the number of rooms in the booking is
  // set in createBookingConfirmationEventParams.
  const { selectedRate: rate, selectedRoom: room } = selection;
  return {
    ...getSharedFields(selection),
    ...getPropertyFields(selection.selectedProperty),
    roomName: room?.roomName ?? '',
    bedType: room?.bedTypeCode ?? '',
    rateName: rate?.ratePlanName ?? '',
    ratePlan: rate?.ratePlanCode ?? '',
    initialRateCode: rate?.ratePlanCode ?? '',
    averageDailyRate: rate?.averageAmountBeforeTax ?? 0,
    checkIn: writeDay(selection.startDate),
    checkOut: writeDay(selection.endDate),
    roomNights,
    rooms: 1,
    specialRate,
    specialRateType: selection.specialRateType,
    specialRateCode: selection.coupon ?? '',
    packagesQuantityConfirmation: 0,
  };
}

/** A company's account pays like a card does, so no more than its last digits leave the app. */
function getPaymentFields({ paymentMethodDisplay: method, selectedRate }: BookingSelection) {
  // Only an existing method can pass this comparison, which is why `method` needs no `?.` further
  // down. Account '99887766' is sent as '7766', and the card's token only as a yes or no.
  // `zandoroDirectNumber` is a flag too, despite its name.
  const isDirectBill = method?.paymentMethodType === 'zandoroDirect';
  return {
    paymentType: getPaymentType(selectedRate?.redemptionType),
    paymentTypeStored: Boolean(method?.ccToken),
    creditCardTypeLandingPage: method?.cardTypeAsset ?? '',
    zandoroDirectNumber: isDirectBill,
    directBillPayment: isDirectBill,
    directBillNumber: (isDirectBill && method.directBillAccountNumber?.slice(-4)) || '',
  };
}

/** The receiver counts on these fields; the app has no such services. */
const unusedFields = {
  updatePersonalInfo: false,
  travelAgentInfo: false,
  currencyConverterChange: false,
  bnplInterestStatus: '',
  bnplStatus: '',
  cartValueRevenueExclusiveEcomm: 0,
  cartValueTotalInclusiveEcomm: 0,
  cartValuePackages: 0,
  packagesAdded: 0,
  packagesRemoved: 0,
  packagesRevenue: 0,
  packagesQuantityBooking: 0,
};

/**
 * An answer without `roomDetails` gives no confirmations and 0 rooms, while the price fields still
 * come from the selected rate. `smsOptIn` sets both `aboutMyStay` and `sms`, so the two can't
 * differ.
 */
export function createBookingConfirmationEventParams(
  { booking, roomDetails = [] }: Partial<Pick<ConfirmReservationResponse, 'booking' | 'roomDetails'>>,
  selection: BookingSelection,
  memberIdEntered: boolean,
  smsOptIn: boolean,
  specialRate: boolean,
  corviaRevenue = 0,
  caesarsRewards = false,
) {
  const { endDate, guestInformation: guest, selectedRate: rate, startDate } = selection;
  // From 2026-05-04 to 2026-05-07 makes 3 nights. If either date is empty the count is 0 and
  // `diff` isn't called.
  const roomNights = startDate && endDate ? diff(startDate, endDate).days : 0;
  // Built once and spread into each confirmation. It must not gain a `confirmationNumber` of its
  // own, because it is spread after that field and would overwrite it.
  const room = getRoomFields(selection, roomNights, specialRate);
  return {
    ...unusedFields,
    ...getSharedFields(selection),
    ...getPaymentFields(selection),
    itineraryNumber: booking?.itineraryNumber ?? '',
    orders: 1,
    units: 1,
    confirmations: roomDetails.map(({ confirmation }) => ({ confirmationNumber: confirmation ?? '', ...room })),
    rooms: roomDetails.length,
    revenue: rate?.totalAmountBeforeTax ?? 0,
    totalInclusiveEcomm: rate?.totalAmountAfterTax ?? 0,
    totalExclusiveEcomm: rate?.totalAmountBeforeTax ?? 0,
    taxesAndFees: rate?.totalTaxAmount ?? 0,
    customerCity: guest?.city ?? '',
    customerState: guest?.stateProvince ?? '',
    customerPostal: guest?.zipCode ?? '',
    customerCountry: guest?.country ?? '',
    bookingWindow: roomNights,
    memberIdEntered,
    optInType: {
      email: false,
      aboutMyStay: smsOptIn,
      zandoroRewards: Boolean(selection.enrollInZandoroRewards),
      zandoroOffers: false,
      caesarsRewards,
      sms: smsOptIn,
    },
    corviaRevenue,
  };
}

/**
 * The payload type is derived from the builder, so a field added there is accepted here without a
 * second declaration.
 */
export const createBookingConfirmationEvent = (
  payload: ReturnType<typeof createBookingConfirmationEventParams>,
): AnalyticsEvent => createEvent('bookingConfirmation', payload);
