import { useEffect, useRef } from 'react';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useHasWaited } from '@/booking/property/useHasWaited';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/hooks';
import {
  selectHotelAmenities,
  selectSelectedProperty,
  setAccessibleAmenities,
  setHotelAmenities,
  setSelectedProperty,
} from '@/store/slices/bookingSlice';

/**
 * The hotel's page stores what is known of the hotel. Whoever hasn't come by it knows what a link or a reservation told,
 * and learns the rest here: an order needs the brand, a calendar entry the phone and the hours.
 */
export function useHotelDetails() {
  const store = useAppStore();
  const dispatch = useAppDispatch();
  const selected = useAppSelector(selectSelectedProperty);
  const hotelCode = selected?.hotelCode ?? '';
  const isMissing = useAppSelector(selectHotelAmenities).length === 0;
  const { hotel, isLoading, isUnknown, refetch } = useHotelRecord(isMissing ? hotelCode : '');
  const hasWaited = useHasWaited();

  const told = useRef<PropertySearchResult>(null); // a hotel may have no amenities
  useEffect(() => {
    if (!isMissing || !hotel || told.current === hotel) return;
    told.current = hotel;
    dispatch(setSelectedProperty({ ...selectSelectedProperty(store.getState()), ...hotel, hotelCode }));
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch({ properties: [hotel] });
    dispatch(setHotelAmenities(hotelAmenities));
    dispatch(setAccessibleAmenities(accessibleAmenities));
  }, [dispatch, hotel, hotelCode, isMissing, store]);

  const { brand, hotelName } = { ...selected, ...hotel };
  const isNamed = Boolean(brand && hotelName);
  return {
    isHotelLoading: isLoading && !(isNamed && hasWaited),
    /** Nobody can order a room of a hotel without a brand and a name. */
    hotelTrouble: isNamed || isLoading ? undefined : isUnknown ? ('missing' as const) : ('failed' as const),
    retryHotel: refetch,
  };
}
