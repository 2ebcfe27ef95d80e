import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { createPageViewData } from '@/analytics/events/navigationEvents';
import { createPropertyOverviewPropertyInfoDataEvent } from '@/analytics/events/propertyEvents';
import { updateNavigationTracking } from '@/analytics/navigationTracking';
import { useAnalytics } from '@/analytics/useAnalytics';
import { getValidPropertyOrHotelId, isBookableAvailability } from '@/booking/search/availability';
import { Screens } from '@/navigation/screens';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { TIER_BRAND_CODES } from '@/services/search/brandCodes';
import type { PropertySearchResult } from '@/services/search/types';

import type { HotelPrice } from '../price/useHotelPrice';

function describeHotel(record: PropertySearchResult, { numberOfUnits, availabilityStatus, ...price }: HotelPrice) {
  const { brand } = record;
  const id = getValidPropertyOrHotelId(record);
  return createPropertyOverviewPropertyInfoDataEvent(
    record.city,
    record.stateCode,
    record.postalCode,
    record.countryCode,
    !Number(numberOfUnits) || !isBookableAvailability(availabilityStatus),
    id,
    id,
    brand,
    TIER_BRAND_CODES.includes(brand) ? brand : null,
    record.tierNum ?? '',
    String(record.rating ?? ''),
    price.priceDisplayType,
  );
}

/** Once for each visit, when the hotel and its price are there: what was shown, and how long it took. */
export function useReportPageView(record: PropertySearchResult | undefined, price: HotelPrice) {
  const { dispatchEvent } = useAnalytics();
  const [openedAt] = useState(Date.now);
  const isReported = useRef(false);
  const isReady = useSafeIsFocused() && record !== undefined && !price.isLoading;

  const report = useEffectEvent(() => {
    if (isReported.current || !record) return;
    isReported.current = true;
    updateNavigationTracking({ current: Screens.PropertyOverview });
    dispatchEvent(describeHotel(record, price));
    dispatchEvent(createPageViewData('propertyOverview', Date.now() - openedAt));
  });
  useEffect(() => {
    if (isReady) report();
  }, [isReady]);
}
