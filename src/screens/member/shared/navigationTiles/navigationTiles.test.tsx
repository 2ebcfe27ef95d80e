/*
 * Checks, through the whole row, that a tile outlives the loss of its picture and can still be
 * pressed.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';

import { renderComponent } from '../../../../../jest/renderComponent';
import { AccountNavigationTiles } from './AccountNavigationTiles';

test('a tile whose picture fails shows the drawing that is built in', async () => {
  const onPress = jest.fn();
  // The capitals in the id also exercise the lookup that ignores case.
  const tile = { id: 'Sign-In', label: 'Sign In', iconUri: 'https://a.example/key.png', onPress };
  await renderComponent(<AccountNavigationTiles tiles={[tile]} />);
  // The load error is fired by hand on the image, so the result doesn't depend on any download.
  fireEvent(screen.UNSAFE_getByType(Image), 'error', { nativeEvent: {} });
  expect(screen.UNSAFE_queryByType(Image)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Sign In' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});
