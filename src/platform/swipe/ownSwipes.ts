import type { ViewProps } from 'react-native';

/** On phones the innermost of two things that can be swiped takes the swipe by itself, but for one from the edge. */
export const ownSwipes: Pick<ViewProps, 'onTouchMove'> = {};
