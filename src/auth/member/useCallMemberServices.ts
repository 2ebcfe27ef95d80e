import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';

import { useGetServiceNumber } from './useGetServiceNumber';

/** Dials member services. Nothing happens while their number isn't known. */
export function useCallMemberServices(): () => void {
  const { data: serviceNumber } = useGetServiceNumber();
  const { openLink } = useOpenExternalLink();
  return () => {
    if (serviceNumber) void openLink(`tel:${serviceNumber}`);
  };
}
