import { type NavigationProp, NavigationContext, type ParamListBase } from '@react-navigation/native';
import { renderHookAsync } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Platform } from 'react-native';

import { announce } from '@/platform/screenReader/announce';

import { useLiveRegion } from './useLiveRegion';

jest.mock('@/platform/screenReader/announce', () => ({ announce: jest.fn() }));

let isFocused = true;
const navigation = { isFocused: () => isFocused } as unknown as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
);

test.each([
  ['ios', ['No mail', 'Wrong mail', 'No mail']],
  ['android', []], // its screen reader speaks by itself
] as const)(
  'on %s a notice is announced once for each message, and never under another screen',
  async (system, said) => {
    jest.replaceProperty(Platform, 'OS', system);
    jest.mocked(announce).mockClear();
    const { rerenderAsync } = await renderHookAsync((text: string | false) => useLiveRegion(text), {
      initialProps: 'No mail',
      wrapper,
    });
    for (const text of ['No mail', 'Wrong mail', false, 'No mail'] as const) {
      // oxlint-disable-next-line no-await-in-loop
      await rerenderAsync(text);
    }
    isFocused = false;
    await rerenderAsync('Unheard');
    isFocused = true;
    await rerenderAsync('Unheard');
    expect(jest.mocked(announce).mock.calls.flat()).toEqual(said);
  },
);
