import { Alert } from 'react-native';

import { READING_MS } from './readingTime';
import type { AlertButton, ShowAlert } from './types';

/** A phone's own buttons can't be disabled: a last step that was pressed too soon brings the question again. */
export const showAlert: ShowAlert = (title, message, buttons, options) => {
  const shownAt = Date.now();
  const guard = (button: AlertButton): AlertButton => ({
    ...button,
    onPress: () => {
      if (Date.now() - shownAt < READING_MS) showAlert(title, message, buttons, options);
      else button.onPress?.();
    },
  });
  const guarded = buttons?.map((button) => (button.isLastStep ? guard(button) : button));
  Alert.alert(title, message, guarded, options);
};
