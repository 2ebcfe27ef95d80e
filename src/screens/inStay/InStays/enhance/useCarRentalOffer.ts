import { mergeContentCardFragment } from '@/components/journeyOffers/mergeContentFragments';
import { useAJO } from '@/content/offers/useAJO';
import { useRefreshAJOOnFocusInterval } from '@/content/offers/useRefreshAJOOnFocusInterval';
import { useAppSelector } from '@/store/hooks';
import { selectSurfaceIdByScreenComponent } from '@/store/slices/surfaceIdSlice';

import type { EnhanceYourStayCard } from './enhanceYourStayCards';

const contentCard = { modelIdentifier: 'ajoContentCard', componentId: 'content-card' };

/** What the experience platform says to this guest, on the home page too, takes the place of what editors say of cars. */
export function useCarRentalOffer() {
  const surfaceId = useAppSelector((state) =>
    selectSurfaceIdByScreenComponent(state, 'home-screen', 'content-card-1'),
  )?.surfaceId;
  const { data, refetch } = useAJO(surfaceId ? [surfaceId] : [], contentCard);
  useRefreshAJOOnFocusInterval(refetch);
  const offer = mergeContentCardFragment(surfaceId ? data[surfaceId] : undefined);

  return (card: EnhanceYourStayCard): EnhanceYourStayCard => {
    if (!offer || card.key !== 'car-rentals') return card;
    return {
      ...card,
      title: offer.title,
      description: offer.description,
      ctaLabel: offer.ctaLabel ?? card.ctaLabel,
      ctaLink: offer.ctaLink ?? card.ctaLink,
      tapThroughLink: offer.tapThroughLink ?? card.tapThroughLink,
    };
  };
}
