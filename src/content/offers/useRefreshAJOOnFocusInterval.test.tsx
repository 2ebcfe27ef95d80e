/*
 * Checks when `useRefreshAJOOnFocusInterval` calls `refetch`, using a fake clock, a hand-made
 * navigation object and captured app state listeners. One mounted hook goes through all the steps
 * in order, so each step starts with the timer and the focus that the one before it left. Only the
 * calls are counted afresh.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHookAsync } from '@testing-library/react-native';
import type { ComponentProps, ReactNode } from 'react';
import { AppState, type AppStateStatus } from 'react-native';

import { useRefreshAJOOnFocusInterval } from './useRefreshAJOOnFocusInterval';

const MINUTE_MS = 60_000;

test('offers are renewed while their screen is in sight, and whenever it comes back', async () => {
  jest.useFakeTimers();
  const appStateListeners = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    appStateListeners.add(listener);
    return { remove: () => appStateListeners.delete(listener) };
  });
  const changeAppState = (state: AppStateStatus) => appStateListeners.forEach((listener) => listener(state));
  let isFocused = true;
  const listeners = new Set<() => void>();
  const screen = {
    isFocused: () => isFocused,
    // The event type is ignored, so listeners for focus and blur all run on each change and have
    // to ask `isFocused` themselves.
    addListener: (_type: string, listener: () => void) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  } as unknown as ComponentProps<typeof NavigationContext.Provider>['value'];
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext.Provider value={screen}>{children}</NavigationContext.Provider>
  );
  const refetch = jest.fn();
  await renderHookAsync(() => useRefreshAJOOnFocusInterval(refetch), { wrapper });

  const focus = (value: boolean) => () => {
    // Set before the listeners run, since they may read it at once.
    isFocused = value;
    listeners.forEach((listener) => listener());
  };
  // Minutes add up across steps: 4 and 6 reach minute 10, with calls at 5 and 10. Coming back
  // calls at once and restarts the five minutes, so 4 more add nothing and 1 more adds a call.
  // "inactive" leaves the timer running; "background" stops it. The second "active" does nothing,
  // because `isAway` is already false.
  const steps: [what: string, step: () => void, minutes: number, calls: number][] = [
    ['the query loads first', () => undefined, 4, 0],
    ['every five minutes', () => undefined, 6, 2],
    ['not out of sight', focus(false), 20, 0],
    ['at once when back', focus(true), 4, 1],
    ['five minutes later', () => undefined, 1, 1],
    ['only on its way out', () => changeAppState('inactive'), 4, 0],
    ['not in the background', () => changeAppState('background'), 20, 0],
    ['at once in front again', () => changeAppState('active'), 4, 1],
    ['once', () => changeAppState('active'), 0, 0],
  ];
  for (const [what, step, minutes, calls] of steps) {
    refetch.mockClear();
    // oxlint-disable-next-line no-await-in-loop
    await act(async () => step());
    jest.advanceTimersByTime(minutes * MINUTE_MS);
    // The step's name is compared too, so that a failure says which step it was.
    expect([what, refetch.mock.calls.length]).toEqual([what, calls]);
  }
});
