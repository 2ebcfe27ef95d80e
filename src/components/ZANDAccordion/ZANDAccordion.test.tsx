/*
 * Opens and closes a section through its header, and checks its spoken name, its content and its
 * callback at each step.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { renderComponent } from '../../../jest/renderComponent';
import { ZANDAccordion } from './ZANDAccordion';

// A missing and an empty label both fall back to the title.
test.each([
  [undefined, 'Price details'],
  ['', 'Price details'],
  ['What it costs', 'What it costs'],
])('is named %j, and opens and closes', async (accessibilityLabel, name) => {
  const onToggle = jest.fn();
  await renderComponent(
    <ZANDAccordion accessibilityLabel={accessibilityLabel} onToggle={onToggle} title="Price details">
      <ZANDText>Total: $410.00</ZANDText>
    </ZANDAccordion>,
  );
  // Null rather than merely invisible: closed content isn't rendered at all.
  expect(screen.queryByText(/Total/)).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: `${name}. Tap to expand`, expanded: false }));
  expect(screen.getByText(/Total/)).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: `${name}. Tap to collapse`, expanded: true }));
  expect(screen.queryByText(/Total/)).toBeNull();
  // The callback gets the state after each press, and nothing on the first render.
  expect(onToggle.mock.calls).toEqual([[true], [false]]);
});
