/*
 * Checks the property, search and hotel collection services against the sample documents. A table
 * covers the calls that need one comparison; separate tests cover the brand filter, the missing
 * total and the servlet, which needs a second answer. Each test begins with the answers of the
 * documents.
 */
import {
  getAllBadges,
  getAmenitiesIcon,
  getBadgesSearch,
  getGenericPropertyServlet,
  getPropertyContent,
  getSearchImages,
} from '@/content/fetchers/properties';
import { getSearchAlertContent, getSearchFiltersList } from '@/content/fetchers/search';

import { answerFromDocuments } from '../../../../jest/answerFromDocuments';
import { answerRequests } from '../../../../jest/answerRequests';

import { propertyDataList } from '../../member/memberLookups';
import { getPropertyReviews } from '../../search/getPropertyReviews';
import { getPropertySearch } from '../../search/getPropertySearch';
import {
  getHotelCollectionAddresses,
  getHotelCollectionCount,
  getHotelCollectionDistinct,
  getHotelCollectionDistinctCountries,
  getHotelCollectionProperties,
  getHotelCollectionUrls,
} from '../../search/hotelCollection';
import { ReviewsSortKey, SortOrder } from '../../search/types';

import { propertyServletDocument } from './propertyServlet';

/**
 * The const assertion keeps the values literal, so that the object can be spread into stricter
 * request types.
 */
const request = { locale: 'en-us', caller: 'app' } as const;
const hotel = { brandCode: 'rs', hotelCode: '09745' };
const page = { sortKey: ReviewsSortKey.REVIEW_DATE, sortOrder: SortOrder.DESC, page: 1, pageSize: 10 };

/**
 * Order and number count here, since arrays are compared item by item. The ids are strings to keep
 * their leading zeros.
 */
const collection = ['04963', '15712', '50682', '51485'].map((propertyId) => ({ propertyId }));
const badges = ['sample-headline-2', 'sample-1', 'h-sample-1', 'sample-2', 'GATHRA', 'ZDGREEN', 'TATRVC'].map(
  (badgeId) => ({ badgeId }),
);

beforeEach(answerFromDocuments);

// The expected values come from the documents and not from the request: the property content is
// asked for with brand 'TV' and answers with 'ZG'. An empty array in an answer demands an empty
// array. The 23 generated hotels check both the number of hotels and the state of each. The
// collection calls differ in shape: the one for addresses keeps the envelope around the list, the
// one for urls returns the bare list.
test.each<[service: string, call: () => Promise<unknown>, answer: object]>([
  [
    'getPropertyContent',
    () => getPropertyContent({ ...request, brandCode: 'TV', propertyCode: '06929' }),
    {
      brand: { code: 'ZG' },
      sections: [{ '@type': 'dining' }, { '@type': 'amenities' }, { '@type': 'furnished' }],
      highUpOfferDetails: { enabled: true },
    },
  ],
  [
    'getSearchAlertContent',
    () => getSearchAlertContent({ ...request, brandId: 'zr' }),
    { banners: [{ type: 'cross-sell-banner' }, { type: 'promo-banner', userState: ['unauthenticated'] }] },
  ],
  [
    'getPropertySearch',
    () => getPropertySearch({ propertyId: '06929', channelId: 'mobile' }),
    { properties: [{ propertyId: '06929', brand: 'TV' }] },
  ],
  [
    'getPropertyReviews',
    () => getPropertyReviews({ ...page, propertyId: '51741', brandId: 'TV' }),
    { data: { searchProperties: { properties: { propertyId: '51741', pagination: { totalPages: 13 } } } } },
  ],
  [
    'getAmenitiesIcon',
    () => getAmenitiesIcon({}),
    { data: { amenitiesIconList: { items: [{ iconId: 'meetingRoom' }] } } },
  ],
  [
    'getSearchImages',
    () => getSearchImages({ ...request, propertyId: 'SB:00001' }),
    { results: [{ propertyId: '00001', headlineBadges: [{ iconName: 'star' }] }] },
  ],
  [
    'propertyDataList',
    () => propertyDataList({}),
    { error: false, hotels: Array.from({ length: 23 }, () => ({ state: 'North Carolina' })) },
  ],
  ['getHotelCollectionUrls', () => getHotelCollectionUrls({}), collection],
  [
    'getHotelCollectionAddresses',
    () => getHotelCollectionAddresses({}),
    { data: { searchProperties: { properties: collection } } },
  ],
  [
    'getHotelCollectionProperties',
    () => getHotelCollectionProperties({}),
    { data: { searchProperties: { properties: collection } } },
  ],
  ['getHotelCollectionDistinct', () => getHotelCollectionDistinct({}), { brandIds: [], amenityCodes: [] }],
  ['getHotelCollectionDistinctCountries', () => getHotelCollectionDistinctCountries({}), []],
  ['getAllBadges', () => getAllBadges({}), badges],
  ['getBadgesSearch', () => getBadgesSearch(request), badges],
])('%s reads its sample document', async (_, call, answer) => {
  await expect(call()).resolves.toMatchObject(answer);
});

test('guests choose among all brands but the two above others', async () => {
  const brands = (await getSearchFiltersList(request))['hotel-brands'].map(({ value }) => value);
  expect(brands).toHaveLength(36);
  // Checks that these five are present, in whatever order; the length above guards against brands
  // added or lost.
  expect(brands).toEqual(expect.arrayContaining(['ZH', 'ZG', 'ZC', 'GM', 'RL']));
});

test('a collection without a total counts no hotels', async () => {
  // The sample collection has no total, and the count must still be a number rather than
  // undefined.
  await expect(getHotelCollectionCount({})).resolves.toBe(0);
});

test('a hotel’s page lacks the list that the servlet’s own answer has', async () => {
  // Silences the error log while a failure is expected.
  jest.spyOn(console, 'error').mockImplementation();
  await expect(getGenericPropertyServlet(hotel)).rejects.toThrow('Failed to fetch generic property servlet data');
  // Must follow the rejected call: from here on requests get the servlet's own document, and the
  // same call succeeds.
  answerRequests(propertyServletDocument);
  await expect(getGenericPropertyServlet(hotel)).resolves.toMatchObject({ propertyId: '09745' });
});
