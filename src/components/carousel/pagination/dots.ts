import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';

import { theme } from '@/components/theme/theme';

export const MAX_VISIBLE_DOTS = 5;
export const DOT_SPACING = 4;
export const DEFAULT_DOT_SIZE = 6;
export const DEFAULT_DOT_COLOR = theme.color.container.default.lightestOnImage80;

export type DotMetrics = { width: number; height: number; borderRadius: number; backgroundColor: string };
export type DotStyle = StyleProp<ViewStyle>;

const takeNumber = (value: unknown, other: number) => (typeof value === 'number' ? value : other);

/** The look that a style gives a dot; what the style leaves out is the fallback's. */
export function buildMetrics(style: DotStyle, fallback: DotMetrics): DotMetrics {
  const given = StyleSheet.flatten(style) ?? {};
  return {
    width: takeNumber(given.width, fallback.width),
    height: takeNumber(given.height, fallback.height),
    borderRadius: takeNumber(given.borderRadius, fallback.borderRadius),
    backgroundColor: typeof given.backgroundColor === 'string' ? given.backgroundColor : fallback.backgroundColor,
  };
}

/** Sizes of the row of dots and of the window that shows a part of it. One dot of it is always the active one. */
export function calculateLayout(
  length: number,
  { base, active }: { base: DotMetrics; active: DotMetrics },
  maxVisibleDots: number,
  spacing: number,
) {
  const visibleCount = Math.max(0, Math.min(length, maxVisibleDots));
  const dotFullWidth = base.width + spacing;
  const growth = Math.max(0, active.width - base.width);
  const getWidth = (count: number) => (count > 0 ? count * dotFullWidth - spacing + growth : 0);
  return {
    containerWidth: getWidth(visibleCount),
    containerHeight: Math.max(base.height, active.height),
    trackWidth: getWidth(length),
    dotFullWidth,
    visibleCount,
  };
}

/** Folds the progress of a looping carousel, which counts on past the last slide and below the first. */
export function normalizeProgress(progress: number, length: number): number {
  'worklet';
  return length > 0 ? ((progress % length) + length) % length : 0;
}

export function isLastToFirstWrap(previous: number, next: number, length: number): boolean {
  'worklet';
  return length > 1 && previous >= length - 1 && next < 1;
}

/** Where, in the carousel's own count, a dot is the active one: the nearest turn of the loop. */
export function getEffectiveDotIndex(index: number, progress: number, length: number): number {
  'worklet';
  return length > 0 ? index + length * Math.round((progress - index) / length) : index;
}

/** How many dots have slid out of the window: the active one stays in the third place until the row's end. */
export function getVisibleOffset(normalizedProgress: number, length: number, visibleCount: number): number {
  'worklet';
  return Math.max(0, Math.min(normalizedProgress - 2, length - visibleCount));
}

/** The slide nearest the middle. */
export function getCenteredIndex(progress: number, length: number): number {
  'worklet';
  return length > 0 ? Math.max(0, Math.min(length - 1, Math.round(progress))) : 0;
}
