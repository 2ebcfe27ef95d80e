import { useWindowDimensions } from 'react-native';
import { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';

import { createZoomGesture, setScale, type Swipes } from './createZoomGesture';
import { clampOffset, SMALLEST_SCALE } from './zoom';

/**
 * A picture that two fingers or a double tap make larger. One finger moves it then; before, it goes to the next picture.
 * The gestures run beside the app's own work.
 */
export function useZoom({ onSwipeLeft, onSwipeRight }: Swipes) {
  const { width, height } = useWindowDimensions();
  const scale = useSharedValue(SMALLEST_SCALE);
  const savedScale = useSharedValue(SMALLEST_SCALE);
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const panStart = useSharedValue({ x: 0, y: 0, isSwipe: true });
  const values = { scale, savedScale, x, y, panStart };
  return {
    gesture: createZoomGesture(values, { width, height }, { onSwipeLeft, onSwipeRight }),
    style: useAnimatedStyle(() => ({
      transform: [{ translateX: x.get() }, { translateY: y.get() }, { scale: scale.get() }],
    })),
    zoomBy: (factor: number) => savedScale.set(setScale(values, scale.get() * factor, { width, height })),
    /** False for a picture that isn't zoomed in. */
    moveBy: (across: number, down: number): boolean => {
      const zoom = scale.get();
      x.set(clampOffset(x.get() + across, zoom, width));
      y.set(clampOffset(y.get() + down, zoom, height));
      return zoom > SMALLEST_SCALE;
    },
  };
}
