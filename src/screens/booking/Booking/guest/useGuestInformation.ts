import { useEffect, useReducer, useState } from 'react';

import type { ProfileData } from '@/auth/member/memberProfile';
import { useAppDispatch } from '@/store/hooks';
import { updateGuestInformation } from '@/store/slices/bookingSlice';
import type { GuestInformation } from '@/store/types/guest';

import { checkProfileComplete, isGuestEmpty, toGuestForm } from './guestRecord';

/**
 * How the guest's data are shown. A member's own fill an untouched booking once, and take the place of what a guest typed
 * who signs in while booking; agreements and requests stay.
 */
export function useGuestInformation(
  profile: Partial<ProfileData>,
  guest: GuestInformation | null,
  isSignedIn = false,
  isProfilePending = false,
  isSigningIn = false,
) {
  const dispatch = useAppDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const [isFilled, setIsFilled] = useReducer((_: boolean, isNow: boolean) => isNow, isSignedIn && !isGuestEmpty(guest));
  if (!isSignedIn && isFilled) setIsFilled(false);
  const [wasGuest, setWasGuest] = useState(!isSignedIn);
  if (!isSignedIn && !wasGuest) setWasGuest(true);

  const isWaiting = isSigningIn || (isSignedIn && isProfilePending);
  // A profile that comes late, after a failure, leaves a member what they have typed in its place.
  const isFillable = !isFilled && (wasGuest || isGuestEmpty(guest));
  const isFillDue = isSignedIn && !isProfilePending && isFillable && !isGuestEmpty(profile);
  useEffect(() => {
    if (!isFillDue) return;
    dispatch(updateGuestInformation(toGuestForm(profile)));
    setIsFilled(true);
  }, [dispatch, isFillDue, profile]);

  const showLoading = (isWaiting && !isEditing) || isFillDue;
  const isComplete = isSignedIn && checkProfileComplete(profile);
  return {
    showLoading,
    showSummary: !showLoading && !isEditing && isComplete,
    showForm: !showLoading && !isSigningIn && (isEditing || !isComplete),
    handleEditGuestInfo: () => setIsEditing(true),
    handleTermsOfUseToggle: () => {
      dispatch(updateGuestInformation({ termsOfUse: !guest?.termsOfUse }));
    },
  };
}
