import { AccessibilityInfo } from 'react-native';

/** Has the screen reader speak a text, after what it is saying now. Without a screen reader nothing happens. */
export function announce(text: string) {
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
}
