import { CardNotice } from '@/components/Card/CardNotice';
import { useLocale } from '@/content/useLocale';

/** Stands where a part of the hotel's page is missing. */
export function DetailsNotice({ onRetry }: { onRetry: () => void }) {
  const { t } = useLocale();
  return <CardNotice message={t('book.propertyOverview.detailsFailed')} onRetry={onRetry} />;
}
