import type { ViewStyle } from 'react-native';

import { swipeTouchAction } from './swipeTouchAction';

/** For whatever scrolls in a page that a sideways swipe turns: browsers would go back to the page before. */
export const swipedPage = { touchAction: swipeTouchAction } as ViewStyle;
/** For a row: swiped beyond its end it stays, and the browser does too. */
export const swipedRow = { overscrollBehaviorX: 'contain' } as ViewStyle;
