import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

interface CardListProps {
  children: ReactNode;
  /** Under the last card, where the device itself needs less. */
  bottomSpace: number;
  testID: string;
}

/** Cards one under another, as a screen of their own. */
export function CardList({ children, bottomSpace, testID }: CardListProps) {
  const { bottom } = useSafeAreaInsets();
  const paddingBottom = Math.max(bottom + theme.spacing.sm, bottomSpace);
  return (
    <ScrollView contentContainerStyle={[formColumn, { paddingBottom }]} style={styles.list} testID={testID}>
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
