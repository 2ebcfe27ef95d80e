import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { bookingService } from '../bookingService';
import { enrollmentService } from '../enrollmentService';

import { wireMockClient } from './WireMockClient';

process.env.EXPO_PUBLIC_MOCK_CALLS = '1';

describe('the local company', () => {
  const asked: [string, RequestInit | undefined][] = [];
  let body: unknown;

  beforeEach(() => {
    store.dispatch(setEnvironment('local'));
    asked.length = 0;
    jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
      asked.push([address as string, options]);
      return { ok: true, status: 200, json: async () => body } as Response;
    });
  });

  test('is asked for the rooms with everything that the guest chose', async () => {
    body = { roomStays: [] };
    await bookingService.getDetailRetrieve({
      hotelCode: '00123',
      stayDateRangeStart: new Date(2026, 2, 8),
      stayDateRangeEnd: new Date(2026, 2, 10),
      rateTypeFilter: 'loyalty',
      includeZRScp: true,
      promotionCode: undefined,
    });
    expect(decodeURIComponent(asked[0]![0])).toBe(
      'http://10.0.2.2:8080/ZORServices/hotel/availability/detailRetrieve?stayDateRangeStart=3/8/2026' +
        '&stayDateRangeEnd=3/10/2026&adultCount=1&childCount=0&language=en-us&hotelCode=00123' +
        '&rateTypeFilter=loyalty&includeZRScp=true',
    );
  });

  test('books nothing without a confirmation', async () => {
    body = { status: 'Error', errorMessage: 'Sold out' };
    await expect(bookingService.confirmReservation({ hotelId: '00123' })).rejects.toThrow('Sold out');
    expect(asked[0]![1]).toMatchObject({
      method: 'POST',
      body: '{"hotelId":"00123"}',
      headers: { 'Content-Type': 'application/json' },
    });
  });

  test('says why it refuses a booking', async () => {
    const errmsg = 'Your card was declined.';
    const refusal = { ok: false, status: 400, statusText: 'Bad Request', json: async () => ({ errmsg }) };
    jest.mocked(globalThis.fetch).mockResolvedValueOnce(refusal as Response);
    const failure = await bookingService.confirmReservation({ hotelId: '00123' }).catch((error: unknown) => error);
    expect(failure).toMatchObject({
      isAxiosError: true,
      message: 'WireMock request failed: 400 Bad Request',
      response: { status: 400, data: { errmsg } },
    });
  });

  test('gives the legal texts of a country', async () => {
    await enrollmentService.getPolicies({ tag: 'in-stay', language: 'en-US', country: 'CA' });
    await enrollmentService.getPolicies({ tag: 'in-stay' });
    expect(asked.map(([address]) => address.split('legal-copy')[1])).toEqual([
      ';lang=en-us;tag=in-stay;country=ca;',
      ';lang=en-us;tag=in-stay;',
    ]);
  });

  test('sees no empty query, and moves with the environment', async () => {
    await wireMockClient.get('/x', { a: null, b: undefined });
    store.dispatch(setEnvironment('fqa'));
    await wireMockClient.get('/x', { a: 1, b: null });
    expect(asked.map(([address]) => address)).toEqual(['http://10.0.2.2:8080/x', 'https://fqa.zandoro.example/x?a=1']);
  });
});
