import { network, renderApp } from '../../../jest/renderApp';

import { act, fireEvent, screen } from '@testing-library/react-native';

import type { PropertyContentElement } from '@/content/fetchers/properties';
import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { showAlert } from '@/platform/alert/showAlert';
import { openUrl } from '@/platform/links/links';
import { setSelectedProperty } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { readTexts } from '../../../jest/readTexts';
import { DiningsIds } from './Dinings/DiningsIds';
import { RestaurantInformationScreenIds } from './RestaurantInformation/RestaurantInformationScreenIds';

jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));
jest.mock('@/platform/links/links', () => ({
  ...jest.requireActual<object>('@/platform/links/links'),
  openUrl: jest.fn(async () => undefined),
}));

const press = (text: string) =>
  act(async () => {
    fireEvent.press(screen.getByText(text));
  });

beforeEach(async () => {
  network.isDown = false;
  await renderApp();
  await act(async () => store.dispatch(setSelectedProperty({ hotelCode: '87041', brand: 'ZT' })));
});

const openRestaurant = (restaurant: PropertyContentElement) =>
  act(async () => rootNavigationRef.navigate(Screens.RestaurantInformation, { restaurant }));

test('restaurants that could not be loaded say so, and come with the next try', async () => {
  network.isDown = true;
  await act(async () => rootNavigationRef.navigate(Screens.Dinings));
  await screen.findByText('Something went wrong. Please try again.');
  network.isDown = false;
  await press('Retry');
  await screen.findByTestId(DiningsIds.list);
  await press('Chez Odile');
  expect(rootNavigationRef.getCurrentRoute()).toMatchObject({ name: Screens.RestaurantInformation });
  expect(await screen.findByText('Make a Reservation')).toBeOnTheScreen();
});

test('amenities that nobody knew when the screen opened come with the next try', async () => {
  network.isDown = true;
  await act(async () => rootNavigationRef.navigate(Screens.Amenities));
  await screen.findByText('Something went wrong. Please try again.');
  network.isDown = false;
  await press('Retry');
  expect(await screen.findByText('Hotel Amenities')).toBeOnTheScreen();
});

test.each([
  ['87041', Screens.Amenities, /^\d+ rooms on \d+ floors, open since \d+$/],
  ['37502', Screens.Furnishings, /^\d+ square feet .+\.$/],
] as const)(
  'what editors write of hotel %s on its page %s is shown without their markup',
  async (hotelId, name, text) => {
    await act(async () => rootNavigationRef.navigate(Screens.PropertyOverview, { hotelId }));
    await screen.findAllByText('All Amenities');
    await act(async () => rootNavigationRef.navigate(name));
    expect((await screen.findAllByText(text)).length).toBeGreaterThan(0);
  },
);

test('the house rules carry the hotel’s own names', async () => {
  await act(async () => rootNavigationRef.navigate(Screens.HotelPolicies));
  await screen.findByText('Children Stay Free Policy');
  expect(readTexts()).toEqual(expect.arrayContaining(['Check In', '4:00 PM', 'Check Out', '11:00 AM']));
});

test('a call begins only when the guest has agreed', async () => {
  await openRestaurant({ title: '<b>Ember</b>', links: [{ '@type': 'call-icon', link: 'tel:+14075550100' }] });
  expect(screen.getByText('Ember')).toBeOnTheScreen();
  await press('Call Restaurant');
  const [, number, buttons] = jest.mocked(showAlert).mock.calls[0]!;
  expect(number).toBe('+14075550100');
  expect(openUrl).not.toHaveBeenCalled();
  await act(async () => buttons?.find(({ text }) => text === 'Yes')?.onPress?.());
  expect(openUrl).toHaveBeenCalledWith('tel:+14075550100');
});

test('links that must not open are not offered', async () => {
  await openRestaurant({
    title: 'Noon',
    links: [
      { '@type': 'web-icon', link: 'javascript:alert(1)' },
      { '@type': 'call-icon', link: 'https://a.example' },
      { '@type': 'button', link: '' },
    ],
  });
  expect(await screen.findByText('Noon')).toBeOnTheScreen();
  expect(screen.queryByText('Visit Website')).toBeNull();
  expect(screen.queryByText('Call Restaurant')).toBeNull();
  expect(screen.queryByTestId(RestaurantInformationScreenIds.stickyBottomBar)).toBeNull();
});
