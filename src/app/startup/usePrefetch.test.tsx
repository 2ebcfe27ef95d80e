import { dehydrate } from '@tanstack/react-query';
import { act, cleanupAsync, renderHookAsync, waitFor } from '@testing-library/react-native';

import { connectToCompany } from '../../../jest/connectToCompany';
import { Providers } from '../../../jest/renderComponent';

import { getTranslationsQuery } from '@/content/strings/useGetTranslation';
import { bundledConfig } from '@/deeplinks/configuration/bundledConfig';
import { deepLinkConfigQuery } from '@/deeplinks/configuration/getDeepLinkConfig';
import { readSnapshot } from '@/store/keptAnswers';
import { queryClient } from '@/store/queryClient';
import { setApiClientsReady, setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { usePrefetch } from './usePrefetch';

const company = connectToCompany();
afterEach(cleanupAsync);

test('a start asks for nothing before requests can be sent, and then for new texts and rules of links, however fresh the kept ones are', async () => {
  const { queryKey } = getTranslationsQuery('en-us');
  store.dispatch(setApiClientsReady(false));
  store.dispatch(setLanguage('en-us'));
  queryClient.setQueryData(queryKey, { common: { close: 'Kept' } });
  queryClient.setQueryData(deepLinkConfigQuery.queryKey, { ...bundledConfig, version: '0.1' });
  const send = jest.spyOn(company, 'request');
  const { result } = await renderHookAsync(() => usePrefetch(), { wrapper: Providers });
  expect(send).not.toHaveBeenCalled();

  await act(async () => store.dispatch(setApiClientsReady(true)));
  await waitFor(() => expect(queryClient.getQueryData(queryKey)).toMatchObject({ common: { close: 'Close' } }));
  await waitFor(() =>
    expect(queryClient.getQueryData(deepLinkConfigQuery.queryKey)).not.toMatchObject({ version: '0.1' }),
  );
  await waitFor(() => expect(result.current).toBe(true));
});

/** The families that come back after a restart. */
const getKept = () => {
  const snapshot = { buster: '', timestamp: Date.now(), clientState: dehydrate(queryClient) };
  const { queries } = readSnapshot(JSON.stringify(snapshot)).clientState;
  return queries.map(({ queryKey }) => queryKey[0]).sort();
};

test('what a start has loaded is there again at the next one', async () => {
  await renderHookAsync(() => usePrefetch(), { wrapper: Providers });
  const families = [
    'GET_ACCOUNT_SCREEN_CONTENT',
    'GET_APP_CONFIG',
    'GET_DEEP_LINK_CONFIG',
    'GET_HERO_CAROUSEL',
    'GET_MOBILE_SURFACE_IDS',
    'GET_OFFERS_DEALS_CONTENT',
    'GET_SPECIAL_RATES',
    'GET_SPLASH_SCREEN',
    'GET_TAB_BARS_LABELS',
    'GET_TRANSLATIONS',
    'GET_TRAVEL_BUNDLE_TABS',
    'GET_ZR_CORVIA_SUBSCRIPTION_AMOUNT',
  ];
  await waitFor(() => expect(getKept()).toEqual(families));
});
