import {
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import {
  buildMetrics,
  calculateLayout,
  DEFAULT_DOT_COLOR,
  DEFAULT_DOT_SIZE,
  getVisibleOffset,
  isLastToFirstWrap,
  normalizeProgress,
  type DotStyle,
} from './dots';

const WRAP_MS = 120;
const DEFAULT_DOT = {
  width: DEFAULT_DOT_SIZE,
  height: DEFAULT_DOT_SIZE,
  borderRadius: DEFAULT_DOT_SIZE / 2,
  backgroundColor: DEFAULT_DOT_COLOR,
};

type PaginationOptions = {
  length: number;
  /** The carousel's position in slides, written while it moves. */
  progress: SharedValue<number>;
  dotStyle?: DotStyle;
  activeDotStyle?: DotStyle;
  maxVisibleDots: number;
  dotSpacing: number;
};

/** Sizes of the dots, and the shift of their row. All that moves is computed off the script thread. */
export function useHeroCarouselPaginationState({
  length,
  progress,
  dotStyle,
  activeDotStyle,
  maxVisibleDots,
  dotSpacing,
}: PaginationOptions) {
  const base = buildMetrics(dotStyle, DEFAULT_DOT);
  const dotMetrics = { base, active: buildMetrics(activeDotStyle, base) };
  const { dotFullWidth, visibleCount, ...sizes } = calculateLayout(length, dotMetrics, maxVisibleDots, dotSpacing);

  const normalizedProgress = useDerivedValue(() => normalizeProgress(progress.get(), length));
  const trackShift = useSharedValue(0);
  const lastTarget = useSharedValue(0);

  useAnimatedReaction(
    () => normalizedProgress.get(),
    (current, previous) => {
      const target = -getVisibleOffset(current, length, visibleCount) * dotFullWidth;
      // The glide back to the first dots goes on while the carousel moves within them.
      if (target === lastTarget.get()) return;
      lastTarget.set(target);
      const isWrap = isLastToFirstWrap(previous ?? 0, current, length);
      trackShift.set(isWrap ? withTiming(target, { duration: WRAP_MS }) : target);
    },
    [length, visibleCount, dotFullWidth],
  );

  return {
    dots: Array.from({ length }, (_, index) => index),
    dotMetrics,
    ...sizes,
    trackAnimatedStyle: useAnimatedStyle(() => ({ transform: [{ translateX: trackShift.get() }] })),
  };
}
