import { useState } from 'react';

import { useMemberData } from '@/auth/member/useMemberData';
import { useCredentials } from '@/auth/useCredentials';
import { useBarclaysAuthTrigger } from '@/booking/preScreen/useBarclaysAuthTrigger';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectGuestInformation } from '@/store/slices/bookingSlice';
import { clearPendingDestination } from '@/store/slices/deeplinkSlice';
import { clearToast } from '@/store/slices/toastSlice';

import { checkProfileComplete } from './guest/guestRecord';
import { useGuestInformation } from './guest/useGuestInformation';

export type BookingGuest = ReturnType<typeof useBookingGuest>;

/** Who books: a member, whom the app knows, or a guest, who may sign in on the way. */
export function useBookingGuest() {
  // A member stays one while an expired token is renewed: what was typed must not be filled in anew.
  const { isAuthenticated: isSignedIn, user, isSigningIn, signIn } = useCredentials();
  const { memberProfile, isPending, isZandoroRewardsCorvia } = useMemberData();
  useBarclaysAuthTrigger({ memberProfile });
  const guestInformation = useAppSelector(selectGuestInformation);
  const dispatch = useAppDispatch();
  const [isGuestFormValid, setIsGuestFormValid] = useState(false);
  const memberNumber = isSignedIn ? (user?.membership_number ?? '') : undefined;
  const section = useGuestInformation(memberProfile, guestInformation, memberNumber, isPending, isSigningIn);
  return {
    ...section,
    isSignedIn,
    isZandoroRewardsCorvia,
    signIn: () => {
      dispatch(clearPendingDestination()); // a link that still waits for a sign-in would end the booking
      dispatch(clearToast()); // it may ask for just this
      void signIn();
    },
    guestInformation,
    isProfileComplete: checkProfileComplete(memberProfile),
    isFormValid: section.showSummary ? checkProfileComplete(guestInformation) : section.showForm && isGuestFormValid,
    setIsGuestFormValid,
  };
}
