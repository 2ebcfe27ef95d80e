import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type Rectangle = { x: number; y: number; width: number; height: number };
export type ExclusionRect = SharedValue<Rectangle | null>;

/**
 * A short touch that stays where it is, and doesn't begin inside an excluded rectangle of a page. `onTap` is told how many
 * pages lie between the first one in sight and the touched one.
 */
export function useCarouselTap(
  onTap: (pagesAhead: number) => void,
  testID: string,
  pageWidth: number,
  exclusionRects: (ExclusionRect | undefined)[],
) {
  return Gesture.Tap()
    .maxDuration(500)
    .maxDistance(10)
    .withTestId(testID)
    .onTouchesDown((event, manager) => {
      const touch = event.changedTouches[0];
      if (!touch) return;
      const place = { x: touch.x % pageWidth, y: touch.y };
      if (exclusionRects.some((rect) => isInside(place, rect?.get()))) manager.fail();
    })
    .onEnd(({ x }, isRecognized) => {
      if (isRecognized) scheduleOnRN(onTap, Math.max(0, Math.floor(x / pageWidth)));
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
