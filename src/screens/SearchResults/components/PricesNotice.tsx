/*
 * Chooses between two notices above the hotels, or none: failed prices offer a retry, and a fully
 * booked result leads back to the search.
 */
import { useGoBack } from '@/components/GlobalHeader/useGoBack';
import { useLocale } from '@/content/useLocale';

import { ResultsNotice } from './ResultsNotice';

interface PricesNoticeProps {
  havePricesFailed: boolean;
  isFullyBooked: boolean;
  onRetry: () => void;
}

/** Tells apart why hotels below show no price. */
export function PricesNotice({ havePricesFailed, isFullyBooked, onRetry }: PricesNoticeProps) {
  const { t } = useLocale();
  const goBack = useGoBack();
  // Failure is asked first: with prices missing, a retry is offered even if isFullyBooked is set
  // as well.
  if (havePricesFailed) {
    return (
      <ResultsNotice actionLabel={t('common.retry')} message={t('book.search.pricesNotLoaded')} onAction={onRetry} />
    );
  }
  if (!isFullyBooked) return null;
  return (
    <ResultsNotice
      actionLabel={t('book.search.emptyScreen.editSearch')}
      message={t('book.search.fullyBooked')}
      onAction={goBack}
    />
  );
}
