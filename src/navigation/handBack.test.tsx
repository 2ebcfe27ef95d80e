/*
 * Runs both ends of the hand-back on a real native stack: the hotel opens the player, the player
 * closes with a position, and the hotel's effect passes it to `received`. That mock is never
 * cleared, so its calls add up through the test.
 */
import { NavigationContainer, useNavigation } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { useGoBackWith, useHandedBack } from './handBack';
import { rootNavigationRef } from './rootNavigationRef';
import { Screens } from './screens';

const Stack = createNativeStackNavigator();
const received = jest.fn();

function Hotel() {
  const navigation = useNavigation();
  // Both hooks read the same route parameter; its `from` keeps the photo callback silent when the
  // film closes.
  useHandedBack(Screens.PropertyVideoPlayer, ({ position }) => received('film', position));
  useHandedBack(Screens.FocusedImageView, ({ currentIndex }) => received('photo', currentIndex));
  return <Text onPress={() => navigation.navigate(Screens.PropertyVideoPlayer, { videoUrl: 'film' })}>Watch</Text>;
}

function Player() {
  const goBackWith = useGoBackWith(Screens.PropertyVideoPlayer);
  return <Text onPress={() => goBackWith({ position: 12 })}>Close</Text>;
}

const getRoutes = () => rootNavigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);

test('a screen learns once where the one above it was closed, and keeps its own parameters', async () => {
  // With a route beneath the hotel, a second press that went back once more would end on the
  // search results and fail the test.
  const routes = [{ name: Screens.SearchResults }, { name: Screens.PropertyOverview, params: { hotelId: '06929' } }];
  await renderAsync(
    <NavigationContainer initialState={{ index: 1, routes }} ref={rootNavigationRef}>
      <Stack.Navigator>
        <Stack.Screen component={Player} name={Screens.SearchResults} />
        <Stack.Screen component={Hotel} name={Screens.PropertyOverview} />
        <Stack.Screen component={Player} name={Screens.PropertyVideoPlayer} />
      </Stack.Navigator>
    </NavigationContainer>,
  );

  await fireEventAsync.press(screen.getByText('Watch'));
  const close = screen.getByText('Close');
  // Kept beforehand, because the second press comes when the player's route has already gone.
  const press = close.props.onPress as () => void;
  await act(async () => {
    press();
    press();
  });
  expect(received.mock.calls).toEqual([['film', 12]]);
  // `toEqual` ignores the undefined `handedBack` that clearing leaves among the parameters.
  expect(getRoutes()).toEqual([
    [Screens.SearchResults, undefined],
    [Screens.PropertyOverview, { hotelId: '06929' }],
  ]);

  await fireEventAsync.press(screen.getByText('Watch'));
  await act(async () => rootNavigationRef.goBack());
  // Still the one call from the first closing: going back without the button hands over nothing.
  expect(received).toHaveBeenCalledTimes(1);
});
