import { useEffect, useReducer, useState } from 'react';

import type { ProfileData } from '@/auth/member/memberProfile';
import { useAppDispatch } from '@/store/hooks';
import { updateGuestInformation } from '@/store/slices/bookingSlice';
import type { GuestInformation } from '@/store/types/guest';

import { checkProfileComplete, isGuestEmpty, toGuestForm } from './guestRecord';

/**
 * How the guest's data are shown. A member's own fill an untouched booking once, and take the place of what a guest typed
 * who signs in while booking; agreements and requests stay. So does all that a member typed whose session ran out meanwhile.
 */
export function useGuestInformation(
  profile: Partial<ProfileData>,
  guest: GuestInformation | null,
  /** Missing while nobody is signed in. */
  memberNumber?: string,
  isProfilePending = false,
  isSigningIn = false,
) {
  const dispatch = useAppDispatch();
  const isSignedIn = memberNumber !== undefined;
  const [isEditing, setIsEditing] = useState(false);
  const [isFilled, setIsFilled] = useReducer((_: boolean, isNow: boolean) => isNow, isSignedIn && !isGuestEmpty(guest));
  if (!isSignedIn && isFilled) setIsFilled(false);
  /** Who was signed in last, and whether the record still holds what somebody else typed before. */
  const [owner, setOwner] = useState(memberNumber);
  const [isOthers, setIsOthers] = useReducer((_: boolean, isNow: boolean) => isNow, false);
  if (isSignedIn && memberNumber !== owner) {
    setOwner(memberNumber);
    setIsOthers(true);
  }

  const isWaiting = isSigningIn || (isSignedIn && isProfilePending);
  // A profile that comes late, after a failure, leaves a member what they have typed in its place.
  const isFillable = isOthers || (!isFilled && isGuestEmpty(guest));
  const isFillDue = isSignedIn && !isProfilePending && isFillable && !isGuestEmpty(profile);
  useEffect(() => {
    if (!isFillDue) return;
    dispatch(updateGuestInformation(toGuestForm(profile)));
    setIsFilled(true);
    setIsOthers(false);
  }, [dispatch, isFillDue, profile]);

  const showLoading = (isWaiting && !isEditing) || isFillDue;
  const isComplete = isSignedIn && checkProfileComplete(profile);
  return {
    owner,
    showLoading,
    showSummary: !showLoading && !isEditing && isComplete,
    showForm: !showLoading && !isSigningIn && (isEditing || !isComplete),
    handleEditGuestInfo: () => setIsEditing(true),
    handleTermsOfUseToggle: () => {
      dispatch(updateGuestInformation({ termsOfUse: !guest?.termsOfUse }));
    },
  };
}
