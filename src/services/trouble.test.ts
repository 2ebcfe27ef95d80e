import '../../jest/useNodesFetch';

import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { inspect } from 'node:util';

import { settings } from '@/platform/settings/settings';
import { setEnvironment } from '@/store/slices/appSlice';
import { setCredentials } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { bookingService } from './bookingService';
import { getContentFragments } from './contentFragments';
import type { MemberEnrollRequest } from './enrollment/types';
import { enrollmentService } from './enrollmentService';
import { ENVIRONMENT_CONFIG } from './environments/environmentConfig';
import { getServiceHosts } from './environments/serviceHosts';
import { setupInterceptors } from './http/interceptors';
import { initApiClients } from './http/registry';
import { loyaltyService } from './loyaltyService';
import { getGoogleLocation } from './places/getGoogleLocation';
import { getGoogleReverseGeocode } from './places/getGoogleReverseGeocode';
import type { ValidateOtpRequest } from './member/phoneVerification';

const errorBody = { Status: 'Error', status: 'Error', ErrorCode: 1007, ErrorMessage: 'Not today, Ada Moss.' };

const troubles = {
  silent: () => undefined,
  stalled: (_, response) => response.writeHead(200, { 'Content-Type': 'application/json' }).write('{"a":'),
  'cut off': (_, response) => {
    response.writeHead(200, { 'Content-Length': '999' }).write('{"a":');
    setImmediate(() => response.destroy());
  },
  refused: (request) => request.socket.destroy(),
  explained: (_, response) =>
    response.writeHead(500, { 'Content-Type': 'application/json' }).end(JSON.stringify(errorBody)),
} satisfies Record<string, RequestListener>;

let server: Server;
let trouble: keyof typeof troubles;
const log = jest.fn();

beforeAll(async () => {
  server = createServer((request, response) => void troubles[trouble](request, response));
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const endpoint = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  for (const environment of ['local', 'dev65'] as const) {
    Object.assign(ENVIRONMENT_CONFIG[environment], { endpoint });
    Object.assign(getServiceHosts(environment), { endpoint, dataEndpoint: endpoint });
  }
  settings.mapPlatform.host = endpoint;
  const user = { sub: 'secret-sub', membership_number: '123456789A' };
  store.dispatch(setCredentials({ accessToken: 'secret-a', refreshToken: 'secret-r', idToken: 'secret-i', user }));
  for (const level of ['error', 'warn', 'info'] as const) jest.spyOn(console, level).mockImplementation(log);
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
});

afterAll(() => {
  server.closeAllConnections();
  server.close();
});

/** What the caller gets, and after how many seconds of the device's clock. */
async function meet(kind: typeof trouble, call: () => Promise<unknown>, limit = 0) {
  trouble = kind;
  const arrival = new Promise((resolve) => server.once('request', resolve));
  const start = Date.now();
  const outcome = call().then(
    (answer) => ({ answer, seconds: (Date.now() - start) / 1000 }),
    (failure: Error) => ({ message: failure.message, seconds: (Date.now() - start) / 1000 }),
  );
  await arrival;
  if (limit) await jest.advanceTimersByTimeAsync(limit * 1000 + 5000);
  return outcome;
}

const guest = { confirmation: 'C1', firstName: 'Ada', lastName: 'Moss' };
const dates = { stayDateRangeStart: new Date(2026, 8, 1), stayDateRangeEnd: new Date(2026, 8, 3) };
const property = { propertyId: '00123', language: 'en-us', channelId: 'mobile' };
const around = { latitude: 1, longitude: 2, radius: 15, distanceUnit: 'mile', language: 'en-us' };
const cancel = { ...guest, hotelCode: '00123', hotelBrand: 'TI', reservationChannel: '', language: '', deviceType: '' };
const update = { memberIdentifier: '1', updateCustomer: false, updateAddress: false, updateAlias: false };
const phone = { authenticatorTypes: ['oob'], oobChannels: ['sms'], phoneNumber: '+12125550100' };

const timeout30 = 'timeout of 30000ms exceeded';
const timeout60 = 'timeout of 60000ms exceeded';
const status500 = 'Request failed with status code 500';

