import { useEffect, useReducer, useState } from 'react';

import type { ProfileData } from '@/auth/member/memberProfile';
import { keepTyped } from '@/screens/member/shared/keepTyped';
import { useAppDispatch, useAppStore } from '@/store/hooks';
import { selectGuestInformation, updateGuestInformation } from '@/store/slices/bookingSlice';
import type { GuestInformation } from '@/store/types/guest';

import { checkProfileComplete, hasSameFields, isGuestEmpty, toGuestForm } from './guestRecord';

interface Start {
  /** Whose the form is. */
  owner?: string;
  /** What stood in it when they came. */
  found: GuestInformation | null;
  /** What their profile has written there. */
  filled?: GuestInformation;
}

const addNews = (start: Start, news: Partial<Start>): Start => ({ ...start, ...news });

/**
 * A member's own data take the place of what they found in the form, unless they have typed there before the profile came.
 * What changes in the profile later changes here too, but for what was typed. Agreements and requests stay.
 */
function useFillFromProfile(
  profile: Partial<ProfileData> | undefined,
  guest: GuestInformation | null,
  memberNumber?: string,
) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const [{ filled, ...start }, noteStart] = useReducer(addNews, { owner: memberNumber, found: null });
  // What a member has typed stays theirs when the session runs out. A sign-out empties the form.
  const owner = memberNumber ?? (isGuestEmpty(guest) ? undefined : start.owner);
  if (owner !== start.owner) noteStart({ owner, found: guest, filled: undefined });

  const own = profile && toGuestForm(profile);
  const isUntouched = isGuestEmpty(guest) || hasSameFields(guest, start.found);
  const isDue = own !== undefined && (filled ? !hasSameFields(own, filled) : isUntouched);
  useEffect(() => {
    if (!isDue) return;
    const typed = selectGuestInformation(store.getState()) ?? {};
    dispatch(updateGuestInformation(filled ? keepTyped(typed, filled, own) : own));
    noteStart({ filled: own });
  }, [dispatch, filled, isDue, own, store]);
  return { owner, isDue, isFilled: filled !== undefined };
}

/** How the guest's data are shown. */
export function useGuestInformation(
  profile: Partial<ProfileData>,
  guest: GuestInformation | null,
  /** Missing while nobody is signed in. */
  memberNumber?: string,
  isProfilePending = false,
  isSigningIn = false,
) {
  const dispatch = useAppDispatch();
  const [isEditing, setIsEditing] = useState(false);
  const isSignedIn = memberNumber !== undefined;
  const isWaiting = isSigningIn || (isSignedIn && isProfilePending);
  const isThere = isSignedIn && !isProfilePending && !isGuestEmpty(profile);
  const fill = useFillFromProfile(isThere ? profile : undefined, guest, memberNumber);
  // The form begins anew with what has come.
  const showLoading = (isWaiting && !isEditing) || fill.isDue;
  // Whoever has begun to type before the profile came goes on in the form.
  const showSummary = !showLoading && !isEditing && isSignedIn && fill.isFilled && checkProfileComplete(profile);
  return {
    owner: fill.owner,
    showLoading,
    showSummary,
    showForm: !showLoading && !isSigningIn && !showSummary,
    handleEditGuestInfo: () => setIsEditing(true),
    handleTermsOfUseToggle: () => {
      dispatch(updateGuestInformation({ termsOfUse: !guest?.termsOfUse }));
    },
  };
}
