/*
 * Draws the two dots from shared values that the caller owns and animates. The values are read
 * inside animated styles, so a change of size or colour needs no React render.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';

import type { DotValues } from './dotsNavigationAnimation';

/** One dot for each page. */
export const CarrouselDots = ({ dots }: { dots: DotValues }) => (
  <View style={styles.row}>
    <Dot color={dots.welcomeColor} size={dots.welcomeSize} />
    <Dot color={dots.benefitsColor} size={dots.benefitsSize} />
  </View>
);

function Dot({ size, color }: { size: SharedValue<number>; color: SharedValue<string> }) {
  const look = useAnimatedStyle(() => ({
    backgroundColor: color.get(),
    borderRadius: size.get() / 2,
    height: size.get(),
    width: size.get(),
  }));
  return <Animated.View style={look} />;
}

/**
 * The height equals the size of the active dot, so the row keeps its height while the dots grow
 * and shrink.
 */
const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.sm, height: 12, justifyContent: 'center' },
});
