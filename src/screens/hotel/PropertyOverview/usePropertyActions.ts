import { useNavigation } from '@react-navigation/native';

import {
  createPropertyOverviewButtonClickDataEvent,
  createPropertyOverviewLinkClickDataEvent,
} from '@/analytics/events/propertyEvents';
import { createAvailabilityCalendarDataEvent } from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { getValidPropertyOrHotelId } from '@/booking/search/availability';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppStore } from '@/store/hooks';
import { selectSelectedProperty, setSelectedProperty } from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

import type { HotelPrice } from './price/useHotelPrice';

/** Where the page's controls lead. */
export function usePropertyActions(
  hotel: SelectedProperty,
  record: PropertySearchResult | undefined,
  price: HotelPrice,
) {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchEvent } = useAnalytics();
  const store = useAppStore();

  const describePrice = (): string => {
    const { bookWithPoints, priceInPoints = '', cashPrice = '', currencyCode = '' } = price;
    const amount = bookWithPoints ? [priceInPoints, t('book.search.points')] : [cashPrice, currencyCode];
    return `${[t('common.from'), ...amount].join(' ')}/${t('book.search.nightLabel')}`;
  };

  return {
    openPriceCalendar: () => {
      dispatchEvent(createAvailabilityCalendarDataEvent(true));
      // The page selects its hotel once that has a name.
      const isSelected = selectSelectedProperty(store.getState())?.hotelCode === hotel.hotelCode;
      if (!isSelected) store.dispatch(setSelectedProperty(hotel));
      navigation.navigate(Screens.PricingCalendar, { fromPropertyOverview: true });
    },
    selectRoom: () => {
      const label = t('book.roomsAndRates.selectRoom');
      dispatchEvent(createPropertyOverviewButtonClickDataEvent(describePrice(), label, 'rooms_and_rates'));
      navigation.navigate(Screens.Rooms);
    },
    openReviews: () => {
      if (!record?.brand) return;
      dispatchEvent(
        createPropertyOverviewLinkClickDataEvent('Reviews', Screens.Reviews, 'Reviews', 'Property Details Page'),
      );
      navigation.navigate(Screens.Reviews, {
        hotelName: record.hotelName,
        propertyId: getValidPropertyOrHotelId(record),
        brandId: record.brand,
        rating: record.rating,
        ratingCount: record.ratingCount,
      });
    },
  };
}