/** Operation, its limit in seconds, the message after that time, the message when the service explains its failure. */
const live: [string, () => Promise<unknown>, number, string, string][] = [
  [
    'summary',
    () =>
      bookingService.getSummaryRetrieve({
        hotelCode: ['00123'],
        stayDateRangeStart: '09-01-2026',
        stayDateRangeEnd: '09-03-2026',
      }),
    60,
    timeout60,
    status500,
  ],
  ['detail', () => bookingService.getDetailRetrieve({ hotelCode: '00123', ...dates }), 30, timeout30, status500],
  [
    'calendar',
    () => bookingService.getCalendarRetrieve({ hotelCode: '00123', ...dates }),
    30,
    timeout30,
    'Not today, Ada Moss.',
  ],
  ['confirm', () => bookingService.confirmReservation({ customerLastName: 'Moss' }), 60, timeout60, status500],
  ['modify', () => bookingService.modifyReservation({ confirmation: 'C1' }), 30, timeout30, status500],
  [
    'cancel',
    () => bookingService.cancelReservation({ ...cancel, checkinDate: '09/01/2026', checkoutDate: '09/03/2026' }),
    30,
    timeout30,
    status500,
  ],
  [
    'retrieve',
    () => bookingService.retrieveReservation(guest),
    30,
    'Failed to fetch reservation details',
    'Reservation not found',
  ],
  ['hotel', () => bookingService.getPropertySearch(property), 30, timeout30, status500],
  [
    'hotels',
    () =>
      bookingService.getMultiPropertySearch({
        ...around,
        useLimitedProperties: false,
        recordsPerPage: 200,
        pageNumber: 1,
        checkin_date: '',
        checkout_date: '',
      }),
    30,
    timeout30,
    status500,
  ],
  [
    'reviews',
    () =>
      bookingService.getPropertyReviews({
        propertyId: '00123',
        brandId: 'TI',
        sortKey: 'reviewsOsatAverage',
        sortOrder: 'ASC',
        page: 1,
        pageSize: 10,
      }),
    30,
    timeout30,
    status500,
  ],
  [
    'room images',
    () => bookingService.getRoomImages({ brandId: 'TI', propertyId: '00123', roomIds: ['NK1'] }),
    30,
    timeout30,
    status500,
  ],
  ['wallet token', () => bookingService.checkShijiToken(), 30, timeout30, status500],
  ['profile', () => loyaltyService.getMemberProfile({}), 30, timeout30, status500],
  ['preferences', () => loyaltyService.getMemberPreferences('1'), 30, timeout30, 'Not today, Ada Moss.'],
  [
    'favourite',
    () => loyaltyService.postFavoriteHotel({ memberId: '1', propertyId: '00123', action: 'ADD' }),
    30,
    timeout30,
    'Not today, Ada Moss.',
  ],
  ['reservations', () => loyaltyService.getMemberReservations(), 30, timeout30, status500],
  ['promotions', () => loyaltyService.getMemberPromotions(), 30, timeout30, status500],
  [
    'profile update',
    () => loyaltyService.updateMemberProfile({ ...update, updatePreferences: false, updateEmail: false }),
    30,
    timeout30,
    status500,
  ],
  ['phone verification', () => loyaltyService.sendPhoneVerification(phone, 'secret-mfa'), 30, timeout30, status500],
  ['phone code', () => loyaltyService.validatePhoneOtp({} as ValidateOtpRequest), 30, timeout30, status500],
  ['enrollment', () => enrollmentService.memberEnroll('en-US', {} as MemberEnrollRequest), 60, timeout60, status500],
  ['fragments', () => getContentFragments({ offers: [] }), 30, timeout30, status500],
  ['place', () => getGoogleLocation('Durham'), 30, 'Failed to get location name', 'Failed to get location name'],
  ['position', () => getGoogleReverseGeocode(1, 2), 30, 'Failed to get location name', 'Failed to get location name'],
];

process.env.EXPO_PUBLIC_MOCK_CALLS = '1';
const mockTimeout = 'WireMock request timeout after 30000ms';
const mock500 = 'WireMock request failed: 500 Internal Server Error';
const local: typeof live = [
  ['detail', () => bookingService.getDetailRetrieve({ hotelCode: '00123', ...dates }), 30, mockTimeout, mock500],
  ['confirm', () => bookingService.confirmReservation({ customerLastName: 'Moss' }), 60, timeout60, status500],
];

describe.each([
  ['dev65', live],
  ['local', local],
] as const)('in %s', (environment, operations) => {
  beforeAll(() => {
    store.dispatch(setEnvironment(environment));
    initApiClients({ apiEnv: environment, dataEnv: environment, timeout: 30_000 });
    setupInterceptors({ renewIfDue: async () => undefined, replace: async () => false });
  });

  test.each(operations)('%s ends in time, whatever happens', async (_, call, limit, onSilence, onExplanation) => {
    expect(await meet('silent', call, limit)).toEqual({ message: onSilence, seconds: limit });
    expect(await meet('stalled', call, limit)).toEqual({ message: onSilence, seconds: limit });
    expect(await meet('refused', call)).toEqual({ message: expect.any(String), seconds: 0 });
    expect(await meet('cut off', call)).toEqual({ message: expect.any(String), seconds: 0 });
    expect(await meet('explained', call)).toEqual({ message: onExplanation, seconds: 0 });
  });
});

const getFee = () => bookingService.getPropertyFee({ propertyId: 'TI:00123', locale: 'en-us' });

test('a hotel whose fee notice fails has none', async () => {
  store.dispatch(setEnvironment('dev65'));
  expect(await meet('silent', getFee, 30)).toEqual({ answer: {}, seconds: 30 });
  expect(await meet('explained', getFee)).toEqual({ answer: {}, seconds: 0 });
});

test('no failure brings a token or a guest into the log', () => {
  const logged = inspect(log.mock.calls, { depth: 10, maxArrayLength: null });
  expect(log.mock.calls.length).toBeGreaterThan(20);
  expect(logged).toContain('GET /ZORServices/loyalty/V4/member/reservations 500 ERR_BAD_RESPONSE');
  expect(logged).not.toMatch(/secret|Moss|Ada/);
});
