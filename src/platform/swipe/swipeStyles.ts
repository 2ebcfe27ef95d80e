import type { ViewStyle } from 'react-native';

/** On phones only a swipe from the edge goes back: `stackOptions` sees to that. */
export const swipedPage: ViewStyle = {};
export const swipedRow: ViewStyle = {};
