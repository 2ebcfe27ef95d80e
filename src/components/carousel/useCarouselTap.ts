import { Gesture } from 'react-native-gesture-handler';
import type { SharedValue } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

export type Rectangle = { x: number; y: number; width: number; height: number };

/** A short touch that stays where it is, and doesn't begin inside the excluded rectangle. */
export function useCarouselTap(
  onTap: () => void,
  testID: string,
  imageTapExclusionRect?: SharedValue<Rectangle | null>,
) {
  return Gesture.Tap()
    .maxDuration(500)
    .maxDistance(10)
    .withTestId(testID)
    .onTouchesDown((event, manager) => {
      const touch = event.changedTouches[0];
      const excluded = imageTapExclusionRect?.get();
      if (!touch || !excluded) return;
      const isInside =
        touch.x >= excluded.x &&
        touch.x <= excluded.x + excluded.width &&
        touch.y >= excluded.y &&
        touch.y <= excluded.y + excluded.height;
      if (isInside) manager.fail();
    })
    .onEnd((_event, isRecognized) => {
      if (isRecognized) scheduleOnRN(onTap);
    });
}
