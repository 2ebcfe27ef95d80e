/*
 * Draws an on/off switch that holds no value of its own. A press hands the opposite value to
 * onValueChange, and the thumb moves once the caller passes that value back, through an effect
 * that animates a shared offset. Only the pressed look is local state, which getSwitchColors
 * weighs together with value and disabled.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { theme } from '@/components/theme/theme';
import { useLocale } from '@/content/useLocale';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { getSwitchColors } from './getSwitchColors';

interface ZANDSwitchProps {
  /** The caller keeps the state: a press only asks for the other one. */
  value: boolean;
  onValueChange?: (value: boolean) => void;
  disabled?: boolean;
  testID?: string;
  accessibilityLabel?: string;
  accessibilityHint?: string;
}

const { cornerRadius, spacing } = theme;
/**
 * The thumb's travel from off to on: the track's width less its padding on both sides and the
 * thumb itself. A change to any of these sizes in the styles has to be made here too.
 */
const ON_OFFSET = spacing['4xl'] - 2 * spacing.xxs - spacing.xl;
const SLIDE_MS = 100;

export function ZANDSwitch({
  value,
  onValueChange,
  disabled = false,
  testID,
  accessibilityLabel,
  accessibilityHint,
}: ZANDSwitchProps) {
  const { t } = useLocale();
  const [isPressed, setIsPressed] = useState(false);
  // Starts at the resting place for the first value, so a switch that mounts as on doesn't slide
  // into place.
  const offset = useSharedValue(value ? ON_OFFSET : 0);
  const slide = useAnimatedStyle(() => ({ transform: [{ translateX: offset.get() }] }));
  // Follows value and not the press: if the caller keeps the old value, the thumb stays put.
  useEffect(() => {
    offset.set(withTiming(value ? ON_OFFSET : 0, { duration: SLIDE_MS }));
  }, [value, offset]);

  const { track, thumb, overlay } = getSwitchColors({ value, disabled, isPressed });
  return (
    <Pressable
      accessibilityHint={accessibilityHint}
      accessibilityLabel={t('components.zandSwitch.accessibilityLabel', {
        accessibilityLabel,
        state: t(value ? 'common.on' : 'common.off'),
      })}
      accessibilityRole="switch"
      aria-checked={value}
      disabled={disabled}
      hitSlop={spacing.sm}
      onPress={() => onValueChange?.(!value)}
      onPressIn={() => setIsPressed(true)}
      onPressOut={() => setIsPressed(false)}
      style={styles.area}
      testID={testID}
      {...spacebarPress}
    >
      <View style={[styles.track, { backgroundColor: track }]}>
        <Animated.View style={[styles.thumb, { backgroundColor: thumb }, slide]}>
          <View style={[styles.thumb, { backgroundColor: overlay }]} />
        </Animated.View>
      </View>
    </Pressable>
  );
}

/**
 * Shared by the touch area and the track, so the two can't drift apart in size.
 */
const area = { height: 28, width: spacing['4xl'] } as const;

const styles = StyleSheet.create({
  area,
  track: { ...area, borderRadius: cornerRadius.full, justifyContent: 'center', padding: spacing.xxs },
  thumb: { borderRadius: cornerRadius.full, height: spacing.xl, overflow: 'hidden', width: spacing.xl },
});
