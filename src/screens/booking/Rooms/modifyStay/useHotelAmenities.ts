import { useEffect } from 'react';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useGetPropertySearch } from '@/booking/property/useGetPropertySearch';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';
import { selectSelectedProperty, setAccessibleAmenities, setHotelAmenities } from '@/store/slices/bookingSlice';

/** Whoever changes a stay hasn't come by the hotel's page, which otherwise stores what the hotel offers. */
export function useHotelAmenities(isWanted: boolean) {
  const dispatch = useAppDispatch();
  const language = useAppSelector(selectLanguage);
  const propertyId = useAppSelector(selectSelectedProperty)?.hotelCode ?? '';
  const everything = { isOverviewNeeded: true, isRoomAmenitiesNeeded: true, isAmenitiesNeeded: true };
  const params = { propertyId, language, channelId: 'mobile', ...everything };
  const { data } = useGetPropertySearch(params, { enabled: isWanted });
  useEffect(() => {
    if (!isWanted) return;
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch(data);
    dispatch(setHotelAmenities(hotelAmenities));
    dispatch(setAccessibleAmenities(accessibleAmenities));
  }, [data, dispatch, isWanted]);
}
