import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

interface CardProps {
  children: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The white frame around what belongs together on a hotel's page. */
export const Card = ({ children, containerStyle }: CardProps) => (
  <View style={[styles.card, containerStyle]}>{children}</View>
);

const styles = StyleSheet.create({
  card: {
    backgroundColor: theme.color.background.default.lightest,
    borderRadius: theme.cornerRadius.md,
    gap: theme.spacing.md,
    padding: theme.spacing.base,
    width: '100%',
  },
});
