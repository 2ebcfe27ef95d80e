import { act, renderHookAsync } from '@testing-library/react-native';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import { useScrollAwareStatusBarStyle } from './useScrollAwareStatusBarStyle';

test('the status bar turns dark where the hero ends below it, and not before the hero is known', async () => {
  const { result } = await renderHookAsync(() => useScrollAwareStatusBarStyle(40));
  const scrollTo = async (y: number) => {
    const event = { nativeEvent: { contentOffset: { y } } } as NativeSyntheticEvent<NativeScrollEvent>;
    await act(async () => result.current.onScroll(event));
    return result.current.statusBarStyle;
  };
  expect(await scrollTo(900)).toBe('light');
  result.current.onHeroLayout({ nativeEvent: { layout: { height: 400 } } } as LayoutChangeEvent);
  expect([await scrollTo(359), await scrollTo(360), await scrollTo(359)]).toEqual(['light', 'dark', 'light']);
});
