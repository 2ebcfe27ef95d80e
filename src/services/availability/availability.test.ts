import { answerRequests } from '../../../jest/answerRequests';

import { assertSystemUp } from './assertSystemUp';
import { buildCalendarParams, buildDetailParams, buildSummaryParams } from './availabilityParams';
import {
  CalendarRetrieveApiError,
  CalendarRetrieveMalformedResponseError,
  normalizeStructuredError,
  pickCalendarRetrieveError,
} from './calendarErrors';
import { getCalendarRetrieve } from './getCalendarRetrieve';
import { getDetailRetrieve } from './getDetailRetrieve';
import { getPropertyFeeEndpoint, getRoomImages, getRoomImagesEndpoint } from './propertyContent';

const criteria = {
  hotelCode: '00123',
  stayDateRangeStart: new Date(2026, 7, 31),
  stayDateRangeEnd: new Date(2026, 8, 2),
};
const dates = { stayDateRangeStart: '08-31-2026', stayDateRangeEnd: '09-02-2026' };
const party = { adultCount: 1, childCount: 0, language: 'en-us', hotelCode: '00123' };

test.each([
  [{ adultCount: 0, language: '' }, party],
  [
    { includeCCRate: null, includeZRScp: true },
    { ...party, includeCCRate: 'false', includeZRScp: 'true' },
  ],
  [
    { roomTypeNumberOfUnits: 0, promotionCode: '' },
    { ...party, roomTypeNumberOfUnits: 0 },
  ],
  [
    { ratePlanCode: '', childAges: '4-11' },
    { ...party, ratePlanCode: '', childAges: '4-11' },
  ],
])('the rooms for %p are asked with %p', (choice, expected) => {
  expect(buildDetailParams({ ...criteria, ...choice })).toEqual({ ...dates, ...expected });
});

test('the other prices are asked in their own forms', () => {
  const hotels = { ...dates, hotelCode: ['00123', '00456'], childAges: undefined, includeCCRate: false };
  expect(buildSummaryParams(hotels)).toEqual({ ...dates, hotelCode: '00123,00456', includeCCRate: 'false' });
  const family = { childCount: 0, roomTypeNumberOfUnits: 2 };
  const days = buildCalendarParams({ ...criteria, ...family, promotionCode: '' });
  expect(JSON.parse(JSON.stringify(days))).toEqual({ ...dates, hotelCode: '00123', ...family });
});

const fullHotel = { basicPropertyInfo: { errorCode: '448' }, roomRates: [] };

test.each([
  [{ Status: 'Error' }, []],
  [{ Status: 'Error', ErrorCode: '425', ErrorMessage: 'No match found' }, []],
  [{ Status: 'Error', ErrorCode: 500, ErrorMessage: 'Broken' }, 'Broken'],
  [{ Status: 'Error', ErrorCode: '0500', roomStays: [{}] }, [{}]],
  [{ Status: 'Error', ErrorCode: '448', ErrorMessage: 'System error' }, 'System error'],
  [{ roomStays: [fullHotel] }, [fullHotel]],
  [{}, undefined],
])('a hotel without rooms is one thing, a broken service another: %j means %j', async (answer, outcome) => {
  for (const level of ['error', 'warn'] as const) jest.spyOn(console, level).mockImplementation();
  answerRequests(answer);
  expect(await getDetailRetrieve(criteria).catch((failure: Error) => failure.message)).toEqual(outcome);
});

test.each([
  [['448', '448'], true],
  [['448', '392'], true], // nobody knows the second one, whatever happens
  [['448', undefined], false],
  [['448'], false], // so says a hotel without rooms
  [['425', '425'], false],
  [['392'], false],
  [[], false],
])('hotels that answer %j are hidden by a system that is down: %p', async (codes, isDown) => {
  const roomStays = codes.map((errorCode) => ({ basicPropertyInfo: { errorCode } }));
  const check = async () => assertSystemUp({ roomStays });
  const answer = check().then(
    () => 'up',
    () => 'down',
  );
  expect(await answer).toBe(isDown ? 'down' : 'up');
});

const malformed = 'calendarRetrieve returned a 2xx body that is not calendar data';
const unknown = 'Unknown error occurred';

test.each([
  [200, { Status: 'Error', ErrorCode: '425' }, 'CalendarRetrieveApiError', unknown],
  [500, { Status: 'Error', ErrorCode: '425' }, 'CalendarRetrieveApiError', unknown],
  [200, { Status: 'Error' }, 'CalendarRetrieveMalformedResponseError', `${malformed} (content-type: text/html)`],
  [200, '<html>', 'CalendarRetrieveMalformedResponseError', `${malformed} (content-type: text/html)`],
  [500, '<html>', 'AxiosError', 'Request failed with status code 500'],
])('a calendar answered with %p %p', async (status, body, name, message) => {
  answerRequests(body, status, { 'content-type': 'text/html' });
  await expect(getCalendarRetrieve(criteria)).rejects.toMatchObject({ name, message });
});

const make = (ErrorCode: string, InternalErrorCode = ErrorCode) =>
  new CalendarRetrieveApiError(normalizeStructuredError({ Status: 'Error', ErrorCode, InternalErrorCode }));

test('of several calendar errors a soft one is shown first', () => {
  const [hard, soft, broken] = [make('500'), make('425'), new CalendarRetrieveMalformedResponseError()];
  expect(pickCalendarRetrieveError([undefined, hard, soft])).toBe(soft);
  expect(make('', '448').isHardError()).toBe(true);
  expect(pickCalendarRetrieveError([hard, broken])).toBe(broken);
  expect(pickCalendarRetrieveError([new Error('offline'), hard])).toEqual(new Error('offline'));
  expect(pickCalendarRetrieveError([null])).toBeUndefined();
});

test('a hotel id from a link stays one part of the path', async () => {
  expect(getRoomImagesEndpoint({ brandId: 'ti', propertyId: '../x', roomIds: ['NK1', 'a/b'] })).toBe(
    '/api/v1/property/ti:..%2Fx/rooms/NK1,a%2Fb',
  );
  expect(getPropertyFeeEndpoint({ propertyId: 'ti:00123?a=1', locale: 'en-us' })).toBe(
    '/api/v1/property/ti:00123%3Fa%3D1/fee/en-us',
  );
  await expect(getRoomImages({ brandId: '', propertyId: '', roomIds: [] })).rejects.toThrow(
    'roomIds array cannot be empty',
  );
});
