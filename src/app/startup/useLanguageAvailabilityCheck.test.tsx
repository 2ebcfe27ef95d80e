/*
 * Runs useLanguageAvailabilityCheck once for each row and looks at the language left in the store
 * and at the number of alerts. A row sets the stored language, the device's locale and the offered
 * list before the hook mounts, since its effect decides as soon as a list is loaded.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { showAlert } from '@/platform/alert/showAlert';
import { getDeviceLocales } from '@/platform/locales/locales';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { useLanguageAvailabilityCheck } from './useLanguageAvailabilityCheck';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/locales/locales', () => ({ getDeviceLocales: jest.fn() }));

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

// Otherwise the row without a list would find that of the row before.
afterEach(() => queryClient.clear());

// The columns are the stored language, the device's, the offered ones, the expected one and the
// alerts. The order of the last two rows matters: the alert of the first sets a flag that lasts
// for the whole module, so the second keeps de-de and shows none.
test.each([
  ['a first launch takes the language of the device', '', 'fr-CA', ['en-us', 'fr-ca'], 'fr-ca', 0],
  ['a language takes the form in which it is offered', 'EN-us', 'de-DE', ['en-US', 'de-de'], 'en-US', 0],
  ['a language that is still offered stays', 'tr-tr', 'de-DE', ['en-us', 'tr-tr'], 'tr-tr', 0],
  ['a list that could not be had says nothing about a language', 'de-de', 'en-US', undefined, 'de-de', 0],
  [
    "a language that is gone gives way to the device's, and the guest is told",
    'de-de',
    'tr-TR',
    ['en-us', 'tr-tr'],
    'tr-tr',
    1,
  ],
  ['the guest is told once for each run', 'de-de', 'tr-TR', ['en-us', 'tr-tr'], 'de-de', 0],
])('%s', async (_name, stored, device, offered, language, alerts) => {
  // The mock is shared by all rows, and each counts only its own alerts.
  jest.mocked(showAlert).mockClear();
  jest
    .mocked(getDeviceLocales)
    .mockReturnValue([{ languageTag: device, languageCode: '', regionCode: '', usesMetric: true }]);
  store.dispatch(setLanguage(stored));
  const languages = offered?.map((code) => ({ language: code, enabled: true }));
  if (languages) queryClient.setQueryData([QueryKeys.GET_MOBILE_LANGUAGES], languages);

  await renderHookAsync(() => useLanguageAvailabilityCheck(), { wrapper });
  expect(store.getState().app.language).toBe(language);
  expect(showAlert).toHaveBeenCalledTimes(alerts);
});
