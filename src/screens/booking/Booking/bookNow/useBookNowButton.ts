/*
 * Decides whether the last button of a booking may be pressed. The screen passes in what it knows
 * of the form, the payment and the consents; the rest comes from the store, the session and two
 * further hooks. All of it meets in one conjunction, so a single missing part keeps the button
 * off.
 */
import { useAuthState } from '@/auth/useAuthState';
import { getRedemptionTypeRate, RedemptionType } from '@/booking/rates/redemption';
import { useAppSelector } from '@/store/hooks';
import {
  selectAdditionalGuests,
  selectAdditionalGuestsCount,
  selectCorviaTermsAccepted,
  selectGuestInformation,
  selectSelectedRate,
} from '@/store/slices/bookingSlice';
import type { PaymentMethodDisplay } from '@/store/types/guest';

import { useEnrollment } from '../consents/useEnrollment';
import { useCorviaConditions } from '../rewards/useCorviaConditions';

export interface BookNowConditions extends PaymentMethodDisplay {
  isFormValid: boolean;
  corviaAutoRenewalConsentRequired?: boolean;
  corviaAutoRenewalConsentAccepted?: boolean;
  requireCorviaTerms?: boolean;
  isInstantHold?: boolean;
}

/** Only the chosen way of paying counts: a card left from before doesn't pay for an account without a number. */
const isPaid: Record<PaymentMethodDisplay['paymentMethodType'], (conditions: BookNowConditions) => boolean> = {
  creditCard: ({ ccToken }) => Boolean(ccToken),
  // An account number of nothing but blanks counts as none.
  zandoroDirect: ({ directBillAccountNumber }) => Boolean(directBillAccountNumber?.trim()),
};

/** Whether nothing is missing for the booking. */
export function useBookNowButton(conditions: BookNowConditions) {
  const rate = useAppSelector(selectSelectedRate);
  const guestCount = useAppSelector(selectAdditionalGuestsCount);
  const guests = useAppSelector(selectAdditionalGuests);
  // Without any guest information this is false, so the terms count as not accepted.
  const hasAgreed = useAppSelector(selectGuestInformation)?.termsOfUse === true;
  const hasCorviaTerms = useAppSelector(selectCorviaTermsAccepted);
  const { isInstantHold, corviaAutoRenewalConsentRequired, requireCorviaTerms } = conditions;
  const { areMet: areCorviaConditionsMet } = useCorviaConditions();
  const joining = useEnrollment({ isSignedIn: useAuthState().isAuthenticated, isInstantHold });

  // A hold and a NIVARO redemption need no means of payment; the other bookings are judged by
  // isPaid.
  const isFree = isInstantHold || getRedemptionTypeRate(rate?.redemptionType) === RedemptionType.NIVARO;
  // Goes by the count and not by the list: with a count of 2 and one guest entered, the second is
  // undefined and fails. A count of 0 passes.
  const areGuestsNamed = Array.from({ length: guestCount }, (_, index) => guests[index]).every(
    (guest) => guest?.firstName.trim() && guest.lastName.trim(),
  );
  const hasRenewalConsent = !corviaAutoRenewalConsentRequired || conditions.corviaAutoRenewalConsentAccepted;
  return {
    isEnabled: Boolean(
      conditions.isFormValid &&
      (isFree || isPaid[conditions.paymentMethodType](conditions)) &&
      areGuestsNamed &&
      hasAgreed &&
      (joining.isChecked || !joining.isRequired) &&
      areCorviaConditionsMet &&
      hasRenewalConsent &&
      (!requireCorviaTerms || hasCorviaTerms),
    ),
  };
}
