/*
 * Presses a hotel in a small navigator and checks what reaches the store and which screen opens.
 * The real store and real navigation take part, while the screens themselves are empty, so the
 * outcome comes from the hook alone.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { renderComponent } from '../../../../jest/renderComponent';

import type { SearchResultProperty } from '@/booking/search/types';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { setPropertyDates } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { useOpenHotel } from './useOpenHotel';

const Stack = createNativeStackNavigator<RouteParams>();

/**
 * A hook that navigates must run inside a screen, so this component hosts it and offers its two
 * ways of opening: the hotel's page, and with true as second argument the calendar.
 */
function Results({ hotel }: { hotel: SearchResultProperty }) {
  const openHotel = useOpenHotel();
  return (
    <>
      <Text onPress={() => openHotel(hotel)}>Open</Text>
      <Text onPress={() => openHotel(hotel, true)}>Price Calendar</Text>
    </>
  );
}

async function renderResults(hotel: SearchResultProperty) {
  // Gives the tests a view of the current route from outside the component tree.
  const navigation = createNavigationContainerRef<RouteParams>();
  await renderComponent(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name={Screens.SearchResults}>{() => <Results hotel={hotel} />}</Stack.Screen>
        <Stack.Screen name={Screens.PropertyOverview}>{() => null}</Stack.Screen>
        <Stack.Screen name={Screens.PricingCalendar}>{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  return navigation;
}

// The first rate has no redemptionType, so its code RROD is passed on. The second has one, so its
// code SRB7 is held back and the store must contain null.
test.each([
  ['its rate', { ratePlanCode: 'RROD' }, 'RROD'],
  ['what the service takes for money, where points are wanted', { ratePlanCode: 'SRB7', redemptionType: 'T' }, null],
])("a hotel's calendar shows the prices of %s", async (_, roomRates, expected) => {
  await renderResults({ hotelCode: '06929', roomRates } as SearchResultProperty);
  await act(async () => screen.getByText('Price Calendar').props.onPress());
  expect(store.getState().booking.pricingCalendarRatePlanCode).toBe(expected);
});

test.each([
  ['Available', true],
  ['UnAvailable', false],
  [undefined, true], // its price hasn't come yet
])('a hotel with the status %s opens as one with rooms: %p', async (availabilityStatus, isAvailable) => {
  // Dates are stored first, so that the null expected at the end shows that opening the hotel
  // cleared them.
  store.dispatch(setPropertyDates({ startDate: '2027-03-01', endDate: '2027-03-02', specialRateType: 'AAA' }));
  const hotel = { hotelCode: '06929', hotelName: 'Roamstead', availabilityStatus } as SearchResultProperty;
  const navigation = await renderResults(hotel);
  await act(async () => screen.getByText('Open').props.onPress());
  // The route must carry isAvailable as a boolean even where the hotel has no status.
  expect(navigation.getCurrentRoute()).toMatchObject({ name: Screens.PropertyOverview, params: { isAvailable } });
  expect(store.getState().booking).toMatchObject({ selectedProperty: hotel, propertyDates: null });
});
