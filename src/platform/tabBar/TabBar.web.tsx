import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { getAssetAddress } from '@/platform/assets/getAssetAddress';

import type { TabBarProps, TabDefinition } from './types';

const Tabs = createBottomTabNavigator();

const iconStyle = { height: 24, width: 24 };
const imageStyle = { ...iconStyle, objectFit: 'contain' } as const;
/** Reaches over the button's padding: on the smallest phones a long word needs it. */
const wholeWidth = { maxWidth: '118%' } as const;

const makeIcon = (getIcon: TabDefinition['getIcon']) =>
  function TabIcon({ focused }: { focused: boolean }) {
    // Decoded at once: after a screen above the tabs the icons would otherwise come a moment after their words.
    return <img alt="" decoding="sync" src={getAssetAddress(getIcon(focused))} style={imageStyle} />;
  };

/** The navigator of the tabs with a bar of our own, for browsers have none. */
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
      screenLayout={screenLayout}
      screenOptions={{
        freezeOnBlur: true,
        headerShown: false,
        tabBarActiveTintColor: selectedColor,
        tabBarAllowFontScaling: false,
        tabBarInactiveTintColor: color,
        tabBarIconStyle: iconStyle,
        tabBarLabelStyle: [labelStyle, wholeWidth],
        tabBarStyle: { backgroundColor },
      }}
    >
      {tabs.map(({ component, getIcon, label, name, testID }) => (
        <Tabs.Screen
          component={component}
          key={name}
          listeners={{ tabPress: () => onTabPress(name) }}
          name={name}
          options={{
            tabBarButtonTestID: testID,
            tabBarIcon: makeIcon(getIcon),
            tabBarLabel: label,
            title: label,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
