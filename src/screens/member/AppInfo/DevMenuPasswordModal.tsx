import { Portal } from '@gorhom/portal';

import { PasswordCard } from './PasswordCard';

interface DevMenuPasswordModalProps {
  visible: boolean;
  hasError: boolean;
  /** Until the next code is looked at. */
  waitSeconds?: number;
  onSubmit: (code: string) => void;
  onCancel: () => void;
}

/** Asks testers for the developer menu's code. Its texts stay English, like the menu's. */
export function DevMenuPasswordModal({
  visible,
  hasError,
  waitSeconds = 0,
  onSubmit,
  onCancel,
}: DevMenuPasswordModalProps) {
  if (!visible) return null;
  const wait = waitSeconds > 0 ? `. Try again in ${waitSeconds} seconds` : '';
  return (
    <Portal hostName="app-overlay">
      <PasswordCard
        errorMessage={hasError ? `Incorrect password${wait}` : undefined}
        onCancel={onCancel}
        onSubmit={onSubmit}
      />
    </Portal>
  );
}
