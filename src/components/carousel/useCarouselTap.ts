import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type Rectangle = { x: number; y: number; width: number; height: number };
export type ExclusionRect = SharedValue<Rectangle | null>;

/** A short touch that stays where it is, and doesn't begin inside an excluded rectangle. */
export function useCarouselTap(onTap: () => void, testID: string, exclusionRects: (ExclusionRect | undefined)[]) {
  return Gesture.Tap()
    .maxDuration(500)
    .maxDistance(10)
    .withTestId(testID)
    .onTouchesDown((event, manager) => {
      const touch = event.changedTouches[0];
      if (touch && exclusionRects.some((rect) => isInside(touch, rect?.get()))) manager.fail();
    })
    .onEnd((_event, isRecognized) => {
      if (isRecognized) scheduleOnRN(onTap);
    });
}

function isInside(point: { x: number; y: number }, rect: Rectangle | null | undefined): boolean {
  'worklet';
  return (
    rect != null &&
    point.x >= rect.x &&
    point.x <= rect.x + rect.width &&
    point.y >= rect.y &&
    point.y <= rect.y + rect.height
  );
}
