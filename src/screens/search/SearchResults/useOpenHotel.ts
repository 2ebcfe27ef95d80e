/*
 * Returns a function that opens a hotel from the results. A press is first reported to analytics,
 * then the hotel is put in the store and earlier property dates are cleared, and last the
 * navigation starts. The calendar branch also stores a rate plan and sends a second event, and
 * returns before the hotel's page would open.
 */
import { useNavigation } from '@react-navigation/native';

import {
  createAvailabilityCalendarDataEvent,
  createSearchSelectionDataEvent,
} from '@/analytics/events/searchResultsEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { Screens } from '@/navigation/screens';
import { getBrandData } from '@/booking/property/getBrandData';
import { isBookableAvailability } from '@/booking/search/availability';
import type { SearchResultProperty } from '@/booking/search/types';
import { buildFullPropertyName, findBrandInfoByBrandId } from '@/content/appConfig/brands';
import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { useAppDispatch } from '@/store/hooks';
import { clearPropertyDates, setPricingCalendarRatePlanCode, setSelectedProperty } from '@/store/slices/bookingSlice';

/**
 * The brand's name comes from the configuration as it is at the moment of the press. An unknown
 * brand leaves brandName undefined.
 */
function describeSelection(property: SearchResultProperty) {
  const brandId = getBrandData(property.brand ?? '', property.brandTier ?? '');
  const brandName = findBrandInfoByBrandId(getAppConfigSnapshot().brandInfo, brandId)?.brandName;
  return createSearchSelectionDataEvent(
    property.hotelId,
    property.hotelId,
    property.brand,
    buildFullPropertyName(property.hotelName, brandName),
    property.city,
    property.stateCode,
    property.postalCode,
    property.countryCode,
    property.tierNum,
    property.rating ?? '',
  );
}

/** Opens a hotel of the results, or its calendar of prices. */
export function useOpenHotel() {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { dispatchEvent } = useAnalytics();
  return (property: SearchResultProperty, isPriceCalendar = false) => {
    dispatchEvent(describeSelection(property));
    // Stored before navigating, so the screen that opens can already find the hotel there.
    dispatch(setSelectedProperty(property));
    dispatch(clearPropertyDates()); // the hotel opens at the price that its card names
    if (isPriceCalendar) {
      // A hotel without roomRates, or without a code in them, yields null, which also replaces the
      // code of a hotel opened earlier.
      const { ratePlanCode = null, redemptionType } = property.roomRates ?? {};
      dispatch(setPricingCalendarRatePlanCode(redemptionType ? null : ratePlanCode)); // the calendar holds money only
      dispatchEvent(createAvailabilityCalendarDataEvent(true));
      navigation.navigate(Screens.PricingCalendar, { fromPropertyOverview: false });
      return;
    }
    // While nothing is known of its rooms yet, the hotel's page finds out by itself.
    const isAvailable = isBookableAvailability(property.availabilityStatus ?? 'Available');
    // The propertyId of this route is the hotelCode, not the hotelId that the analytics event
    // carries.
    navigation.navigate(Screens.PropertyOverview, { isAvailable, propertyId: property.hotelCode });
  };
}
