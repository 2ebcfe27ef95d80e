import { useMutation } from '@tanstack/react-query';

import { theme } from '@/components/theme/theme';
import { useErrorToast } from '@/components/toast/useErrorToast';
import { PRIMARY_BUTTON_HEIGHT } from '@/components/ZANDButton/ZANDButton';
import type { MemberEnrollRequest } from '@/services/enrollment/types';
import { enrollmentService } from '@/services/enrollmentService';
import { assertAccepted, getRefusal } from '@/services/errors';

interface EnrollOrder {
  language: string;
  body: MemberEnrollRequest;
}

/** Keeps free what helps on, at the page's end: the button that tries again and, over it, the link to the sign-in. */
const barHeight = PRIMARY_BUTTON_HEIGHT + 44 + 2 * theme.spacing.xl;

/** Makes a guest a member, or tells why not. */
export function useMemberEnroll() {
  const { showError, resetToast } = useErrorToast({ barHeight });
  const { mutateAsync, isPending, reset } = useMutation({
    mutationFn: async ({ language, body }: EnrollOrder) =>
      assertAccepted(await enrollmentService.memberEnroll(language, body)),
    onError: (failure) => showError(getRefusal(failure)),
    gcTime: 0, // it holds the password
  });
  return { mutateAsync, isPending, reset, resetToast };
}
