import { AxiosError, AxiosHeaders, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';

import { botManager } from '@/platform/botManager/botManager';
import { setEnvironment, setGeoLocation, setUuid } from '@/store/slices/appSlice';
import { clearAuth, setCredentials } from '@/store/slices/authSlice';
import { store } from '@/store/store';

import { setupInterceptors } from './interceptors';
import { apiClient, dataApiClient, initApiClients } from './registry';

jest.mock('@/platform/botManager/botManager', () => ({
  botManager: { start: jest.fn(), getSensorData: jest.fn(), showChallenge: jest.fn() },
}));
const bot = jest.mocked(botManager!);

const summaryPath = '/ZORServices/hotel/availability/summaryRetrieve';
const user = { sub: 's', membership_number: '1' };
const now = new Date('2026-09-01T12:00:00Z');
const logLocale =
  'loglocale={"language":"en-us","channel":"mobile","timestamp":1788264000000,"platform":"ios","seed":"device","serviceVersion":"1.0"};';

let sent: InternalAxiosRequestConfig[];
let answer: (request: InternalAxiosRequestConfig) => AxiosResponse;

const succeed = (config: InternalAxiosRequestConfig): AxiosResponse => ({
  data: 'fine',
  status: 200,
  statusText: 'OK',
  headers: {},
  config,
});

function fail(config: InternalAxiosRequestConfig, status: number, headers = {}): never {
  const response = { ...succeed(config), status, headers: new AxiosHeaders(headers) };
  throw new AxiosError('refused', 'ERR_BAD_REQUEST', config, undefined, response);
}

function select(environment: string): void {
  store.dispatch(setEnvironment(environment));
  initApiClients({ apiEnv: environment, dataEnv: environment, userAgent: 'Zandoro', timeout: 30_000 });
  setupInterceptors({ renewIfDue: async () => undefined, replace: async () => false });
  for (const client of [apiClient, dataApiClient]) {
    client.getHttpInstance().defaults.adapter = async (config) => {
      sent.push(config);
      return answer(config);
    };
  }
}

const getSentHeader = (name: string): unknown => sent.at(-1)?.headers.get(name) ?? undefined;

beforeEach(() => {
  jest.useFakeTimers({ now });
  sent = [];
  answer = succeed;
  bot.getSensorData.mockResolvedValue('sensor');
  store.dispatch(setUuid('device'));
  store.dispatch(setCredentials({ accessToken: 'A', refreshToken: 'R', idToken: 'I', user }));
  for (const level of ['error', 'warn', 'info'] as const) jest.spyOn(console, level).mockImplementation();
});

const key = 'zan-mdev-Tb5wQm8RzH3nKp7YcL2dFx4G';
const basic = { username: 'Zandoro', password: 'MZD%%B4962' };
const dev65 = 'https://dev65.zandoro.example';

test.each([
  ['prod', '/api/v1/x', 'Bearer A', undefined, undefined],
  ['stage', '/graphql/execute.json/zandoro/perks', 'Bearer A', basic, key],
  ['stage', '/ZORServices/loyalty/V4/member/profile', 'Bearer A', undefined, key],
  ['dev65', `${dev65}/api/v1/x`, 'Bearer A', undefined, key],
  // Addresses of others get nothing, whatever their path.
  ['stage', 'https://www.zandoro.example/content/zan/i18n11/en-us.json', undefined, undefined, undefined],
  ['dev3', `${dev65}/ZORServices/loyalty/V4/member/profile`, undefined, undefined, undefined],
  ['prod', '//elsewhere.example/api/v1/x', undefined, undefined, undefined],
  ['prod', 'https://www.zandoro.example.elsewhere.example/', undefined, undefined, undefined],
])('in %s a request to %s takes no more secrets than it may', async (environment, url, bearer, auth, mdev) => {
  select(environment);
  await apiClient.get(url, { headers: { Cookie: 'access_token=A' } });
  expect(getSentHeader('Authorization')).toBe(bearer);
  expect(sent[0]?.auth).toEqual(auth);
  expect(getSentHeader('X-ZAN-MDEV')).toBe(mdev);
  expect(Boolean(getSentHeader('Cookie'))).toBe(Boolean(bearer));
  expect(getSentHeader('User-Agent')).toBe('Zandoro');
});

test('in the mock environment no address leaves the machine', async () => {
  select('local');
  await apiClient.get(`${dev65}/graphql/execute.json/zandoro/mobile-app-config;lang=en-us?nonce=1`);
  expect(sent[0]?.url).toBe('http://10.0.2.2:8080/graphql/execute.json/zandoro/mobile-app-config;lang=en-us?nonce=1');
  await dataApiClient.get('/x');
  expect(sent[1]?.baseURL).toBe('http://10.0.2.2:8080');
});

test('the Cookie tells the session, the place and the language, and replaces an older one', async () => {
  select('prod');
  const headers = { Cookie: 'access_token=old' };
  await apiClient.get('/x', { headers });
  expect(getSentHeader('Cookie')).toBe(`refresh_token=R;access_token=A;id_token=I;region_code=*;${logLocale}`);

  store.dispatch(clearAuth());
  store.dispatch(setGeoLocation({ countryCode: 'CA', regionCode: '' }));
  await apiClient.get('/x', { headers });
  expect(getSentHeader('Cookie')).toBe(`country_code=CA;${logLocale}`);
  expect(getSentHeader('Authorization')).toBeUndefined();
});

test('a protected path takes fresh sensor data, but waits no longer than three seconds for it', async () => {
  select('prod');
  await apiClient.get(`${summaryPath}?hotelCode=1`);
  expect(getSentHeader('X-acf-sensor-data')).toBe('sensor');
  await apiClient.get(`${summaryPath}/`);
  expect(getSentHeader('X-acf-sensor-data')).toBeUndefined();

  bot.getSensorData.mockReturnValue(new Promise(() => undefined));
  const waiting = apiClient.get(summaryPath);
  store.dispatch(setCredentials({ accessToken: 'newer', refreshToken: 'R', idToken: 'I', user }));
  await jest.advanceTimersByTimeAsync(2999);
  expect(sent).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1);
  await waiting;
  expect(getSentHeader('X-acf-sensor-data')).toBeUndefined();
  expect(getSentHeader('Authorization')).toBe('Bearer newer');
});

