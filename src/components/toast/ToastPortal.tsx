import { useAppSelector } from '@/store/hooks';
import { selectToast, ToastScope } from '@/store/slices/toastSlice';

import { Toast } from './Toast';

/**
 * Draws the toast of its own scope. The root mounts one for each scope, after the bottom sheets, so that toasts lie above
 * everything; a sheet that closes can clear its own toast without touching a screen's.
 */
export function ToastPortal({ scope = ToastScope.SCREEN }: { scope?: ToastScope }) {
  const toast = useAppSelector(selectToast);
  return toast?.scope === scope ? <Toast toast={toast} /> : null;
}
