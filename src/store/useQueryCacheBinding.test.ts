import { focusManager, onlineManager } from '@tanstack/react-query';
import { renderHookAsync } from '@testing-library/react-native';

const mockDevice: { setState?: (state: string) => void; setConnected?: (isConnected: boolean) => void } = {};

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
}));

test('the cache knows whether the app is in front and online', async () => {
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
