import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { mergeContentCardFragment } from '@/components/journeyOffers/mergeContentFragments';
import { PromoContentCard } from '@/components/PromoContentCard/PromoContentCard';
import { TEST_IDS } from '@/components/testIds';
import { fallbackImageSources } from '@/components/ZANDImage/staticImages';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

const contentCard = { modelIdentifier: 'ajoContentCard', componentId: 'content-card' };

/** What the experience platform has chosen for this guest. */
function useStayDetailsContentCard() {
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, 'stay-detail', 'content-card-1'),
  )?.surfaceId;
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], contentCard);
  useRefreshAJOOnFocusInterval(refetch);
  return mergeContentCardFragment(surfaceId ? data[surfaceId] : undefined);
}

/** Nothing while there is nothing to say. */
export function StayContentCard() {
  const { openLink } = useOpenExternalLink();
  const card = useStayDetailsContentCard();
  if (!card) return null;
  const link = card.tapThroughLink ?? card.ctaLink;
  return (
    <PromoContentCard
      fallbackSource={fallbackImageSources.promo}
      onPress={link ? () => void openLink(link) : undefined}
      primaryCopy={card.title}
      secondaryCopy={card.description || undefined}
      testID={TEST_IDS.stay_details_content_card}
    />
  );
}
