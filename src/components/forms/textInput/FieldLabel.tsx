import { useEffect } from 'react';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { styles } from './styles';
import type { ZANDTextInputProps } from './types';

type FieldLabelProps = Pick<ZANDTextInputProps, 'label' | 'labelStyle' | 'uiState' | 'variant'> & { isShown: boolean };

/** Stands above the value, or floats in above it in a form. */
export function FieldLabel({ label, labelStyle, uiState, variant, isShown }: FieldLabelProps) {
  const isFloating = variant === 'form';
  const floating = useFloatingLabel(isFloating, isShown);
  if (!isShown) return null;
  const style = [styles.label, labelStyle, uiState === 'Error' && styles.error];
  if (!isFloating) return <ZANDText style={style}>{label}</ZANDText>;
  return (
    <Animated.View style={[styles.floatingLabel, floating]}>
      <ZANDText numberOfLines={1} style={[styles.floatingText, style]}>
        {label}
      </ZANDText>
    </Animated.View>
  );
}

const DROP = 8;

/** Fades the label in while it slides up. Hiding it only brings the values back: by then the label is gone. */
function useFloatingLabel(isFloating: boolean, isShown: boolean) {
  const opacity = useSharedValue(0);
  const offset = useSharedValue(DROP);
  useEffect(() => {
    if (!isFloating) return;
    const timing = { duration: isShown ? 200 : 150 };
    opacity.set(withTiming(isShown ? 1 : 0, timing));
    offset.set(withTiming(isShown ? 0 : DROP, timing));
  }, [isFloating, isShown, opacity, offset]);
  return useAnimatedStyle(() => ({ opacity: opacity.get(), transform: [{ translateY: offset.get() }] }));
}
