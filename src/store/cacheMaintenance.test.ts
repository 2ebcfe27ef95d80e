import { persistQueryClientRestore, persistQueryClientSave } from '@tanstack/react-query-persist-client';

import { getAppVersion } from '@/platform/appInfo/appInfo';

import { appStorage } from './appStorage';
import { clearCacheIfNeeded } from './cacheMaintenance';
import { persistOptions, queryClient } from './queryClient';

jest.mock('@/platform/appInfo/appInfo', () => ({
  ...jest.requireActual<object>('@/platform/appInfo/appInfo'),
  getAppVersion: jest.fn(),
}));

const now = Date.UTC(2026, 4, 4);
const week = 604_800_000;
const data = { common: {} };

beforeEach(() => {
  appStorage.clearAll();
  jest.useFakeTimers({ now });
});
afterEach(() => queryClient.clear());

test.each([
  ['the first run', undefined, undefined, false, now],
  ['the same version, a week later to the millisecond', '6.0.0', String(now - week), false, now - week],
  ['a millisecond more', '6.0.0', String(now - week - 1), true, now],
  ['a new version', '5.9.0', String(now), true, now],
  ['a run that has lost its time', '6.0.0', undefined, true, now],
])('%s', async (_name, version, lastClear, isCleared, remembered) => {
  jest.mocked(getAppVersion).mockReturnValue('6.0.0');
  if (version) appStorage.set('@zandoro/cached_app_version', version);
  if (lastClear) appStorage.set('@zandoro/last_cache_clear', lastClear);
  queryClient.setQueryData(['GET_TRANSLATIONS'], data);

  await expect(clearCacheIfNeeded()).resolves.toBe(isCleared);
  expect(queryClient.getQueryData(['GET_TRANSLATIONS'])).toBe(isCleared ? undefined : data);
  expect(appStorage.getString('@zandoro/cached_app_version')).toBe('6.0.0');
  expect(appStorage.getString('@zandoro/last_cache_clear')).toBe(String(remembered));
});

test("the last run's snapshot, read while the caches are being cleared, brings nothing back", async () => {
  const persistence = { queryClient, ...persistOptions };
  const start = async (version: string) => {
    jest.mocked(getAppVersion).mockReturnValue(version);
    queryClient.clear();
    const clearing = clearCacheIfNeeded();
    await persistQueryClientRestore(persistence);
    await clearing;
    return queryClient.getQueryData(['GET_TRANSLATIONS']);
  };
  await start('6.0.0');
  queryClient.setQueryData(['GET_TRANSLATIONS'], data);
  void persistQueryClientSave(persistence);
  await jest.runAllTimersAsync(); // it is written a little later
  expect(await start('6.0.0')).toEqual(data);
  expect(await start('6.1.0')).toBeUndefined();
});
