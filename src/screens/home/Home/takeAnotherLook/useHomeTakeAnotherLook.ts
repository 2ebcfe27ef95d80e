import type { HeroCarouselItem } from '@/components/carousel/types';
import { AssetType } from '@/content/constants';
import { getOffers } from '@/content/offers/journeyOffer';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { asText, getIn, isRecord, type UnknownRecord, writeId } from '@/content/records';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

export type TakeAnotherLookProperty = HeroCarouselItem & {
  title: string;
  /** Without one the hotel can't be opened. */
  hotelCode: string;
  location: string;
  /** Not a number where the platform gives none. */
  starRating: number;
  /** The hotel's page on the web. */
  pdpUrl: string;
};

const MOST = 3;

/** Authors name the fields in several ways. The first that is there counts, even if it is empty. */
const pick = (...values: unknown[]): unknown => values.find((value) => value !== undefined && value !== null);

const pickText = (...values: unknown[]): string => asText(pick(...values)) ?? '';

export function toTakeAnotherLookProperty(offer: UnknownRecord, place: number): TakeAnotherLookProperty {
  const title = pickText(offer.title, offer.text);
  return {
    position: String(place),
    title,
    altText: title,
    hotelCode: writeId(pick(offer.hotelCode, offer.propertyCode, offer.propertyId)),
    location: pickText(offer.location, offer.city, offer.subtitle),
    starRating: Number(pick(offer.starRating, offer.stars) ?? 0),
    asset: {
      type: AssetType.IMAGE,
      _dmS7Url: pickText(offer.imageUrl, offer.heroImageUrl, getIn(offer.image, 'url')),
    },
    pdpUrl: pickText(offer.linkUrl, offer.ctaUrl, offer.url),
  };
}

/** At most three hotels that the experience platform recommends to this guest. */
export function useHomeTakeAnotherLook(): TakeAnotherLookProperty[] {
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, 'home-screen', 'take-another-look'),
  )?.surfaceId;
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : []);
  useRefreshAJOOnFocusInterval(refetch);
  const offers: readonly unknown[] = getOffers(surfaceId ? data[surfaceId] : null);
  return offers.filter(isRecord).slice(0, MOST).map(toTakeAnotherLookProperty);
}
