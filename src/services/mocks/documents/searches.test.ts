/*
 * Checks the availability, search and property content services against their sample documents.
 * The first table looks at the size and a few fields of each answer, the next tests compare prices
 * and error counts, and the last one feeds two shapes of the same content. The sample answers are
 * fixed and don't follow the request: a query for hotel 09745 may bring back another hotel or
 * many.
 */
import { answerFromDocuments } from '../../../../jest/answerFromDocuments';
import { answerRequests } from '../../../../jest/answerRequests';

import { getCalendarRetrieve } from '../../availability/getCalendarRetrieve';
import { getDetailRetrieve } from '../../availability/getDetailRetrieve';
import { getSummaryRetrieve } from '../../availability/getSummaryRetrieve';
import { getPropertyFee, getRoomImages } from '../../availability/propertyContent';
import { getMultiPropertySearch } from '../../search/getMultiPropertySearch';
import type { RoomRate, SummaryRoomRate } from '../../availability/types';
import type { MultiPropertySearchRequest } from '../../search/types';

import { propertyFeesDocument } from './propertyFees';
import { roomImagesDocument } from './roomImages';

const dates = { stayDateRangeStart: '2025-11-25', stayDateRangeEnd: '2025-11-30' };
const hotel = { ...dates, hotelCode: '09745' };

beforeEach(answerFromDocuments);

// `objectContaining({ length })` checks how long a list is without comparing its items. In the
// calendar row the empty object accepts whatever the second day holds, yet the list must have
// exactly three days.
test.each<[service: string, call: () => Promise<unknown>, answer: object]>([
  [
    'getMultiPropertySearch',
    () => getMultiPropertySearch({} as MultiPropertySearchRequest),
    { availability: { altSell: { availability: expect.objectContaining({ length: 23 }) } } },
  ],
  [
    'getSummaryRetrieve',
    () => getSummaryRetrieve({ ...dates, hotelCode: ['09745'] }),
    { roomStays: expect.objectContaining({ length: 98 }) },
  ],
  [
    'getDetailRetrieve',
    () => getDetailRetrieve(hotel),
    [{ basicPropertyInfo: { hotelCode: '06929' }, roomRates: expect.objectContaining({ length: 29 }) }],
  ],
  [
    'getCalendarRetrieve',
    () => getCalendarRetrieve(hotel),
    { hotelCode: '09745', hotelStayAvailability: [{ amountToDisplay: '56.41' }, {}, { startDate: '11/30/2025' }] },
  ],
])('%s reads its sample document', async (_, call, answer) => {
  await expect(call()).resolves.toMatchObject(answer);
});

/** The plan, and the price of a night before tax, after tax, and of the whole stay. */
const readPrices = ({ ratePlanCode, ...amounts }: RoomRate | SummaryRoomRate) =>
  [ratePlanCode, amounts.averageAmountBeforeTax, amounts.averageAmountAfterTax, amounts.totalAmountAfterTax].join(' ');

test('the prices of a sample hotel’s rooms include their taxes', async () => {
  // With no answer `stay` is undefined, and the comparison below fails with a readable difference
  // instead of a TypeError.
  const [stay] = (await getDetailRetrieve(hotel)) ?? [];
  // Covers the first nine of the 29 rates. SRB is paid in points, so its amounts are 0.
  expect(stay?.roomRates.slice(0, 9).map(readPrices)).toEqual([
    'SZR1 63.2 71.1 71.1',
    'SP2 71.1 80 80',
    'SPD4 71.1 80 80',
    'SPD2 75.05 84.43 84.43',
    'RROD 79 88.88 88.88',
    'SMO1 79 88.88 88.88',
    'SDC4 83.74 94.2 94.2',
    'SRB7 63.2 71.1 71.1',
    'SRB 0 0 0',
  ]);
});

test('sample hotels have rates with taxes for a night or the stay, or the reason why they have none', async () => {
  const { roomStays } = await getSummaryRetrieve({ ...dates, hotelCode: ['09745'] });
  // Gives undefined for a hotel that isn't in the answer, which differs from the empty list of a
  // hotel without rates.
  const findRates = (code: string) =>
    roomStays.find(({ basicPropertyInfo }) => basicPropertyInfo.hotelCode === code)?.roomRates.map(readPrices);
  // For SRB7 the night costs 59.96 + 2.85 + 3.9 + 10 + 0 = 76.71, and the 6 charged once for the
  // stay makes 82.71.
  expect(findRates('53041')).toEqual(['SRB7 59.96 76.71 82.71', 'SRB 0 0 0', 'SWK 68.9 86.65 93.54']);
  expect(findRates('15313')).toEqual([]);
  const countErrors = (code?: string) =>
    roomStays.filter(({ basicPropertyInfo }) => basicPropertyInfo.errorCode === code).length;
  // Available hotels have no error code, so undefined counts them. The four numbers add up to the
  // 98 stays.
  expect([undefined, '448', '392', '425'].map(countErrors)).toEqual([32, 47, 12, 7]);
});

test.each([
  ['bare lists', roomImagesDocument, propertyFeesDocument],
  ['records', { results: roomImagesDocument }, { resortFee: propertyFeesDocument[0]?.resortFeeToken }],
])('pictures of rooms and the fee of a hotel may come as %s', async (_, rooms, fee) => {
  answerRequests(rooms);
  const pictures = await getRoomImages({ brandId: 'RS', propertyId: '09745', roomIds: ['1BD'] });
  // Four rooms come back although one was asked for, and DT1 stays in the list without pictures.
  expect(pictures.map(({ roomId, images }) => [roomId, images.length])).toEqual([
    ['1BD', 1],
    ['1TQ', 1],
    ['PND1', 1],
    ['DT1', 0],
  ]);
  // Must wait until the pictures have been read, because it replaces their answer.
  answerRequests(fee);
  const { resortFee } = await getPropertyFee({ propertyId: 'RS:09745', locale: 'en-us' });
  expect(resortFee).toContain('daily parking fee');
});
