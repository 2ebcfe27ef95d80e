import { type SharedValue, withSequence, withTiming } from 'react-native-reanimated';

/**
 * Brings a value to where it should be already. Phones may drop what was drawn last when the app goes to the background,
 * and draw a value again only when it changes.
 */
export function reapplyValue(value: SharedValue<number>, target: number) {
  value.set(withSequence(withTiming(target - 0.0001, { duration: 0 }), withTiming(target, { duration: 150 })));
}
