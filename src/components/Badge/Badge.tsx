import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

export type BadgeProps = {
  text?: string;
  /** Replaces the text, which stays the label of a badge that can be pressed. */
  children?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  testID?: string;
  onPress?: () => void;
};

export function Badge({ text, children, containerStyle, textStyle, testID, onPress }: BadgeProps) {
  const chip = (
    <View style={[styles.chip, containerStyle]} testID={children ? undefined : testID}>
      {children || <ZANDText style={[styles.text, textStyle]}>{text}</ZANDText>}
    </View>
  );
  if (!onPress) return chip;
  return (
    <Pressable
      accessibilityLabel={text}
      accessibilityRole="button"
      hitSlop={theme.spacing.sm}
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
      testID={testID}
    >
      {chip}
    </Pressable>
  );
}

const { color, cornerRadius, spacing, typography } = theme;

const styles = StyleSheet.create({
  chip: {
    alignItems: 'center',
    backgroundColor: color.background.default.subtle,
    borderRadius: cornerRadius.md,
    flexDirection: 'row',
    gap: spacing.xs,
    height: 24,
    justifyContent: 'center',
    paddingHorizontal: 6,
  },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.sm,
  },
  pressed: { opacity: 0.7 },
});
