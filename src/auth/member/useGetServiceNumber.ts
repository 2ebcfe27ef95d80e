import { skipToken, useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';

import { settings } from '@/platform/settings/settings';
import { loyaltyService } from '@/services/loyaltyService';
import type { MemberProfileResult } from '@/services/member/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';
import { setMemberServicesTelephone } from '@/store/slices/loyaltySlice';

import { getDefaultMemberProfileParams } from './useGetMemberProfile';

export const UNAUTHENTICATED_SERVICE_NUMBER_TIER = 'Blue';
export const UNAUTHENTICATED_SERVICE_NUMBER_COUNTRY = 'US';
export const FALLBACK_MEMBER_SERVICES_PHONE_E164 = settings.memberServicesNumber;

const TEN_MINUTES_MS = 10 * 60_000;

/** Follows the profile that other hooks load, without asking for it. */
function useCachedProfile(memberNumber: string | undefined, language: string): MemberProfileResult | undefined {
  const params = { ...getDefaultMemberProfileParams(language), memberIdentifier: memberNumber ?? '' };
  return useQuery<MemberProfileResult>({ queryKey: [QueryKeys.GET_MEMBER_PROFILE, params], queryFn: skipToken }).data;
}

async function fetchServiceNumber(request: Parameters<typeof loyaltyService.getServiceNumber>[0]) {
  const { data } = await loyaltyService.getServiceNumber(request);
  // The rules of all countries' numbers weigh more than the rest of this file's imports together.
  const { toDialableNumber } = await import('./toDialableNumber');
  return toDialableNumber(data?.[0]?.phoneNumber, request.country);
}

/** The telephone number of member services for the member's level and country, ready to dial. */
export function useGetServiceNumber(): { data: string | null } {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const profile = useCachedProfile(memberNumber, language);
  const level = memberNumber ? profile?.currentTier?.description : UNAUTHENTICATED_SERVICE_NUMBER_TIER;
  const country = memberNumber ? profile?.addresses?.[0]?.countryCode : UNAUTHENTICATED_SERVICE_NUMBER_COUNTRY;

  const { data: number, isFetched } = useQuery({
    queryKey: [QueryKeys.GET_SERVICE_NUMBER, level, country, language],
    queryFn: level && country && language ? () => fetchServiceNumber({ level, country, language }) : skipToken,
    staleTime: TEN_MINUTES_MS,
  });
  const fallback = !memberNumber && isFetched ? FALLBACK_MEMBER_SERVICES_PHONE_E164 : null;
  const result = number || fallback;

  useEffect(() => {
    dispatch(setMemberServicesTelephone(result));
  }, [dispatch, result]);
  return { data: result };
}
