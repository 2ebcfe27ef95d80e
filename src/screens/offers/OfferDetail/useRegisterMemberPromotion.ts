import { type QueryClient, useMutation, useQueryClient } from '@tanstack/react-query';

import { getMemberPromotionsQuery } from '@/auth/member/useGetMemberPromotions';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { getFailureBody, getRefusal, getZorServiceErrorMessage } from '@/services/errors';
import { loyaltyService } from '@/services/loyaltyService';
import { getZorErrorCode, ZorPromotionRegisterErrorCode } from '@/services/member/promotionRegistration';
import type { PromotionRegistration } from '@/services/member/types';
import { failOffline } from '@/store/failOffline';
import { QueryKeys } from '@/store/queryKeys';

import { findPromotion } from './offerProgress';

const TEXTS = 'offerDetail.registration';

async function isRegistered(queryClient: QueryClient, { memberIdentifier, promotionCode }: PromotionRegistration) {
  const query = { ...getMemberPromotionsQuery(memberIdentifier), ...failOffline, staleTime: 0 };
  return findPromotion(await queryClient.fetchQuery(query), promotionCode)?.registered === true;
}

/** When only the answer was lost, the member is in all the same: the promotions tell. */
async function register(queryClient: QueryClient, registration: PromotionRegistration): Promise<void> {
  try {
    await loyaltyService.registerMemberPromotion(registration);
  } catch (failure) {
    const isRefused = getRefusal(failure) !== undefined;
    if (isRefused || !(await isRegistered(queryClient, registration).catch(() => false))) throw failure;
  }
}

/** Registers the member and says how it went. It goes on until the member's promotions have come again. */
export function useRegisterMemberPromotion() {
  const { t } = useLocale();
  const queryClient = useQueryClient();
  const { showSuccessToast, showErrorToast, resetToast } = useToast();
  const reloadPromotions = () => queryClient.invalidateQueries({ queryKey: [QueryKeys.GET_MEMBER_PROMOTIONS] });
  const sayRefusal = (reason?: string) =>
    showErrorToast(reason ?? t(`${TEXTS}.errorMessage`), undefined, t(`${TEXTS}.errorTitle`));

  const { mutate, isPending } = useMutation({
    mutationFn: (registration: PromotionRegistration) => register(queryClient, registration),
    onMutate: resetToast, // the last refusal would seem to be this one's
    onSuccess: () => {
      showSuccessToast(t(`${TEXTS}.success`));
      return reloadPromotions();
    },
    onError: async (failure) => {
      sayRefusal(getZorServiceErrorMessage(getFailureBody(failure)));
      // What the app knew of this member is out of date.
      if (getZorErrorCode(failure) === ZorPromotionRegisterErrorCode.AlreadyRegistered) await reloadPromotions();
    },
  });
  return { registerMemberPromotion: mutate, isRegistering: isPending, sayRefusal };
}
