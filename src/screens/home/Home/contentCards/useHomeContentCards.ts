import { AssetType } from '@/content/constants';
import { getServicePicture } from '@/content/images/getServicePicture';
import { toPlainText } from '@/content/markup/toPlainText';
import type { FragmentOptions } from '@/content/offers/fetchOffers';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { asFilledText, asText } from '@/content/records';
import type { HeroCarouselContentItem } from '@/content/types';
import type { ContentFragment } from '@/services/contentFragments';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

const cardOptions = { modelIdentifier: 'ajoContentCard', componentId: 'homeContentCard' };
const headlineOptions = { modelIdentifier: 'ajoContentCard', componentId: 'homeContentCardsHeadline' };

/** The platform's cards bring no pictures: the first and the second place have their own. */
const pictures = ['re_2x1_mountain_road_01', 're_2x1_city_evening_01'].map(getServicePicture);

const useSurfaceId = (component: string): string | undefined =>
  useAppSelector((state) => selectSurfaceIdByScreenComponent(state, 'home-screen', component))?.surfaceId;

/** What the experience platform has to say at these places now, without those where it has nothing. */
function useFragments(places: readonly (string | undefined)[], options: FragmentOptions): ContentFragment[] {
  const surfaceIds = places.filter((id) => id !== undefined);
  const { data, refetch } = useAJO(surfaceIds, options);
  useRefreshAJOOnFocusInterval(refetch);
  return surfaceIds.map((id) => data[id]).filter((fragment) => fragment != null);
}

const readTitle = (fragment?: ContentFragment): string => toPlainText(asText(fragment?.title) ?? '');

/** Nothing for a card without a title. The others keep their places, and with these their pictures. */
export function toSlides(cards: readonly ContentFragment[]): HeroCarouselContentItem[] {
  return cards.flatMap((card, index) => {
    const title = readTitle(card);
    if (!title) return [];
    return {
      title,
      altText: title,
      position: String(index),
      asset: { type: AssetType.IMAGE, _dmS7Url: pictures[index] },
      linkUrl: asFilledText(card.buttonurl) ?? asFilledText(card.linkurl),
      linkLabel: asFilledText(card.buttontext) ?? asFilledText(card.linktext),
    };
  });
}

/** At most two cards for the member's next stay. */
export const useHomeContentCards = (): HeroCarouselContentItem[] =>
  toSlides(useFragments([useSurfaceId('content-card-1'), useSurfaceId('content-card-2')], cardOptions));

export const useHomeContentCardsHeadline = (): string | null =>
  readTitle(useFragments([useSurfaceId('headline')], headlineOptions)[0]) || null;
