import { useAppSelector } from '@/store/hooks';
import * as booking from '@/store/slices/bookingSlice';
import type { SearchCriteria } from '@/store/types/search';

import { useStayDates } from '../dates/useStayDates';

/** What is searched for, the dates aside: those depend on the screen. */
export const useSearchChoices = (): Omit<SearchCriteria, 'startDate' | 'endDate'> => ({
  destination: useAppSelector(booking.selectDestination),
  adults: useAppSelector(booking.selectAdults),
  children: useAppSelector(booking.selectChildren),
  childrenAges: useAppSelector(booking.selectChildrenAges),
  bringingPets: useAppSelector(booking.selectBringingPets),
  roomCount: useAppSelector(booking.selectRoomCount),
  specialRate: useAppSelector(booking.selectSpecialRate),
  specialRateType: useAppSelector(booking.selectSpecialRateType),
  coupon: useAppSelector(booking.selectCoupon),
  bookWithPoints: useAppSelector(booking.selectBookWithPoints),
});

/** The search as the form shows it, for screens on which no room has been chosen yet. */
export const useSearchCriteria = (): SearchCriteria => ({ ...useSearchChoices(), ...useStayDates() });
