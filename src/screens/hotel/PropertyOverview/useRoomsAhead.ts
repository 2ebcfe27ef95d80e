import { useStayDates } from '@/booking/dates/useStayDates';
import { useDetailRetrieve, useDetailRetrieveSearchCriteria } from '@/booking/property/useDetailRetrieve';

/** Asks for the hotel's rooms while the guest reads about it, so that they are there when they are wanted. */
export function useRoomsAhead(hotelCode: string): void {
  useDetailRetrieve(useDetailRetrieveSearchCriteria(hotelCode, useStayDates()));
}
