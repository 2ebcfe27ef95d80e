/*
 * Pins the web addresses under which hotels are shared: a path of four non-empty pieces ending in
 * a known page stays as written, slashes and capitals included, and other paths give way to the
 * hotel code.
 */
import { buildPropertyShareUrl, type SharedSearch } from './propertyShare';

const host = 'https://www.zandoro.example';
const search: SharedSearch = {
  startDate: '2027-01-10',
  endDate: '2027-01-13',
  roomCount: 1,
  adults: 2,
  children: 0,
  bringingPets: false,
  bookWithPoints: false,
};
/**
 * Zero children stay in the address because the text "0" is truthy, while false flags and missing
 * codes leave no parameter.
 */
const basics = 'checkInDate=2027-01-10&checkOutDate=2027-01-13&rooms=1&adults=2&children=0';

// In the last case the fourth piece reads `overview?x=1`, which is no known page, so the code's
// address is used.
test.each([
  ['tressal/orlando/tressal-orlando/overview', undefined, '/tressal/orlando/tressal-orlando/overview'],
  ['/a//b/c/Rooms-Rates/', undefined, '/a//b/c/Rooms-Rates/'],
  ['a/b/overview', undefined, '/hotels/00123'],
  ['a/b/c/d/overview', undefined, '/hotels/00123'],
  [null, search, `/hotels/00123?${basics}`],
  [
    'a/b/c/overview?x=1',
    { ...search, bringingPets: true, coupon: 'A&B', bookWithPoints: true },
    `/hotels/00123?${basics}&pets=true&coupon=A%26B&usePoints=true`,
  ],
])('the page %s is shared as', (uniqueUrl, options, path) => {
  expect(buildPropertyShareUrl({ uniqueUrl, hotelCode: '00123' }, host, options)).toBe(host + path);
});

test('a hotel without page and code still has an address', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(buildPropertyShareUrl({}, host)).toBe(`${host}/hotels`);
  expect(warn).toHaveBeenCalledTimes(1);
});
