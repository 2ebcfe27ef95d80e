/*
 * Checks that useDeepLinkConfigPrefetch waits for the API clients and then sends one request, even
 * with a fresh copy in the cache. The bundled configuration stands for the kept copy, and a
 * different version in the answer tells the two apart.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { answerRequests } from '../../../jest/answerRequests';

import { bundledConfig } from '@/deeplinks/configuration/bundledConfig';
import { queryClient } from '@/store/queryClient';
import { QueryKeys } from '@/store/queryKeys';
import { setApiClientsReady } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { useDeepLinkConfigPrefetch } from './useDeepLinkConfigPrefetch';

const wrapper = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

afterEach(() => queryClient.clear());

test('a launch fetches the configuration anew, however fresh the kept one is', async () => {
  const key = [QueryKeys.GET_DEEP_LINK_CONFIG];
  queryClient.setQueryData(key, bundledConfig);
  const sent = answerRequests({ 'deep-linking-mobile-config': { ...bundledConfig, version: '1.5' } });
  const app = await renderHookAsync(() => useDeepLinkConfigPrefetch(), { wrapper });
  // Until the clients are ready the hook passes an empty list to useQueries. The query is
  // therefore mounted only by the dispatch below, and its refetchOnMount of 'always' passes over
  // the fresh copy.
  expect(sent).toHaveLength(0);
  await act(async () => store.dispatch(setApiClientsReady(true)));
  await waitFor(() => expect(queryClient.getQueryData(key)).toMatchObject({ version: '1.5' }));
  expect(sent).toHaveLength(1);
  await app.unmountAsync();
});
