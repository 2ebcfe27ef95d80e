/*
 * Gives a tab's content its own vertical scroll, the shared form column and the outer paddings.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { swipedPage } from '@/platform/swipe/swipeStyles';

/** Each tab scrolls by itself, below the hero. */
export function TabScrollView({ children, testID }: { children: ReactNode; testID?: string }) {
  // The inset is added to the content and not to the frame, so the last row can be scrolled clear
  // of the system's bottom bar. An inset of 34 adds 34 to `spacing.xl`.
  const { bottom } = useSafeAreaInsets();
  return (
    <ScrollView
      contentContainerStyle={[styles.content, { paddingBottom: bottom + spacing.xl }]}
      showsVerticalScrollIndicator={false}
      style={swipedPage}
      testID={testID}
    >
      {children}
    </ScrollView>
  );
}

const { spacing } = theme;

/**
 * `formColumn` is spread first, so the paddings named here win.
 */
const styles = StyleSheet.create({
  content: { ...formColumn, paddingHorizontal: spacing.md, paddingTop: spacing.base },
});
