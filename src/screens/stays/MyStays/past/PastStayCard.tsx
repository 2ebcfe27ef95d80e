/*
 * Draws one ended stay as a small property card. The reservation supplies the dates, the brand and
 * the confirmation number, while the hotel's name and picture come from a property that may be
 * absent. The press handlers and the favourite flag pass through untouched, so whoever renders the
 * card decides what a press does.
 */
import { buildStayInfo } from '@/booking/stays/buildStayInfo';
import { PropertyCardSmall } from '@/components/PropertyCardSmall/PropertyCardSmall';
import type { PropertyCardSmallProps } from '@/components/PropertyCardSmall/types';
import { useBrandIconUrl } from '@/content/appConfig/useBrandIconUrl';
import { resolveAssetUrl } from '@/content/images/imageAddresses';
import { useLocale } from '@/content/useLocale';
import { StaysIds } from '@/screens/stays/shared/StaysIds';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

interface PastStayCardProps extends Pick<
  PropertyCardSmallProps,
  'isFavorite' | 'onPress' | 'onWishlistPress' | 'onImagePressAnalytics'
> {
  reservation: Reservation;
  /**
   * May be undefined, as the list looks it up by key; the card then shows an empty name.
   */
  property?: ReservationProperty;
  onBookAgainPress: () => unknown;
  onFeedbackPress: () => void;
}

export function PastStayCard({ reservation, property, ...actions }: PastStayCardProps) {
  const { t } = useLocale();
  const { checkInDate, checkOutDate } = buildStayInfo(reservation, useAppSelector(selectLanguage));
  // A date that is missing is filtered out before the join, so a stay with one known date shows
  // that date without a dangling dash.
  return (
    <PropertyCardSmall
      {...actions}
      brandIconUrl={useBrandIconUrl(reservation.rooms.brandId)}
      imageUrl={resolveAssetUrl(property?.imgurl, 'https:')}
      propertyName={property?.propertyName ?? ''}
      stayDates={[checkInDate, checkOutDate].filter(Boolean).join(' – ')}
      testID={StaysIds.pastStayCard(reservation.confirmationNumber)}
      wishlistAccessibilityLabel={t('stays.inStays.past.toggleWishlist')}
    />
  );
}
