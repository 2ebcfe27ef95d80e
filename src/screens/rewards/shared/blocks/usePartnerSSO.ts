import type { LinkMetadata } from '@/auth/links/types';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';

export interface PartnerLaunchParams extends LinkMetadata {
  /** What opens. Callers have checked that it may. */
  authUrl: string;
}

/** Opens a partner's page, and signs the member in there if the partner knows how. Guests are told when it can't open. */
export function usePartnerSSO() {
  const { openLink, isOpening } = useOpenExternalLink();

  const launchPartner = ({ authUrl, partnerId, unauthUrl, postStaticParams }: PartnerLaunchParams) => {
    const metadata = {
      ...(partnerId && { partnerId }),
      ...(unauthUrl && { unauthUrl }),
      ...(postStaticParams && { postStaticParams }),
    };
    return openLink(authUrl, Object.keys(metadata).length > 0 ? metadata : undefined);
  };
  return { launchPartner, isOpening };
}
