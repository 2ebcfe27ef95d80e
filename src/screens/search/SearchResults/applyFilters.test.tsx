import { startCompany } from '../../../../jest/startCompany';

import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { bookingService } from '@/services/bookingService';
import { queryClient } from '@/store/queryClient';
import { setDestination } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { useDistanceFilter } from './filters/useDistanceFilter';
import { useFoundHotels } from './hotels/useFoundHotels';
import { useSearchResultsScreen } from './useSearchResultsScreen';

const Stack = createNativeStackNavigator<RouteParams>();

const Screen = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name={Screens.SearchResults}>{() => children}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>
  </Provider>
);

function useScreen() {
  const distance = useDistanceFilter();
  const { applied, isChanging } = distance;
  const hotels = useFoundHotels({ searchTerm: 'Orlando', radius: applied.maxDistance, isPaused: isChanging });
  return useSearchResultsScreen(hotels, distance);
}

let company: Awaited<ReturnType<typeof startCompany>>;

beforeAll(async () => {
  company = await startCompany();
  for (const level of ['error', 'warn', 'info'] as const) jest.spyOn(console, level).mockImplementation();
  const description = 'Orlando, Florida, United States';
  store.dispatch(setDestination({ description, mainText: 'Orlando', secondaryText: 'Florida, United States' }));
});
afterAll(async () => {
  queryClient.clear();
  await company.stop();
});

/** Keeps what happens, in its order and with its time. */
function keepDiary() {
  const diary: { entry: string; time: number }[] = [];
  const write = (entry: string) => void diary.push({ entry, time: Date.now() });
  const cancelQueries = queryClient.cancelQueries.bind(queryClient);
  const removeQueries = queryClient.removeQueries.bind(queryClient);
  jest.spyOn(queryClient, 'cancelQueries').mockImplementation(async (filters) => {
    await cancelQueries(filters);
    const family = String(filters?.queryKey?.[0]);
    if (family === 'GET_SEARCH_IMAGES') await new Promise((resolve) => setTimeout(resolve, 50)); // the last of the three
    write(`cancelled ${family}`);
  });
  jest.spyOn(queryClient, 'removeQueries').mockImplementation((filters) => {
    write(`dropped ${String(filters?.queryKey?.[0])}`);
    removeQueries(filters);
  });
  const { getMultiPropertySearch } = bookingService;
  jest.spyOn(bookingService, 'getMultiPropertySearch').mockImplementation((request, options) => {
    write(`searched within ${request.radius}`);
    return getMultiPropertySearch(request, options);
  });
  jest.spyOn(experiencePlatform, 'sendEvent').mockImplementation(async (data) => {
    if ('searchRefinement' in data) write(`told ${JSON.stringify(data.searchRefinement)}`);
  });
  return diary;
}

test('a new distance drops the old search, then begins the new one, then is told', async () => {
  const { result } = await renderHookAsync(useScreen, { wrapper: Screen });
  await waitFor(() => expect(result.current.mergedProperties.length).toBeGreaterThan(100));
  await waitFor(() => expect(result.current.prices.isLoading).toBe(false));
  await act(async () => result.current.filters.distance.setPending({ maxDistance: 5 }));
  const diary = keepDiary();

  await act(async () => void result.current.applyFilters());
  expect(result.current).toMatchObject({ view: 'loading', filters: { distance: { isApplying: true } } });
  await act(async () => result.current.filters.sort.setPending('priceLowHigh'));
  await waitFor(() => expect(result.current.filters.distance.isApplying).toBe(false));

  expect(diary.map(({ entry }) => entry)).toEqual([
    'cancelled GET_MULTI_PROPERTY_SEARCH',
    'cancelled GET_SUMMARY_RETRIEVE',
    'cancelled GET_SEARCH_IMAGES',
    'dropped GET_MULTI_PROPERTY_SEARCH',
    'dropped GET_SEARCH_IMAGES',
    'dropped GET_SUMMARY_RETRIEVE',
    'searched within 5',
    'told {"searchRadius":"5 miles","sortBy":"Distance"}',
  ]);
  const [dropped = 0, , told = 0] = diary.slice(-3).map(({ time }) => time);
  expect(told - dropped).toBeGreaterThanOrEqual(495); // timers round

  await waitFor(() => expect(result.current.view).toBe('results'));
  expect(result.current.mergedProperties.every(({ distance }) => Number(distance) <= 5)).toBe(true);

  diary.length = 0;
  await act(() => result.current.applyFilters());
  expect(diary.map(({ entry }) => entry)).toEqual(['told {"searchRadius":"5 miles","sortBy":"Price (Low-High)"}']);
});
