import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';

/** The page of one stay. */
export const StayDetailsContainer = ({ contentContainerStyle, style, ...props }: ScrollViewProps) => (
  <ScrollView
    tabIndex={0}
    {...props}
    contentContainerStyle={[formColumn, contentContainerStyle]}
    style={[styles.page, style]}
  />
);

const styles = StyleSheet.create({ page: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
