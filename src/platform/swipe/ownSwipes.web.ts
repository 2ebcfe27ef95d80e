import type { ViewProps } from 'react-native';

/** For photos in a page that can be swiped too: the page never hears of a swipe that begins on them. */
export const ownSwipes: Pick<ViewProps, 'onTouchMove'> = { onTouchMove: (event) => event.stopPropagation() };
