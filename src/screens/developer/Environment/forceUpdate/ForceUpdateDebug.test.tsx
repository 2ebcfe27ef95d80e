/*
 * Checks that the typed mock version and the stored one stay in step, whichever way the tester
 * leaves the field. Presses go through the rendered panel and the results are read from the real
 * store.
 */
import { fireEventAsync, screen } from '@testing-library/react-native';

import { renderComponent } from '../../../../../jest/renderComponent';

import { resetForceUpdate, setDebugMockVersion } from '@/store/slices/forceUpdateSlice';
import { store } from '@/store/store';

import { ForceUpdateDebug } from './ForceUpdateDebug';

/**
 * Anchored at the start, so that the button labelled "Clear Mock App Version" doesn't match too.
 */
const getField = () => screen.getByLabelText(/^Mock App Version/);
const press = (name: string) => fireEventAsync.press(screen.getByRole('button', { name }));
const readDebug = () => store.getState().forceUpdate.debug;

// The store outlives each test. Without the reset the trigger token would keep counting and not be
// 1 after one press.
beforeEach(() => void store.dispatch(resetForceUpdate()));

// Spaces around a version are dropped and spaces alone mean no version. Undefined stands for a
// field left untouched, which keeps the stored 0.9.0.
test.each([
  ['0.9.0', ' 1.2.3 ', '1.2.3'],
  ['0.9.0', '  ', null],
  [null, '  ', null],
  ['0.9.0', undefined, '0.9.0'],
])('after %p, a check with %p typed compares %p, though the field was not left', async (stored, typed, expected) => {
  store.dispatch(setDebugMockVersion(stored));
  await renderComponent(<ForceUpdateDebug />);
  if (typed) await fireEventAsync.changeText(getField(), typed);
  await press('Trigger Check');
  expect(readDebug()).toMatchObject({ mockVersion: expected, triggerToken: 1 });
  expect(getField()).toHaveProp('value', expected ?? '');
});

test('what is reset or cleared doesn’t come back when the field is left', async () => {
  await renderComponent(<ForceUpdateDebug />);
  await fireEventAsync.changeText(getField(), '1.2.3');
  await press('Reset All');
  await fireEventAsync(getField(), 'blur');
  expect(readDebug().mockVersion).toBeNull();

  await fireEventAsync.changeText(getField(), '1.2.3');
  // Leaving the field stores 1.2.3, which makes the clear button appear. 4.5.6 is then only a
  // draft, and clearing has to discard both.
  await fireEventAsync(getField(), 'blur');
  await fireEventAsync.changeText(getField(), '4.5.6');
  await press('Clear Mock App Version');
  await fireEventAsync(getField(), 'blur');
  expect(readDebug().mockVersion).toBeNull();
  expect(getField()).toHaveProp('value', '');
});
