/*
 * Covers the two things the button adds to a plain pressable: the guard against double presses,
 * which different buttons share, and the way its styles are combined.
 */
import { fireEvent, screen } from '@testing-library/react-native';

import { renderComponent } from '../../../jest/renderComponent';
import { wait } from '../../../jest/wait';
import { ZANDButton } from './ZANDButton';

test('guarded presses anywhere in the app wait until half a second after the last one ended', async () => {
  jest.useFakeTimers();
  // Ends after 50 ms, so the guard opens half a second later, at 550 ms.
  const book = jest.fn(() => new Promise((resolve) => setTimeout(resolve, 50)));
  const pay = jest.fn();
  await renderComponent(
    <>
      <ZANDButton disableDoubleTap label="Book" onPress={book} />
      <ZANDButton disableDoubleTap label="Pay" onPress={pay} />
    </>,
  );
  fireEvent.press(screen.getByRole('button', { name: 'Book' }));
  await wait(100);
  // At 100 ms the booking has ended but the guard is still closed, for this button and for the
  // other.
  fireEvent.press(screen.getByRole('button', { name: 'Book' }));
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(book).toHaveBeenCalledTimes(1);
  expect(pay).not.toHaveBeenCalled();
  // Brings the clock to 550 ms, when the guard has just opened.
  await wait(450);
  fireEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect(pay).toHaveBeenCalledTimes(1);
  // The guard belongs to the module and outlives the rendered buttons, so it is left to open
  // before the test ends.
  await wait(500);
});

// Each row names just the styles it is about; `toHaveStyle` ignores the others.
test.each([
  ['a plain one fills its parent', {}, { width: '100%', height: 44, backgroundColor: '#002d72' }],
  ['a width of its own stays', { style: { width: 80 } }, { width: 80 }],
  ['an icon never stretches', { variant: 'icon' }, { width: undefined }],
  ['a disabled one is grey', { disabled: true }, { backgroundColor: '#aaaaaa' }],
  ['or as its caller wants', { disabled: true, disabledCustomStyle: { opacity: 0.5 } }, { opacity: 0.5 }],
] as const)('%s', async (_name, props, style) => {
  await renderComponent(<ZANDButton label="Book" {...props} />);
  expect(screen.getByRole('button')).toHaveStyle(style);
});
