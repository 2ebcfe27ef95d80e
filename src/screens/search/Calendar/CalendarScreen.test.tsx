/*
 * Runs the whole app with the calendar open, the clock stopped at 4 May 2026 and 10 to 12 May in
 * the store. The tests press days by their accessible names and compare the header, which follows
 * each press, with the store, which must wait for Apply.
 */
import { renderApp } from '../../../../jest/renderApp';
import { stopClock } from '../../../../jest/stopClock';

import { act, fireEventAsync, screen } from '@testing-library/react-native';

import { rootNavigationRef } from '@/navigation/rootNavigationRef';
import { Screens } from '@/navigation/screens';
import { selectEndDate, selectStartDate, setEndDate, setStartDate } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

const press = (name: string) => fireEventAsync.press(screen.getByRole('button', { name }));
const readStored = () => [selectStartDate(store.getState()), selectEndDate(store.getState())];
const readHeader = () =>
  ['calendar-header-check-in-value', 'calendar-header-check-out-value'].map(
    (id) => screen.getByTestId(id).children[0] as string,
  );

beforeEach(async () => {
  // Stopped before the app renders, as the days that can be pressed depend on today.
  stopClock('2026-05-04T12:00:00');
  store.dispatch(setStartDate('2026-05-10'));
  store.dispatch(setEndDate('2026-05-12'));
  await renderApp();
  await act(async () => rootNavigationRef.navigate(Screens.Calendar));
  // Two nights are 10 to 12 May, so the stored dates have reached the screen.
  await screen.findByText('Apply 2 Nights');
});

test('a guest chooses other dates: only Apply writes them', async () => {
  expect(readHeader()).toEqual(['May 10', 'May 12']);
  await press('May 20, 2026');
  // A press on a complete range starts a new one. With no check-out there are no nights, and Apply
  // is disabled.
  expect(readHeader()).toEqual(['May 20', 'Select']);
  expect(screen.getByRole('button', { name: 'Apply Button' })).toBeDisabled();
  await press('May 21, 2026');
  expect(readStored()).toEqual(['2026-05-10', '2026-05-12']);
  await press('Apply 1 Night Button');
  expect(readStored()).toEqual(['2026-05-20', '2026-05-21']);
  expect(rootNavigationRef.getCurrentRoute()?.name).not.toBe(Screens.Calendar);
});

test('who goes back keeps the dates of before', async () => {
  await press('May 20, 2026');
  await press('May 22, 2026');
  await press('Back Button');
  expect(readStored()).toEqual(['2026-05-10', '2026-05-12']);
  expect(rootNavigationRef.getCurrentRoute()?.name).not.toBe(Screens.Calendar);
});

// Checks both sides of the limit: 3 May is closed, 4 May, the current day, is open.
test('yesterday is over', () => {
  expect(screen.getByRole('button', { name: 'May 3, 2026' })).toBeDisabled();
  expect(screen.getByRole('button', { name: 'May 4, 2026' })).toBeEnabled();
});
