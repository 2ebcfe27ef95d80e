import { usePrefetchQuery } from '@tanstack/react-query';

import { useAppSelector } from '@/store/hooks';
import { selectLanguage } from '@/store/slices/appSlice';

import { getAmenitiesIconQuery } from './amenities/useGetAmenitiesIcon';
import { getAllBadgesQuery } from './badges/useGetAllBadges';

/** Loads what the pages of all hotels share: badges that came after a hotel's name would push it down. */
export function usePrefetchHotelLists() {
  const language = useAppSelector(selectLanguage);
  usePrefetchQuery(getAllBadgesQuery(language));
  usePrefetchQuery(getAmenitiesIconQuery(language));
}
