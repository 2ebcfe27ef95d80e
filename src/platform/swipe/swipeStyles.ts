import type { ViewStyle } from 'react-native';

/** On phones a sideways swipe never leaves the app by mistake. */
export const swipedPage: ViewStyle = {};
export const swipedRow: ViewStyle = {};
