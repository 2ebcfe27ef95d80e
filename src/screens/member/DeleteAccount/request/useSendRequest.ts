import { useRef } from 'react';

import {
  createDeleteAccountFormSubmitErrorEvent,
  createDeleteAccountFormSubmitEvent,
} from '@/analytics/events/deleteAccountEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { asMember, MemberLeftError } from '@/auth/session/asMember';
import { getMemberNumber } from '@/auth/session/session';
import { type Translate, useLocale } from '@/content/useLocale';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';
import { showAlert } from '@/platform/alert/showAlert';
import { isProdEnvironment } from '@/services/environments/environments';
import { getFate } from '@/services/http/getFate';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import type { RequestForm } from './requestForm';
import { buildRequestMessage } from './requestMessage';
import { useDeleteAccount } from './useDeleteAccount';

const TEXTS = 'account.deleteAccountScreen';

function tellFailure(failure: unknown, isLost: boolean, t: Translate, retry: () => void): void {
  const message = failure instanceof Error ? failure.message : String(failure);
  dispatchEvent(createDeleteAccountFormSubmitErrorEvent(message));
  const [title, text] = isLost
    ? [t(`${TEXTS}.lostAnswer.title`), t(`${TEXTS}.lostAnswer.message`)]
    : [t(`${TEXTS}.errorAlert`)];
  showAlert(title, text, [
    { text: t('common.retry'), onPress: retry },
    { text: t('common.cancel'), style: 'cancel' },
  ]);
}

/** Sends the form as it then is. Whoever sends it stays to read that it has arrived, or why not, and can try again. */
export function useSendRequest(getValues: () => RequestForm, onSuccess?: () => void) {
  const { t } = useLocale();
  const isProduction = isProdEnvironment(useAppSelector(selectEnvironment));
  const { deleteAccountAsync, isLoading } = useDeleteAccount();
  useLeavingGuard(isLoading);
  const isSending = useRef(false); // a second press may come before the next render

  const send = (memberNumber: string | undefined) => {
    if (isSending.current) return;
    isSending.current = true;
    dispatchEvent(createDeleteAccountFormSubmitEvent());
    const fail = (failure: unknown) => {
      isSending.current = false;
      if (failure instanceof MemberLeftError) return;
      tellFailure(failure, getFate(failure) === 'unknown', t, () => send(memberNumber));
    };
    asMember(memberNumber, () => deleteAccountAsync(buildRequestMessage(getValues(), t, isProduction))).then(
      () => onSuccess?.(),
      fail,
    );
  };
  return { send: () => send(getMemberNumber()), isLoading };
}
