import { startCompany } from '../../../jest/startCompany';

import { type NavigationProp, NavigationContext, type ParamListBase } from '@react-navigation/native';
import { focusManager, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHookAsync, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { DateUtils } from '@/content/dates/DateUtils';
import type { MultiPropertySearchRequest } from '@/services/search/types';
import { bookingService } from '@/services/bookingService';
import { queryClient } from '@/store/queryClient';
import {
  clearPropertyDates,
  setBookWithPoints,
  setDestination,
  setEndDate,
  setPropertyDates,
  setStartDate,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { useGetGoogleLocation } from '../criteria/useGetGoogleLocation';
import { useGetSearchImages } from '../images/useGetSearchImages';
import { getBrandData } from '../property/getBrandData';
import { isBookableAvailability } from './availability';
import { mergePropertiesWithSummaryRetrieve } from './mergeProperties';
import { useGetMultiPropertySearch } from './useGetMultiPropertySearch';
import { useGetSummaryRetrieve } from './useGetSummaryRetrieve';
import { useSummaryRetrieveSearchCriteria } from './useSummaryRetrieveSearchCriteria';

const prices = '/ZORServices/hotel/availability/summaryRetrieve';
const hotelSearch = '/TQRServices/services/search/getMultiPropertySearch';
const city = 'Orlando, Florida, United States';

let company: Awaited<ReturnType<typeof startCompany>>;

// Started once for all tests. The console is silenced because many of them cause failures on
// purpose.
beforeAll(async () => {
  company = await startCompany();
  for (const level of ['error', 'warn', 'info'] as const) jest.spyOn(console, level).mockImplementation();
});
// Dates are counted from today, so the stay of two nights never slips into the past.
beforeEach(() => {
  store.dispatch(setDestination({ description: city, mainText: 'Orlando', secondaryText: 'Florida, United States' }));
  store.dispatch(setStartDate(DateUtils.formatDate(DateUtils.add(new Date(), { days: 30 }))));
  store.dispatch(setEndDate(DateUtils.formatDate(DateUtils.add(new Date(), { days: 32 }))));
});
// Trouble ends before the cache is emptied. Without the emptying, the next test would find the
// hotels of this one and ask for nothing.
afterEach(async () => {
  await company.endTrouble();
  queryClient.clear();
});
afterAll(() => company.stop());

const Providers = ({ children }: PropsWithChildren) => (
  <Provider store={store}>
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  </Provider>
);

/**
 * Each step feeds the next: prices and pictures are asked for with the codes that the search has
 * found. The choice of points is read from the store without subscribing, so a test sets it before
 * it renders.
 */
function useResults({ isPaused = false } = {}) {
  const search = useGetMultiPropertySearch(city, { isPaused });
  const codes = search.properties.map(({ hotelCode }) => hotelCode);
  const { data, ...summary } = useGetSummaryRetrieve(useSummaryRetrieveSearchCriteria(codes));
  const hotels = mergePropertiesWithSummaryRetrieve(search.properties, data, store.getState().booking.bookWithPoints);
  const brands = search.properties.map(({ brand, brandTier }) => getBrandData(brand, brandTier).toLowerCase());
  const { galleries } = useGetSearchImages(codes, 'en-us', brands);
  return { search, summary, hotels, galleries };
}

/**
 * Gives the whole render result, for tests that change the props; the others need only the current
 * value.
 */
const render = () => renderHookAsync(useResults, { wrapper: Providers, initialProps: {} });
const renderResults = async () => (await render()).result;

// 200 is the page size of a search. Prices and pictures arrive separately, so each is waited for
// before the rates are looked at.
test('a search finds the hotels of a town with prices and pictures', async () => {
  const results = await renderResults();
  await waitFor(() => expect(results.current.hotels).toHaveLength(200));
  await waitFor(() => expect(results.current.summary.isLoading).toBe(false));
  await waitFor(() => expect(results.current.galleries.size).toBe(200));
  const bookable = results.current.hotels.filter((hotel) => isBookableAvailability(hotel.availabilityStatus));
  expect(bookable.length).toBeGreaterThan(100);
  expect(bookable.every(({ roomRates }) => roomRates && roomRates.averageAmountToDisplay > 0)).toBe(true);
});

// With five open and two full hotels, the first request takes the open ones and the second is left
// with just the full ones. Its answer must then still count as an answer, as must that for a
// single full hotel.
test.each([
  [0, 1],
  [5, 2],
])(
  'beside %i hotels with rooms %i without any have none, though alone they sound like a system that is down',
  async (open, full) => {
    const results = await renderResults();
    const list = (status: string) =>
      results.current.hotels.filter((hotel) => hotel.availabilityStatus === status).map(({ hotelCode }) => hotelCode);
    await waitFor(() => expect(list('UnAvailable').length).toBeGreaterThan(2));
    // Open hotels go first, so that they fill the first request.
    const codes = [...list('Available').slice(0, open), ...list('UnAvailable').slice(0, full)];
    const useHotels = () => useGetSummaryRetrieve(useSummaryRetrieveSearchCriteria(codes));
    const { result: hotels } = await renderHookAsync(useHotels, { wrapper: Providers });
    await waitFor(() => expect(hotels.current.isLoading).toBe(false));
    expect(hotels.current.pricesFailed).toBe(false);
    expect(hotels.current.data.roomStays).toHaveLength(open + full);
  },
);

// Six hotels make requests of five and one. The first fails as a whole, while the answer for the
// single hotel reads as if it were full, so one stay is there before the retry. Repeating only the
// failed request would leave that hotel wrongly full.
test('another try asks for the sixth of six hotels too: alone it seems full while the system is down', async () => {
  const results = await renderResults();
  const listOpen = () => results.current.hotels.filter(({ availabilityStatus }) => availabilityStatus === 'Available');
  await waitFor(() => expect(listOpen().length).toBeGreaterThan(100));
  const codes = listOpen()
    .slice(-6)
    .map(({ hotelCode }) => hotelCode);
  const useHotels = () => useGetSummaryRetrieve(useSummaryRetrieveSearchCriteria(codes));
  // Trouble starts after the open hotels have been picked, since picking them needs real prices.
  await company.makeTrouble(prices, 'serviceError');
  const { result: hotels } = await renderHookAsync(useHotels, { wrapper: Providers });
  const listStates = () => hotels.current.data.roomStays.map((stay) => stay.basicPropertyInfo.availabilityStatus);
  await waitFor(() => expect(hotels.current.pricesFailed).toBe(true));
  expect(listStates()).toEqual(['UnAvailable']);
  await company.endTrouble();
  // All six must come back as available, in the order in which they were asked for.
  await act(() => hotels.current.retryPrices());
  expect(listStates()).toEqual(codes.map(() => 'Available'));
});

/**
 * Both flags are compared in one step, because prices begin to load only after the search has
 * given its hotels.
 */
const untilSettled = (results: Awaited<ReturnType<typeof renderResults>>) =>
  waitFor(() => expect([results.current.search.isLoading, results.current.summary.isLoading]).toEqual([false, false]));

/** There are two requests for prices, and one fails before the other. */
const untilPricesFailed = (results: Awaited<ReturnType<typeof renderResults>>) =>
  waitFor(() => expect(results.current.summary).toMatchObject({ isLoading: false, pricesFailed: true }));

// In money all 200 hotels stay, marked as failed and without a status. With points none stay,
// because no rate in points is known for any of them. After the retry, rates appear in both cases.
test.each([false, true])('prices that could not be loaded are not missing rooms (points: %p)', async (withPoints) => {
  store.dispatch(setBookWithPoints(withPoints));
  await company.makeTrouble(prices);
  const results = await renderResults();
  await untilPricesFailed(results);
  expect(results.current.hotels.filter(({ pricesFailed }) => !pricesFailed)).toEqual([]);
  expect(results.current.hotels).toHaveLength(withPoints ? 0 : 200);
  expect(results.current.hotels[0]?.availabilityStatus).toBeUndefined();

  await company.endTrouble();
  await act(() => results.current.summary.retryPrices());
  await waitFor(() => expect(results.current.hotels.some(({ roomRates }) => roomRates)).toBe(true));
  expect(results.current.summary.pricesFailed).toBe(false);
  // The store outlives the test, so the choice is reset for those that follow.
  store.dispatch(setBookWithPoints(false));
});

test('when only the second price request fails, only its hotels have no prices, and they are not sold out', async () => {
  // Kept before the spy replaces it; otherwise the mock would call itself.
  const ask = bookingService.getSummaryRetrieve;
  jest.spyOn(bookingService, 'getSummaryRetrieve').mockImplementation(async (criteria, options) => {
    // Only the larger request, that for 195 hotels, has more than five codes and fails.
    if (criteria.hotelCode.length > 5) throw new Error('Busy');
    return ask(criteria, options);
  });
  const results = await renderResults();
  await untilPricesFailed(results);
  // The first five hotels went into the request that succeeds. They must have a status and no
  // failure, and the others just the reverse.
  const [first, others] = [results.current.hotels.slice(0, 5), results.current.hotels.slice(5)];
  expect(first.filter(({ availabilityStatus, pricesFailed }) => !availabilityStatus || pricesFailed)).toEqual([]);
  expect(others.filter(({ availabilityStatus, pricesFailed }) => availabilityStatus || !pricesFailed)).toEqual([]);
  jest.mocked(bookingService.getSummaryRetrieve).mockRestore();
});

// Prices fail first, while the hotels are still found. Then the search itself fails, and resetting
// its query drops the hotels it had, so the failure shows as an error and not as a failed refresh.
test('services may also report with a success status that they have failed', async () => {
  await company.makeTrouble(prices, 'serviceError');
  const results = await renderResults();
  await untilPricesFailed(results);
  await company.makeTrouble(hotelSearch, 'serviceError');
  await act(() => queryClient.resetQueries({ queryKey: ['GET_MULTI_PROPERTY_SEARCH'] }));
  await waitFor(() => expect(results.current.search.error).toBeTruthy());
});

/** Gives how many requests are on their way then. */
const comeBack = async () => {
  // The focus has to be lost first, as only a change of it tells the queries that the app is back.
  await act(async () => [false, true].forEach((isFocused) => focusManager.setFocused(isFocused)));
  return queryClient.isFetching();
};

// The screen starts out covered by another, so coming back to the app must load nothing for it.
// When the screen itself gets the focus, its prices are loaded again. When the app comes back with
// the screen in front, hotels and pictures are too.
test('whoever comes back to the app after a while loads what is in front, not the 200 hotels below it', async () => {
  const listeners: (() => void)[] = [];
  const navigation = {
    isFocused: jest.fn(() => false),
    // Collects the focus listeners, so that the test can call them as the navigation would.
    addListener: (event: string, listener: () => void) => {
      if (event === 'focus') listeners.push(listener);
      return () => undefined;
    },
  };
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext.Provider value={navigation as unknown as NavigationProp<ParamListBase>}>
      <Providers>{children}</Providers>
    </NavigationContext.Provider>
  );
  const { result } = await renderHookAsync(useResults, { wrapper, initialProps: {} });
  await waitFor(() => expect(result.current.galleries.size).toBe(200));
  await untilSettled(result);
  // Moves only the reading of the clock; timers run on as usual. Eleven minutes make the loaded
  // data old enough to be asked for again.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 11 * 60_000);
  expect(await comeBack()).toBe(0);
  await act(async () => listeners.forEach((listen) => listen()));
  expect(queryClient.isFetching()).toBe(2); // the prices
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  // Date.now already gives the mocked time here, so this adds another eleven minutes to the first.
  now.mockReturnValue(Date.now() + 11 * 60_000);
  navigation.isFocused.mockReturnValue(true);
  expect(await comeBack()).toBe(4); // hotels, their pictures, and prices in two requests
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  now.mockRestore();
  // Undefined hands the decision about focus back to the query library.
  focusManager.setFocused(undefined);
});

// A failed refresh sets its own flag and leaves the error null, because the 200 hotels loaded
// before can still be shown. The next successful retry clears the flag.
test('hotels that are there stay when their refresh fails', async () => {
  const results = await renderResults();
  await waitFor(() => expect(results.current.hotels).toHaveLength(200));
  await company.makeTrouble(hotelSearch);
  await act(() => results.current.search.retry());
  await waitFor(() => expect(results.current.search).toMatchObject({ hasRefreshFailed: true, error: null }));
  expect(results.current.hotels).toHaveLength(200);
  await company.endTrouble();
  await act(() => results.current.search.retry());
  await waitFor(() => expect(results.current.search.hasRefreshFailed).toBe(false));
});

// The calendar has the same dates as the search, so only the special rate sets it apart. Criteria
// for two hotels, as for a list, must leave the code out, while those for the one hotel carry it.
test("the special rate of one hotel's calendar reprices that hotel alone", async () => {
  const { startDate, endDate } = store.getState().booking;
  store.dispatch(setPropertyDates({ startDate, endDate, specialRateType: 'corporate-code', coupon: '1000200300' }));
  const { result } = await renderHookAsync(
    () => [
      useSummaryRetrieveSearchCriteria(['1', '2']),
      useSummaryRetrieveSearchCriteria(['1'], { bookWithPoints: false }),
    ],
    { wrapper: Providers },
  );
  expect(result.current.map(({ promotionCode }) => promotionCode)).toEqual([undefined, '1000200300']);
  store.dispatch(clearPropertyDates());
});

// Hotels are searched for by coordinates, so a failed place lookup has to end the loading and show
// as an error. One retry then has to get both the place and the hotels.
test('without a place nothing is searched for, and the guest learns it at once', async () => {
  await company.makeTrouble('/maps');
  const results = await renderResults();
  await waitFor(() => expect(results.current.search.error).toBeTruthy());
  expect(results.current.search).toMatchObject({ isLoading: false, properties: [] });
  await company.endTrouble();
  await act(() => results.current.search.retry());
  await waitFor(() => expect(results.current.search.properties).toHaveLength(200));
  expect(results.current.search.error).toBeNull();
});

// The form leaves its failed lookup in the shared query cache. The search must not settle for that
// failure, but ask again.
test('a search asks for the place itself when the form has failed to find it', async () => {
  await company.makeTrouble('/maps');
  const form = await renderHookAsync(() => useGetGoogleLocation('en-us', city, {}), { wrapper: Providers });
  await waitFor(() => expect(form.result.current.failureReason).toBeTruthy());
  await company.endTrouble();
  const results = await renderResults();
  await waitFor(() => expect(results.current.search.properties).toHaveLength(200));
});

// Removing the query takes its hotels away, and rendering once more would normally load them
// again. While paused nothing may be fetched, yet the search counts as loading, so that an empty
// list isn't taken for a result.
test('while a new distance is prepared, the old search does not start again', async () => {
  const { result, rerenderAsync } = await render();
  await waitFor(() => expect(result.current.hotels).toHaveLength(200));
  await rerenderAsync({ isPaused: true });
  await act(async () => queryClient.removeQueries({ queryKey: ['GET_MULTI_PROPERTY_SEARCH'] }));
  await rerenderAsync({ isPaused: true });
  expect(queryClient.isFetching({ queryKey: ['GET_MULTI_PROPERTY_SEARCH'] })).toBe(0);
  expect(result.current.search).toMatchObject({ isLoading: true, properties: [] });
  await rerenderAsync({ isPaused: false });
  await waitFor(() => expect(result.current.hotels).toHaveLength(200));
});

/**
 * The request is the last part of the query key. Only active queries count, as the one for the
 * earlier dates may still be in the cache. Both dates are undefined when there is none.
 */
const getAskedDates = () => {
  const [search] = queryClient.getQueryCache().findAll({ queryKey: ['GET_MULTI_PROPERTY_SEARCH'], type: 'active' });
  const request = search?.queryKey.at(-1) as MultiPropertySearchRequest | undefined;
  return [request?.checkin_date, request?.checkout_date];
};

// The stay is one night from March 1, as months count from zero in Date. At 3:30 the next morning
// that night is still searched for; from 4:00 on both dates move by a day, so that it stays one
// night.
test('a search left open over night goes on with the new day', async () => {
  // These three stay real, so that answers still arrive while the other timers stand still.
  jest.useFakeTimers({ now: new Date(2027, 2, 1, 12), doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] });
  store.dispatch(setStartDate('2027-03-01'));
  store.dispatch(setEndDate('2027-03-02'));
  const results = await renderResults();
  await untilSettled(results);
  await act(async () => {
    jest.setSystemTime(new Date(2027, 2, 2, 3, 30)); // the night that has begun can still be booked
    jest.advanceTimersByTime(60_000);
  });
  expect(getAskedDates()).toEqual(['2027-03-01', '2027-03-02']);
  await act(async () => {
    // Setting the time fires no timers, so a minute is run through afterwards to let the app
    // notice the new day.
    jest.setSystemTime(new Date(2027, 2, 2, 4));
    jest.advanceTimersByTime(60_000);
  });
  expect(getAskedDates()).toEqual(['2027-03-02', '2027-03-03']);
  jest.useRealTimers();
});
