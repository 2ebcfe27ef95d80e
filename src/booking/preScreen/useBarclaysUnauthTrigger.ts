import { z } from 'zod';

import { useAuthState } from '@/auth/useAuthState';

import { buildPreScreenRequest } from './preScreenRequest';
import { useIsCardOffered } from './useIsCardOffered';
import { usePreScreenGuest } from './usePreScreenGuest';

/** The guest form as far as it is filled in. */
export interface GuestContactValues {
  firstName?: string;
  lastName?: string;
  email?: string;
  address1?: string;
  city?: string;
  state?: string;
  zip?: string;
  phone?: string;
}

const isFilled = (...texts: (string | undefined)[]): boolean => texts.every((text) => text?.trim());

/** A name, and a way to tell its bearer from others of that name. */
export const hasGuestInfoThreshold = (guest: GuestContactValues): boolean =>
  isFilled(guest.firstName, guest.lastName) &&
  (z.email().safeParse(guest.email?.trim()).success || isFilled(guest.address1, guest.city, guest.state, guest.zip));

/** For guests who aren't signed in. The form may tell of each field that is left: the partner is asked once in a visit. */
export function useBarclaysUnauthTrigger({ offerId }: { offerId: string }) {
  const { isAuthenticated } = useAuthState();
  const isOffered = useIsCardOffered();
  const preScreenGuest = usePreScreenGuest();
  return {
    triggerPreScreenIfReady: (guest: GuestContactValues) => {
      if (isAuthenticated || !isOffered || !offerId || !hasGuestInfoThreshold(guest)) return;
      const state = guest.state?.trim() === 'NA' ? '' : guest.state;
      const zip = guest.zip?.replaceAll(/\D/g, '');
      void preScreenGuest(buildPreScreenRequest(offerId, { ...guest, address: guest.address1, state, zip }));
    },
  };
}
