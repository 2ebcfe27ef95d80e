/*
 * Tells a subscriber the points that a stay earns, from a string formatted beforehand such as
 * '1,500'.
 */
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';

import { BookingIds } from '../BookingIds';
import { styles } from './styles';

/** What the stay earns a subscriber. */
export function SubscriberCard({ qualifiedPointsFormatted: points }: { qualifiedPointsFormatted?: string }) {
  const { t } = useLocale();
  // Stands after the hook, which has to run on each render. Missing or empty points leave nothing
  // to show.
  if (!points) return null;
  return (
    <ZANDText style={[styles.text, styles.larger, styles.centered]} testID={BookingIds.corviaSummaryCardPointsEarned}>
      {t('book.booking.corviaSummaryCard.subscriberPointsEarned', { points })}
    </ZANDText>
  );
}
