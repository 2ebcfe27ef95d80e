/*
 * Runs the renewal of stay dates inside a real navigator with a faked clock. The stored dates and
 * those a screen receives from useStayDates are checked separately, since the two may differ while
 * a screen holds the renewal back. SearchResults comes first in the stack, so each test starts
 * there.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, renderAsync } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { setEndDate, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { useStayDates } from './useStayDates';
import { useStayDatesRenewal } from './useStayDatesRenewal';

const Stack = createNativeStackNavigator();
const shown = jest.fn();

function Screen() {
  shown(useStayDates());
  return null;
}

function Navigator() {
  useStayDatesRenewal();
  return (
    <Stack.Navigator>
      <Stack.Screen component={Screen} name={Screens.SearchResults} />
      <Stack.Screen component={Screen} name={Screens.SearchWidget} />
      <Stack.Screen component={Screen} name={Screens.Booking} />
    </Stack.Navigator>
  );
}

const readStored = () => {
  const { startDate, endDate } = store.getState().booking;
  return [startDate, endDate];
};
/**
 * Setting the time fires no timers; advancing by a minute lets the shared clock tick. The tick
 * therefore comes a minute later than the given time: 03:58 is checked at 03:59, just before the
 * cutoff.
 */
const waitUntil = (time: string) =>
  act(async () => {
    jest.setSystemTime(new Date(time));
    jest.advanceTimersByTime(60_000);
  });

beforeEach(async () => {
  // Has to come before rendering, or the clock's interval would be a real one.
  jest.useFakeTimers({ now: new Date('2027-03-10T23:00:00') });
  store.dispatch(setStartDate('2027-03-10'));
  store.dispatch(setEndDate('2027-03-12'));
  await renderAsync(
    <Provider store={store}>
      <NavigationContainer ref={rootNavigationRef}>
        <Navigator />
      </NavigationContainer>
    </Provider>,
  );
});

test('a search moves on with the calendar once last night can no longer be booked', async () => {
  await waitUntil('2027-03-11T03:58:00');
  expect(readStored()).toEqual(['2027-03-10', '2027-03-12']);
  await waitUntil('2027-03-11T04:00:00');
  expect(readStored()).toEqual(['2027-03-11', '2027-03-12']);
  expect(shown).toHaveBeenLastCalledWith({ startDate: '2027-03-11', endDate: '2027-03-12' });
});

test('a booking keeps the dates of its room; the search behind it moves on when the guest is back', async () => {
  await act(async () => rootNavigationRef.navigate(Screens.Booking));
  await waitUntil('2027-03-12T09:00:00');
  expect(readStored()).toEqual(['2027-03-10', '2027-03-12']);
  await act(async () => rootNavigationRef.goBack());
  // Both days are stale by 12 March: the start becomes today, and an end on that same day leaves
  // no night, so it moves to the 13th.
  expect(readStored()).toEqual(['2027-03-12', '2027-03-13']);
});

test('the empty form offers today whenever that is; what was searched for keeps its night through midnight', async () => {
  await act(async () => rootNavigationRef.navigate(Screens.SearchWidget));
  await act(async () => {
    store.dispatch(setStartDate(''));
    store.dispatch(setEndDate(''));
  });
  await waitUntil('2027-03-11T01:00:00');
  // An empty start sorts before any day, so it becomes today, the 11th, although the night of the
  // 10th is still bookable.
  expect(shown).toHaveBeenLastCalledWith({ startDate: '2027-03-11', endDate: '2027-03-12' });
  expect(readStored()).toEqual(['', '']);
  await act(async () => rootNavigationRef.goBack());
  await waitUntil('2027-03-12T01:00:00');
  // The 11th was stored on returning to the results. Had the dates stayed empty, this would be the
  // 12th.
  expect(readStored()).toEqual(['2027-03-11', '2027-03-12']);
});
