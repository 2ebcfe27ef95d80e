import { Gesture } from 'react-native-gesture-handler';
import { type SharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { clampOffset, clampScale, getSwipe, SMALLEST_SCALE } from './zoom';

const DOUBLE_TAP_SCALE = 2;
const TAP_DISTANCE = 10;
const DOUBLE_TAP_MS = 200;
const SLIDE_BACK_MS = 150;
/** How far a picture that isn't zoomed in follows the finger. */
const FOLLOWING = 0.3;

export interface ZoomValues {
  scale: SharedValue<number>;
  /** At the end of the last pinch or double tap. */
  savedScale: SharedValue<number>;
  x: SharedValue<number>;
  y: SharedValue<number>;
  /** Where the picture stood when a finger began to move it, and whether that can still become a swipe. */
  panStart: SharedValue<{ x: number; y: number; isSwipe: boolean }>;
}

interface Frame {
  width: number;
  height: number;
}

/** A smaller picture has less room to stand aside. */
export function setScale({ scale, x, y }: ZoomValues, next: number, { width, height }: Frame): number {
  'worklet';
  const zoom = clampScale(next);
  scale.set(zoom);
  x.set(clampOffset(x.get(), zoom, width));
  y.set(clampOffset(y.get(), zoom, height));
  return zoom;
}

const createPinch = (values: ZoomValues, frame: Frame) =>
  Gesture.Pinch()
    .onUpdate((event) => {
      setScale(values, values.savedScale.get() * event.scale, frame);
    })
    .onEnd(() => values.savedScale.set(values.scale.get()));

const createDoubleTap = ({ scale, savedScale, x, y }: ZoomValues) =>
  Gesture.Tap()
    .numberOfTaps(2)
    // Otherwise two quick swipes are a double tap as well.
    .maxDistance(TAP_DISTANCE)
    .onEnd((_event, hasSucceeded) => {
      if (!hasSucceeded) return;
      const isZoomedIn = scale.get() > SMALLEST_SCALE;
      const next = isZoomedIn ? SMALLEST_SCALE : DOUBLE_TAP_SCALE;
      scale.set(withTiming(next, { duration: DOUBLE_TAP_MS }));
      savedScale.set(next);
      if (!isZoomedIn) return;
      x.set(withTiming(0));
      y.set(withTiming(0));
    });

export interface Swipes {
  onSwipeLeft?: () => void;
  onSwipeRight?: () => void;
}

const createPan = ({ scale, x, y, panStart }: ZoomValues, { width, height }: Frame, swipes: Swipes) => {
  const { onSwipeLeft, onSwipeRight } = swipes;
  return Gesture.Pan()
    .onStart(() => panStart.set({ x: x.get(), y: y.get(), isSwipe: scale.get() <= SMALLEST_SCALE }))
    .onUpdate(({ translationX, translationY, numberOfPointers }) => {
      const start = panStart.get();
      if (start.isSwipe && numberOfPointers === 1) {
        x.set(translationX * FOLLOWING);
        return;
      }
      // Two fingers that make a picture small again ask for no other picture.
      if (start.isSwipe) panStart.set({ ...start, isSwipe: false });
      x.set(clampOffset(start.x + translationX, scale.get(), width));
      y.set(clampOffset(start.y + translationY, scale.get(), height));
    })
    .onEnd((event) => {
      if (!panStart.get().isSwipe) return;
      const swipe = getSwipe(event);
      if (swipe === 'left' && onSwipeLeft) scheduleOnRN(onSwipeLeft);
      if (swipe === 'right' && onSwipeRight) scheduleOnRN(onSwipeRight);
      x.set(withTiming(0, { duration: SLIDE_BACK_MS }));
    });
};

export const createZoomGesture = (values: ZoomValues, frame: Frame, swipes: Swipes) =>
  Gesture.Simultaneous(createDoubleTap(values), createPinch(values, frame), createPan(values, frame, swipes));
