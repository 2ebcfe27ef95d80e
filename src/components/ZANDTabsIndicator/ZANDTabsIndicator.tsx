import { useState } from 'react';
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

/** While another screen covers the tabs, browsers measure them as nothing: the line keeps what it knew. */
function useKnownWidths(widths: readonly number[]): readonly number[] {
  const [known, setKnown] = useState(widths);
  const isNew = widths.every((width) => width > 0) && String(widths) !== String(known);
  if (isNew) setKnown(widths);
  return isNew ? widths : known;
}

/** The line under the current tab. It moves with the pages while they are swiped. */
export function ZANDTabsIndicator({ state, position, getTabWidth, gap = 0, direction, style }: ZANDTabsIndicatorProps) {
  const widths = useKnownWidths(state.routes.map((_route, index) => getTabWidth(index)));
  const offsets = widths.reduce<number[]>(
    (starts, _width, index) => [...starts, index ? (starts[index - 1] ?? 0) + (widths[index - 1] ?? 0) + gap : 0],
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
    <Animated.View style={[styles.line, { transform: [{ translateX }], width: widths[state.index] ?? 0 }, style]} />
  );
}

const styles = StyleSheet.create({ line: { bottom: 0, position: 'absolute', start: 0 } });
