import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { readNumber } from '@/booking/rates/readNumber';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';

const isRated = (entry: [string, number | null]): entry is [string, number] => typeof entry[1] === 'number';

export function usePropertyReviewsScreen() {
  const hotelCode = useAppSelector(selectSelectedProperty)?.hotelCode ?? '';
  const { hotel, isLoading, isError, refetch } = useHotelRecord(hotelCode);
  return {
    propertySearchData: hotel,
    isLoadingPropertySearch: isLoading,
    hasFailed: isError && !hotel,
    retry: refetch,
    rating: readNumber(hotel?.rating) ?? 0,
    /** By category, without those that nobody has rated. */
    subRatings: Object.fromEntries(Object.entries(hotel?.subRatings ?? {}).filter(isRated)),
  };
}
