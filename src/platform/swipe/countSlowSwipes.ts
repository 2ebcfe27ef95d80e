import type { CarouselPanGesture } from 'react-native-reanimated-carousel';

/** Phones tell how fast a finger was, however slow. */
export const countSlowSwipes = (_pan: CarouselPanGesture): void => undefined;
