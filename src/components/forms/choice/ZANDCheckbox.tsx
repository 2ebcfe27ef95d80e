import { Pressable, type GestureResponderEvent } from 'react-native';

import { theme } from '@/components/theme/theme';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { getBrowserStates } from '../browserStates';
import { CheckboxBox, type CheckboxBoxProps } from './CheckboxBox';

/** The caller keeps the state: a press only asks for the other one. */
export interface ZANDCheckboxProps extends CheckboxBoxProps {
  accessibilityLabel?: string;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
}

export function ZANDCheckbox({ accessibilityLabel, onPress, testID, ...box }: ZANDCheckboxProps) {
  const { selected, disabled, errorState = false } = box;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      accessibilityState={{ selected }}
      disabled={disabled}
      hitSlop={theme.spacing.md}
      onPress={onPress}
      testID={testID}
      {...spacebarPress}
      {...getBrowserStates({ checked: Boolean(selected), invalid: errorState })}
    >
      <CheckboxBox {...box} />
    </Pressable>
  );
}
