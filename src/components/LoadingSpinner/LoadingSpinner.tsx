import { StyleSheet, useColorScheme, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css, type CSSAnimationKeyframes } from 'react-native-reanimated';
import Svg, { Circle } from 'react-native-svg';

import { theme } from '@/components/theme/theme';

export type LoadingSpinnerProps = {
  /** Replaces the default size of 24 by 24. */
  style?: StyleProp<ViewStyle>;
  /** The surface below: "dark" draws a light spinner. */
  variant?: 'light' | 'dark';
  testID?: string;
};

const COLORS = {
  light: { ring: theme.color.border.default.subtle, arc: theme.color.foreground.brand.primary },
  dark: { ring: theme.global.white['35%'], arc: theme.global.white['100%'] },
};
const RADIUS = 10;
const CIRCUMFERENCE = 2 * Math.PI * RADIUS;

export function LoadingSpinner({ style = styles.size, variant, testID }: LoadingSpinnerProps) {
  const scheme = useColorScheme();
  const { ring, arc } = COLORS[variant ?? (scheme === 'light' ? 'light' : 'dark')];
  return (
    <Animated.View style={[style, motion.turning]} testID={testID}>
      <Svg height="100%" viewBox="0 0 24 24" width="100%">
        <Circle cx={12} cy={12} fill="none" r={RADIUS} stroke={ring} strokeWidth={2.5} />
        <Circle
          cx={12}
          cy={12}
          fill="none"
          r={RADIUS}
          stroke={arc}
          strokeDasharray={[CIRCUMFERENCE * 0.28, CIRCUMFERENCE]}
          strokeLinecap="round"
          strokeWidth={2.5}
        />
      </Svg>
    </Animated.View>
  );
}

const turn: CSSAnimationKeyframes<ViewStyle> = {
  from: { transform: [{ rotate: '0deg' }] },
  to: { transform: [{ rotate: '360deg' }] },
};

const styles = StyleSheet.create({ size: { height: 24, width: 24 } });

// React Native's own style sheets don't know keyframes, and say so in browsers.
const motion = css.create({
  turning: {
    animationName: turn,
    animationDuration: '900ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  },
});
