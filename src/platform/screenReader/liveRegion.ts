import { Platform } from 'react-native';

import { announce } from './announce';

/** Screen readers speak what comes or changes in a view with these properties. */
export const liveRegion = {
  accessibilityLiveRegion: 'polite',
  collapsable: false, // or Android has no view where one only lays out
} as const;

/** Speaks it on iPhones, which don't know these properties. */
export function speakLiveRegion(text: string) {
  if (Platform.OS === 'ios') announce(text);
}
