/*
 * Opens the brand page against the mock company service, with a real brand from the list of brands
 * as the starting point. Each test changes only the fields it is about. Hotels arrive after the
 * first render, so the tests wait for cards, or for the loading state to go, before they judge
 * what is there. Store, query cache and navigation are the app's own, which lets the last test
 * follow a press through to its effects.
 */
import { act, fireEventAsync, screen, waitFor } from '@testing-library/react-native';

import { logout } from '@/auth/session/session';
import type { HotelBrand } from '@/navigation/offerParams';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { queryClient } from '@/store/queryClient';
import { setPropertyDates } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { connectToCompany } from '../../../../jest/connectToCompany';
import { renderScreen } from '../../../../jest/renderScreen';
import { signInAs } from '../../../../jest/signInAs';
import { getOurBrands } from '../OurBrands/brands/getOurBrands';
import { BrandDetailIds } from './BrandDetailIds';
import { BrandDetailScreen } from './BrandDetailScreen';

const company = connectToCompany();
let surplo: HotelBrand;

/**
 * `PropertyOverview` is registered as a second screen, so that pressing a card has somewhere to
 * go.
 */
const open = (changes: Partial<HotelBrand> = {}) =>
  renderScreen(BrandDetailScreen, Screens.BrandDetail, { brand: { ...surplo, ...changes } }, [
    Screens.PropertyOverview,
  ]);
const findCards = () => screen.findAllByRole('button', { name: /^Surplo Holidays \w+/ });

// Loaded once and never changed by the tests: `open` spreads it into a new object each time.
beforeAll(async () => {
  const groups = await getOurBrands();
  surplo = groups.flatMap(({ brands }) => brands).find(({ brandCode }) => brandCode === 'sp')!;
});
beforeEach(async () => {
  // What a test changes on the service, such as a favourite, must not reach the next one.
  await company.request('/mock/reset', { method: 'POST' });
  jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('three hotels are put forward; one that can’t be loaded is left out', async () => {
  // The brand names five, so the three cards below show a limit and not just all there is.
  expect(surplo.featuredHotels).toHaveLength(5);
  await open();
  expect(await findCards()).toHaveLength(3);
  jest.spyOn(console, 'error').mockImplementation();
  // The first is a real hotel without its "SP:" prefix, which still loads. The second has a prefix
  // and no number, the third a number that no hotel has; neither gets a card.
  await open({ featuredHotels: [surplo.featuredHotels![3]!.replace('SP:', ''), 'SP:', 'SP:00000'] });
  expect(await findCards()).toHaveLength(1);
});

test.each<[string, Partial<HotelBrand>]>([
  ['no hotels', { featuredHotels: undefined }],
  ['only unknown ones', { featuredHotels: ['SP:00000', 'SP:'] }],
  ['neither hotels nor a description', { featuredHotels: undefined, description: undefined }],
])('a brand with %s says nothing of hotels', async (_, changes) => {
  jest.spyOn(console, 'error').mockImplementation();
  await open({ ...changes, categoryLabel: undefined, images: [] });
  // The heading may be judged only once loading is over; before that its absence would prove
  // nothing.
  await waitFor(() => expect(screen.queryByTestId(BrandDetailIds.featuredHotelsLoading)).not.toBeOnTheScreen());
  expect(screen.queryByText('Featured Hotels')).not.toBeOnTheScreen();
  // With no images, four placeholders fill the grid.
  expect(screen.getAllByTestId(BrandDetailIds.brandPhotoGridPlaceholder)).toHaveLength(4);
});

test('a link stands within its sentence', async () => {
  const description = '<p>See <a href="https://www.zandoro.example/story">our story</a> first.</p>';
  await open({ description, featuredHotels: [] });
  expect(screen.getByRole('link', { name: 'our story' })).toBeOnTheScreen();
  expect(screen.getByText('See our story first.')).toBeOnTheScreen();
});

test('a hotel is hearted, and opened without the dates of the one before', async () => {
  await signInAs(company, 'nia@guests.example');
  await open();
  const [card] = await findCards();
  // Pressed any earlier, the heart could still be overwritten by the answer that is on its way.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0)); // the member's favourites are known
  const [heart] = screen.getAllByRole('button', { name: 'Add to Favorites' });
  await fireEventAsync.press(heart!);
  expect(await screen.findByRole('button', { name: 'Remove from Favorites' })).toBeOnTheScreen();

  // Dates left from another hotel, which opening this one has to clear.
  store.dispatch(setPropertyDates({ startDate: '2027-03-01', endDate: '2027-03-02', specialRateType: 'AAA' }));
  await fireEventAsync.press(card!);
  // Hotels are listed as "SP:" and a number, but the route takes the number alone.
  const propertyId = surplo.featuredHotels![0]!.slice('SP:'.length);
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.PropertyOverview,
    params: { propertyId, isAvailable: true },
  });
  expect(store.getState().booking.propertyDates).toBeNull();
  // Signing out updates the shared store, so it runs within `act`, and no session is left behind.
  await act(logout);
});
