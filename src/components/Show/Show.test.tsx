/*
 * Checks that zero, an empty string and undefined lead to the fallback, while an object reaches
 * the function child, which reads its name.
 */
import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { Show } from './Show';

test.each([
  [0, 'nothing'],
  ['', 'nothing'],
  [undefined, 'nothing'],
  [{ name: 'Ada' }, 'Ada'],
])('for %j it shows %s', (guest, words) => {
  render(
    <Show fallback={<Text>nothing</Text>} when={guest}>
      {(present) => <Text>{typeof present === 'object' ? present.name : present}</Text>}
    </Show>,
  );
  expect(screen.getByText(words)).toBeOnTheScreen();
});
