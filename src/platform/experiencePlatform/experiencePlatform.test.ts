import type { BuildExtras } from '@/platform/appInfo/buildExtras';

const mockExtras: BuildExtras = {};

jest.mock('@/platform/appInfo/buildExtras', () => ({
  getBuildExtras: () => mockExtras,
  getDevelopmentServer: () => '192.0.2.7:8081',
}));

let mockCount = 0;
jest.mock('@/platform/random/random', () => ({ makeUuid: () => `device-${(mockCount += 1)}` }));

const fetchMock = jest.fn<Promise<Response>, Parameters<typeof fetch>>();

async function open(appVariant: string) {
  jest.resetModules();
  Object.assign(mockExtras, { appVariant });
  const { experiencePlatform } = await import('./experiencePlatform');
  globalThis.fetch = fetchMock; // loading brings a new one each time
  return experiencePlatform;
}

const answer = (status: number) => ({ ok: status < 400, status }) as Response;

const readRequests = () =>
  fetchMock.mock.calls.splice(0).map(([address, request]) => ({
    address,
    body: JSON.parse(request?.body as string) as unknown,
  }));

beforeEach(() => {
  fetchMock.mockReset();
  fetchMock.mockImplementation(async () => answer(200));
});

test('in the mock flavour the local company gets the events as they are', async () => {
  const platform = await open('mock');
  await platform.sendEvent({ eventType: 'pageView' });
  expect(readRequests()).toEqual([{ address: 'http://192.0.2.7:8080/mock/events', body: { eventType: 'pageView' } }]);
});

test('otherwise the platform gets them, always from the same device', async () => {
  const platform = await open('prod');
  await expect(platform.sendEvent({ eventType: 'pageView' })).rejects.toThrow('not started');
  await platform.start('zandoro/staging');
  await platform.sendEvent({ eventType: 'pageView' });
  await platform.setConsents({ collect: { val: 'y' }, marketing: { preferred: 'push', push: { val: 'n' } } });
  const identityMap = { FPID: [{ id: 'device-1', primary: true }] };
  expect(readRequests()).toEqual([
    {
      address: 'https://edge.experience.example/ee/v2/interact?dataStreamId=zandoro%2Fstaging',
      body: { event: { xdm: { eventType: 'pageView', timestamp: expect.any(String), identityMap } } },
    },
    {
      address: 'https://edge.experience.example/ee/v1/privacy/set-consent?configId=zandoro%2Fstaging',
      body: { identityMap, consent: [expect.objectContaining({ standard: 'Adobe', version: '2.0' })] },
    },
  ]);
});

test('a platform that refuses or never answers is an error, not a wait without end', async () => {
  const platform = await open('mock');
  fetchMock.mockResolvedValueOnce(answer(503));
  await expect(platform.sendEvent({})).rejects.toThrow('503');

  jest.useFakeTimers();
  fetchMock.mockImplementationOnce(
    (_, request) =>
      new Promise((__, reject) => {
        request?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const end = platform.sendEvent({}).catch((failure: Error) => failure.message);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(await end).toBe('aborted');
});
