/*
 * Shows an offer as a promo card that can be pressed only if the offer brings a link.
 */
import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import type { ContentCardContent } from '@/components/journeyOffers/mergeContentFragments';
import { PromoContentCard } from '@/components/PromoContentCard/PromoContentCard';
import { TEST_IDS } from '@/components/testIds';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';

/** May lead to a page of its own. */
export function StayContentCard({ offer }: { offer: ContentCardContent }) {
  const { openLink } = useOpenExternalLink();
  // The card's own link goes before that of its call to action. With neither, onPress is undefined
  // and a press does nothing.
  const link = offer.tapThroughLink ?? offer.ctaLink;
  return (
    <PromoContentCard
      fallbackSource={fallbackImageSources.promo}
      onPress={link ? () => void openLink(link) : undefined}
      primaryCopy={offer.title}
      secondaryCopy={offer.description || undefined}
      testID={TEST_IDS.stay_details_content_card}
    />
  );
}
