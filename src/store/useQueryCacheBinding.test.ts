import { renderHookAsync } from '@testing-library/react-native';

interface Device {
  setState?: (state: string) => void;
  setConnected?: (isConnected: boolean) => void;
  /** Answers what the app asks at its start. */
  tellConnected?: (isConnected: boolean) => void;
}

const mockDevice: Device = {};

jest.mock('@/platform/appState/appState', () => ({
  subscribeToAppState: (onChange: (state: string) => void) => {
    mockDevice.setState = onChange;
    return () => delete mockDevice.setState;
  },
}));
jest.mock('@/platform/network/network', () => ({
  subscribeToNetwork: (onChange: (isConnected: boolean) => void) => {
    mockDevice.setConnected = onChange;
    return () => undefined;
  },
  getIsConnected: () => new Promise<boolean>((resolve) => (mockDevice.tellConnected = resolve)),
}));

beforeEach(() => jest.useFakeTimers());

test('the cache knows whether the app is in front and online', async () => {
  const { focusManager, onlineManager } = await import('@tanstack/react-query');
  const { queryClient } = await import('./queryClient');
  const { useQueryCacheBinding } = await import('./useQueryCacheBinding');
  const { unmountAsync } = await renderHookAsync(() => useQueryCacheBinding(queryClient));
  const inFront = ['background', 'active', 'inactive'].map((state) => {
    mockDevice.setState?.(state);
    return focusManager.isFocused();
  });
  const online = [false, true].map((isConnected) => {
    mockDevice.setConnected?.(isConnected);
    return onlineManager.isOnline();
  });
  expect([inFront, online]).toEqual([
    [false, true, false],
    [false, true],
  ]);
  await unmountAsync();
  expect(mockDevice.setState).toBeUndefined();
});

test.each([
  ['an app that starts without a network knows it', [], false],
  ['a change that comes before the answer is newer', [true], true],
])('%s', async (_name, changes, isOnline) => {
  jest.resetModules();
  const { onlineManager } = await import('@tanstack/react-query');
  await import('./useQueryCacheBinding');
  for (const isConnected of changes) mockDevice.setConnected?.(isConnected);
  mockDevice.tellConnected?.(false);
  await Promise.resolve();
  expect(onlineManager.isOnline()).toBe(isOnline);
});

test('an app that lost its network in the background is online again, though only asking tells', async () => {
  jest.resetModules();
  const { onlineManager } = await import('@tanstack/react-query');
  await import('./useQueryCacheBinding');
  const answers = [];
  mockDevice.setConnected?.(false);
  for (const isConnected of [false, true]) {
    await jest.advanceTimersByTimeAsync(3000);
    mockDevice.tellConnected?.(isConnected); // for a moment phones still say no
    await jest.advanceTimersByTimeAsync(0);
    answers.push(onlineManager.isOnline());
  }
  expect(answers).toEqual([false, true]);
  mockDevice.setConnected?.(false); // it comes late, from before the return
  await jest.advanceTimersByTimeAsync(3000);
  mockDevice.tellConnected?.(true);
  await jest.advanceTimersByTimeAsync(0);
  expect([onlineManager.isOnline(), jest.getTimerCount()]).toEqual([true, 0]);
});
