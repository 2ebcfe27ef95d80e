/*
 * Follows the hook from clients that are not ready to a country in the real store, with only the
 * web request replaced. The query client is made outside the wrapper, so its cache outlasts each
 * render.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { setApiClientsReady, setLanguage } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { geoService } from './geoService';
import { useGetGeoLocation } from './useGetGeoLocation';

const queryClient = new QueryClient();
const Providers = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

test('the country is learned once for each language, as soon as requests can leave', async () => {
  const fetchGeoLocation = jest.spyOn(geoService, 'fetchGeoLocation').mockResolvedValue({ countryCode: 'CA' });
  await renderHookAsync(useGetGeoLocation, { wrapper: Providers });
  // The query is disabled until the clients are ready, so mounting alone must ask nothing.
  expect(fetchGeoLocation).not.toHaveBeenCalled();

  await act(async () => void store.dispatch(setApiClientsReady(true)));
  await waitFor(() => expect(store.getState().app.countryCode).toBe('CA'));
  await act(async () => void store.dispatch(setLanguage('fr-ca')));
  await act(async () => void store.dispatch(setLanguage('en-us')));
  // Two calls for three language settings: the return to en-us finds its answer in the cache,
  // which never turns stale.
  expect(fetchGeoLocation.mock.calls).toEqual([['en-us'], ['fr-ca']]);
  queryClient.clear();
});
