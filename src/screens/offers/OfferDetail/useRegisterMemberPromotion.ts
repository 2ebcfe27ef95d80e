/*
 * Registers a member for a promotion and then brings the cached promotions in line with the
 * outcome. Success marks the promotion in the cache and then shows a toast. A failure shows its
 * reason, and marks the promotion too when the service answers that the member was registered
 * already; if the member has left, nothing is said or marked.
 */
import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { getMemberPromotionsQuery } from '@/auth/member/useGetMemberPromotions';
import { MemberLeftError, sendAsMember } from '@/auth/session/asMember';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { getRefusal } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import { getZorErrorCode, ZorPromotionRegisterErrorCode } from '@/services/member/promotionRegistration';
import type { MemberPromotion, PromotionRegistration } from '@/services/member/types';
import { failOffline } from '@/store/failOffline';

import { findPromotion } from './offerProgress';

const TEXTS = 'offerDetail.registration';

async function isRegistered(queryClient: QueryClient, { memberIdentifier, promotionCode }: PromotionRegistration) {
  // A stale time of 0 makes fetchQuery ask again even when a list is cached, and it stands last so
  // that no earlier option overrides it. A failed request rejects instead of counting as a no.
  const query = { ...getMemberPromotionsQuery(memberIdentifier), ...failOffline, staleTime: 0 };
  return findPromotion(await queryClient.fetchQuery(query), promotionCode)?.registered === true;
}

/**
 * Counts at once, and also when the promotions don't come again. It is no news of the others: the list stays as old as it
 * was, and one that never came stays unknown.
 */
function markRegistered(queryClient: QueryClient, { memberIdentifier, promotionCode }: PromotionRegistration): void {
  const { queryKey } = getMemberPromotionsQuery(memberIdentifier);
  // Handed back to setQueryData below, which would otherwise stamp the list with the present time.
  const updatedAt = queryClient.getQueryState(queryKey)?.dataUpdatedAt ?? 0;
  // Builds a new list rather than changing the cached one. With A and B in it and the code of B, A
  // stays the same object and B becomes a copy; an unknown code is added at the end.
  const mark = (promotions: MemberPromotion[] = []) => {
    const known = findPromotion(promotions, promotionCode);
    if (!known) return [...promotions, { promotionCode, registered: true }];
    return promotions.map((promotion) => (promotion === known ? { ...known, registered: true } : promotion));
  };
  queryClient.setQueryData(queryKey, mark, { updatedAt });
  // Has to follow the write, which would clear the invalidated mark. Nothing waits for the
  // refetch, so the toast isn't held up.
  void queryClient.invalidateQueries({ queryKey });
}

/** Registers the member and says how it went. */
export function useRegisterMemberPromotion() {
  const { t } = useLocale();
  const queryClient = useQueryClient();
  const { showSuccessToast, showErrorToast, resetToast } = useToast();
  const sayRefusal = (reason?: string) =>
    showErrorToast(reason ?? t(`${TEXTS}.errorMessage`), undefined, t(`${TEXTS}.errorTitle`));

  const { mutate, isPending } = useMutation({
    mutationFn: (registration: PromotionRegistration) =>
      sendAsMember(
        registration.memberIdentifier,
        () => loyaltyService.registerMemberPromotion(registration),
        () => isRegistered(queryClient, registration),
      ),
    onMutate: resetToast, // the last refusal would seem to be this one's
    onSuccess: (_answer, registration) => {
      markRegistered(queryClient, registration);
      showSuccessToast(t(`${TEXTS}.success`));
    },
    onError: (failure, registration) => {
      if (failure instanceof MemberLeftError) return;
      // An empty reason becomes undefined, since the ?? in sayRefusal would let an empty string
      // through as the message.
      sayRefusal(getRefusal(failure) || undefined);
      const isRegisteredAlready = getZorErrorCode(failure) === ZorPromotionRegisterErrorCode.AlreadyRegistered;
      if (isRegisteredAlready) markRegistered(queryClient, registration);
    },
  });
  return { registerMemberPromotion: mutate, isRegistering: isPending, sayRefusal };
}
