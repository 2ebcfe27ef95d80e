import { useMutation } from '@tanstack/react-query';

import { loyaltyService } from '@/services/loyaltyService';

interface ChangePasswordRequest {
  /** Of the signed-in member; who has none can't change a password. */
  memberIdentifier: string | undefined;
  currentPassword: string;
  newPassword: string;
}

export function useChangePassword() {
  const { mutate, isPending, error, reset } = useMutation({
    mutationFn: async ({ memberIdentifier, currentPassword, newPassword }: ChangePasswordRequest) => {
      if (!memberIdentifier) throw new Error('A password belongs to a member');
      return loyaltyService.changePassword({ memberIdentifier, currentPassword, newPassword });
    },
    gcTime: 0, // it holds both passwords
  });
  return { changePassword: mutate, isLoading: isPending, error, reset };
}
