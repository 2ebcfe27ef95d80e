/*
 * Builds the request for a booking from the state of the store, without changing anything. The
 * main function reads the booking, the session and the codes of the link, settles whether the
 * guest is enrolled, and then spreads the parts for guest, payment and points into one object. The
 * helpers for payment and points both judge the rate by its redemption type, so that the token of
 * the card and the points agree. The sequence of the fields is part of the result.
 */
import { hasCredentials } from '@/auth/useAuthState';
import { findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { DateUtils } from '@/content/dates/DateUtils';
import { toFilledText } from '@/services/http/isEmpty';
import type { ConfirmReservationRequest } from '@/services/reservations/types';
import { selectEndDate, selectStartDate } from '@/store/slices/bookingSlice';
import type { RootState } from '@/store/store';
import type { PaymentMethodDisplay } from '@/store/types/guest';
import type { SelectedRate } from '@/store/types/selection';

import { getDaysBetween } from '../dates/useDates';
import { getStayPoints } from '../rates/rateCost';
import { getPrimaryCorviaCorpCode, isCorviaRate } from '../rates/ratePlanKinds';
import { getRedemptionTypeRate, RedemptionType } from '../rates/redemption';
import { describeGuest } from './describeGuest';
import { getEnrollment } from './enrollment';

/** The application to the casino partner's programme that goes with a booking. */
export interface CaesarsSubmission {
  /**
   * The literal type leaves no way to say no: whoever doesn't apply has no submission at all.
   */
  caesarsEnrollFlag: true;
  /** "MM/dd/yyyy". */
  dateOfBirth: string;
}

/**
 * With neither given, the order is a normal booking without an application.
 */
interface OrderOptions {
  isInstantHold?: boolean;
  submission?: CaesarsSubmission;
}

/**
 * The order as the booking stands now. The service reads the fields in this order; an absent one is not sent, an empty
 * one is.
 */
export function buildConfirmationParams(
  state: RootState,
  { isInstantHold = false, submission }: OrderOptions = {},
): ConfirmReservationRequest {
  const { booking, auth, deeplink } = state;
  const { guestInformation: guest, selectedRate: rate, selectedProperty: property } = booking;
  const [startDate, endDate] = [selectStartDate(state), selectEndDate(state)];
  const { CID, IATA, corpCode, groupCode, ICID } = deeplink.trackingParams;
  // A guest has no user, so both are undefined and the two fields with the member's number are
  // left out.
  const { name, membership_number: memberNumber } = auth.user ?? {};
  const isCorvia = isCorviaRate(rate?.ratePlanCode);
  // A brand that the configuration doesn't know counts as taking part. The one result decides both
  // `zrLoginFlag` and `enroll`, so the two can't contradict each other.
  const { isEnrolling } = getEnrollment({
    isSignedIn: hasCredentials(auth),
    country: guest?.country,
    choice: booking.enrollInZandoroRewards,
    isAutoEnrolling: rate?.autoEnrollmentIndicator,
    isParticipant: findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, property?.brand)?.brandInZR ?? true,
    isInstantHold,
  });
  // The code stands in for a missing id, but not for an empty one. Brand TV and id 06929 give the
  // property TV06929.
  const hotel = { brand: property?.brand ?? '', hotelId: property?.hotelId ?? property?.hotelCode ?? '' };

  // Where a condition fails, a falsy value is spread, which adds no field. The lines stand in the
  // sequence of the fields, so moving one changes the request. The two conditions for `corpCode`
  // exclude each other: the code of a link takes the first place, and without one the second place
  // gets the code of the subscription or an empty text.
  return {
    ...describeGuest(guest),
    ...describePayment(booking.paymentMethodDisplay, rate, isInstantHold),
    ...describePoints(rate, getDaysBetween(startDate, endDate), property?.tierNum),
    ratePlanCode: rate?.ratePlanCode ?? '',
    roomTypeCode: booking.selectedRoom?.roomTypeCode ?? '',
    checkInDate: DateUtils.formatDate(startDate, 'MM/dd/yyyy'),
    checkOutDate: DateUtils.formatDate(endDate, 'MM/dd/yyyy'),
    noOfRooms: booking.roomCount,
    noOfAdults: booking.adults,
    noOfChildren: booking.children,
    childAge: writeAges(booking.childrenAges),
    propertyID: hotel.brand + hotel.hotelId,
    hotelBrand: hotel.brand,
    refBrand: hotel.brand,
    hotelId: hotel.hotelId,
    customerCCName: toFilledText(name) ?? '',
    channelId: CID || 'mobile',
    optInMarketing: guest?.subscribeMarketing ? 'yes' : 'no',
    optInOffers: guest?.subscribeThirdParty ? 'yes' : 'no',
    ...(memberNumber && { customerZRNumber: memberNumber, customerZRN: memberNumber }),
    zrLoginFlag: isEnrolling ? 'Y' : 'N',
    ...(IATA && { iata: IATA }),
    // A link's code stands here, any other further down; there is never more than one.
    ...(corpCode && { corpCode }),
    ...(groupCode && { groupCode }),
    enroll: isEnrolling ? 'enroll' : 'next',
    ...(!corpCode && { corpCode: isCorvia ? getPrimaryCorviaCorpCode() : '' }),
    // Who has agreed may be signed out since: without an account there is nothing to subscribe.
    includeCorvia:
      Boolean(memberNumber) && isCorvia && booking.corviaTermsAccepted && guest?.corviaAutoRenewalConsent === true,
    ...submission,
    ...(ICID && { PARTNER_ID: ICID }),
    ...(!isInstantHold && guest?.specialRequests?.trim() && { specialRequests: guest.specialRequests.trim() }),
  };
}

