/*
 * Stacks its children in one padded column with even gaps between them. The caller's style comes
 * last and so wins.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

/** What stands below the hero, one above the other. */
export const AccountSections = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.sections, style]}>{children}</View>
);

const { spacing } = theme;

/**
 * The shared column is spread first, so the gap and paddings here override its own.
 */
const styles = StyleSheet.create({
  sections: { ...formColumn, gap: spacing['2xl'], paddingHorizontal: spacing.base, paddingVertical: spacing['2xl'] },
});
