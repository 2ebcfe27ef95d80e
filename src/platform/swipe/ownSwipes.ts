import type { ViewProps } from 'react-native';

/** On phones the innermost of two things that can be swiped takes the swipe by itself. */
export const ownSwipes: Pick<ViewProps, 'onTouchMove'> = {};
