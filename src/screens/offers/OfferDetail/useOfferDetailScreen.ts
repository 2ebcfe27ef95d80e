import { type RouteProp, useRoute } from '@react-navigation/native';

import { useGetMemberPromotions } from '@/auth/member/useGetMemberPromotions';
import { useCredentials } from '@/auth/useCredentials';
import { useHasPassed } from '@/content/dates/useHasPassed';
import type { RouteParams } from '@/navigation/routeParams';
import type { Screens } from '@/navigation/screens';
import { isRegistered } from '@/services/member/getMemberPromotions';

import { findPromotion, getOfferDetailFormState, getOfferProgress } from './offerProgress';

/** A guest who has waited so long may register: the service says so when that has been done already. */
const LONGEST_WAIT_MS = 5000;

/** The offer, and how far the guest is with it. */
export function useOfferDetailScreen() {
  const { params } = useRoute<RouteProp<RouteParams, typeof Screens.OfferDetailScreen>>();
  // A link may open the screen without any.
  const content = params?.content as typeof params.content | undefined;
  const { isAuthenticated } = useCredentials();
  const promotionCode = content?.registerPromotionCode?.trim() || null;
  // The service tells guests nothing.
  const isAsked = isAuthenticated && promotionCode !== null;
  const { promotions, isLoading } = useGetMemberPromotions({ enabled: isAsked });
  const hasWaited = useHasPassed(LONGEST_WAIT_MS, isLoading);
  const promotion = isAsked ? findPromotion(promotions, promotionCode) : undefined;

  const registerUrl = content?.registerStepCtaUrl?.trim() || null;
  const needsNoRegistration = promotionCode === null && registerUrl === null;
  const canBook = needsNoRegistration || (promotion !== undefined && isRegistered(promotion));
  const formState = getOfferDetailFormState(isAuthenticated, canBook);
  return {
    content,
    formState,
    promotionCode,
    /** Where the editors let guests register. Who has done so goes on to book. */
    ctaUrl: formState === 'bookNow' ? null : registerUrl,
    isLoading: isLoading && !hasWaited,
    progress: getOfferProgress(content, promotion, formState),
    endDate: promotion?.registerEndDateTime,
  };
}

export type OfferDetail = ReturnType<typeof useOfferDetailScreen>;
