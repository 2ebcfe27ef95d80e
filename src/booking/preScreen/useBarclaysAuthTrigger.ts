import { useEffect, useEffectEvent } from 'react';

import type { MemberProfile } from '@/auth/member/memberProfile';
import { useAuthState } from '@/auth/useAuthState';
import { useGetCreditCardOfferMappings } from '@/content/offers/useGetCreditCardOfferMappings';
import type { CardOfferMappingsContent } from '@/content/types';
import { resetPreScreenCache } from '@/services/barclaysService';
import type { PreScreenOfferParams } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import { clearPreScreenOutcome } from '@/store/slices/barclaysSlice';

import { hasBarclaysCardOnFile } from './barclaysCards';
import { buildPreScreenRequest } from './preScreenRequest';
import { resolveBarclaysIpsMapping } from './resolveBarclaysIpsMapping';
import { useIsCardOffered } from './useIsCardOffered';
import { usePreScreenGuest } from './usePreScreenGuest';

/** Nothing while anything is missing, and for who has one of the cards already. */
function getMemberRequest(profile: MemberProfile, content: CardOfferMappingsContent): PreScreenOfferParams | undefined {
  const offerId = resolveBarclaysIpsMapping(content)?.mapping.ipsOfferId;
  const { paymentCardAccounts, stateProvince: state, zipCode: zip } = profile;
  if (!offerId || !Array.isArray(paymentCardAccounts) || hasBarclaysCardOnFile(paymentCardAccounts)) return undefined;
  const request = buildPreScreenRequest(offerId, { ...profile, state, zip });
  return Object.values(request).every(Boolean) ? request : undefined;
}

/**
 * One visit of the booking screen, as far as the card partner is concerned. It begins and ends without an answer, also when
 * somebody signs in or out on the way, and asks by itself for a member. For guests, see `useBarclaysUnauthTrigger`.
 */
export function useBarclaysAuthTrigger({ memberProfile }: { memberProfile: MemberProfile }): void {
  const dispatch = useAppDispatch();
  const { isAuthenticated, user } = useAuthState();
  const { data: content } = useGetCreditCardOfferMappings();
  const visitor = user?.membership_number ?? '';
  const isOffered = useIsCardOffered(memberProfile);
  const request = isAuthenticated && isOffered ? getMemberRequest(memberProfile, content) : undefined;
  const question = JSON.stringify({ visitor, request });
  const preScreenGuest = useEffectEvent(usePreScreenGuest());

  const forget = useEffectEvent((_visitor: string) => {
    resetPreScreenCache();
    dispatch(clearPreScreenOutcome());
  });
  // Comes before the question, which would be forgotten otherwise.
  useEffect(() => {
    forget(visitor);
    return () => forget(visitor);
  }, [visitor]);

  useEffect(() => {
    const asked = JSON.parse(question) as { request?: PreScreenOfferParams };
    if (asked.request) void preScreenGuest(asked.request);
  }, [question]);
}
