import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  clearToast,
  selectToast,
  setToast,
  ToastPosition,
  ToastType,
  type ToastScope,
  type ToastState,
} from '@/store/slices/toastSlice';

const DEFAULT_DURATION_MS = 8000;

/** Raises and reads the one toast of the app. A `duration` of null keeps it until it is closed. */
export function useToast() {
  const dispatch = useAppDispatch();
  const toast = useAppSelector(selectToast);

  const showSuccessToast = (
    message: string,
    scope?: ToastScope,
    title?: ToastState['title'],
    position: ToastPosition = ToastPosition.TOP,
    duration: number | null = DEFAULT_DURATION_MS,
  ) => {
    dispatch(setToast({ type: ToastType.SUCCESS, message, title, position, dismissable: true, duration, scope }));
  };

  const showErrorToast = (
    message: string,
    scope?: ToastScope,
    title?: ToastState['title'],
    position: ToastPosition = ToastPosition.TOP,
    duration: number | null = DEFAULT_DURATION_MS,
    type: ToastType = ToastType.ERROR,
  ) => {
    dispatch(setToast({ type, message, title, position, dismissable: true, duration, scope }));
  };

  const resetToast = () => {
    dispatch(clearToast());
  };

  return { toast, showSuccessToast, showErrorToast, resetToast };
}
