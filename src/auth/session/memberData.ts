import { queryClient } from '@/store/queryClient';
import { type QueryKey, QueryKeys } from '@/store/queryKeys';
import { clearAppliedCardCpcCodes, clearPreScreenOutcome } from '@/store/slices/barclaysSlice';
import {
  clearCurrentStay,
  clearGuestInformation,
  clearPaymentMethodDisplay,
  resetPricingCalendarSpecialRate,
  resetSpecialRate,
  updateAdditionalGuest,
} from '@/store/slices/bookingSlice';
import { clearEnrollmentOrigin, clearPendingDestination } from '@/store/slices/deeplinkSlice';
import { clearNotificationHistory, clearPendingNotification } from '@/store/slices/notificationSlice';
import { clearForm } from '@/store/slices/staysSlice';
import { store } from '@/store/store';

import { pendingActionQueue } from '../links/pendingActionQueue';

/** Server data about one member. A new family that holds such data belongs here, or the next member finds it. */
export const memberFamilies: readonly QueryKey[] = [
  QueryKeys.GET_MEMBER_PROFILE,
  QueryKeys.GET_MEMBER_PREFERENCES,
  QueryKeys.GET_MEMBER_RESERVATIONS,
  QueryKeys.GET_MEMBER_PROMOTIONS,
  QueryKeys.GET_MEMBER_ACTIVITY,
  QueryKeys.GET_MEMBER_ON_FILE,
  QueryKeys.RETRIEVE_RESERVATION,
  QueryKeys.GET_WALLET_TOKEN,
  QueryKeys.GET_AJO_DATA,
  QueryKeys.GET_CONTENT_FRAGMENTS, // their texts are filled with the member's data
];

/** Prices differ for members, and their keys don't tell for whom they were asked. */
const priceFamilies: readonly QueryKey[] = [
  QueryKeys.GET_DETAIL_RETRIEVE,
  QueryKeys.GET_SUMMARY_RETRIEVE,
  QueryKeys.GET_CALENDAR_RETRIEVE,
];

export function removeMemberQueries(): void {
  for (const family of memberFamilies) queryClient.removeQueries({ queryKey: [family] });
  for (const family of priceFamilies) {
    queryClient.removeQueries({ queryKey: [family], type: 'inactive' });
    void queryClient.resetQueries({ queryKey: [family] });
  }
  queryClient.getMutationCache().clear(); // each keeps what was sent
}

/** What a member leaves in a booking and elsewhere in the store. */
export function forgetMemberInputs(): void {
  const { additionalGuests } = store.getState().booking;
  const emptyGuests = additionalGuests.map((_guest, index) => ({ index, firstName: '', lastName: '' }));
  const actions = [
    clearGuestInformation(),
    ...emptyGuests.map((guest) => updateAdditionalGuest(guest)),
    clearPaymentMethodDisplay(),
    resetSpecialRate(),
    resetPricingCalendarSpecialRate(),
    clearCurrentStay(),
    clearAppliedCardCpcCodes(),
    clearPreScreenOutcome(),
    clearForm(),
    clearPendingDestination(),
    clearEnrollmentOrigin(),
    clearPendingNotification(),
    clearNotificationHistory(),
  ];
  for (const action of actions) store.dispatch(action);
  pendingActionQueue.clear();
}
