import { AccessibilityInfo, type View } from 'react-native';

/** Moves a running screen reader to the view; without one nothing happens. */
export const moveScreenReaderTo = (view: View): void => AccessibilityInfo.sendAccessibilityEvent(view, 'focus');
