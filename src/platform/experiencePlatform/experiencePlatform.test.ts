/*
 * Runs both forms of the experience platform against a fake fetch and compares the requests they
 * send. Which form is loaded depends on the variant in the mocked build extras, so open() sets
 * that first and then loads the modules anew, which also clears the environment and identities
 * they hold in memory. readRequests() hands over the recorded requests and forgets them, so each
 * reading covers only what came since the last.
 */
import type { BuildExtras } from '@/platform/appInfo/buildExtras';

const mockExtras: BuildExtras = {};

jest.mock('@/platform/appInfo/buildExtras', () => ({
  getBuildExtras: () => mockExtras,
  getDevelopmentServer: () => '192.0.2.7:8081',
}));

/**
 * Counts on across all tests of the file, as reloading the modules doesn't reset it. Only the
 * first test that needs a device id can therefore expect "device-1".
 */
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
  // Also drops recorded calls and answers that an earlier test queued but didn't use.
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
  // The address can't be built before the start, so this attempt leaves no request in the list
  // below.
  await expect(platform.sendEvent({ eventType: 'pageView' })).rejects.toThrow('not started');
  await platform.start('zandoro/staging');
  await platform.sendEvent({ eventType: 'pageView' });
  await platform.setConsents({ collect: { val: 'y' }, marketing: { preferred: 'push', push: { val: 'n' } } });
  // With nobody signed in, the device's own id is the primary one.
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

test('events say who is signed in, and pushes end for the token that was announced, also when that fails at first', async () => {
  const platform = await open('prod');
  await platform.start('zandoro/staging');
  await platform.addIdentity('MemberId', '111');
  await platform.addIdentity('MemberId', '222');
  await platform.removeIdentity('MemberId', '111');
  expect(await platform.getIdentities('MemberId')).toEqual(['222']);
  await platform.setPushIdentifier(null); // there is none to forget
  // One answer for the announcement, one for the withdrawal. Both calls below start at once, and
  // only their queue makes sure that each meets its own answer.
  fetchMock.mockResolvedValueOnce(answer(200)).mockResolvedValueOnce(answer(503));
  const [, end] = await Promise.allSettled(['token', null].map((token) => platform.setPushIdentifier(token)));
  expect(end?.status).toBe('rejected');
  // The failed withdrawal left the token in the store, so this call sends it once more and gets
  // the usual 200.
  await platform.setPushIdentifier(null);
  await platform.removeIdentity('MemberId', '222');
  await platform.sendEvent({});

  const FPID = [{ id: expect.any(String), primary: false }];
  const identityMap = { FPID, MemberId: [{ id: '222', authenticatedState: 'authenticated', primary: true }] };
  const announce = (denylisted: boolean) => ({
    event: {
      xdm: { timestamp: expect.any(String), identityMap },
      data: { pushNotificationDetails: [expect.objectContaining({ token: 'token', denylisted })] },
    },
  });
  const anonymous = { FPID: [{ id: expect.any(String), primary: true }] };
  // The very first call with null is missing here, as no token was known; the withdrawal appears
  // twice, once refused and once accepted.
  expect(readRequests().map(({ body }) => body)).toEqual([
    announce(false),
    announce(true),
    announce(true),
    { event: { xdm: { timestamp: expect.any(String), identityMap: anonymous } } },
  ]);
});

const propose = (name: string) => {
  // The mock records a call before it runs, so the last request is the one being answered. Its
  // surfaces come back as scopes, which spares the test from knowing the app's id.
  const { body } = readRequests().at(-1) as { body: { query: { personalization: { surfaces: string[] } } } };
  const payload = body.query.personalization.surfaces.map((scope) => ({ scope, items: [{ data: name }] }));
  return { ok: true, json: async () => ({ handle: [{ type: 'personalization:decisions', payload }] }) } as Response;
};

test('whoever reads proposals waits for the answer under way, and hears of its failure', async () => {
  const platform = await open('mock');
  fetchMock.mockImplementation(async () => propose('first'));
  // Not awaited on purpose: the reading below has to find the question still open. "offers/c" was
  // never asked for and gives an empty list.
  const update = platform.updatePropositions(['offers/a', 'offers/b']);
  expect(await platform.getPropositions(['offers/b', 'offers/c'])).toEqual({
    'offers/b': [expect.objectContaining({ items: [{ data: 'first' }] })],
    'offers/c': [],
  });
  await update;

  // From here on "offers/b" holds a failed answer, while "offers/a" keeps its earlier one because
  // each surface has its own entry.
  fetchMock.mockResolvedValue(answer(503));
  await expect(platform.updatePropositions(['offers/b'])).rejects.toThrow('503');
  await expect(platform.getPropositions(['offers/b'])).rejects.toThrow('503');
  expect(await platform.getPropositions(['offers/a'])).toEqual({ 'offers/a': [expect.anything()] });
});

test('a platform that refuses or never answers is an error, not a wait without end', async () => {
  const platform = await open('mock');
  fetchMock.mockResolvedValueOnce(answer(503));
  await expect(platform.sendEvent({})).rejects.toThrow('503');

  // Only now, since the event above needs the real clock to get through its pause of 50 ms.
  jest.useFakeTimers();
  fetchMock.mockImplementationOnce(
    (_, request) =>
      new Promise((__, reject) => {
        // This request never settles by itself; only the sender's abort signal ends it.
        request?.signal?.addEventListener('abort', () => reject(new Error('aborted')));
      }),
  );
  const end = platform.sendEvent({}).catch((failure: Error) => failure.message);
  // Covers the 50 ms pause before sending and then 10 seconds of waiting for the answer.
  await jest.advanceTimersByTimeAsync(10_050);
  expect(await end).toBe('aborted');
});
