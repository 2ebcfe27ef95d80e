import { createSRPCorviaBannerLinkClickEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';

import type { SearchResultsBanner } from './searchAlertContent';

export type BannerLink = Pick<SearchResultsBanner, 'title' | 'ctaLabel' | 'ctaUrl'>;

/** Opens the page that a banner speaks of. */
export function useBannerPress({ title, ctaLabel = '', ctaUrl }: BannerLink) {
  const { dispatchEvent } = useAnalytics();
  const { openLink } = useOpenExternalLink();
  return () => {
    if (!ctaUrl) return;
    dispatchEvent(createSRPCorviaBannerLinkClickEvent({ headerText: title, linkText: ctaLabel, linkUrl: ctaUrl }));
    void openLink(ctaUrl);
  };
}
