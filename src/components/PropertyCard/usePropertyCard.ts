import { useState } from 'react';

import { getBrandData } from '@/booking/property/getBrandData';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';
import { useIsZRParticipant } from '@/content/appConfig/useIsZRParticipant';
import { localeUtils } from '@/content/localeUtils';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectBookWithPoints } from '@/store/slices/bookingSlice';

import { getCardPrice, getStayTotal } from './cardPrice';
import { getDistance, getLocation, getRating } from './cardTexts';
import type { CardHotel } from './types';
import { useCardBadge } from './useCardBadge';
import { useCardPhotos } from './useCardPhotos';
import { useRateTag } from './useRateTag';

export type CardDetails = ReturnType<typeof usePropertyCard>['details'];

/** All that a card shows of a hotel, in the words of the guest's language. */
export function usePropertyCard(property: CardHotel, isRateLoading: boolean) {
  const { t } = useLocale();
  // The device's unit, as in the search. Asking for it takes long, and a list draws its cards again and again.
  const [isInMiles] = useState(localeUtils.getIsUSLocale);
  const language = useAppSelector(selectLanguage);
  const isWithPoints = useAppSelector(selectBookWithPoints);
  const brandCode = getBrandData(property.brand, property.brandTier ?? '');
  const { photos, arePhotosLoading, headline } = useCardPhotos(property, brandCode);
  const rateTag = useRateTag(property);
  const search = { isWithPoints, isRateLoading, language };
  return {
    photos,
    arePhotosLoading,
    brandIconUrl: useBrandIconUrl(brandCode),
    details: {
      badge: useCardBadge(property, headline),
      name: property.hotelName,
      location: getLocation(property),
      /** The brand has no part in the loyalty programme. */
      isWithoutRewards: !useIsZRParticipant(property.brand),
      rating: getRating(property),
      distance: getDistance(property, isInMiles, t),
      isWithPoints,
      rateTag: isWithPoints ? null : rateTag,
      /** Nothing for a search with points and a hotel that takes none. */
      price: getCardPrice(property, search),
      total: getStayTotal(property, search),
    },
  };
}
