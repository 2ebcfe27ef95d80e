/*
 * Puts the search criteria into words for the header and into a web link. The functions only read
 * the criteria and keep nothing; language, translation and endpoint come from the caller.
 */
import type { Translate } from '@/content/useLocale';
import { DateUtils } from '@/content/dates/DateUtils';
import { getDateFormatForLocale } from '@/content/dates/dateFormats';
import type { SearchCriteria } from '@/store/types/search';

export const formatDateRange = ({ startDate, endDate }: SearchCriteria, language: string): string =>
  [startDate, endDate].map((day) => DateUtils.formatDate(day, getDateFormatForLocale(language))).join(' - ');

/**
 * One room with 2 adults and 1 child gives "1" with the singular room label, then "3" with the
 * plural guest label; pets add a part only when they come along.
 */
export function formatPartyComposition(search: SearchCriteria, t: Translate): string {
  const { roomCount, adults, children, bringingPets } = search;
  const guests = adults + children;
  return [
    `${roomCount} ${t(roomCount === 1 ? 'book.search.roomLabel' : 'book.search.roomsLabel')}`,
    `${guests} ${t(guests === 1 ? 'book.search.guestLabel' : 'book.search.guestsLabel')}`,
    ...(bringingPets ? [t('book.search.petsLabel')] : []),
  ].join(', ');
}

interface Position {
  lat: number;
  lng: number;
}

/** The page of the company's web site that shows the same search. */
export function buildSearchLink(endpoint: string, search: SearchCriteria, position?: Position): string {
  // Used in the path and in two query fields.
  const { description } = search.destination;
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
    ...(position && { lat: String(position.lat), lng: String(position.lng) }),
  });
  // Trailing slashes go, so the path never starts with a double one. Encoding turns "A/B" into
  // "A%2FB", which keeps the name a single path segment.
  return `${endpoint.replace(/\/+$/, '')}/hotels/${encodeURIComponent(description)}?${query.toString()}`;
}
