/*
 * Mounts hooks inside the app's real store, query client and `ContentProvider`, and replaces only
 * calls of `contentService`. The tests follow a text from the loaded labels to `useLocale`, and to
 * the plain `t` that works outside components. The last one compares the configuration seen by a
 * hook with the snapshot read elsewhere. Store and query client outlive a test, so the language is
 * set before each one and the cache cleared after it.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setApiClientsReady, setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { useAppConfig } from './appConfig/useGetAppConfig';
import { bundledAppConfig } from './appConfig/normalizeAppConfig';
import { getAppConfigSnapshot } from './appConfig/getAppConfigSnapshot';
import { ContentProvider } from './ContentProvider';
import { contentService } from './contentService';
import { t, type TranslationParams } from './strings/translate';
import { useLocale } from './useLocale';

const Wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <ContentProvider>{children}</ContentProvider>
    </QueryClientProvider>
  </Provider>
);

/**
 * The empty `no` counts as missing in the tests below. `nights` mixes a plain placeholder, one
 * with spaces and one that gets no parameter.
 */
const labels = { common: { yes: 'Oui', no: '' }, stays: { nights: '{{count}} nuits, {{ count }}, {{who}}' } };
const getTranslations = jest.spyOn(contentService, 'getTranslations');

beforeEach(() => {
  store.dispatch(setApiClientsReady(true));
  store.dispatch(setLanguage('fr-ca'));
});
afterEach(() => queryClient.clear());

test('a text is the language’s, else the English one, else its key', async () => {
  // Holds the promise's resolver, so the test decides when the labels arrive and can look at the
  // English text first.
  let answer: ((texts: typeof labels) => void) | undefined;
  getTranslations.mockReturnValue(new Promise((resolve) => (answer = resolve)));
  const { result } = await renderHookAsync(useLocale, { wrapper: Wrapper });
  expect(result.current.t('common.yes')).toBe('Yes'); // until the labels are there
  answer?.(labels);
  await waitFor(() => expect(result.current.t('common.yes')).toBe('Oui'));
  // Editors' configuration names texts too, and may name one that doesn't exist.
  const translate: (key: string, params?: TranslationParams | boolean, isFallbackAllowed?: boolean) => string =
    result.current.t;
  expect(translate('common.no')).toBe('No');
  // A boolean in second place is the fallback flag; once parameters stand there, the flag moves to
  // third place, as in the next check.
  expect(translate('common.no', false)).toBe('common.no');
  expect(translate('common.no', {}, false)).toBe('common.no');
  // `common` names a group of texts and not a text, so the key itself comes back.
  expect(translate('common')).toBe('common');
  expect(translate('nowhere.constructor')).toBe('nowhere.constructor');
  // Only `{{count}}` is filled: the spaced form isn't matched, and `who` has no parameter.
  expect(translate('stays.nights', { count: 3 })).toBe('3 nuits, {{ count }}, {{who}}');
  // Outside components too the language's texts come first.
  expect([t('common.yes'), t('common.no'), t('common.no', labels), t('common.no', labels, true)]).toEqual([
    'Oui',
    'No',
    'common.no',
    'No',
  ]);
});

test('a failed load leaves the labels of an earlier run, and a change of language never shows another’s', async () => {
  // `updatedAt: 0` makes these labels stale from the start, so mounting the hook asks the service
  // again and meets the failure.
  queryClient.setQueryData([QueryKeys.GET_TRANSLATIONS, 'fr-ca'], labels, { updatedAt: 0 });
  getTranslations.mockRejectedValue(new Error('offline'));
  const { result } = await renderHookAsync(useLocale, { wrapper: Wrapper });
  await waitFor(() => expect(getTranslations).toHaveBeenCalledWith('fr-ca'));
  expect(result.current.t('common.yes')).toBe('Oui');
  expect(queryClient.getQueryData([QueryKeys.GET_TRANSLATIONS, 'fr-ca'])).toBe(labels);
  await act(async () => store.dispatch(setLanguage('de-de')));
  expect(result.current.t('common.yes')).toBe('Yes');
});

test('screens and other code read the same configuration', async () => {
  const config = { ...bundledAppConfig, maxRoomCount: 4 };
  jest.spyOn(contentService, 'getAppConfig').mockResolvedValue(config);
  expect(getAppConfigSnapshot()).toBe(bundledAppConfig);
  const { result } = await renderHookAsync(useAppConfig, { wrapper: Wrapper });
  await waitFor(() => expect(result.current.maxRoomCount).toBe(4));
  expect(getAppConfigSnapshot()).toBe(result.current);
});
