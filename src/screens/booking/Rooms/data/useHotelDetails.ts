import { useEffect } from 'react';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectHotelAmenities,
  selectSelectedProperty,
  setAccessibleAmenities,
  setHotelAmenities,
} from '@/store/slices/bookingSlice';

/** The hotel's page stores what the hotel offers. Whoever hasn't come by it learns that here. */
export function useHotelAmenities() {
  const dispatch = useAppDispatch();
  const hotelCode = useAppSelector(selectSelectedProperty)?.hotelCode ?? '';
  const isMissing = useAppSelector(selectHotelAmenities).length === 0;
  const { hotel } = useHotelRecord(isMissing ? hotelCode : '');
  useEffect(() => {
    if (!isMissing || !hotel) return;
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch({ properties: [hotel] });
    dispatch(setHotelAmenities(hotelAmenities));
    dispatch(setAccessibleAmenities(accessibleAmenities));
  }, [dispatch, hotel, isMissing]);
}
