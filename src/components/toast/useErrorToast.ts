import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import { useLocale } from '@/content/useLocale';
import { useAppDispatch } from '@/store/hooks';
import { clearToast, setToast, ToastPosition, ToastType } from '@/store/slices/toastSlice';

/**
 * Says why something couldn't be booked, changed or joined. The words stay until they are closed or the screen is left,
 * above the bar with the button that tries again.
 */
export function useErrorToast({ barHeight = 0 } = {}) {
  const { t } = useLocale();
  const dispatch = useAppDispatch();
  const resetToast = () => void dispatch(clearToast());
  useFocusEffect(useCallback(() => () => void dispatch(clearToast()), [dispatch]));

  const showError = (message?: string) => {
    const toast = { type: ToastType.ERROR_OUTLINE, position: ToastPosition.BOTTOM, dismissable: true, barHeight };
    dispatch(
      setToast({ ...toast, title: { key: 'common.errorOccurred' }, message: message || t('common.unknownError') }),
    );
  };
  return { showError, resetToast };
}
