import type { BottomSheetModal } from '@gorhom/bottom-sheet';
import type { RefObject } from 'react';

import { useLocale } from '@/content/useLocale';

import { useSheetHeight } from '../../shared/useSheetHeight';
import { ProfileIds } from '../ProfileIds';
import { ProfileSheet } from '../ProfileSheet';
import { CodeForm } from './CodeForm';

/** With the button, and with texts of two lines. */
const CONTENT_HEIGHT = 320;

interface OtpBottomSheetProps {
  /** `present()` opens the sheet, `dismiss()` closes it. */
  ref: RefObject<BottomSheetModal | null>;
  onSubmit: (code: string) => void;
  /** The sheet has gone, whatever closed it. */
  onClose: () => void;
}

/** Asks for the code that was sent to the new number. What was typed goes with the sheet. */
export function OtpBottomSheet({ ref, onSubmit, onClose }: OtpBottomSheetProps) {
  const { t } = useLocale();
  const height = useSheetHeight(0.45, CONTENT_HEIGHT);
  const closeButton = {
    label: t('common.cancel'),
    onPress: () => ref.current?.dismiss(),
    testID: ProfileIds.otpCancelButton,
  };
  return (
    <ProfileSheet
      closeButton={closeButton}
      height={height}
      onClose={onClose}
      ref={ref}
      title={t('profile.phoneVerification.enterCode')}
      titleTestID={ProfileIds.otpTitle}
    >
      <CodeForm onSubmit={onSubmit} />
    </ProfileSheet>
  );
}
