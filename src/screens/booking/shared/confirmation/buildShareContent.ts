import type { Translate } from '@/content/useLocale';
import type { StayDateRange } from '@/navigation/bookingParams';
import type { ShareContent } from '@/platform/share/types';

interface SharedStay {
  firstName: string;
  propertyName: string;
  propertyAddress: string;
  phone: string;
  dateRange: Partial<StayDateRange>;
}

/** What a guest sends to those who wait at home. */
export function buildShareContent(
  t: Translate,
  { firstName, dateRange, phone, ...property }: SharedStay,
): ShareContent {
  const title = t('book.search.confirmation.share.subject', { firstName });
  const lines = [
    property.propertyName,
    property.propertyAddress,
    t('book.search.confirmation.share.phone', { phone }),
    t('book.search.confirmation.share.checkIn', { date: dateRange.checkInDate ?? '' }),
    t('book.search.confirmation.share.checkout', { date: dateRange.checkOutDate ?? '' }),
  ];
  return { title, message: [title, '', ...lines].join('\n') };
}
