import { act, fireEvent, screen } from '@testing-library/react-native';

import { announce } from '@/platform/screenReader/announce';
import { clearToast, selectToast, setToast, ToastScope, ToastType, type ToastRequest } from '@/store/slices/toastSlice';
import { store } from '@/store/store';

import { renderComponent } from '../../../jest/renderComponent';
import { wait } from '../../../jest/wait';
import { registerToastAction } from './toastActions';
import { ToastPortal } from './ToastPortal';

jest.mock('@/platform/screenReader/announce', () => ({ announce: jest.fn() }));

const show = (toast: ToastRequest) => act(async () => void store.dispatch(setToast(toast)));
const getHeld = () => selectToast(store.getState())?.message;

beforeEach(async () => {
  jest.useFakeTimers();
  store.dispatch(clearToast());
  await renderComponent(
    <>
      <ToastPortal />
      <ToastPortal scope={ToastScope.BOTTOM_SHEET} />
    </>,
  );
});

test('leaves by itself when its time is up, counted from the end of its way in', async () => {
  await show({ message: 'Saved', duration: 1000 });
  expect(screen.getAllByTestId('toast-container')).toHaveLength(1);
  expect(announce).toHaveBeenLastCalledWith('Saved');
  await wait(300 + 1000 + 250);
  expect(getHeld()).toBe('Saved');
  await wait(100);
  expect(getHeld()).toBeUndefined();
  expect(screen.queryByText('Saved')).toBeNull();
});

test('without a duration it waits to be closed, and then takes 600 ms', async () => {
  await show({ message: 'Failed', duration: null, dismissable: true, scope: ToastScope.BOTTOM_SHEET });
  await wait(10_000);
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await wait(550);
  expect(getHeld()).toBe('Failed');
  await wait(100);
  expect(getHeld()).toBeUndefined();
});

test('a toast that replaces another has the time that was left, unless its duration differs', async () => {
  await show({ message: 'One', duration: 1000 });
  await wait(1100);
  await show({ message: 'Two', duration: 1000 });
  await wait(550);
  expect(getHeld()).toBeUndefined();
  await show({ message: 'Three', duration: 1000 });
  await wait(1100);
  await show({ message: 'Four', duration: 2000 });
  await wait(1900);
  expect(getHeld()).toBe('Four');
});

test('a toast that comes while another leaves is not cleared with it', async () => {
  await show({ message: 'One', duration: 1000 });
  await wait(300 + 1000 + 200);
  await show({ message: 'Two', duration: 1000 });
  await wait(1000);
  expect(screen.getByText('Two')).toBeOnTheScreen();
  await wait(700);
  expect(getHeld()).toBeUndefined();
});

test('a press runs its action once', async () => {
  const open = jest.fn();
  registerToastAction('push', open);
  await show({ message: 'Your room is ready', actionId: 'push' });
  fireEvent.press(screen.getByText('Your room is ready'));
  fireEvent.press(screen.getByText('Your room is ready'));
  expect(open).toHaveBeenCalledTimes(1);
});

test.each([
  [undefined, 16],
  [{ key: 'common.errorOccurred' }, 12],
])('an outlined error with the title %j writes its message at %d points', async (title, fontSize) => {
  await show({ message: 'No room', title, type: ToastType.ERROR_OUTLINE });
  expect(screen.getByTestId('toast-text')).toHaveStyle({ color: '#e00000', fontSize });
  expect(Boolean(screen.queryByText('An Error Has Occurred'))).toBe(Boolean(title));
});
