import { createNativeBottomTabNavigator } from '@bottom-tabs/react-navigation';
import { Platform } from 'react-native';

import { useIsKeyboardVisible } from '../keyboard/useIsKeyboardVisible';
import { BesideTabBar } from './BesideTabBar';
import type { TabBarProps } from './types';

const Tabs = createNativeBottomTabNavigator();
const isIphone = Platform.OS === 'ios';

const placeBesideBar =
  (layout: TabBarProps['screenLayout']): TabBarProps['screenLayout'] =>
  (screen) => <BesideTabBar>{layout(screen)}</BesideTabBar>;

/** The navigator of the tabs with the platform's own bar. */
export function TabBar({
  backgroundColor,
  color,
  labelStyle,
  onTabPress,
  screenLayout,
  selectedColor,
  tabs,
}: TabBarProps) {
  const { isKeyboardVisible } = useIsKeyboardVisible();
  return (
    <Tabs.Navigator
      activeIndicatorColor="transparent"
      labeled
      screenLayout={isIphone ? placeBesideBar(screenLayout) : screenLayout}
      screenOptions={{ freezeOnBlur: true }}
      tabBarActiveTintColor={selectedColor}
      tabBarInactiveTintColor={color}
      // Android's bar makes room for the keyboard below itself: it would climb onto it.
      tabBarHidden={isKeyboardVisible && !isIphone}
      tabBarStyle={{ backgroundColor }}
      tabLabelStyle={labelStyle}
    >
      {tabs.map(({ component, getIcon, label, name, testID }) => (
        <Tabs.Screen
          component={component}
          key={name}
          listeners={{ tabPress: () => onTabPress(name) }}
          name={name}
          options={{ tabBarButtonTestID: testID, tabBarIcon: ({ focused }) => getIcon(focused), tabBarLabel: label }}
        />
      ))}
    </Tabs.Navigator>
  );
}
