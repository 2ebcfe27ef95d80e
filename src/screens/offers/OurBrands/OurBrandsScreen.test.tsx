/*
 * Runs the whole app, goes to the brands through the root navigation and presses what a guest
 * would press. The tests check what is on the screen and, through a spy on the event platform,
 * what the presses report. They share the network switch and the spies, which are set anew before
 * each test.
 */
import { network, renderApp } from '../../../../jest/renderApp';

import { act, fireEventAsync, screen, within } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { experiencePlatform } from '@/platform/experiencePlatform/experiencePlatform';
import { QueryKeys } from '@/store/queryKeys';

import { BrandsExploreIds, OurBrandsIds } from './OurBrandsIds';

const openBrands = async () => {
  // The app has to be rendered first, as the navigation ref works only once its container is
  // mounted.
  await renderApp();
  await act(async () => rootNavigationRef.navigate(Screens.OurBrands));
};
const press = async (role: 'button' | 'tab', name: string | RegExp) =>
  fireEventAsync.press(await screen.findByRole(role, { name }));
const findHero = (name: string) => screen.findByRole('header', { name });

/** Presses, with what they say of their place. */
const readEvents = () =>
  jest.mocked(experiencePlatform.sendEvent).mock.calls.flatMap(([{ eventType, buttonClick, cardClick }]) => {
    // An event carries a button click or a card click, and merging the two lets one line read
    // either.
    const { buttonText, buttonUrl, cardText, cardUrl, componentDescription } = {
      ...(buttonClick as Record<string, string>),
      ...(cardClick as Record<string, string>),
    };
    // Other events of the app are dropped by their address, so the lists below hold just the
    // presses on this screen. A press on the partner tab reads 'Partner Hotels (Our Brands)'.
    const isOwn = eventType && (buttonUrl ?? cardUrl)?.startsWith('app://our-brands');
    return isOwn ? [`${buttonText ?? cardText} (${componentDescription})`] : [];
  });

beforeEach(() => {
  // A test that fails while the network is down would otherwise leave it down for the next.
  network.isDown = false;
  jest.spyOn(experiencePlatform, 'sendEvent').mockResolvedValue();
  jest.spyOn(console, 'info').mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

test('the hero follows the last tab that was pressed, and a tile opens its brand', async () => {
  await openBrands();
  await findHero('Hotels');
  // Three tabs in a row, without waiting for the hero in between: its text must end up with the
  // last one, not with one that was passed on the way.
  await press('tab', 'Destinations');
  await press('tab', 'Partner Hotels');
  await press('tab', 'Condos & Resorts');
  await findHero('Condos & Resorts');
  expect(screen.queryByRole('header', { name: 'Destinations' })).not.toBeOnTheScreen();
  await fireEventAsync.press(screen.getByTestId(OurBrandsIds.condoResortsTabTile('sp')));
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({
    name: Screens.BrandDetail,
    params: { brand: { brandCode: 'sp', categoryLabel: 'Resorts' } },
  });
  expect(readEvents()).toEqual([
    'Destinations (Our Brands)',
    'Partner Hotels (Our Brands)',
    'Condos & Resorts (Our Brands)',
    'Surplo Holidays (Condo Resorts)',
  ]);
});

test('hotel brands stand by category, the first one open', async () => {
  await openBrands();
  // The search for brands stays within the tab's own container, so a match elsewhere on the screen
  // can't count.
  const tab = within(await screen.findByTestId(BrandsExploreIds.brandDetailContainer));
  expect(tab.getByRole('button', { name: 'Zandoro Grand' })).toBeOnTheScreen();
  expect(tab.queryByRole('button', { name: 'Vantry Inn' })).not.toBeOnTheScreen();
  // The pattern fixes just the start of the name. The same button opens the category and closes it
  // again, and reports Expand and then Collapse.
  await press('button', /^Economy/);
  expect(tab.getByRole('button', { name: 'Vantry Inn' })).toBeOnTheScreen();
  await press('button', /^Economy/);
  expect(tab.queryByRole('button', { name: 'Vantry Inn' })).not.toBeOnTheScreen();
  expect(readEvents()).toEqual(['Economy (Our Brands - Expand)', 'Economy (Our Brands - Collapse)']);
});

test('without an answer the hero has the app’s own words, and the brands come with the next try', async () => {
  await renderApp();
  // Goes down after the app has rendered, so that it is the requests made from here on that fail.
  network.isDown = true;
  await act(async () => rootNavigationRef.navigate(Screens.OurBrands));
  await screen.findByText('Something went wrong. Please try again.');
  expect(screen.getByText(/^Choose from more than 9,000 hotels/)).toBeOnTheScreen();
  network.isDown = false;
  await press('button', 'Retry');
  const tab = await screen.findByRole('tab', { name: 'Destinations' });

  const { queryClient } = await import('@/store/queryClient');
  // The key also holds the language, so it is matched by its first part.
  const brands = queryClient.getQueryCache().find({ queryKey: [QueryKeys.GET_HOTEL_BRANDS], exact: false });
  await act(async () => {
    // Sets the error beside the data that the query already has, which is the state after a failed
    // refresh. The tabs must stay, and the error text must not come back.
    brands?.setState({ status: 'error', error: new Error('The refresh failed') });
    await new Promise((resolve) => setTimeout(resolve)); // observers hear of it in the next step
  });
  expect(tab).toBeOnTheScreen();
  expect(screen.queryByText('Something went wrong. Please try again.')).not.toBeOnTheScreen();
});
