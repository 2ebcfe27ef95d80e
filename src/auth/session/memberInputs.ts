import type { UnknownAction } from '@reduxjs/toolkit';

import { clearAppliedCardCpcCodes, clearPreScreenOutcome } from '@/store/slices/barclaysSlice';
import {
  clearCurrentStay,
  clearGuestInformation,
  clearPaymentMethodDisplay,
  clearPropertyDates,
  resetPricingCalendarSpecialRate,
  resetSpecialRate,
  setCorviaTermsAccepted,
  updateAdditionalGuest,
  updateGuestInformation,
} from '@/store/slices/bookingSlice';
import { clearEnrollmentOrigin, clearPendingDestination } from '@/store/slices/deeplinkSlice';
import { clearNotificationHistory, clearPendingNotification } from '@/store/slices/notificationSlice';
import { setSubscription } from '@/store/slices/ordersSlice';
import { clearForm } from '@/store/slices/staysSlice';
import { type RootState, store } from '@/store/store';
import type { GuestInformation } from '@/store/types/guest';

import { pendingActionQueue } from '../links/pendingActionQueue';

/** What people enter in a booking and elsewhere, and how each piece is forgotten. */
const inputs: readonly [(state: RootState) => unknown, () => UnknownAction][] = [
  [({ booking }) => booking.paymentMethodDisplay, clearPaymentMethodDisplay],
  [({ booking }) => booking.corviaTermsAccepted, () => setCorviaTermsAccepted(false)],
  [({ booking }) => `${booking.specialRateType} ${booking.coupon}`, resetSpecialRate],
  [({ booking }) => `${booking.pricingCalendarSpecialRateType} ${booking.coupon}`, resetPricingCalendarSpecialRate],
  [({ booking }) => booking.propertyDates, clearPropertyDates],
  [({ booking }) => booking.currentStay, clearCurrentStay],
  [({ barclays }) => barclays.preScreenOutcome, clearPreScreenOutcome],
  [({ stays }) => stays, clearForm],
  [({ deeplink }) => deeplink.pendingDestination, clearPendingDestination],
  [({ deeplink }) => deeplink.enrollmentOrigin, clearEnrollmentOrigin],
  [({ orders }) => orders.subscription, () => setSubscription(null)],
  [({ notification }) => notification.pendingNotification, clearPendingNotification],
];

/** The form stays open meanwhile: who comes next may have changed a few of its fields only. */
function forgetGuestInformation(left: RootState | undefined): void {
  const before = left?.booking.guestInformation;
  const fields = Object.entries(store.getState().booking.guestInformation ?? {}) as [keyof GuestInformation, unknown][];
  const entered = fields.filter(([field, value]) => left && value !== before?.[field]);
  store.dispatch(clearGuestInformation());
  if (entered.length > 0) store.dispatch(updateGuestInformation(Object.fromEntries(entered)));
}

function forgetAdditionalGuests(left: RootState | undefined): void {
  store.getState().booking.additionalGuests.forEach((guest, index) => {
    const isEntered = left && guest !== left.booking.additionalGuests[index];
    if (!isEntered) store.dispatch(updateAdditionalGuest({ index, firstName: '', lastName: '' }));
  });
}

/**
 * Forgets what a member has entered. `left` is the state in which the member's session ended, if that was before now:
 * what has changed since then is the work of somebody else, and stays.
 */
export function forgetMemberInputs(left?: RootState): void {
  const state = store.getState();
  forgetGuestInformation(left);
  forgetAdditionalGuests(left);
  for (const [read, forget] of inputs) if (!left || read(state) === read(left)) store.dispatch(forget());
  store.dispatch(clearAppliedCardCpcCodes());
  store.dispatch(clearNotificationHistory());
  if (!left) pendingActionQueue.clear();
}
