import { useAnalytics } from '@/analytics/useAnalytics';
import { type BaseOffer, getOfferTitle } from '@/content/offers/journeyOffer';
import type { HeroCarouselContentItem } from '@/content/types';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { completeHeroHandoff, selectHeroHandoffImageUrl } from '@/store/slices/homeEntranceSlice';

import { useHeroCarousel } from '../../shared/hero/useHeroCarousel';
import { useHomeEntrance } from '../entrance/useHomeEntrance';
import { createHomeHeroImageLinkClickEvent, createHomeTopOfferButtonClickEvent } from '../homeEvents';
import { useHomePromoBanner } from './useHomePromoBanner';

/** While the splash's picture lies over the hero, all that stands on the hero waits. */
export function useHomePageHeader() {
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  const { data: items } = useHeroCarousel();
  const isHandedOver = useAppSelector(selectHeroHandoffImageUrl) === null;
  const banner = useHomePromoBanner();
  const hasSlides = isHandedOver && items.length > 0;

  return {
    items,
    isHandedOver,
    offer: isHandedOver ? banner : null,
    offerEntering: useHomeEntrance('offerBanner', hasSlides && banner !== null),
    paginationEntering: useHomeEntrance('heroCaption', hasSlides),
    /** A picture that has failed leaves the splash's in its place, until its time is up. */
    handleFirstImage: (hasFailed: boolean) => {
      if (!hasFailed) dispatch(completeHeroHandoff());
    },
    reportSlidePress: (_index: number, { title = '', linkLabel = '', linkUrl }: HeroCarouselContentItem) => {
      if (linkUrl)
        dispatchEvent(createHomeHeroImageLinkClickEvent({ headerText: title, linkText: linkLabel, linkUrl }));
    },
    reportOfferPress: (offer: BaseOffer) => {
      const buttonText = getOfferTitle(offer);
      const componentDescription = `${buttonText} on Home Screen`;
      dispatchEvent(
        createHomeTopOfferButtonClickEvent({ buttonText, buttonUrl: offer.ctaUrl ?? '', componentDescription }),
      );
    },
  };
}
