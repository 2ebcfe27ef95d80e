import { useEffect, useReducer, useState } from 'react';

import type { ProfileData } from '@/auth/member/memberProfile';
import { keepTyped } from '@/screens/member/shared/keepTyped';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { selectGuestInformation, updateGuestInformation } from '@/store/slices/bookingSlice';
import type { GuestInformation } from '@/store/types/guest';

import { checkProfileComplete, isGuestEmpty, toGuestForm } from './guestRecord';

/**
 * How the guest's data are shown. A member's own fill an untouched booking once, and take the place of what a guest typed
 * who signs in while booking; agreements and requests stay. So does all that a member typed whose session ran out meanwhile.
 * What the member then changes in the profile changes here too, unless it was edited.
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
  const store = useAppStore();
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
  /** As the profile has filled the form. */
  const [filled, setFilled] = useReducer((_: GuestInformation | null, latest: GuestInformation) => latest, null);
  const isChanged = filled !== null && JSON.stringify(toGuestForm(profile)) !== JSON.stringify(filled);
  const isRenewalDue = isSignedIn && !isProfilePending && isChanged && !isGuestEmpty(profile);
  useEffect(() => {
    if (!isFillDue && !isRenewalDue) return;
    const fresh = toGuestForm(profile);
    const typed = selectGuestInformation(store.getState()) ?? {};
    dispatch(updateGuestInformation(isFillDue || !filled ? fresh : keepTyped(typed, filled, fresh)));
    setIsFilled(true);
    setIsOthers(false);
    setFilled(fresh);
  }, [dispatch, filled, isFillDue, isRenewalDue, profile, store]);

  // The form begins anew with what has come.
  const showLoading = (isWaiting && !isEditing) || isFillDue || isRenewalDue;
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
