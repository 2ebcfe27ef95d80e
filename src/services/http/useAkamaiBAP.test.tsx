/*
 * Mounts the hook on the real store and checks which hosts reach the mocked bot manager's start as
 * the environment changes. The manager and the flavour are both replaced, so the test alone
 * decides whether a start may happen.
 */
import { act, renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';

import { botManager } from '@/platform/botManager/botManager';
import { getAppFlavor } from '@/services/environments/flavor';
import { setEnvironment } from '@/store/slices/appSlice';
import { store } from '@/store/store';

import { useAkamaiBAP } from './useAkamaiBAP';

jest.mock('@/platform/botManager/botManager', () => ({ botManager: { start: jest.fn(async () => true) } }));
jest.mock('@/services/environments/flavor', () => ({ getAppFlavor: jest.fn(() => ({ variant: 'prod' })) }));

const Store = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
const select = (environment: string) => act(async () => void store.dispatch(setEnvironment(environment)));

test('the bot manager starts anew for each real host', async () => {
  jest.spyOn(console, 'info').mockImplementation();
  const { result } = await renderHookAsync(useAkamaiBAP, { wrapper: Store });
  expect(result.current.isInitialized).toBe(true);
  await select('fqa');
  // The flavour is still 'prod' here, so it is the address of 'local' that keeps it out of the
  // expected calls.
  await select('local');
  // From here the flavour forbids a start, so selecting 'rqa' adds no third call.
  jest.mocked(getAppFlavor).mockReturnValue({ variant: 'mock' } as ReturnType<typeof getAppFlavor>);
  await select('rqa');
  expect(jest.mocked(botManager!).start.mock.calls).toEqual([
    ['https://www.zandoro.example'],
    ['https://fqa.zandoro.example'],
  ]);
});
