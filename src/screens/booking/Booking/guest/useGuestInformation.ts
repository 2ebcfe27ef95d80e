import { useEffect, useReducer, useState } from 'react';

import type { ProfileData } from '@/auth/member/memberProfile';
import { keepTyped } from '@/screens/member/shared/keepTyped';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { selectGuestInformation, updateGuestInformation } from '@/store/slices/bookingSlice';
import type { GuestInformation } from '@/store/types/guest';

import { checkProfileComplete, hasSameFields, isGuestEmpty, toGuestForm } from './guestRecord';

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
  /** Whether the profile has had its turn. */
  const [isFilled, setIsFilled] = useReducer((_: boolean, isNow: boolean) => isNow, isSignedIn && !isGuestEmpty(guest));
  if (!isSignedIn && isFilled && isGuestEmpty(guest)) setIsFilled(false);
  /** Who was signed in last, and the form as they found it or as the profile has filled it. */
  const [owner, setOwner] = useState(memberNumber);
  const [start, setStart] = useReducer((_: GuestInformation | null, latest: GuestInformation | null) => latest, null);

  const isReady = isSignedIn && !isProfilePending;
  const isUntouched = isGuestEmpty(guest) || hasSameFields(guest, start);
  const isFillDue = isReady && !isFilled && isUntouched && !isGuestEmpty(profile);
  const isChanged = isFilled && start !== null && JSON.stringify(toGuestForm(profile)) !== JSON.stringify(start);
  const isRenewalDue = isReady && isChanged && !isGuestEmpty(profile);
  if (isSignedIn && memberNumber !== owner) {
    setOwner(memberNumber);
    setStart(guest);
    setIsFilled(false);
  } else if (isReady && !isFilled && !isUntouched) {
    // The member types while the profile can't be had: when it comes, it leaves them at it.
    setStart(null);
    setIsFilled(true);
    setIsEditing(true);
  }
  useEffect(() => {
    if (!isFillDue && !isRenewalDue) return;
    const fresh = toGuestForm(profile);
    const typed = selectGuestInformation(store.getState()) ?? {};
    dispatch(updateGuestInformation(isFillDue || !start ? fresh : keepTyped(typed, start, fresh)));
    setIsFilled(true);
    setStart(fresh);
  }, [dispatch, isFillDue, isRenewalDue, profile, start, store]);

  const isWaiting = isSigningIn || (isSignedIn && isProfilePending);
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
