/*
 * Supplies the hotel page's promotional carousel with its single item and its handlers. The
 * surface id from the store selects the content, which is turned into an item if it has a usable
 * picture and is asked for again through the focus hook. A press on the item opens its link, and a
 * tap on the image is reported separately.
 */
import { createPropertyOverviewCardClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import type { HeroCarouselItem } from '@/components/carousel/types';
import { AssetType } from '@/content/constants';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { toPlainText } from '@/content/markup/toPlainText';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { asText, getIn } from '@/content/records';
import type { ContentFragment } from '@/services/contentFragments';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

import { useOpenPromotion } from './useOpenPromotion';

/**
 * The link travels with the item, so the press handler gets it from the carousel together with the
 * item pressed.
 */
export type PromoItem = HeroCarouselItem & { linkUrl?: string };

const promotionalImage = {
  modelIdentifier: 'ajoPromotionalImage',
  componentId: 'propertyPageHeroPromotionalImage',
  fields: 'text { html markdown plaintext json } imagesrc imagelink',
};

function toPromoItem(fragment: ContentFragment | null | undefined, contentHost: string): PromoItem | undefined {
  // A fragment without a usable picture gives no item, whatever text or link it has.
  const path = resolveAssetUrl(asText(fragment?.imagesrc), contentHost);
  if (!path) return undefined;
  // A link of ' /deals ' becomes '/deals', and a blank one is left out of the item altogether.
  const linkUrl = asText(fragment?.imagelink)?.trim();
  return {
    title: toPlainText(asText(getIn(fragment?.text, 'html')) ?? ''),
    position: '0',
    asset: { path, type: AssetType.IMAGE, _dmS7Url: path },
    ...(linkUrl && { linkUrl }),
  };
}

/** The picture that the experience platform has chosen for this guest. */
export function usePropertyPromoCarousel() {
  const { dispatchEvent } = useAnalytics();
  const openPromotion = useOpenPromotion();
  const { aemEndpoint } = useAppSelector(selectEnvironmentConfig);
  // This is the surface of the home screen's promotional image, so the hotel page shows what was
  // chosen for that place.
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, 'home-screen', 'promotional-image'),
  )?.surfaceId;
  // Hooks can't be called conditionally, so without a surface id this one gets an empty list and
  // the item below comes out undefined.
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], promotionalImage);
  useRefreshAJOOnFocusInterval(refetch);
  const item = toPromoItem(surfaceId ? data[surfaceId] : undefined, aemEndpoint);

  return {
    items: item ? [item] : [],
    // A picture without a link can be pressed, but nothing opens.
    handleItemPress: (_index: number, { linkUrl }: PromoItem) => {
      if (linkUrl) openPromotion(linkUrl);
    },
    // Reports the tap even when the picture has no link; the address is then an empty string.
    handleImageTapAnalytics: () => {
      if (!item) return;
      const { title: cardText = '', linkUrl: cardUrl = '' } = item;
      dispatchEvent(
        createPropertyOverviewCardClickDataEvent({ cardText, cardUrl, componentDescription: 'Property Details Page' }),
      );
    },
  };
}
