import { answerFromDocuments } from '../../../../jest/answerFromDocuments';
import { answerRequests } from '../../../../jest/answerRequests';

import { getCalendarRetrieve } from '../../availability/getCalendarRetrieve';
import { getDetailRetrieve } from '../../availability/getDetailRetrieve';
import { getSummaryRetrieve } from '../../availability/getSummaryRetrieve';
import { getPropertyFee, getRoomImages } from '../../availability/propertyContent';
import { getMultiPropertySearch } from '../../search/getMultiPropertySearch';
import type { MultiPropertySearchRequest } from '../../search/types';

import { propertyFeesDocument } from './propertyFees';
import { roomImagesDocument } from './roomImages';

const dates = { stayDateRangeStart: '2025-11-25', stayDateRangeEnd: '2025-11-30' };
const hotel = { ...dates, hotelCode: '09745' };

beforeEach(answerFromDocuments);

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

test('pictures of rooms and fees are read from the records around them', async () => {
  answerRequests({ results: roomImagesDocument });
  const rooms = await getRoomImages({ brandId: 'RS', propertyId: '09745', roomIds: ['1BD'] });
  expect(rooms.map(({ roomId, images }) => [roomId, images.length])).toEqual([
    ['1BD', 1],
    ['1TQ', 1],
    ['PND1', 1],
    ['DT1', 0],
  ]);
  answerRequests({ resortFee: propertyFeesDocument[0]?.resortFeeToken });
  const { resortFee } = await getPropertyFee({ propertyId: 'RS:09745', locale: 'en-us' });
  expect(resortFee).toContain('daily parking fee');
});
