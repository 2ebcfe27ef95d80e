import Animated from 'react-native-reanimated';

import { ZANDText } from '@/components/ZANDText/ZANDText';

import { styles } from './styles';
import { useFloatingLabel } from './useFloatingLabel';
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
