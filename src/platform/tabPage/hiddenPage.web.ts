import type { ViewStyle } from 'react-native';

/** A page out of sight must be out of the keyboard's reach too, but only once it has slid away. */
export const hiddenPage = {
  transitionDuration: '300ms',
  transitionProperty: 'visibility',
  visibility: 'hidden',
} as ViewStyle;
