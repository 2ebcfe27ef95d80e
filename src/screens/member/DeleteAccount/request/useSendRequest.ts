import { useRef } from 'react';

import {
  createDeleteAccountFormSubmitErrorEvent,
  createDeleteAccountFormSubmitEvent,
} from '@/analytics/events/deleteAccountEvents';
import { dispatchEvent } from '@/analytics/useAnalytics';
import { type Translate, useLocale } from '@/content/useLocale';
import { useLeavingGuard } from '@/navigation/useLeavingGuard';
import { showAlert } from '@/platform/alert/showAlert';
import { isProdEnvironment } from '@/services/environments/environments';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironment } from '@/store/slices/appSlice';

import type { RequestForm } from './requestForm';
import { buildRequestMessage } from './requestMessage';
import { useDeleteAccount } from './useDeleteAccount';

function tellFailure(failure: unknown, t: Translate, retry: () => void): void {
  const message = failure instanceof Error ? failure.message : String(failure);
  dispatchEvent(createDeleteAccountFormSubmitErrorEvent(message));
  showAlert(t('account.deleteAccountScreen.errorAlert'), undefined, [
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

  const send = () => {
    if (isSending.current) return;
    isSending.current = true;
    dispatchEvent(createDeleteAccountFormSubmitEvent());
    const fail = (failure: unknown) => {
      isSending.current = false;
      tellFailure(failure, t, send);
    };
    deleteAccountAsync(buildRequestMessage(getValues(), t, isProduction)).then(() => onSuccess?.(), fail);
  };
  return { send, isLoading };
}
