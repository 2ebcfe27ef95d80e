import { createContext, useContext } from 'react';
import type { ScrollViewProps } from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

import type { StickyBoxProps } from './types';

const ScrollOffset = createContext<SharedValue<number> | null>(null);

/** A page on which boxes stop and stay. The native side moves them: no script runs while a finger scrolls. */
export function StickyScrollView(props: ScrollViewProps) {
  const offset = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => offset.set(contentOffset.y));
  return (
    <ScrollOffset value={offset}>
      {/* Boxes that have stopped stay drawn, though their place in the content has left the screen. */}
      <Animated.ScrollView {...props} onScroll={onScroll} removeClippedSubviews={false} scrollEventThrottle={16} />
    </ScrollOffset>
  );
}

/** Scrolls with the page as far as its stick point, and holds still from there on. */
export function StickyBox({ children, onLayout, stickPoint = Number.POSITIVE_INFINITY, style }: StickyBoxProps) {
  const offset = useContext(ScrollOffset);
  const shift = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(0, (offset?.get() ?? 0) - stickPoint) }],
  }));
  return (
    <Animated.View onLayout={onLayout} style={[style, shift]}>
      {children}
    </Animated.View>
  );
}
