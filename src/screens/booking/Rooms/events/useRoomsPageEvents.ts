/*
 * Reports the page view and the hotel's details once the rooms are ready. The page view carries
 * the time since the first render, while the hotel's report goes out again when another hotel
 * takes its place. Both wait for isReady, so that the duration and the availability they send are
 * settled.
 */
import { useEffect, useRef, useState } from 'react';

import { createPageViewData } from '@/analytics/events/navigationEvents';
import { createPropertyOverviewPropertyInfoDataEvent } from '@/analytics/events/propertyEvents';
import { updateNavigationTracking } from '@/analytics/navigationTracking';
import { useAnalytics } from '@/analytics/useAnalytics';
import { useReportOnce } from '@/analytics/useReportOnce';
import type { PriceDisplayType } from '@/booking/rates/priceDisplay';
import { DateUtils } from '@/content/dates/DateUtils';
import { Screens } from '@/navigation/screens';
import { TIER_BRAND_CODES } from '@/services/search/brandCodes';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

interface Found {
  /** The rooms have come, or it is known that there are none. */
  isReady: boolean;
  noRoomsAvailable: boolean;
  priceDisplayType: PriceDisplayType;
}

/** The page is reported with the time that its rooms took. */
export function useRoomsPageViewEvent({ isReady }: Pick<Found, 'isReady'>) {
  // Kept in state so that later renders don't move the starting point: opened at 1000 and ready at
  // 3500 gives 2500 milliseconds.
  const [openedAt] = useState(() => DateUtils.now.getTime());
  useReportOnce(isReady, () => {
    // Runs inside the callback so that the current screen is set before the page view is built.
    updateNavigationTracking({ current: Screens.Rooms });
    return createPageViewData('rooms', DateUtils.now.getTime() - openedAt);
  });
}

/**
 * The arguments are positional, so their order must stay as it is. Missing texts become empty
 * strings, and the brand is repeated only if it is among the tier brands, otherwise null is sent.
 */
const describeHotel = (hotel: SelectedProperty, hotelId: string, found: Found) => {
  const brand = hotel.brand ?? '';
  return createPropertyOverviewPropertyInfoDataEvent(
    hotel.city ?? '',
    hotel.stateCode ?? '',
    hotel.postalCode ?? '',
    hotel.countryCode ?? '',
    found.noRoomsAvailable,
    hotelId,
    hotelId,
    brand,
    TIER_BRAND_CODES.includes(brand) ? brand : null,
    hotel.tierNum ?? '',
    String(hotel.rating ?? ''),
    found.priceDisplayType,
  );
};

/** Tells once for each hotel whose rooms they are. */
export function useRoomsPropertyInfoEvent(found: Found) {
  const { dispatchEvent } = useAnalytics();
  const hotel = useAppSelector(selectSelectedProperty);
  const reported = useRef<string>(undefined);
  // Without a dependency list this runs after each render, and the ref stops repeats. It holds
  // only the last hotel, so going from A to B and back to A reports A twice.
  useEffect(() => {
    const hotelId = hotel?.hotelId;
    if (!found.isReady || !hotelId || reported.current === hotelId) return;
    reported.current = hotelId;
    dispatchEvent(describeHotel(hotel, hotelId, found));
  });
}
