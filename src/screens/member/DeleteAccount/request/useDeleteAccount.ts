import { useMutation } from '@tanstack/react-query';

import { assertAccepted } from '@/services/errors';
import { loyaltyService, type MemberMessage } from '@/services/loyaltyService';
import { QueryKeys } from '@/store/queryKeys';

/** Asks member services to delete the account. A request that they refuse fails, whatever its status. */
export function useDeleteAccount() {
  const { mutateAsync, isPending } = useMutation({
    mutationKey: [QueryKeys.DELETE_ACCOUNT],
    mutationFn: async (message: MemberMessage) => assertAccepted(await loyaltyService.deleteAccount(message)),
    gcTime: 0, // it holds the member's name and address
  });
  return { deleteAccountAsync: mutateAsync, isLoading: isPending };
}
