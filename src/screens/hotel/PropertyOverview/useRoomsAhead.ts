import { useStayDates } from '@/booking/dates/useStayDates';
import { useDetailRetrieve, useDetailRetrieveSearchCriteria } from '@/booking/property/useDetailRetrieve';
import { useGetPropertyFee } from '@/booking/property/useGetPropertyFee';
import { useBookWithPoints } from '@/booking/rates/useBookWithPoints';
import type { PropertySearchResult } from '@/services/search/types';

/** Asks for the hotel's rooms and fees while the guest reads about it, so that they are there when they are wanted. */
export function useRoomsAhead({ propertyId, brand, brandTier }: PropertySearchResult): void {
  useGetPropertyFee({ hotelCode: propertyId, brand, brandTier });
  useDetailRetrieve(useDetailRetrieveSearchCriteria(propertyId, useStayDates(), useBookWithPoints(brand)));
}
