/*
 * Turns a search into a readable date range and a web link, working from its arguments alone.
 */
import { DateUtils } from '@/content/dates/DateUtils';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import type { SearchCriteria } from '@/store/types/search';

/**
 * The language picks the date format here, whereas the link below uses MM/dd/yyyy for everyone.
 */
export const formatDateRange = ({ startDate, endDate }: SearchCriteria, language: string): string =>
  [startDate, endDate].map((day) => DateUtils.formatDate(day, getDateFormatForLocale(language))).join(' - ');

interface Position {
  lat: number;
  lng: number;
}

/** The page of the company's web site that shows the same search. */
export function buildSearchLink(endpoint: string, search: SearchCriteria, position?: Position): string {
  const { destination, specialRateType, coupon } = search;
  const { description } = destination;
  // An undefined or empty rate type or coupon spreads to nothing, so its parameter is absent. The
  // position is tested as an object, so a latitude of 0 is still written.
  const query = new URLSearchParams({
    location: description,
    normalizedLocation: description,
    checkInDate: DateUtils.formatDate(search.startDate, 'MM/dd/yyyy'),
    checkOutDate: DateUtils.formatDate(search.endDate, 'MM/dd/yyyy'),
    rooms: String(search.roomCount),
    adults: String(search.adults),
    children: String(search.children),
    useZRPoints: String(search.bookWithPoints),
    pets: String(search.bringingPets),
    rateType: 'standard',
    ...(specialRateType && { specialRateType }),
    ...(coupon && { coupon }),
    ...(position && { lat: String(position.lat), lng: String(position.lng) }),
  });
  // In the path a space becomes %20 and a comma %2C; in the query URLSearchParams writes a space
  // as a plus sign.
  return `${endpoint.replace(/\/+$/, '')}/hotels/${encodeURIComponent(description)}?${query.toString()}`;
}
