import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';

import { getAppVersion } from '@/platform/appInfo/appInfo';
import { clearImageDisk } from '@/platform/imageCache/imageCache';
import { getIsConnected } from '@/platform/network/network';

import { appStorage } from './appStorage';
import { clearPicturesIfNeeded } from './cacheMaintenance';
import { persistOptions, queryClient } from './queryClient';

jest.mock('@/platform/appInfo/appInfo', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/appInfo'),
  getAppVersion: jest.fn(),
}));
jest.mock('@/platform/imageCache/imageCache', () => ({ clearImageDisk: jest.fn(), clearImageMemory: jest.fn() }));
jest.mock('@/platform/network/network', () => ({
  getIsConnected: jest.fn(),
  subscribeToNetwork: () => () => undefined,
}));

const now = Date.UTC(2026, 4, 4);
const week = 604_800_000;

beforeEach(() => {
  appStorage.clearAll();
  jest.clearAllMocks();
  jest.useFakeTimers({ now });
});
afterEach(() => queryClient.clear());

test.each([
  ['the first run', undefined, undefined, true, false, now],
  ['the same version, a week later to the millisecond', '6.0.0', now - week, true, false, now - week],
  ['a millisecond more', '6.0.0', now - week - 1, true, true, now],
  ['the same without a network', '6.0.0', now - week - 1, false, false, now - week - 1],
  ['a new version', '5.9.0', now, true, true, now],
  ['a run that has lost its time', '6.0.0', undefined, true, true, now],
])('%s', async (_name, version, lastClear, isConnected, isCleared, remembered) => {
  jest.mocked(getAppVersion).mockReturnValue('6.0.0');
  jest.mocked(getIsConnected).mockResolvedValue(isConnected);
  if (version) appStorage.set('@zandoro/cached_app_version', version);
  if (lastClear) appStorage.set('@zandoro/last_cache_clear', String(lastClear));

  await expect(clearPicturesIfNeeded()).resolves.toBe(isCleared);
  expect(clearImageDisk).toHaveBeenCalledTimes(isCleared ? 1 : 0);
  expect(appStorage.getString('@zandoro/cached_app_version')).toBe('6.0.0');
  expect(appStorage.getString('@zandoro/last_cache_clear')).toBe(String(remembered));
});

async function start(version: string) {
  const persistence = { queryClient, ...persistOptions, buster: version };
  queryClient.clear();
  await persistQueryClientRestore(persistence);
  return { persistence, kept: queryClient.getQueryData(['GET_TRANSLATIONS']) };
}

test('what the last run has kept comes back however old it is, but never to another version', async () => {
  const data = { common: {} };
  const { persistence } = await start('6.0.0');
  queryClient.setQueryData(['GET_TRANSLATIONS'], data);
  void persistQueryClientSave(persistence);
  await jest.runAllTimersAsync(); // it is written a little later
  jest.setSystemTime(now + 5 * week);
  expect((await start('6.0.0')).kept).toEqual(data);
  expect((await start('6.1.0')).kept).toBeUndefined();
});
