/*
 * Renders the party screen alone, on the real store and with a mocked alert. The tests set up a
 * party in the store, work the controls by their ids, and read the store again after Apply,
 * because the screen's changes stay its own until then.
 */
import { renderComponent } from '../../../../jest/renderComponent';

import { NavigationContainer } from '@react-navigation/native';
import { fireEventAsync, screen } from '@testing-library/react-native';

import { showAlert } from '@/platform/alert/showAlert';
import {
  discardBookingModificationState,
  setAdults,
  setChildAge,
  setChildren,
  setRoomCount,
} from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { PartyCompositionIds as ids } from './PartyCompositionIds';
import { PartyCompositionScreen } from './PartyCompositionScreen';

// The mock records the alert's arguments, which is how a refused Apply is recognised.
jest.mock('@/platform/alert/showAlert', () => ({ showAlert: jest.fn() }));

const press = (id: string) => fireEventAsync.press(screen.getByTestId(id));
const open = () =>
  renderComponent(
    <NavigationContainer>
      <PartyCompositionScreen />
    </NavigationContainer>,
  );
/**
 * Picks the party's fields alone, so that toEqual isn't disturbed by the rest of the booking.
 */
const readParty = () => {
  const { roomCount, adults, children, childrenAges, bringingPets } = store.getState().booking;
  return { roomCount, adults, children, childrenAges, bringingPets };
};
/** The wheel itself needs a finger: screen readers turn it step by step. */
const turnWheel = () =>
  fireEventAsync(screen.getByTestId(ids.ageWheel), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });

// The store outlives each test: without this the party of one would be the start of the next.
beforeEach(() => store.dispatch(discardBookingModificationState()));

test('nothing is kept before all children have their age', async () => {
  [setChildren(3), setChildAge({ index: 0, age: 5 }), setChildAge({ index: 1, age: 7 })].forEach(store.dispatch);
  store.dispatch(setChildAge({ index: 2, age: 2 }));
  await open();
  await press(ids.childrenDecrementButton);
  await press(ids.childrenIncrementButton); // another child: the age of the one before is gone
  await press(ids.petsToggle);
  await press(ids.applyButton);
  expect(showAlert).toHaveBeenCalledWith('Please select the ages of all children', undefined, [{ text: 'OK' }]);
  // The refused Apply has written nothing: the old third age and the pets setting are still there.
  expect(readParty()).toMatchObject({ childrenAges: [5, 7, 2], bringingPets: false });

  await press(ids.childAgeRow(3));
  await turnWheel();
  await fireEventAsync.press(screen.getByText('Cancel'));
  // Cancel drops the turn of the wheel, so the row still has no age.
  expect(screen.getByTestId(ids.childAgeRow(3))).toHaveTextContent('Child 3 Age');
  await press(ids.childAgeRow(3));
  await fireEventAsync.press(screen.getByText('Done'));
  // Done without a turn takes the wheel's starting value, 0. That is a real age, shown as "< 1",
  // and not the same as none.
  expect(screen.getByTestId(ids.childAgeRow(3))).toHaveTextContent('Child 3 Age< 1');
  await press(ids.childAgeRow(2));
  await turnWheel();
  await fireEventAsync.press(screen.getByText('Done'));
  await press(ids.applyButton);
  // One step took the second child from 7 to 8.
  expect(readParty()).toEqual({ roomCount: 1, adults: 1, children: 3, childrenAges: [5, 8, 0], bringingPets: true });
});

test('counts stay within what can be booked, wherever they came from', async () => {
  // Six adults are more than can be booked, eight rooms one fewer than the limit.
  [setAdults(6), setRoomCount(8)].forEach(store.dispatch);
  await open();
  expect(screen.getByTestId(ids.adultsIncrementButton)).toBeDisabled();
  expect(screen.getByTestId(ids.childrenDecrementButton)).toBeDisabled();
  expect(screen.queryByTestId(ids.maxRoomLinkText)).toBeNull();
  await press(ids.roomsIncrementButton);
  expect(screen.getByTestId(ids.roomsIncrementButton)).toBeDisabled();
  expect(screen.getByText('Need more than 9 rooms?')).toBeOnTheScreen();
  await press(ids.applyButton);
  // Apply brings the six adults down to 4, though their counter was never touched.
  expect(readParty()).toMatchObject({ roomCount: 9, adults: 4 });
});
