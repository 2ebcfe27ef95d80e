import { createSearchSubmitData } from '@/analytics/events/searchEvents';
import { getDaysBetween } from '@/booking/dates/useDates';
import { DateUtils } from '@/content/dates/DateUtils';
import type { SearchCriteria } from '@/store/types/search';

import { describeCriteria } from './shared/describeCriteria';

/** "March 14th, 2025". */
const writeDay = (day: string): string => DateUtils.formatDate(day, 'MMMM do, yyyy');

export function createHotelSearchEvent(criteria: SearchCriteria) {
  const { startDate, endDate } = criteria;
  const { search, pageUrl } = describeCriteria(criteria);
  return createSearchSubmitData({
    ...search,
    checkIn: writeDay(startDate),
    checkOut: writeDay(endDate),
    nights: getDaysBetween(startDate, endDate),
    pageUrl,
  });
}
