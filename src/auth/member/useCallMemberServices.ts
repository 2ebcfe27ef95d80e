import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';

import { FALLBACK_MEMBER_SERVICES_PHONE_E164, useGetServiceNumber } from './useGetServiceNumber';

/** Dials member services. While the member's own number isn't known, that of the guests will do. */
export function useCallMemberServices(): () => void {
  const { data: serviceNumber } = useGetServiceNumber();
  const { openLink } = useOpenExternalLink();
  return () => void openLink(`tel:${serviceNumber ?? FALLBACK_MEMBER_SERVICES_PHONE_E164}`);
}
