/*
 * Checks how the app behaves with and without its error reporting and session replay vendors. Each
 * test puts fakes into `mockVendors`, which both module mocks read, then renders the provider or
 * the hook over the real store. What counts is what the fakes were called with, what the store
 * holds and what reached the silenced console.
 */
import { renderAsync, renderHookAsync, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import type { ErrorReporting } from '@/platform/errorReporting/errorReporting';
import type { SessionReplay } from '@/platform/sessionReplay/sessionReplay';
import { setEnvironment } from '@/store/slices/appSlice';
import { clearQuantumMetricSession } from '@/store/slices/quantumMetricSlice';
import { store } from '@/store/store';

import { DatadogProvider } from './DatadogProvider';
import { reportErrorToDatadog } from './reportErrorToDatadog';
import { useQuantumMetric } from './useQuantumMetric';

const mockVendors: { errorReporting: ErrorReporting | null; sessionReplay: SessionReplay | null } = {
  errorReporting: null,
  sessionReplay: null,
};

// Jest hoists this call above the imports, so the factory runs before `mockVendors` has its value.
// The getter puts the read off until the vendor is used, and so sees what the running test has
// set.
jest.mock('@/platform/errorReporting/errorReporting', () => ({
  get errorReporting() {
    return mockVendors.errorReporting;
  },
}));
jest.mock('@/platform/sessionReplay/sessionReplay', () => ({
  get sessionReplay() {
    return mockVendors.sessionReplay;
  },
}));

const spies = (['log', 'info', 'warn', 'error'] as const).map((level) =>
  jest.spyOn(console, level).mockImplementation(() => undefined),
);
const info = { componentStack: 'in Rooms' };
const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

beforeEach(() => {
  mockVendors.errorReporting = null;
  mockVendors.sessionReplay = null;
  store.dispatch(clearQuantumMetricSession());
});

test('errors are reported from the selected environment, and one that cannot be reported harms nothing', async () => {
  const configure = jest.fn();
  const addError = jest.fn().mockRejectedValue(new Error('offline'));
  mockVendors.errorReporting = { configure, addError };
  await renderAsync(
    <DatadogProvider>
      <Text>App</Text>
    </DatadogProvider>,
    { wrapper },
  );
  store.dispatch(setEnvironment('stage'));
  await screen.findByText('App');
  // The list is exact: one call for the environment at mounting and one for the change, with no
  // repeats.
  expect(configure.mock.calls).toEqual([['prod'], ['stage']]);

  reportErrorToDatadog({ name: 'Error', message: 'No such room' }, info);
  // `addError` has been called by now, in the same step as the report; this turn lets its
  // rejection reach the `catch` in `report`.
  await Promise.resolve();
  expect(addError).toHaveBeenCalledWith({ message: 'No such room', stack: '', componentStack: 'in Rooms' });
});

test('without any vendor the app shows, errors are logged and nobody waits for a replay', async () => {
  await renderHookAsync(() => useQuantumMetric(), { wrapper });
  // With no vendor there is no session to come, so the hook has to set `isReady` itself.
  expect(store.getState().quantumMetric.isReady).toBe(true);
  await renderAsync(
    <DatadogProvider>
      <Text>App</Text>
    </DatadogProvider>,
    { wrapper },
  );
  expect(screen.getByText('App')).toBeTruthy();
  const error = new Error('No such room');
  reportErrorToDatadog(error, info);
  expect(console.error).toHaveBeenCalledWith('ErrorBoundary caught an error:', error, info);
});

test('the session of the replay is kept and never logged', async () => {
  mockVendors.sessionReplay = {
    start: jest.fn(),
    namePage: jest.fn(),
    // The session arrives during the subscription itself, so it is in the store once the hook has
    // rendered.
    subscribeToSession: (onSession) => {
      onSession({ sessionCookie: 'secret-cookie', userString: 'secret-user' });
      return () => undefined;
    },
  };
  await renderHookAsync(() => useQuantumMetric(), { wrapper });
  expect(mockVendors.sessionReplay.start).toHaveBeenCalledTimes(1);
  expect(store.getState().quantumMetric).toEqual({
    sessionCookie: 'secret-cookie',
    userString: 'secret-user',
    replayUrl: '',
    isReady: true,
  });
  // Both values share the prefix "secret", so one search over the calls of all four console levels
  // covers them.
  expect(JSON.stringify(spies.map((spy) => spy.mock.calls))).not.toContain('secret');
});
