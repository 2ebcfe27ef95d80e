import { createPropertyOverviewIconClickDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useSearchCriteria } from '@/booking/criteria/useSearchCriteria';
import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { getEffectivePropertySpecialRate } from '@/booking/rates/effectiveStay';
import { usePropertyShare } from '@/booking/sharing/usePropertyShare';
import { useToast } from '@/components/toast/useToast';
import { useLocale } from '@/content/useLocale';
import { useAppSelector } from '@/store/hooks';
import { selectPropertyDates } from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

/** What the heart and the share button of a hotel's page show and do. */
export function usePropertyOverviewHeader(hotel: SelectedProperty) {
  const { t } = useLocale();
  const { dispatchEvent } = useAnalytics();
  const { share } = usePropertyShare();
  const { showSuccessToast, showErrorToast } = useToast();
  const search = useSearchCriteria();
  const propertyDates = useAppSelector(selectPropertyDates);
  const wishlist = usePropertyWishlist();
  const { hotelCode, hotelName = '' } = hotel;
  const isWishlistDisabled = !hotelCode || wishlist.isLoading || wishlist.isFavoriteHotelPending(hotelCode);

  const handleSharePress = async () => {
    if (!hotelName) {
      console.error('No property selected for sharing');
      return;
    }
    try {
      const seen = { ...search, ...getEffectivePropertySpecialRate({ ...search, propertyDates }) };
      if ((await share(hotel, seen)) === 'copied') showSuccessToast(t('common.copied'));
    } catch (error) {
      console.error('Failed to share property:', error);
      showErrorToast(t('common.errorMessage'));
    }
  };
  const handleWishlistPress = async () => {
    if (!isWishlistDisabled) await wishlist.toggleFavorite(hotelCode);
  };

  const actions = { Share: handleSharePress, Wishlist: handleWishlistPress };
  return {
    isWishlisted: wishlist.isFavorite(hotelCode),
    isWishlistDisabled,
    /** Starts the action and reports the press, whatever comes of it. */
    handleIconClick: (name: keyof typeof actions) => {
      void actions[name]();
      dispatchEvent(createPropertyOverviewIconClickDataEvent(name, hotelName));
    },
  };
}
