import { useEffect } from 'react';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectSelectedProperty, setAccessibleAmenities, setHotelAmenities } from '@/store/slices/bookingSlice';

/** Whoever changes a stay hasn't come by the hotel's page, which otherwise stores what the hotel offers. */
export function useHotelAmenities(isWanted: boolean) {
  const dispatch = useAppDispatch();
  const hotelCode = useAppSelector(selectSelectedProperty)?.hotelCode ?? '';
  const { hotel } = useHotelRecord(isWanted ? hotelCode : '');
  useEffect(() => {
    if (!isWanted) return;
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch(
      hotel && { properties: [hotel] },
    );
    dispatch(setHotelAmenities(hotelAmenities));
    dispatch(setAccessibleAmenities(accessibleAmenities));
  }, [dispatch, hotel, isWanted]);
}
