/*
 * Draws the app's button in four variants on top of React Native's `Pressable`. The variant picks
 * the box, the label and the pressed overlay from the shared styles, and the caller's styles are
 * laid over them. A press goes straight to the caller's handler or, on request, through the guard
 * that the whole app shares.
 */
import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  StyleSheet,
  View,
  type GestureResponderEvent,
  type PressableProps,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { boxes, labels, overlays, states } from './styles';
import { useSafePressHandler } from './useSafePressHandler';

export { PRIMARY_BUTTON_HEIGHT, SECONDARY_BUTTON_HEIGHT, TERTIARY_BUTTON_HEIGHT } from './styles';

export type ZANDButtonProps = Omit<PressableProps, 'children' | 'style' | 'onPress'> & {
  ref?: Ref<View>;
  variant?: 'primary' | 'secondary' | 'tertiary' | 'icon';
  label?: string;
  /** Replaces the label. */
  children?: ReactNode;
  /**
   * May return a promise: the guard waits for it to end before it starts its release delay.
   */
  onPress?: (event: GestureResponderEvent) => unknown;
  /** Stretches to the parent's width unless a style sets one. Never for the "icon" variant. */
  fullWidth?: boolean;
  /** Sends the press through the app's double-press guard. */
  disableDoubleTap?: boolean;
  /** Replaces the grey fill. */
  disabledCustomStyle?: StyleProp<ViewStyle>;
  buttonStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

export function ZANDButton({
  variant = 'primary',
  label,
  children,
  onPress,
  disabled,
  fullWidth = true,
  disableDoubleTap = false,
  disabledCustomStyle,
  buttonStyle,
  style,
  textStyle,
  ...props
}: ZANDButtonProps) {
  const { handleSafePress } = useSafePressHandler();
  // Later styles win, so the disabled look also covers a background set by the caller. An empty
  // `disabledCustomStyle` still counts as given and keeps the enabled look, which `LastStepButton`
  // relies on.
  const box = [boxes[variant], buttonStyle, style, disabled && (disabledCustomStyle ?? states.disabled)];
  // Flattened to find a width in whichever of the styles sets one: with `{ width: 80 }` the button
  // stays 80 wide, without a width it gets 100%.
  const { width } = StyleSheet.flatten<ViewStyle>(box);
  const isStretched = fullWidth && variant !== 'icon' && width === undefined;

  // The role stands before the spread, so callers can change it; `disabled`, `onPress` and `style`
  // stand after it, so the values worked out here hold.
  return (
    <Pressable
      accessibilityRole="button"
      {...props}
      disabled={disabled}
      onPress={(event) => (disableDoubleTap ? handleSafePress(() => onPress?.(event)) : onPress?.(event))}
      style={[box, isStretched && states.fullWidth]}
    >
      {({ pressed }) => (
        <>
          {pressed && !disabled && <View style={[states.overlay, overlays[variant]]} />}
          {children ?? <ZANDText style={[labels[variant], textStyle]}>{label}</ZANDText>}
        </>
      )}
    </Pressable>
  );
}
