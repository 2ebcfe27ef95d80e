/*
 * Pins down the texts made from a search: the date range in the format of a language, and the web
 * link with its path and query. One search object serves all cases, and the last one spreads it
 * into a copy to add a special rate.
 */
import { SpecialRateType } from '@/content/constants';
import type { SearchCriteria } from '@/store/types/search';

import { buildSearchLink, formatDateRange } from './searchTexts';

const search = {
  destination: { description: 'Orlando, FL, USA', mainText: '', secondaryText: '' },
  startDate: '2026-03-14',
  endDate: '2026-03-16',
  roomCount: 1,
  adults: 2,
  children: 0,
  bringingPets: false,
  bookWithPoints: false,
} as SearchCriteria;

test.each([
  ['en-gb', '03/14/26 - 03/16/26'],
  ['de-de', '14/03/26 - 16/03/26'],
])('in %s the dates read %s', (language, text) => {
  expect(formatDateRange(search, language)).toBe(text);
});

test('others can open the same search on the web site', () => {
  // The two trailing slashes are there on purpose: the path must still begin with a single one.
  const link = new URL(buildSearchLink('https://www.zandoro.example//', search, { lat: 28.5, lng: -81.4 }));
  expect(link.origin + link.pathname).toBe('https://www.zandoro.example/hotels/Orlando%2C%20FL%2C%20USA');
  // The whole query is compared, so a stray specialRateType or coupon would fail here too.
  expect(Object.fromEntries(link.searchParams)).toEqual({
    location: 'Orlando, FL, USA',
    normalizedLocation: 'Orlando, FL, USA',
    checkInDate: '03/14/2026',
    checkOutDate: '03/16/2026',
    rooms: '1',
    adults: '2',
    children: '0',
    useZRPoints: 'false',
    pets: 'false',
    rateType: 'standard',
    lat: '28.5',
    lng: '-81.4',
  });
  // Without a position the coordinates are left out altogether.
  expect(buildSearchLink('https://www.zandoro.example', search)).not.toContain('lat=');
  const special = { ...search, specialRateType: SpecialRateType.CORPORATE_CODE, coupon: '1000037915' };
  const shared = buildSearchLink('https://www.zandoro.example', special);
  expect(shared).toContain('&specialRateType=corporate-code&coupon=1000037915');
});
