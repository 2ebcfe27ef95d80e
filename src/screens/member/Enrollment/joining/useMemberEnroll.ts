import { onlineManager, useMutation } from '@tanstack/react-query';

import { theme } from '@/components/theme/theme';
import { useErrorToast } from '@/components/toast/useErrorToast';
import { PRIMARY_BUTTON_HEIGHT } from '@/components/ZANDButton/ZANDButton';
import type { MemberEnrollRequest, MemberEnrollResponse } from '@/services/enrollment/types';
import { enrollmentService } from '@/services/enrollmentService';
import { assertAccepted, buildServiceError, getRefusal } from '@/services/errors';
import { getFate } from '@/services/http/getFate';

interface EnrollOrder {
  language: string;
  body: MemberEnrollRequest;
}

/** Keeps free what helps on, at the page's end: the button that tries again and, over it, the link to the sign-in. */
const barHeight = PRIMARY_BUTTON_HEIGHT + 44 + 2 * theme.spacing.xl;

/** The account for which an order got no answer: it may have been made. Outlives the screen, not the app. */
let unansweredFor: string | undefined;

/** Gives nothing when the service refuses an account that the last order seems to have made. */
async function enroll({ language, body }: EnrollOrder): Promise<MemberEnrollResponse | null> {
  if (!onlineManager.isOnline()) throw new Error('offline'); // and surely no account is made
  const isMadeAlready = unansweredFor === body.userName;
  unansweredFor = body.userName;
  try {
    const answer = assertAccepted(await enrollmentService.memberEnroll(language, body));
    // An answer that says nothing proves nothing.
    if (!answer.success && !answer.mfaToken) throw buildServiceError(undefined, answer);
    unansweredFor = undefined;
    return answer;
  } catch (failure) {
    const fate = getFate(failure);
    // A try that was turned away says nothing of the one before.
    if (fate === 'refused' || (fate === 'untouched' && !isMadeAlready)) unansweredFor = undefined;
    if (fate === 'refused' && isMadeAlready) return null;
    throw failure;
  }
}

/** Makes a guest a member, or tells why not. */
export function useMemberEnroll() {
  const { showError, resetToast } = useErrorToast({ barHeight });
  const { mutateAsync, isPending, reset } = useMutation({
    mutationFn: enroll,
    onError: (failure) => showError(getRefusal(failure)),
    gcTime: 0, // it holds the password
  });
  return { mutateAsync, isPending, reset, resetToast };
}
