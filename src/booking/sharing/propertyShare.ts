import { share } from '@/platform/share/share';

/** A hotel as its web address needs it. */
export interface SharedProperty {
  /** The hotel's page on the web site. */
  uniqueUrl?: string | null;
  hotelCode?: string | null;
}

export interface SharedSearch {
  startDate: string;
  endDate: string;
  roomCount: number;
  adults: number;
  children: number;
  bringingPets: boolean;
  specialRate?: string | null;
  specialRateType?: string | null;
  coupon?: string | null;
  bookWithPoints: boolean;
}

const routablePages = new Set(['overview', 'rooms-rates']);

/** Whether a path leads to a hotel's page, which the web site and the app both open. */
export function isDeepLinkRoutablePropertyUrl(path?: string | null): boolean {
  const pieces = (path ?? '').split('/').filter(Boolean);
  return pieces.length === 4 && routablePages.has(pieces[3]?.toLowerCase() ?? '');
}

export function generateFallbackPropertyUrl(hotelCode?: string | null): string {
  if (hotelCode) return `hotels/${hotelCode}`;
  console.warn('Property missing both a routable uniqueUrl and hotelCode');
  return 'hotels';
}

/** The order is that of the web site's own addresses. */
export function buildSearchQueryParams(search: SharedSearch): URLSearchParams {
  const { startDate, endDate, roomCount, adults, children } = search;
  const { bringingPets, specialRate, specialRateType, coupon, bookWithPoints } = search;
  const params: Record<string, string | null | undefined> = {
    checkInDate: startDate,
    checkOutDate: endDate,
    rooms: String(roomCount),
    adults: String(adults),
    children: String(children),
    pets: bringingPets ? 'true' : '',
    specialRate,
    specialRateType,
    coupon,
    usePoints: bookWithPoints ? 'true' : '',
  };
  return new URLSearchParams(Object.entries(params).flatMap(([name, value]) => (value ? [[name, value]] : [])));
}

/** The web address of a hotel, with the search when one is given, so that whoever opens it sees the same stay. */
export function buildPropertyShareUrl(
  { uniqueUrl, hotelCode }: SharedProperty,
  endpoint: string,
  search?: SharedSearch,
): string {
  const path =
    uniqueUrl && isDeepLinkRoutablePropertyUrl(uniqueUrl) ? uniqueUrl : generateFallbackPropertyUrl(hotelCode);
  const address = `${endpoint}/${path.replace(/^\/+/, '')}`;
  return search ? `${address}${path.includes('?') ? '&' : '?'}${buildSearchQueryParams(search).toString()}` : address;
}

/** Fails when the share sheet fails. */
export async function shareProperty(message: string) {
  try {
    return await share({ message });
  } catch (error) {
    console.error('Error sharing property:', error);
    throw error;
  }
}
