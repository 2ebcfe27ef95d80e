import { queryOptions, useQuery } from '@tanstack/react-query';

import { settings } from '@/platform/settings/settings';
import { assertAccepted } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import { useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import { selectApiClientsReady, selectLanguage } from '@/store/slices/appSlice';
import { selectUser } from '@/store/slices/authSlice';

import { useCachedMemberProfile } from './useGetMemberProfile';

export const UNAUTHENTICATED_SERVICE_NUMBER_TIER = 'Blue';
export const UNAUTHENTICATED_SERVICE_NUMBER_COUNTRY = 'US';
export const FALLBACK_MEMBER_SERVICES_PHONE_E164 = settings.memberServicesNumber;

const TEN_MINUTES_MS = 10 * 60_000;

type ServiceNumberRequest = Parameters<typeof loyaltyService.getServiceNumber>[0];

async function fetchServiceNumber(request: ServiceNumberRequest) {
  const { data } = assertAccepted(await loyaltyService.getServiceNumber(request));
  // The rules of all countries' numbers weigh more than the rest of this file's imports together.
  const { toDialableNumber } = await import('./toDialableNumber');
  return toDialableNumber(data?.[0]?.phoneNumber, request.country);
}

const getServiceNumberQuery = ({ level, country, language }: ServiceNumberRequest) =>
  queryOptions({
    queryKey: [QueryKeys.GET_SERVICE_NUMBER, level, country, language],
    queryFn: () => fetchServiceNumber({ level, country, language }),
    staleTime: TEN_MINUTES_MS,
  });

/** The telephone number of member services for the member's level and country, ready to dial. */
export function useGetServiceNumber(): { data: string | null } {
  const language = useAppSelector(selectLanguage);
  const memberNumber = useAppSelector(selectUser)?.membership_number;
  const profile = useCachedMemberProfile();
  const level = (memberNumber ? profile?.currentTier?.description : UNAUTHENTICATED_SERVICE_NUMBER_TIER) ?? '';
  const country = (memberNumber ? profile?.addresses?.[0]?.countryCode : UNAUTHENTICATED_SERVICE_NUMBER_COUNTRY) ?? '';
  const areClientsReady = useAppSelector(selectApiClientsReady);

  const { data: number, isFetched } = useQuery({
    ...getServiceNumberQuery({ level, country, language }),
    enabled: areClientsReady && [level, country, language].every(Boolean),
  });
  const fallback = !memberNumber && isFetched ? FALLBACK_MEMBER_SERVICES_PHONE_E164 : null;
  return { data: number || fallback };
}
