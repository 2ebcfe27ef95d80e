import { mergeContentCardFragment } from '@/components/journeyOffers/mergeContentFragments';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

const contentCard = { modelIdentifier: 'ajoContentCard', componentId: 'content-card' };

/** What the experience platform has chosen for the page of a stay to come. The list of stays asks for it ahead. */
export function useStayOffer() {
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, 'stay-detail', 'content-card-1'),
  )?.surfaceId;
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], contentCard);
  useRefreshAJOOnFocusInterval(refetch);
  return mergeContentCardFragment(surfaceId ? data[surfaceId] : undefined);
}
