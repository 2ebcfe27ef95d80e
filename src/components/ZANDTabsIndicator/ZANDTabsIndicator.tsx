import { Animated, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

interface ZANDTabsIndicatorProps {
  state: { index: number; routes: readonly unknown[] };
  /** Where the pages are, as a fractional tab index. */
  position: { interpolate: (config: Animated.InterpolationConfigType) => Animated.AnimatedInterpolation<number> };
  getTabWidth: (index: number) => number;
  gap?: number;
  direction?: string;
  /** The tab bar's own: colour and height. */
  style?: StyleProp<ViewStyle>;
}

/** The line under the current tab. It moves with the pages while they are swiped. */
export function ZANDTabsIndicator({ state, position, getTabWidth, gap = 0, direction, style }: ZANDTabsIndicatorProps) {
  const offsets = state.routes.reduce<number[]>(
    (starts, _route, index) => [...starts, index ? (starts[index - 1] ?? 0) + getTabWidth(index - 1) + gap : 0],
    [],
  );
  const sign = direction === 'rtl' ? -1 : 1;
  const translateX =
    offsets.length > 1
      ? position.interpolate({
          inputRange: [...offsets.keys()],
          outputRange: offsets.map((offset) => offset * sign),
          extrapolate: 'clamp',
        })
      : 0;
  return (
    <Animated.View style={[styles.line, { transform: [{ translateX }], width: getTabWidth(state.index) }, style]} />
  );
}

const styles = StyleSheet.create({ line: { bottom: 0, position: 'absolute', start: 0 } });
