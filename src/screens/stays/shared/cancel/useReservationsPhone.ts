import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useLocale } from '@/content/useLocale';
import { showAlert } from '@/platform/alert/showAlert';

const TEXTS = 'stays.cancellationPolicy.sections.onlineReservations';

/** Guests change and cancel one room at a time. For several there are people on the telephone. */
export function useReservationsPhone() {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const phone = t(`${TEXTS}.bodyPhone`);
  /** Ends where the number follows. */
  const explanation = t(`${TEXTS}.bodyLead`);
  const callLabel = t(`${TEXTS}.callLabel`, { phone });
  const call = () => {
    if (phone.trim()) void openLink(`tel:${phone.trim()}`);
  };
  return {
    explanation,
    phone,
    callLabel,
    call,
    /** Says so to whoever has pressed. */
    tellWhomToCall: (title: string) =>
      showAlert(title, `${explanation}${phone}.`, [
        { text: t('common.close'), style: 'cancel' },
        { text: callLabel.replaceAll('-', '\u2011'), onPress: call }, // the number in one piece
      ]),
  };
}
