import type { PanGesture } from 'react-native-gesture-handler';
import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

type EndHandler = PanGesture['handlers']['onEnd'];

/**
 * In browsers a slow finger has no speed, which a carousel takes for turning back: it jumps to where it was. With the least
 * speed in the finger's direction it goes to the nearest page. The carousel sets its own handler after this.
 */
export function countSlowSwipes(pan: CarouselPanGesture): void {
  const { handlers } = pan as unknown as PanGesture;
  let end: EndHandler;
  const endSwipe: EndHandler = (event, hasSucceeded) =>
    end?.({ ...event, velocityX: event.velocityX || Math.sign(event.translationX) }, hasSucceeded);
  Object.defineProperty(handlers, 'onEnd', {
    enumerable: true, // the gesture copies its handlers before the first touch
    get: () => endSwipe,
    set: (handler: EndHandler) => {
      end = handler;
    },
  });
}
