import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { getPropertySearchQuery, useGetPropertySearch } from './useGetPropertySearch';

const describeRequest = (hotelCode: string, language: string) => ({
  propertyId: hotelCode,
  language,
  channelId: 'mobile',
  isOverviewNeeded: true,
  isRoomAmenitiesNeeded: true,
  isAmenitiesNeeded: true,
});

/** The answer in which `useHotelRecord` finds its hotel. */
export const getHotelRecordQuery = (hotelCode: string, language: string) =>
  getPropertySearchQuery(describeRequest(hotelCode, language));

/**
 * All that the search index knows of one hotel, asked for as its page asks: the screens behind the page then find the
 * answer there. `hotel` is missing while it loads, when it failed, and when there is no such hotel (`isUnknown`).
 */
export function useHotelRecord(hotelCode: string) {
  const language = useAppSelector(selectLanguage);
  const { data, isSuccess, ...request } = useGetPropertySearch(describeRequest(hotelCode, language));
  const hotel = data.properties?.[0];
  return { hotel, isUnknown: isSuccess && !hotel, ...request };
}
