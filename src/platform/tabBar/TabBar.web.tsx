import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { Image } from 'expo-image';

import type { TabBarProps } from './types';

const Tabs = createBottomTabNavigator();

const iconStyle = { height: 24, width: 24 };

/** The navigator of the tabs with a bar of our own, for browsers have none. */
export function TabBar({ backgroundColor, color, labelStyle, screenLayout, selectedColor, tabs }: TabBarProps) {
  return (
    <Tabs.Navigator
      screenLayout={screenLayout}
      screenOptions={{
        freezeOnBlur: true,
        headerShown: false,
        tabBarActiveTintColor: selectedColor,
        tabBarAllowFontScaling: false,
        tabBarInactiveTintColor: color,
        tabBarLabelStyle: labelStyle,
        tabBarStyle: { backgroundColor },
      }}
    >
      {tabs.map(({ component, getIcon, label, name, onPress, testID }) => (
        <Tabs.Screen
          component={component}
          key={name}
          listeners={{ tabPress: onPress }}
          name={name}
          options={{
            tabBarButtonTestID: testID,
            tabBarIcon: ({ focused }) => <Image contentFit="contain" source={getIcon(focused)} style={iconStyle} />,
            tabBarLabel: label,
            title: label,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
