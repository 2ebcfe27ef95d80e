import { fireEventAsync, renderAsync, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { OuterErrorBoundary } from './OuterErrorBoundary';

const tryAgain = () => fireEventAsync.press(screen.getByRole('button', { name: 'Try Again' }));

test('offers to try again, then to restart the app, until it can be drawn', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  let isBroken = true;
  function App() {
    if (isBroken) throw new Error('broken');
    return <Text>Welcome</Text>;
  }

  await renderAsync(
    <OuterErrorBoundary>
      <App />
    </OuterErrorBoundary>,
  );
  expect(screen.getByText('An Error Occurred')).toBeOnTheScreen();
  expect(screen.queryByText(/close and reopen/)).toBeNull();
  await tryAgain();
  expect(screen.getByText(/close and reopen/)).toBeOnTheScreen();
  isBroken = false;
  await tryAgain();
  expect(screen.getByText('Welcome')).toBeOnTheScreen();
});
