import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

import { mergeContentCardFragment } from './mergeContentFragments';

const contentCard = { modelIdentifier: 'ajoContentCard', componentId: 'content-card' };

/** What the experience platform says to this guest on a screen. One that is opened later may ask for it ahead. */
export function useContentCard(screen: 'home-screen' | 'stay-detail') {
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, screen, 'content-card-1'),
  )?.surfaceId;
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], contentCard);
  useRefreshAJOOnFocusInterval(refetch);
  return mergeContentCardFragment(surfaceId ? data[surfaceId] : undefined);
}
