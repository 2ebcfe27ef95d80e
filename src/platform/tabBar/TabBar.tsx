import { createNativeBottomTabNavigator } from '@bottom-tabs/react-navigation';

import type { TabBarProps } from './types';

const Tabs = createNativeBottomTabNavigator();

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
  return (
    <Tabs.Navigator
      activeIndicatorColor="transparent"
      labeled
      screenLayout={screenLayout}
      screenOptions={{ freezeOnBlur: true }}
      tabBarActiveTintColor={selectedColor}
      tabBarInactiveTintColor={color}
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