/**
 * Ages that nobody has given are null and are skipped; if none is left, the text is 0. The sort
 * compares texts, so 2, 10, 0 and null become 0-10-2.
 */
const writeAges = (ages: readonly (number | null)[]): string => {
  const known = ages.filter((age) => age !== null);
  return (known.length > 0 ? known : [0]).map(String).sort().join('-');
};

/** What the order says of each way to pay. */
const waysToPay = {
  // Also serves where no way to pay has been chosen.
  creditCard: () => ({ isCard: true, fields: { paymentmethodradio: 'credit' } as const }),
  zandoroDirect: ({ directBillAccountNumber = '', poNumber = '' }) => ({
    isCard: false,
    fields: { paymentmethodradio: 'directbill', dbNo: directBillAccountNumber, dbPrj: poNumber } as const,
  }),
} satisfies Record<PaymentMethodDisplay['paymentMethodType'], (method: PaymentMethodDisplay) => object>;

/** A card's token is left out where no card pays, and empty where the room is only held. */
function describePayment(method: PaymentMethodDisplay | null, rate: SelectedRate | null, isInstantHold: boolean) {
  const isNivaro = getRedemptionTypeRate(rate?.redemptionType) === RedemptionType.NIVARO;
  const { isCard, fields } = method ? waysToPay[method.paymentMethodType](method) : waysToPay.creditCard();
  // Points alone need no card, even if one is chosen. `fields` still follows the chosen way, so
  // such an order can say credit and yet carry no token.
  const isWithoutCard = isNivaro || !isCard;
  // A card that pays gives its token and `isTokenBooking`. A hold by card gives an empty token and
  // no token booking. Points alone or an account give neither. A missing total is sent as 0.
  return {
    isTokenBooking: !isWithoutCard && !isInstantHold,
    totalBeforeTax: rate?.totalAmountBeforeTax ?? 0,
    totalAfterTax: rate?.totalAmountAfterTax ?? 0,
    ...(!isWithoutCard && { ccToken: isInstantHold ? '' : (method?.ccToken ?? '') }),
    ...fields,
  };
}

function describePoints(rate: SelectedRate | null, nights: number, tier?: string | null) {
  const redemptionType = getRedemptionTypeRate(rate?.redemptionType);
  // Spread into the order, undefined adds no fields, so a stay paid in money says nothing of
  // points.
  if (!rate || redemptionType === RedemptionType.CASH) return undefined;
  const pointsAndCash = {
    pac: 'Y',
    pacPoints: rate.redemptionQuantity ?? 0,
    pacRate: rate.averageAmountBeforeTax ?? 0,
  };
  // The points are those of the whole stay, not of one night: 15,000 for each of three nights are
  // sent as 45,000.
  return {
    ...(redemptionType === RedemptionType.NIVARO ? { zonFNSChecked: 'Y' } : pointsAndCash),
    propertyTierPoints: getStayPoints(rate, nights),
    propertyTier: tier ?? '',
  };
}
