/**
 * Checks how the SDK module starts, what it sends as consent and what those who wait for it are
 * told. The platform and the push permission are replaced by objects that the tests steer, and the
 * console is silenced but recorded. Each test loads its own copy of the module through `beginRun`,
 * because the module remembers its start. Timers are fake, so waits of seconds pass at once when a
 * test advances them.
 */
const mockPlatform = {
  start: jest.fn(async (_id: string) => undefined as void),
  sendEvent: jest.fn(async (_data: object) => undefined as void),
  setConsents: jest.fn(async (_consents: object) => undefined as void),
};
const mockPush = { isAllowed: false };

// Jest lifts these calls above the imports and allows their factories only outer names that begin
// with `mock`. The same object is given to every fresh copy of the module, so its recorded calls
// stay readable here.
jest.mock('@/platform/experiencePlatform/experiencePlatform', () => ({ experiencePlatform: mockPlatform }));
jest.mock('@/platform/push/getIsPushAllowed', () => ({ getIsPushAllowed: async () => mockPush.isAllowed }));

const [info, warn, error] = (['info', 'warn', 'error'] as const).map((level) =>
  jest.spyOn(console, level).mockImplementation(() => undefined),
);

/** The start's state lasts as long as the app runs. */
const beginRun = async () => {
  // Without this the import would give back the cached module, still started by the test before.
  jest.resetModules();
  return import('./adobeSDK');
};

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});

test('the platform starts once, and who waits hears of it when the consent has been sent', async () => {
  const { startAdobeSDK, waitForAdobeSDKInitialization } = await beginRun();
  startAdobeSDK('first');
  // The first start is still under way, so this id is dropped without a warning; only the third
  // call, after success, warns.
  startAdobeSDK('second');
  const isStarted = waitForAdobeSDKInitialization();
  expect(warn).not.toHaveBeenCalled();
  expect(await isStarted).toBe(true);
  startAdobeSDK('third');
  expect(mockPlatform.start.mock.calls).toEqual([['first']]);
  expect(mockPlatform.setConsents.mock.calls).toEqual([
    [{ collect: { val: 'y' }, marketing: { preferred: 'push', push: { val: 'n' } } }],
  ]);
  expect(mockPlatform.sendEvent.mock.calls).toEqual([[{ consents: { marketing: { push: { val: 'n' } } } }]]);
  expect(warn?.mock.calls).toEqual([[expect.stringContaining('adobeAppId changed to third')]]);
});

test('after a start that failed another app id may start it', async () => {
  mockPlatform.start.mockRejectedValueOnce(new Error('offline'));
  const { startAdobeSDK, waitForAdobeSDKInitialization } = await beginRun();
  startAdobeSDK('first');
  // Waiting here lets the failed start finish. Until then a second call would be taken for a
  // repeat and ignored.
  expect(await waitForAdobeSDKInitialization()).toBe(false);
  expect(error).toHaveBeenCalledTimes(1);
  startAdobeSDK('second');
  expect(await waitForAdobeSDKInitialization()).toBe(true);
});

test('without an app id nothing starts, and nobody waits for long', async () => {
  const { startAdobeSDK, waitForAdobeSDKInitialization } = await beginRun();
  startAdobeSDK('');
  const isStarted = waitForAdobeSDKInitialization();
  // One poll of 100 ms finds no start under way, so the answer comes long before the limit of 5000
  // ms.
  await jest.advanceTimersByTimeAsync(100);
  expect(await isStarted).toBe(false);
  expect(warn).toHaveBeenCalledWith(expect.stringContaining('Adobe app ID not found.'));
  expect(mockPlatform.start).not.toHaveBeenCalled();
});

test('who waits for a start that begins a moment later hears of it, and not for ever for one that hangs', async () => {
  mockPlatform.start.mockReturnValueOnce(new Promise(() => undefined));
  const { startAdobeSDK, waitForAdobeSDKInitialization } = await beginRun();
  // Asked before the start, this takes the polling path, which has a limit. Asked after it, the
  // call would await the hanging start itself and never end.
  const isStarted = waitForAdobeSDKInitialization();
  startAdobeSDK('first');
  await jest.advanceTimersByTimeAsync(5000);
  expect(await isStarted).toBe(false);
});

test('a consent that cannot be sent does not stop the start', async () => {
  mockPush.isAllowed = true;
  // Only the consent fails: the platform has started by then, so the answer is still true.
  mockPlatform.setConsents.mockRejectedValueOnce(new Error('offline'));
  const { startAdobeSDK, waitForAdobeSDKInitialization } = await beginRun();
  startAdobeSDK('first');
  expect(await waitForAdobeSDKInitialization()).toBe(true);
  expect(warn).toHaveBeenCalledWith('[AEP Push] Failed setting consent:', expect.any(Error));
  expect(info).toHaveBeenCalledWith('✅ Adobe SDK initialized successfully');
});
