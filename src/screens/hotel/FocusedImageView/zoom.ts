export const SMALLEST_SCALE = 1;
export const LARGEST_SCALE = 4;
const SWIPE_DISTANCE = 30;
const SWIPE_SPEED = 300;

export function clampScale(scale: number): number {
  'worklet';
  return Math.min(Math.max(scale, SMALLEST_SCALE), LARGEST_SCALE);
}

/** Keeps a picture that has grown to `scale` over the whole length of its window. */
export function clampOffset(offset: number, scale: number, length: number): number {
  'worklet';
  const bound = ((scale - 1) * length) / 2;
  return Math.min(Math.max(offset, -bound), bound);
}

/** Speed is counted in points a second. A finger that turns back at the end has still gone to the left. */
export function getSwipe({ translationX, velocityX }: { translationX: number; velocityX: number }) {
  'worklet';
  if (translationX < -SWIPE_DISTANCE || velocityX < -SWIPE_SPEED) return 'left';
  return translationX > SWIPE_DISTANCE || velocityX > SWIPE_SPEED ? 'right' : undefined;
}
