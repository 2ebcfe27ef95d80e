import { screen } from '@testing-library/react-native';

import { renderApp } from '../../jest/renderApp';

test('opens at the tabs', async () => {
  await renderApp();
  expect(await screen.findByText('Sign In')).toBeOnTheScreen();
});
