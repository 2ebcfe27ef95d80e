import { useStayDates } from '@/booking/dates/useStayDates';
import { useDetailRetrieve, useDetailRetrieveSearchCriteria } from '@/booking/property/useDetailRetrieve';
import { useBookWithPoints } from '@/booking/rates/useBookWithPoints';
import type { PropertySearchResult } from '@/services/search/types';

/** Asks for the hotel's rooms while the guest reads about it, so that they are there when they are wanted. */
export function useRoomsAhead({ propertyId, brand }: PropertySearchResult): void {
  useDetailRetrieve(useDetailRetrieveSearchCriteria(propertyId, useStayDates(), useBookWithPoints(brand)));
}
