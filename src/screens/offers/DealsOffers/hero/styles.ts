import { StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { PRIMARY_BUTTON_HEIGHT } from '@/components/ZANDButton/ZANDButton';

const { color, spacing, typography } = theme;

export const styles = StyleSheet.create({
  text: {
    color: color.foreground.default.primaryInverted,
    ...typography.text.body,
    textAlign: 'center',
  },
  button: { minHeight: PRIMARY_BUTTON_HEIGHT, paddingHorizontal: spacing.lg },
});
