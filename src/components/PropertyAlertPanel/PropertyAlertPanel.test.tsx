/*
 * Renders the panel inside a navigation container and checks which texts appear and what open
 * state its button reports. A table covers the combinations of props, and a second test presses
 * the heading twice.
 */
import { NavigationContainer } from '@react-navigation/native';
import { fireEventAsync, screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { PropertyAlertPanel } from './PropertyAlertPanel';

type Props = Parameters<typeof PropertyAlertPanel>[0];
const show = (props: Props) =>
  renderComponent(
    <NavigationContainer>
      <PropertyAlertPanel {...props} />
    </NavigationContainer>,
  );
const link = { text: 'More', url: '/deals' };

// Each row holds the props, the texts in render order and the expanded state. Undefined stands for
// two cases: no panel at all, and a panel with nothing to open.
test.each<[Props, string[], boolean | undefined]>([
  [{}, [], undefined],
  [{ message: '  ' }, [], undefined],
  [{ title: 'Pool', message: '  ' }, ['Pool'], undefined],
  [{ message: ' Closed ' }, ['Special Notice', 'Closed'], true],
  [{ title: 'Pool', link }, ['Pool', 'More'], true],
  [{ message: 'Closed', defaultExpanded: false }, ['Special Notice'], false],
])('%j shows %j', async (props, texts, isOpen) => {
  await show(props);
  expect(screen.queryAllByText(/./).map(({ props: { children } }) => children as string)).toEqual(texts);
  expect(screen.queryByRole('button', { expanded: isOpen })?.props.accessibilityState?.expanded).toBe(isOpen);
});

// The panel starts open, so the first press has to hide the message and the second bring it back.
test('the heading opens and closes what it stands for', async () => {
  await show({ message: 'Closed' });
  await fireEventAsync.press(screen.getByRole('button', { name: 'Property Alert' }));
  expect(screen.queryByText('Closed')).toBeNull();
  await fireEventAsync.press(screen.getByRole('button', { name: 'Property Alert' }));
  expect(screen.getByText('Closed')).toBeOnTheScreen();
});
