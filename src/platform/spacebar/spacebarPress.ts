import type { PressableProps } from 'react-native';

/** Keyboards of phones press every control with the space bar by themselves. */
export const spacebarPress: PressableProps = {};
