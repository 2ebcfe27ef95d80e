/*
 * Shows a number and its label on a common baseline and moves the row as a whole. It has no timing
 * of its own; the caller runs both shared values.
 */
import { StyleSheet } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface AnimatedTextItemProps {
  /**
   * Text, not a number: it comes from the translations and is shown as it stands.
   */
  number: string;
  label: string;
  translateY: SharedValue<number>;
  opacity: SharedValue<number>;
  numberTestId: string;
  labelTestId: string;
}

/** A figure and what it counts. */
export function AnimatedTextItem({
  number,
  label,
  translateY,
  opacity,
  numberTestId,
  labelTestId,
}: AnimatedTextItemProps) {
  // Fade and position have separate values because they part ways under reduced motion:
  // runAnimationSequence lets the fade run on regardless, while the movement follows the system
  // setting.
  const motion = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: translateY.get() }],
  }));
  return (
    <Animated.View style={[styles.row, motion]}>
      <ZANDText style={[styles.text, styles.number]} testID={numberTestId}>
        {number}
      </ZANDText>
      <ZANDText style={[styles.text, styles.label]} testID={labelTestId}>
        {label}
      </ZANDText>
    </Animated.View>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.sm },
  text: { ...typography.fonts.regular.normal, fontSize: typography.fontSizes['4xxl'], lineHeight: 34 },
  number: { color: color.foreground.brand.primary },
  label: { color: color.foreground.default.tertiary },
});
