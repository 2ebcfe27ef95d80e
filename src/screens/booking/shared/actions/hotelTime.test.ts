/*
 * Runs the parser over a table of texts, comparing the result as unpadded "hours:minutes", so
 * 15:00 reads '15:0'; a rejected text stays undefined.
 */
import { parseHotelTimeToHoursMinutes } from './hotelTime';

test.each([
  ['1500', '15:0'],
  ['15:00', '15:0'],
  ['9:30:00', '9:30'],
  ['3:00 PM', '15:0'],
  ['12:15am', '0:15'],
  ['12:00 PM', '12:0'],
  ['2500', undefined],
  ['13:00 PM', undefined],
  ['after 3', undefined],
  ['', undefined],
])('a hotel’s %j is %s', (text, expected) => {
  const time = parseHotelTimeToHoursMinutes(text);
  expect(time && `${time.hours}:${time.minutes}`).toBe(expected);
});
