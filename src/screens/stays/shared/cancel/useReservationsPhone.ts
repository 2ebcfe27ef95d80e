import { useOpenExternalLink } from '@/auth/links/useOpenExternalLink';
import { useLocale } from '@/content/useLocale';

const TEXTS = 'stays.cancellationPolicy.sections.onlineReservations';

/** Guests cancel one room at a time. For several there are people on the telephone. */
export function useReservationsPhone() {
  const { t } = useLocale();
  const { openLink } = useOpenExternalLink();
  const phone = t(`${TEXTS}.bodyPhone`);
  return {
    /** Ends where the number follows. */
    explanation: t(`${TEXTS}.bodyLead`),
    phone,
    callLabel: t(`${TEXTS}.callLabel`, { phone }),
    call: () => {
      if (phone.trim()) void openLink(`tel:${phone.trim()}`);
    },
  };
}
