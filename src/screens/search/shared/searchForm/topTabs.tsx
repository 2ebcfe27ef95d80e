/*
 * Defines the look of top tab bars once: tints, a gap, styles, and a ready set of navigator
 * options built from them. A bar that does not take `topTabOptions` whole can use the other
 * exports one by one. The options read the styles while the module loads, so the styles have to be
 * defined first.
 */
import type { MaterialTopTabNavigationOptions } from '@react-navigation/material-top-tabs';
import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDTabsIndicator } from '@/components/ZANDTabsIndicator/ZANDTabsIndicator';
import { ZANDText } from '@/components/ZANDText/ZANDText';

const { color, letterSpacing, spacing, typography } = theme;

/**
 * The tints are plain values and not styles, because the navigator picks one of the two by focus
 * and hands it to `tabBarLabel` as `color`.
 */
export const tabBarActiveTintColor = typography.color.brand.primary;
export const tabBarInactiveTintColor = typography.color.default.secondary;
export const tabBarGap = spacing.base;

/** How every bar of top tabs looks. */
export const topTabStyles = StyleSheet.create({
  tabBarBase: {
    backgroundColor: color.container.default.lightest,
    borderBottomWidth: 0,
    boxShadow: 'none',
    elevation: 0,
    shadowOpacity: 0,
  },
  tabBarItemBase: { paddingHorizontal: spacing.xs, width: 'auto' },
  tabBarIndicatorBase: { backgroundColor: color.container.brand.primary, height: 1 },
  containerContentBase: { paddingHorizontal: spacing.md },
  tabBarLabelBase: {
    ...typography.fonts.regular.normal,
    fontSize: typography.fontSizes.base,
    letterSpacing: letterSpacing['016'],
  },
  activeTabTextBase: typography.text.label,
});

/** For the `screenOptions` of a navigator. Each screen names itself with its `title`. */
export const topTabOptions: MaterialTopTabNavigationOptions = {
  tabBarActiveTintColor,
  tabBarContentContainerStyle: topTabStyles.containerContentBase,
  tabBarGap,
  tabBarInactiveTintColor,
  tabBarIndicator: (props) => <ZANDTabsIndicator {...props} />,
  tabBarIndicatorStyle: topTabStyles.tabBarIndicatorBase,
  tabBarItemStyle: topTabStyles.tabBarItemBase,
  // Later styles win: a focused label lays `activeTabTextBase` over the base, and the tint comes
  // last so that no colour from either replaces it. Put first, it could be lost on the active tab.
  tabBarLabel: ({ focused, color: tint, children }) => (
    <ZANDText style={[topTabStyles.tabBarLabelBase, focused && topTabStyles.activeTabTextBase, { color: tint }]}>
      {children}
    </ZANDText>
  ),
  tabBarStyle: topTabStyles.tabBarBase,
};
