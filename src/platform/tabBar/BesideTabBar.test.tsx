import { renderAsync, screen } from '@testing-library/react-native';
import { Platform, StyleSheet, Text } from 'react-native';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

import { BesideTabBar } from './BesideTabBar';

jest.mock('react-native-bottom-tabs', () => ({ useBottomTabBarHeight: () => 83 }));

const Page = () => {
  const { bottom, top } = useSafeAreaInsets();
  return <Text>{`${top} above, ${bottom} below`}</Text>;
};

test.each([
  ['an iPhone', { isPad: false, Version: '26.1' }, '59 above, 0 below', 83],
  ['an older iPad', { isPad: true, Version: '17.5' }, '59 above, 0 below', 83],
  ['an iPad', { isPad: true, Version: '18.0' }, '142 above, 34 below', undefined],
])('on %s no page of a tab lies behind the tab bar', async (_device, { isPad, Version }, insets, paddingBottom) => {
  jest.spyOn(Platform as { isPad: boolean }, 'isPad', 'get').mockReturnValue(isPad);
  jest.spyOn(Platform as { Version: string }, 'Version', 'get').mockReturnValue(Version);
  await renderAsync(
    <SafeAreaInsetsContext value={{ top: 59, bottom: 34, left: 0, right: 0 }}>
      <BesideTabBar>
        <Page />
      </BesideTabBar>
    </SafeAreaInsetsContext>,
  );
  expect(screen.getByText(insets)).toBeOnTheScreen();
  expect(StyleSheet.flatten(screen.root.props.style as object)).toEqual({ flex: 1, paddingBottom });
});
