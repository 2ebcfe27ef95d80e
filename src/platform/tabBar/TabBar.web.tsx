import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { TabPicture } from './TabPicture';
import type { TabBarProps, TabDefinition } from './types';

const Tabs = createBottomTabNavigator();

const iconStyle = { height: 24, width: 24 };
/** Reaches over the button's padding: on the smallest phones a long word needs it. */
const wholeWidth = { maxWidth: '118%' } as const;

const makeIcon = ({ getIcon, getSpareIcon }: Pick<TabDefinition, 'getIcon' | 'getSpareIcon'>) =>
  function TabIcon({ focused }: { focused: boolean }) {
    return <TabPicture icon={getIcon(focused)} spare={getSpareIcon(focused)} />;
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
        headerShown: false,
        tabBarActiveTintColor: selectedColor,
        tabBarAllowFontScaling: false,
        tabBarInactiveTintColor: color,
        tabBarIconStyle: iconStyle,
        tabBarLabelStyle: [labelStyle, wholeWidth],
        tabBarStyle: { backgroundColor },
      }}
    >
      {tabs.map(({ component, label, name, testID, ...icons }) => (
        <Tabs.Screen
          component={component}
          key={name}
          listeners={{ tabPress: () => onTabPress(name) }}
          name={name}
          options={{
            tabBarButtonTestID: testID,
            tabBarIcon: makeIcon(icons),
            tabBarLabel: label,
            title: label,
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}
