import { Alert } from 'react-native';

import { whenActive } from '@/platform/appState/appState';
import { READING_MS } from './readingTime';
import type { AlertButton, ShowAlert } from './types';

/** Android forgets an alert that comes while the guest is in another app: it waits until they are back. */
export const showAlert: ShowAlert = (...alert) => whenActive(() => show(Date.now() + READING_MS, ...alert));

/**
 * A phone's own buttons can't be disabled: a last step that was pressed too soon brings the question again. It is the same
 * one, so its guest needs no new second to read it.
 */
function show(readAt: number, ...[title, message, buttons, options]: Parameters<ShowAlert>): void {
  const guard = (button: AlertButton): AlertButton => ({
    ...button,
    onPress: () => {
      if (Date.now() < readAt) show(readAt, title, message, buttons, options);
      else button.onPress?.();
    },
  });
  const guarded = buttons?.map((button) => (button.isLastStep ? guard(button) : button));
  Alert.alert(title, message, guarded, options);
}