test('a request is sent again once the guest has passed the challenge', async () => {
  select('prod');
  answer = (config) =>
    sent.length === 1 ? fail(config, 428, { 'Akamai-BM-Challenge-Context': 'context' }) : succeed(config);
  bot.showChallenge.mockResolvedValueOnce({ status: 'success', message: '' });
  await expect(apiClient.post('/x', { a: 1 })).resolves.toMatchObject({ data: 'fine' });
  expect(sent.map(({ data }) => data as string)).toEqual(['{"a":1}', '{"a":1}']);

  answer = (config) => fail(config, 428, { 'Akamai-BM-Challenge-Context': 'context' });
  bot.showChallenge.mockResolvedValueOnce({ status: 'cancel', message: '' });
  await expect(apiClient.get('/x')).rejects.toMatchObject({ response: { status: 428 } });

  answer = (config) => fail(config, 428);
  await expect(apiClient.get('/x')).rejects.toMatchObject({ response: { status: 428 } });
  expect(bot.showChallenge.mock.calls).toHaveLength(2);
});

test('a page that a gateway sends in the place of a service is no answer of it, and other pages are', async () => {
  select('prod');
  answer = (config) => ({ ...succeed(config), data: '\n<html>We are working on it</html>' });
  await expect(apiClient.get(summaryPath)).rejects.toMatchObject({ response: { status: 200 } });
  await expect(apiClient.get('/content/wallet.htm')).resolves.toMatchObject({ status: 200 });
});

test('a failure that is logged as it is tells nothing of the request, and code reads it as before', async () => {
  select('prod');
  answer = (config) => {
    const response = { ...succeed(config), status: 500 };
    throw Object.assign(new AxiosError('refused', 'E', config, undefined, response), { event: { target: config } });
  };
  const failure = await apiClient.post('/x', { guest: 'Ada' }).catch((error: unknown) => error as AxiosError);
  expect(JSON.stringify([failure, Object.entries(failure as AxiosError)])).not.toMatch(/Bearer|token=|Ada/);
  expect(JSON.parse(JSON.stringify(failure))).toMatchObject({ message: 'refused', status: 500 });
  expect(failure).toMatchObject({ config: { url: '/x' }, response: { status: 500 } });
});
