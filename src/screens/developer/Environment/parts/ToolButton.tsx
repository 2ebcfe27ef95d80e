/*
 * A blue button across the full width its parent gives it, for the tools of the debug page. It
 * fades both while pressed and while disabled, but the disabled one also ignores presses, which
 * lets a caller block a second run during a slow one.
 */
import { Pressable, StyleSheet } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { debugColors } from './debugColors';

interface ToolButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  testID?: string;
}

export const ToolButton = ({ label, onPress, disabled = false, testID }: ToolButtonProps) => (
  <Pressable
    disabled={disabled}
    onPress={onPress}
    role="button"
    style={({ pressed }) => [styles.button, (pressed || disabled) && styles.faint]}
    testID={testID}
  >
    <ZANDText style={styles.label}>{label}</ZANDText>
  </Pressable>
);

const { cornerRadius, spacing, typography } = theme;
/**
 * One pair for ground and label, so that the two stay readable together.
 */
const { backgroundColor, color } = debugColors.blue;

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    backgroundColor,
    borderRadius: cornerRadius.lg,
    justifyContent: 'center',
    minHeight: 44,
    padding: spacing.md,
  },
  faint: { opacity: 0.7 },
  label: { ...typography.fonts.bold.normal, color, fontSize: typography.fontSizes.base, textAlign: 'center' },
});
