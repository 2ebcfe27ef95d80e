import { createModifyStayButtonClickEvent } from '@/analytics/events/modifyStayEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useLocale } from '@/content/useLocale';

import type { HomeContentCard } from '../offers/homeContentCards';

/** Tells which offer was pressed after a change of a stay. */
export function useReportOffer() {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  return ({ primaryCopy, linkTarget }: HomeContentCard) =>
    dispatchEvent(
      createModifyStayButtonClickEvent({
        headerText: t('book.search.confirmation.offersForYourTrip'),
        buttonText: primaryCopy,
        buttonUrl: linkTarget.type === 'external' ? linkTarget.url : `app://${linkTarget.screen}`,
        componentDescription: 'Modification Confirmation',
      }),
    );
}
