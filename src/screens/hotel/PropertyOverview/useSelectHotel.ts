import { useEffect, useRef } from 'react';

import { addIconIds, extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useGetAmenitiesIcon } from '@/booking/property/amenities/useGetAmenitiesIcon';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import type { PropertySearchResult } from '@/services/search/types';
import { useAppSelector, useAppStore } from '@/store/hooks';
import {
  selectSelectedProperty,
  setAccessibleAmenities,
  setHotelAmenities,
  setSelectedProperty,
} from '@/store/slices/bookingSlice';
import type { SelectedProperty } from '@/store/types/selection';

/**
 * While the page is in front, its hotel is the one that rooms, calendar and booking read. What screens above select is
 * theirs: the page changes nothing until it is in front again, and takes only its own selection with it when it closes.
 */
export function useSelectHotel(hotel: SelectedProperty, record: PropertySearchResult | undefined) {
  const store = useAppStore();
  const isFocused = useSafeIsFocused();
  const selected = useAppSelector(selectSelectedProperty);
  const { data: icons } = useGetAmenitiesIcon();
  const own = useRef<SelectedProperty>(null);
  const { hotelCode } = hotel;

  useEffect(() => {
    if (!isFocused || !hotel.hotelName) return;
    // Some screens know no more of a hotel than its code.
    if (selected?.hotelCode === hotelCode && selected.hotelName) own.current = selected;
    else store.dispatch(setSelectedProperty(hotel));
  }, [hotel, hotelCode, isFocused, selected, store]);

  // Selecting a hotel empties its amenities, so they follow each time.
  useEffect(() => {
    if (!isFocused || !record || selected?.hotelCode !== hotelCode) return;
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch({ properties: [record] });
    store.dispatch(setHotelAmenities(addIconIds(hotelAmenities, icons ?? [])));
    store.dispatch(setAccessibleAmenities(accessibleAmenities));
  }, [hotelCode, icons, isFocused, record, selected, store]);

  useEffect(
    () => () => {
      const isOwn = own.current !== null && selectSelectedProperty(store.getState()) === own.current;
      if (isOwn) store.dispatch(setSelectedProperty(null));
    },
    [store],
  );
}
