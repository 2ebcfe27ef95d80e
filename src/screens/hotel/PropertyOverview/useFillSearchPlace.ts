import { useEffect, useState } from 'react';

import { readNumber } from '@/booking/rates/readNumber';
import { getGoogleReverseGeocode } from '@/services/places/getGoogleReverseGeocode';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppStore } from '@/store/hooks';
import { fillDestination, selectSearchedDestination } from '@/store/slices/bookingSlice';

/**
 * A link may lead to a hotel without any search: its town then becomes the place to search around, unless the guest has
 * searched elsewhere before its name is known.
 */
export function useFillSearchPlace(isWanted: boolean, record: PropertySearchResult | undefined) {
  const store = useAppStore();
  const [earlier] = useState(() => selectSearchedDestination(store.getState()));
  const latitude = readNumber(record?.latitude);
  const longitude = readNumber(record?.longitude);
  useEffect(() => {
    if (!isWanted || !latitude || !longitude) return undefined;
    let isStale = false;
    getGoogleReverseGeocode(latitude, longitude).then(
      (name) => {
        if (isStale || selectSearchedDestination(store.getState()) !== earlier) return;
        store.dispatch(fillDestination({ mainText: name, description: name, secondaryText: '' }));
      },
      (error: unknown) =>
        console.warn('[PropertyOverview] Reverse geocode for deep-link search location failed:', error),
    );
    return () => {
      isStale = true;
    };
  }, [earlier, isWanted, latitude, longitude, store]);
}
