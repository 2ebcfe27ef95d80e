import type { ReactNode } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { useBottomTabBarHeight } from 'react-native-bottom-tabs';
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Tablets have shown the bar at the top since iOS 18. */
const isBarAtTop = () => Platform.OS === 'ios' && Platform.isPad && Number.parseInt(Platform.Version, 10) >= 18;

/** iPhones draw the pages of the tabs behind the bar, where nobody can read or press. */
export function BesideTabBar({ children }: { children: ReactNode }) {
  const height = useBottomTabBarHeight() ?? 0;
  const insets = useSafeAreaInsets();
  const isAtTop = isBarAtTop();
  return (
    <SafeAreaInsetsContext value={isAtTop ? { ...insets, top: insets.top + height } : { ...insets, bottom: 0 }}>
      <View style={[styles.page, !isAtTop && { paddingBottom: height }]}>{children}</View>
    </SafeAreaInsetsContext>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
