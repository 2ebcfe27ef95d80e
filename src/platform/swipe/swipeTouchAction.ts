/** What browsers still do where sideways swipes belong to the app: scroll and zoom. The gestures' types lack this pair. */
export const swipeTouchAction = 'pan-y pinch-zoom' as string as 'pan-y';
