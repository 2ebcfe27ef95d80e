import { useEffect } from 'react';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectHotelAmenities,
  selectSelectedProperty,
  setAccessibleAmenities,
  setHotelAmenities,
  setSelectedProperty,
} from '@/store/slices/bookingSlice';

/** The hotel's page stores what is known of the hotel. Whoever hasn't come by it learns that here. */
export function useHotelDetails() {
  const dispatch = useAppDispatch();
  const { hotelCode = '', brand } = useAppSelector(selectSelectedProperty) ?? {};
  const isMissing = useAppSelector(selectHotelAmenities).length === 0;
  const { hotel, isLoading } = useHotelRecord(isMissing ? hotelCode : '');
  useEffect(() => {
    if (!isMissing || !hotel) return;
    // A link waits for a slow record only for a while, and then knows no more than the code.
    if (!brand) dispatch(setSelectedProperty({ ...hotel, hotelCode }));
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch({ properties: [hotel] });
    dispatch(setHotelAmenities(hotelAmenities));
    dispatch(setAccessibleAmenities(accessibleAmenities));
  }, [brand, dispatch, hotel, hotelCode, isMissing]);
  return { isBrandLoading: isLoading && !brand };
}
