import { useEffect } from 'react';

import { readNumber } from '@/booking/rates/readNumber';
import { getGoogleReverseGeocode } from '@/services/places/getGoogleReverseGeocode';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppDispatch } from '@/store/hooks';
import { setDestination } from '@/store/slices/bookingSlice';

/** A link may lead to a hotel without any search: its town then becomes the place to search around. */
export function useFillSearchPlace(isWanted: boolean, record: PropertySearchResult | undefined) {
  const dispatch = useAppDispatch();
  const latitude = readNumber(record?.latitude);
  const longitude = readNumber(record?.longitude);
  useEffect(() => {
    if (!isWanted || !latitude || !longitude) return undefined;
    let isStale = false;
    getGoogleReverseGeocode(latitude, longitude).then(
      (name) => {
        if (!isStale) dispatch(setDestination({ mainText: name, description: name, secondaryText: '' }));
      },
      (error: unknown) =>
        console.warn('[PropertyOverview] Reverse geocode for deep-link search location failed:', error),
    );
    return () => {
      isStale = true;
    };
  }, [dispatch, isWanted, latitude, longitude]);
}
