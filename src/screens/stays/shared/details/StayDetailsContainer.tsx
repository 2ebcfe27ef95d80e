import { ScrollView, type ScrollViewProps, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';

/** The page of one stay. */
export const StayDetailsContainer = ({ style, ...props }: ScrollViewProps) => (
  <ScrollView tabIndex={0} {...props} style={[styles.page, style]} />
);

const styles = StyleSheet.create({ page: { backgroundColor: theme.color.background.default.subtle, flex: 1 } });
