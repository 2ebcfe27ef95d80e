import type { ViewStyle } from 'react-native';

/** Phones keep pages beside the one that is shown out of reach by themselves. */
export const hiddenPage: ViewStyle = {};
