/*
 * Sends two analytics events from effects, one about the hotel and one about its notice. Both
 * hooks keep the last reported value in a ref, which survives renders without causing any, and
 * skip a value equal to it.
 */
import { useEffect, useRef } from 'react';

import { createInStayAlertEvent } from '@/analytics/events/inStayEvents';
import { createPropertyOverviewPropertyInfoDataEvent } from '@/analytics/events/propertyEvents';
import { useAnalytics } from '@/analytics/useAnalytics';
import { getValidPropertyOrHotelId } from '@/booking/search/availability';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { TIER_BRAND_CODES } from '@/services/search/brandCodes';
import type { PropertySearchResult } from '@/services/search/types';

/**
 * Missing fields go in as empty texts, and a missing rating becomes '' too. The brand is passed
 * twice: once as it is, and once only if TIER_BRAND_CODES contains it, otherwise as null. The
 * arguments are positional, so their order must match the event's.
 */
function describeHotel(hotel: PropertySearchResult, id: string) {
  const brand = hotel.brand ?? '';
  return createPropertyOverviewPropertyInfoDataEvent(
    hotel.city ?? '',
    hotel.stateCode ?? '',
    hotel.postalCode ?? '',
    hotel.countryCode ?? '',
    false,
    id,
    id,
    brand,
    TIER_BRAND_CODES.includes(brand) ? brand : null,
    hotel.tierNum ?? '',
    String(hotel.rating ?? ''),
    undefined,
  );
}

/** Tells once for each hotel that its guest looks at the hub. */
export function useInStayPropertyInfoEvent(hotel: PropertySearchResult | undefined, propertyCode: string) {
  const { dispatchEvent } = useAnalytics();
  const reported = useRef('');
  const isFocused = useSafeIsFocused();
  // Focus is a dependency, so a hotel that arrives while another screen is in front is reported
  // when the guest returns. Without a hotel the id is undefined and nothing is sent; with one,
  // propertyCode steps in when the hotel yields no id of its own.
  useEffect(() => {
    const id = hotel && (getValidPropertyOrHotelId(hotel) || propertyCode);
    if (!isFocused || !id || reported.current === id) return;
    reported.current = id;
    dispatchEvent(describeHotel(hotel, id));
  }, [dispatchEvent, hotel, isFocused, propertyCode]);
}

/** Tells once for each notice that the guest was shown it. */
export function useInStayAlertEvent(message: string) {
  const { dispatchEvent } = useAnalytics();
  const reported = useRef('');
  // An empty message means there is no notice and leaves the ref untouched. If the same text comes
  // back after such a gap, it isn't reported again.
  useEffect(() => {
    if (!message || reported.current === message) return;
    reported.current = message;
    dispatchEvent(createInStayAlertEvent(message));
  }, [dispatchEvent, message]);
}
