/*
 * The sheet's content and its button are derived afresh on each render from the deal and the
 * sign-in state. A press on the button first tells the caller the address, then launches the
 * partner with it.
 */
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useAuthState } from '@/auth/useAuthState';

import { usePartnerSSO } from '../../shared/blocks/usePartnerSSO';
import type { RedeemDealItem } from '../content/useGetRedeemDealsContent';
import { getOverlayUrl } from './dealLinks';
import { readOverlaySections } from './readOverlaySections';

interface OverlayOptions {
  item?: RedeemDealItem;
  onCtaPress: (url: string) => void;
}

/** What the partner's sheet says, and where it leads. A page that opens closes the sheet by itself. */
export function usePartnerDetailOverlay({ item, onCtaPress }: OverlayOptions) {
  const { isAuthenticated } = useAuthState();
  const { openLink } = useOpenExternalLink();
  const { launchPartner } = usePartnerSSO();
  const sections = readOverlaySections(item?.overlayLongText);
  const hasLinks = sections.some(({ subtitleUrl }) => subtitleUrl);
  // Sections with links of their own rule out the shared button. With no item, no links or no
  // usable address, ctaUrl decides: undefined hides the button and makes pressCta do nothing.
  const ctaUrl = item && !hasLinks ? getOverlayUrl(item, isAuthenticated) : undefined;

  const pressCta = () => {
    if (!ctaUrl) return;
    onCtaPress(ctaUrl);
    void launchPartner({ authUrl: ctaUrl, partnerId: item?.partnerId });
  };
  return { sections, hasCta: ctaUrl !== undefined, openLink, pressCta };
}
