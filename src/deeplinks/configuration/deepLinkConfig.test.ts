/*
 * Tests how a deep link configuration is checked, downloaded and read back. Answers are faked at
 * the HTTP client while the real query client holds the cached copy, so a download case sets up
 * both and then looks at the version that wins and at the warning. The service is called directly
 * and not through the query, so its result is read from the return value and not from the cache.
 */
import { answerRequests } from '../../../jest/answerRequests';

import { apiClient } from '@/services/http/registry';
import { queryClient } from '@/store/queryClient';

import { bundledConfig } from './bundledConfig';
import { deepLinkService } from './deepLinkService';
import { deepLinkConfigQuery, getDeepLinkConfig } from './getDeepLinkConfig';
import type { DeepLinkConfig } from './types';
import { validateDeepLinkConfig } from './validateDeepLinkConfig';

const { queryKey: key } = deepLinkConfigQuery;
const withVersion = (version: string) => ({ ...bundledConfig, version });
const answerWith = (config: unknown) => ({ 'deep-linking-mobile-config': config });

const warn = jest.spyOn(console, 'warn').mockImplementation(() => undefined);

// Warnings recorded earlier would break the cases that expect none, and a version left in the
// cache would decide the next case.
beforeEach(() => {
  warn.mockClear();
  queryClient.clear();
});

test('says all that is wrong with a configuration', () => {
  expect(validateDeepLinkConfig(bundledConfig)).toEqual({ valid: true, errors: [] });
  expect(validateDeepLinkConfig(null).errors).toEqual(['Config is null, undefined, or not an object']);
  // The blank version counts as empty, and a lifetime of zero isn't positive. The null entry in
  // `screenMappings` goes unreported, because entries are looked at only once the frame is right.
  const wrongFrame = { ...bundledConfig, version: ' ', cacheTtlSeconds: 0, internalDomains: [], urlMappings: {} };
  expect(validateDeepLinkConfig({ ...wrongFrame, screenMappings: [null] }).errors).toEqual([
    'Missing or empty "version" field',
    '"cacheTtlSeconds" must be a positive number',
    '"internalDomains" must be a non-empty array',
    '"urlMappings" must be an array',
  ]);
  // Near misses: the number 302 instead of the text, and `Host` with a capital. The null entry
  // lacks both of its fields and so gives two errors.
  const wrongEntries = {
    preprocessUrls: [{ pattern: 'a.example', type: 302 }],
    urlMappings: [{ from: 'a', to: 'b' }, { from: 'a' }],
    deeplinkWhiteList: [{ pattern: 'a.example', viewIn: 'webview', match: 'Host' }],
    screenMappings: [null],
  };
  expect(validateDeepLinkConfig({ ...bundledConfig, ...wrongEntries }).errors).toEqual([
    'preprocessUrls[0]: "type" must be "301" or "302"',
    'urlMappings[1]: missing or empty "to"',
    'deeplinkWhiteList[0]: "match" must be "host", "path", or "full"',
    'screenMappings[0]: missing or empty "pattern"',
    'screenMappings[0]: missing or empty "screen"',
  ]);
});

// The columns are name, cached version or null for none, HTTP status, body, version returned and
// warning, where `/^$/` means no warning. `1.10` beats `1.9` because parts are compared as
// numbers, and `1.x` is taken since it can't be shown to be older.
test.each([
  ['a newer one', '1.9', 200, answerWith(withVersion('1.10')), '1.10', /^$/],
  ['one of the same version', '2', 200, answerWith(withVersion('2.0.0')), '2.0.0', /^$/],
  ['one whose version cannot be compared', '1.4', 200, answerWith(withVersion('1.x')), '1.x', /^$/],
  ['an older one', '1.4', 200, answerWith(withVersion('1.3')), '1.4', /"1\.3" is older than cached version "1\.4"/],
  ['a broken one', '1.5', 200, answerWith({ version: '9' }), '1.5', /failed validation; keeping cached version/],
  ['a broken one at first', null, 200, answerWith({}), '1.4', /failed validation; using bundled fallback\. Errors:$/],
  ['no answer', '1.5', 503, '', '1.5', /deepLinkingMobileConfig\.json; keeping cached version$/],
  ['no answer at first', null, 503, '', '1.4', /deepLinkingMobileConfig\.json; using bundled fallback$/],
  ['an empty answer', null, 200, {}, '1.4', /Remote config response is empty; using bundled fallback/],
  ['another document', null, 200, { labels: {} }, '1.4', /missing expected key "deep-linking-mobile-config"/],
])('downloads %s', async (_name, cached, status, answer, version, warning) => {
  if (cached) queryClient.setQueryData(key, withVersion(cached));
  answerRequests(answer, status);
  expect(await deepLinkService.fetchDeeplinkConfig()).toMatchObject({ version });
  expect(warn.mock.calls.map(([text]) => String(text)).join('')).toMatch(warning);
});

test('a download that takes too long fails', async () => {
  // Must come before the download starts, or the service would set a real timer of 30 seconds.
  jest.useFakeTimers();
  answerRequests({});
  // Gives no answer by itself: only the abort signal ends the request.
  apiClient.getHttpInstance().defaults.adapter = ({ signal }) =>
    new Promise((_, reject) => {
      signal?.addEventListener?.('abort', () => reject(new Error('aborted')));
    });
  // The handler is attached before time moves, so the rejection doesn't go unhandled while the
  // timers run.
  const end = deepLinkService.fetchDeeplinkConfig().catch((failure: Error) => failure.message);
  await jest.advanceTimersByTimeAsync(30_000);
  jest.useRealTimers();
  expect(await end).toContain('[DeepLink] Config fetch timed out after 30000ms from /content/dam/');
});

test('a kept configuration that is broken gives way to the built-in one', () => {
  queryClient.setQueryData(key, withVersion('1.5'));
  expect(getDeepLinkConfig().version).toBe('1.5');
  // Has nothing but a version, so it fails validation although that version is the newer one.
  queryClient.setQueryData(key, { version: '1.6' } as DeepLinkConfig);
  expect(getDeepLinkConfig()).toBe(bundledConfig);
  expect(queryClient.getQueryData(key)).toBeUndefined();
});
