/*
 * Brings together what the points page needs: the sign-in state, its content, the partner deals,
 * and handlers for signing in and for presses on places. Deals are an empty list until they
 * arrive, so the page can map over them at once.
 */
import { useAnalytics } from '@/analytics/useAnalytics';
import { useAuthState } from '@/auth/useAuthState';
import type { HeroCarouselContentItem } from '@/content/types';

import { useStartSignIn } from '../shared/blocks/useStartSignIn';
import { useGetRedeemDealsContent } from './content/useGetRedeemDealsContent';
import { useGetRedeemPointsContent } from './content/useGetRedeemPointsContent';
import { createRedeemPointsCardClickEvent, createRedeemPointsSignInClickEvent } from './redeemPointsEvents';

export function useRedeemPointsScreen() {
  const { isAuthenticated } = useAuthState();
  const { dispatchEvent } = useAnalytics();
  const { data: content } = useGetRedeemPointsContent();
  const { data: deals = [] } = useGetRedeemDealsContent();

  const startSignIn = useStartSignIn(createRedeemPointsSignInClickEvent);
  // An item without a title or an address is still reported, with an empty string in that place.
  const reportPlacePress = ({ title: cardText = '', linkUrl: cardUrl = '' }: HeroCarouselContentItem) =>
    dispatchEvent(createRedeemPointsCardClickEvent({ cardText, cardUrl }));
  return { isAuthenticated, content, deals, startSignIn, reportPlacePress };
}
