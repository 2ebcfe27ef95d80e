/*
 * Wraps a tab's page in a view that fills the space and adds `hiddenPage` while the page is out of
 * focus. The wrapper keeps its children mounted meanwhile.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { swipedPage } from '@/platform/swipe/swipeStyles';
import { hiddenPage } from '@/platform/tabPage/hiddenPage';

/**
 * A component of its own, because `useSafeIsFocused` is a hook and `renderTopTabPage` is only a
 * render function.
 */
function TopTabPage({ children }: { children: ReactElement }) {
  return <View style={[styles.page, !useSafeIsFocused() && hiddenPage]}>{children}</View>;
}

/** For the `screenLayout` of a navigator with top tabs. */
export const renderTopTabPage = ({ children }: { children: ReactElement }) => <TopTabPage>{children}</TopTabPage>;

const styles = StyleSheet.create({ page: { flex: 1, ...swipedPage } });
