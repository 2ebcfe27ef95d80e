import { Pressable, StyleSheet, type GestureResponderEvent } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

import { getBrowserStates } from '../browserStates';

export interface ZANDCheckboxProps {
  /** The caller keeps the state: a press only asks for the other one. */
  selected?: boolean;
  accessibilityLabel?: string;
  disabled?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  testID?: string;
  whiteBackground?: boolean;
  errorState?: boolean;
}

export function ZANDCheckbox({
  selected,
  accessibilityLabel,
  disabled,
  onPress,
  testID,
  whiteBackground = false,
  errorState = false,
}: ZANDCheckboxProps) {
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      accessibilityState={{ selected }}
      disabled={disabled}
      hitSlop={theme.spacing.md}
      onPress={onPress}
      style={[
        styles.box,
        disabled && styles.disabled,
        whiteBackground && styles.white,
        selected && styles.selected,
        errorState && styles.error,
      ]}
      testID={testID}
      {...spacebarPress}
      {...getBrowserStates({ checked: Boolean(selected), invalid: errorState })}
    >
      {selected && <ZANDIcons icon="checkmark" stroke={errorState ? foreground.system.error : undefined} />}
    </Pressable>
  );
}

const { background, container, foreground } = theme.color;

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    borderColor: foreground.default.secondary,
    borderRadius: theme.cornerRadius.sm,
    borderWidth: 1.4,
    height: 24,
    justifyContent: 'center',
    width: 24,
  },
  disabled: { backgroundColor: foreground.default.quaternary, borderColor: foreground.default.disabled },
  white: { backgroundColor: container.default.lightest, borderColor: foreground.default.secondary },
  selected: { backgroundColor: background.brand.strong2, borderColor: background.brand.strong2 },
  error: { backgroundColor: container.default.lightest, borderColor: foreground.system.error },
});
