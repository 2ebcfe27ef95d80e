import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

interface OptionCardBoxProps {
  onPress?: () => void;
  /**
   * Makes the box a button of that name. Without one it only takes presses of fingers and mice, as around a link that
   * does the same: a button must not hold another one.
   */
  label?: string;
  minHeight: number;
  testID?: string;
  children: ReactNode;
}

export function OptionCardBox({ onPress, label, minHeight, testID, children }: OptionCardBoxProps) {
  const style = [styles.box, { minHeight }];
  if (!onPress) {
    return (
      <View style={style} testID={testID}>
        {children}
      </View>
    );
  }
  const isButton = label !== undefined;
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole={isButton ? 'button' : undefined}
      accessible={isButton}
      onPress={onPress}
      style={({ pressed }) => [style, pressed && styles.pressed]}
      tabIndex={isButton ? 0 : -1}
      testID={testID}
    >
      {children}
    </Pressable>
  );
}

const { color, cornerRadius, shadows, spacing } = theme;

const styles = StyleSheet.create({
  box: {
    ...shadows.md,
    backgroundColor: color.background.default.lightest,
    borderRadius: cornerRadius.md,
    marginBottom: spacing.base,
    overflow: 'hidden',
  },
  pressed: { opacity: 0.85 },
});
