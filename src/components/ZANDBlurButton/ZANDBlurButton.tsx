/*
 * Puts an icon button on a blurred, tinted square that floats over its parent's upper left corner.
 * Three layers do this: an outer box that sets place and shape, a blur view that fills it, and a
 * button of the same size on top. The press, the label and the test ID all go to the button, so
 * the outer layers only serve the look.
 */
import { BlurView } from 'expo-blur';
import type { RefObject } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { IconKey } from '@/components/icons/iconList';
import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';

export type ZANDBlurButtonProps = {
  icon: IconKey;
  /**
   * Handed to the button as it is; the blur itself doesn't react to presses.
   */
  onPress?: () => void;
  /**
   * The icon's size and stroke change only the drawing inside; the box and the button stay 48 by
   * 48.
   */
  iconWidth?: number;
  iconHeight?: number;
  iconStroke?: string;
  testID?: string;
  /**
   * The button holds an icon and no words, so this is the only name given to it here.
   */
  accessibilityLabel?: string;
  /**
   * Goes on the outer box after its own style, so a caller can move the button, for example with
   * another top or left.
   */
  style?: StyleProp<ViewStyle>;
  /** What lies behind: Android blurs only a `BlurTargetView`, and shows a translucent button without one. */
  blurTarget?: RefObject<View | null>;
};

/** A round-cornered icon on whatever picture lies behind it. */
export function ZANDBlurButton({
  icon,
  onPress,
  iconWidth,
  iconHeight,
  iconStroke,
  testID,
  accessibilityLabel,
  style,
  blurTarget,
}: ZANDBlurButtonProps) {
  // The blur method depends on the target: without one it is set to none, as there is no view to
  // take the picture from.
  return (
    <View style={[styles.box, style]}>
      <BlurView
        blurMethod={blurTarget ? 'dimezisBlurViewSdk31Plus' : 'none'}
        blurTarget={blurTarget}
        intensity={30}
        style={styles.blur}
        tint="dark"
      >
        <ZANDButton
          accessibilityLabel={accessibilityLabel}
          onPress={onPress}
          style={styles.button}
          testID={testID}
          variant="icon"
        >
          <ZANDIcons height={iconHeight} icon={icon} stroke={iconStroke} width={iconWidth} />
        </ZANDButton>
      </BlurView>
    </View>
  );
}

/**
 * Has to come before the style sheet, which reads it as it is built.
 */
const { global, spacing } = theme;

/**
 * The box must clip its overflow, or the square blur view would show past the rounded corners. Its
 * absolute position takes it out of the layout, so it needs no room among its siblings. The 48 of
 * box and button belong together: if only one changes, the button no longer covers the blur
 * exactly. Blur view and button each add a white layer of their own.
 */
const styles = StyleSheet.create({
  box: {
    borderRadius: 8,
    height: 48,
    left: spacing.md,
    overflow: 'hidden',
    position: 'absolute',
    top: spacing.lg,
    width: 48,
    zIndex: 10,
  },
  blur: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    backgroundColor: global.white['30%'],
    justifyContent: 'center',
  },
  button: {
    alignItems: 'center',
    backgroundColor: global.white['30%'],
    borderRadius: 8,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
});
