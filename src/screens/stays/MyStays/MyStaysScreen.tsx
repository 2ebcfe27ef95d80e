/*
 * Frames the tabs of a member's stays and sets dark status bar content while the screen has focus.
 * The inset at the top is padding, so the background reaches behind the status bar while the tabs
 * start below it.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { FocusAwareStatusBar } from '@/components/FocusAwareStatusBar/FocusAwareStatusBar';
import { theme } from '@/components/theme/theme';

import { TopTabs } from './TopTabs';
import { useMyStaysScreen } from './useMyStaysScreen';

/** A member's stays: to come, over and canceled. */
export function MyStaysScreen() {
  const { top } = useSafeAreaInsets();
  // Called for its effects alone; nothing that it may return is used here.
  useMyStaysScreen();
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <FocusAwareStatusBar style="dark" />
      <TopTabs />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 } });
