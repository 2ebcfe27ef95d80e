import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';

import { GRID_GAP, GRID_INSET, IconCard } from './IconCard';
import type { QuickAction } from './useQuickActions';

interface InStayQuickActionsGridProps {
  actions: readonly QuickAction[];
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const InStayQuickActionsGrid = ({ actions, style, testID }: InStayQuickActionsGridProps) => (
  <View style={[styles.grid, style]} testID={testID}>
    {actions.map(({ id, ...action }) => (
      <IconCard {...action} key={id} testID={testID && `${testID}-${id}`} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  grid: {
    ...formColumn,
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: GRID_GAP,
    paddingHorizontal: GRID_INSET,
    paddingTop: 24,
  },
});
