import type { NotificationPayload } from '@/store/slices/notificationSlice';
import { setToast, ToastPosition, ToastScope, ToastType } from '@/store/slices/toastSlice';
import type { AppDispatch } from '@/store/store';

const SHOWN_MS = 5000;

/** Shows a message within the app, as the developer menu's trial of a push does. */
export function handleForegroundNotification({ title, body }: NotificationPayload, dispatch: AppDispatch): void {
  if (!title && !body) return;
  const place = { position: ToastPosition.TOP, scope: ToastScope.SCREEN };
  dispatch(setToast({ type: ToastType.INFO, title, message: body ?? '', ...place, duration: SHOWN_MS }));
}
