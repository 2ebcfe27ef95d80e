import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo } from 'react';

import { useAnalytics } from '@/analytics/useAnalytics';
import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { Screens } from '@/navigation/screens';

import { mapOffersDealsContent, type OffersDealsItem } from '../shared/offersDeals';
import { useGetOffersDealsContent } from '../shared/useGetOffersDealsContent';
import { createDealsOffersOfferClickEvent, createDealsOffersOfferImpressionEvent } from './dealsOffersEvents';

/** The offers of the guest or member, and the way into one of them. */
export function useDealsOffersScreen() {
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const { data, isFetching, refetch } = useGetOffersDealsContent();
  const promotions = useGetMemberPromotions();
  // Seen offers are reported once for each answer.
  const offers = useMemo(() => mapOffersDealsContent(data), [data]);
  useEffect(() => {
    const seen = [...offers.specialOffers, ...offers.brandOffers, ...offers.heroCarouselOffers];
    dispatchEvent(createDealsOffersOfferImpressionEvent(seen));
  }, [offers, dispatchEvent]);

  return {
    offers,
    isLoading: !data && isFetching,
    hasFailed: !data && !isFetching,
    retry: () => {
      void refetch();
      if (promotions.isError) void promotions.refetch();
    },
    openOffer: (offer: OffersDealsItem) => {
      dispatchEvent(createDealsOffersOfferClickEvent(offer));
      navigation.navigate(Screens.OfferDetailScreen, { content: offer.detailContent });
    },
  };
}
