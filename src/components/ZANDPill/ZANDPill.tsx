/*
 * Draws a small label that is a button or, when readOnly, plain text. Both forms share one style
 * array and one text element, so they look alike and differ in touch handling and in what a screen
 * reader is told. Colours come from the props, with the theme's as defaults, and selected chooses
 * between two pairs of them.
 */
import { Pressable, StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

const { brand, color, cornerRadius, letterSpacing, spacing, typography } = theme;

interface ZANDPillProps {
  label: string;
  /** A plain label instead of a button. */
  readOnly?: boolean;
  selected?: boolean;
  onPress?: () => void;
  borderRadius?: number;
  backgroundColor?: string;
  selectedBackgroundColor?: string;
  borderWidth?: number;
  borderColor?: string;
  selectedBorderColor?: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /**
   * Falls back to label when left out, so it is needed just where the spoken name should differ.
   */
  accessibilityLabel?: string;
  testID?: string;
}

export function ZANDPill({
  label,
  readOnly = false,
  selected = false,
  onPress,
  borderRadius = cornerRadius.sm,
  backgroundColor = color.container.default.lightestHovered,
  selectedBackgroundColor = brand.zan.brand1,
  borderWidth = 1,
  borderColor = color.border.default.subtle,
  selectedBorderColor = brand.zan.brand1,
  style,
  textStyle,
  accessibilityLabel = label,
  testID,
}: ZANDPillProps) {
  // Selection swaps background and border together but leaves the text colour alone, so a selected
  // background must stand out from the same text unless textStyle changes too.
  const colors = selected
    ? { backgroundColor: selectedBackgroundColor, borderColor: selectedBorderColor }
    : { backgroundColor, borderColor };
  // The caller's style comes last and so wins over the radius, border and colours taken from the
  // props.
  const box = [styles.pill, { borderRadius, borderWidth, ...colors }, style];
  const text = <ZANDText style={[styles.text, textStyle]}>{label}</ZANDText>;

  // This form ignores onPress and doesn't announce the selection, though it still shows the
  // selected colours.
  if (readOnly) {
    return (
      <View accessibilityLabel={accessibilityLabel} accessibilityRole="text" accessible style={box} testID={testID}>
        {text}
      </View>
    );
  }
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      accessibilityState={{ selected }}
      hitSlop={spacing.md}
      onPress={onPress}
      style={box}
      testID={testID}
    >
      {text}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'flex-start',
    gap: spacing.xs,
    opacity: 0.9,
    paddingHorizontal: spacing.sm,
    paddingVertical: spacing.xxs,
  },
  text: {
    ...typography.fonts.semiBold.normal,
    color: color.foreground.default.primaryInverted,
    fontSize: typography.fontSizes.md,
    letterSpacing: letterSpacing['016'],
    lineHeight: 18,
    textAlign: 'center',
  },
});
