import type { AlertButton as PlainButton, AlertOptions } from 'react-native';

export type { AlertOptions };

export type AlertButton = PlainButton & {
  /** What can't be taken back counts only once the question can have been read. */
  isLastStep?: boolean;
};

export type ShowAlert = (title: string, message?: string, buttons?: AlertButton[], options?: AlertOptions) => void;
