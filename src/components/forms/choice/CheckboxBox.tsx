import { StyleSheet, View } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';

export interface CheckboxBoxProps {
  selected?: boolean;
  disabled?: boolean;
  whiteBackground?: boolean;
  errorState?: boolean;
}

/** How a checkbox looks, for rows that are one as a whole. */
export function CheckboxBox({ selected, disabled, whiteBackground, errorState }: CheckboxBoxProps) {
  return (
    <View
      style={[
        styles.box,
        disabled && styles.disabled,
        whiteBackground && styles.white,
        selected && styles.selected,
        errorState && styles.error,
      ]}
    >
      {selected && <ZANDIcons icon="checkmark" stroke={errorState ? foreground.system.error : undefined} />}
    </View>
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
