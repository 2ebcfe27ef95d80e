import { Environments } from '../environments/environments';
import { apiClient, dataApiClient } from '../http/registry';
import { getMockData } from './getMockData';
import { MOCK_RESPONSES } from './mockResponses';
import { createMockApiClient, setupMockClients } from './setupMockClients';

const log = jest.spyOn(console, 'log').mockImplementation();

const graph = '/graphql/execute.json/zandoro';

const paths = {
  getPropertyContent: '/api/v1/property/RS:09745/details/en-us',
  getSearchAlertContent: '/api/v1/search/alert/TV/en-us',
  getLabels: '/api/v1/labels/mobile/en-us',
  getMultiPropertySearch: '/TQRServices/services/search/getMultiPropertySearch',
  getPreferences: '/ZORServices/loyalty/V4/member/preferences',
  enrollMember: '/ZORServices/loyalty/V4/member/enroll?language=en-us',
  getMemberPromotions: '/ZORServices/loyalty/V4/member/promotions',
  summaryRetrieve: '/ZORServices/hotel/availability/summaryRetrieve',
  getPropertySearch: '/TQRServices/services/search/property/search',
  detailRetrieve: '/ZORServices/hotel/availability/detailRetrieve',
  getPropertyReviews: '/TQRServices/services/search/property/reviews-service',
  getCalendarAvailabilityDetails: '/ZORServices/hotel/availability/calendarRetrieve',
  confirmReservation: '/TQRServices/services/booking/confirmReservation',
  getSplashScreen: `${graph}/mobile-splash-screen;lang=en-US`,
  getTranslations: `${graph}/mobile-translations;lang=en-US`,
  getRoomsAndRatesContent: '/api/v1/property/RS:09745/fee/en-us',
  getRoomImagesContent: '/api/v1/property/RS:09745/rooms/NQ1,NK1',
  getHeroCarousel: `${graph}/mobile-hero-carousel;lang=en-US`,
  getSearchFiltersList: '/api/v1/search/filters/en-us',
  getCurrencyRetrieve: '/TQRServices/services/property/currencyRetrieve',
  getMemberProfile: '/ZORServices/loyalty/V4/member/profile',
  getMemberReservations: '/ZORServices/loyalty/V4/member/reservations',
  updateMember: '/ZORServices/loyalty/V4/member/update',
  searchMember: '/ZORServices/loyalty/V4/member/search',
  onlineAccountSetup: '/ZORServices/loyalty/V3/member/onlineAccountSetup',
  // With a language the first row answers.
  getGenericPropertyServlet: '/api/v1/property/RS:09745/details/?caller=app',
  getRetrieveReservations: '/TQRServices/services/booking/retrieveReservation',
  getLegalCopyForBookingScreen: `${graph}/legal-copy;lang=en-US;tag=zor:booking;`,
  getAvailableDealsForBookingScreen: `${graph}/deals;lang=en-US;page=booking;user=authenticated`,
  getAmenitiesIcon: `${graph}/amenities-icon;lang=en-US`,
  getSearchImages: '/api/v1/property/RS:09745/gallery/en-us',
  propertyDataList: '/bin/propertyDataList.json',
  getHotelCollectionUrls: '/TQRServices/services/search/property/collection-hotel',
  getEnrollmentPerks: `${graph}/perks;lang=en-US`,
  getZrCorviaSubscriptionAmount: `${graph}/zr-corvia-subscription-amount`,
  getHomeSitewideAlerts: `${graph}/mobile-alerts;lang=en-US;tag=sitewide;`,
  getAllBadges: '/api/v1/badges/search/en-us',
  getContentFragments: '/content/cq:graphql/zandoro/endpoint.json',
  getMobileAppConfig: `${graph}/mobile-app-config?nonce=1`,
};

test.each(Object.entries(paths))('%s has a sample answer', (service, url) => {
  const config = { url, baseURL: 'https://www.example.com' };
  expect(getMockData(config)).toEqual({
    data: MOCK_RESPONSES[service]?.mockData,
    status: 200,
    statusText: 'OK',
    headers: { 'content-type': 'application/json' },
    config,
  });
  expect(log).toHaveBeenLastCalledWith(`Mock response matched for service: ${service}`);
});

test('the rows stand in their order, which decides between two that know a path', () => {
  expect(Object.keys(MOCK_RESPONSES)).toEqual(Object.keys(paths));
});

test.each([
  ['/api/v1/labels/mobile/'],
  [`${graph}/mobile-hero-carousel`],
  ['/zorservices/loyalty/V4/member/profile'],
  ['/TQRServices/services/booking/cancelReservation'],
  [undefined],
])('%s has none', (url) => {
  expect(getMockData({ url, baseURL: 'https://www.example.com' })).toBeNull();
  expect(log).toHaveBeenLastCalledWith(` No mock response found for URL: ${url ?? ''}`);
});

test('a base address can hold the path', () => {
  const baseURL = `https://www.example.com${paths.updateMember}`;
  expect(getMockData({ baseURL })?.data).toEqual({ success: true, message: 'Member updated successfully.' });
});

const getHosts = () => [apiClient, dataApiClient].map((client) => client.getHttpInstance().defaults.baseURL);

test('the clients are set up for a development environment unless another is named', () => {
  setupMockClients();
  expect(getHosts()).toEqual(['https://dev65.zandoro.example', 'https://publish-dev.content.zandoro.example']);
  setupMockClients(Environments.RQA);
  expect(getHosts()[0]).toBe('https://rqa.zandoro.example');
  expect(() => createMockApiClient().getHttpInstance()).toThrow('ApiClient not initialized');
});
