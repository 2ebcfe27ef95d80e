/*
 * Lays tiles out in centred, wrapping rows and works out the width at which two fit. Both sides
 * must use the same gap, `spacing.base`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

const { spacing } = theme;

/** Two tiles fill a row of the screen's column. */
export const useTileWidth = (): number => {
  const column = Math.min(useWindowDimensions().width, formColumn.maxWidth);
  // Takes off the two side paddings and the gap between the tiles. Rounding down keeps the pair
  // within the row, or the second tile would wrap: 343 left over gives 171 each.
  return Math.floor((column - 2 * spacing.md - spacing.base) / 2);
};

export const PictureGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.base, justifyContent: 'center' },
});
