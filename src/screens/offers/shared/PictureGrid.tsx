import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { theme } from '@/components/theme/theme';

const { spacing } = theme;

/** Two tiles fill a row between the screen's margins. */
export const useTileWidth = (): number => Math.floor((useWindowDimensions().width - 2 * spacing.md - spacing.base) / 2);

export const PictureGrid = ({ children }: { children: ReactNode }) => <View style={styles.grid}>{children}</View>;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.base, justifyContent: 'center' },
});
