/*
 * Presses a switch in each state and compares the calls to onValueChange: the opposite value once,
 * or none when disabled. Finding it by role also checks the checked flag and the spoken name,
 * which joins label and state.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { ZANDSwitch } from './ZANDSwitch';

test.each([
  ['on', { value: true }, 'Use points On', [[false]]],
  ['off', { value: false }, 'Use points Off', [[true]]],
  ['disabled', { value: true, disabled: true }, 'Use points On', []],
])('%s: it asks for the other state and stays as it is', async (_case, props, name, calls) => {
  const onValueChange = jest.fn();
  await renderComponent(<ZANDSwitch accessibilityLabel="Use points" onValueChange={onValueChange} {...props} />);
  fireEvent.press(screen.getByRole('switch', { name, checked: props.value }));
  expect(onValueChange.mock.calls).toEqual(calls);
});
