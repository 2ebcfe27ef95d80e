import type { AJOData } from '@/content/offers/journeyOffer';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { asText } from '@/content/records';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

const preTitle = { modelIdentifier: 'ajoPretitle', componentId: 'promoBanner', fields: 'pretitle' };

/** The banner on the hero's first slide. It is there while the experience platform has a word for this guest. */
export function useHomePromoBanner(): AJOData | null {
  const { t } = useLocale();
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, 'home-screen', 'member-message'),
  )?.surfaceId;
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], preTitle);
  useRefreshAJOOnFocusInterval(refetch);
  const eyebrow = surfaceId && asText(data[surfaceId]?.pretitle)?.trim();
  return eyebrow ? { offer: { eyebrow, title: t('homeScreen.heroPromoBanner.title') } } : null;
}
