import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { getBrowserStates } from '@/components/forms/browserStates';
import { CheckboxBox } from '@/components/forms/choice/CheckboxBox';
import { theme } from '@/components/theme/theme';
import { spacebarPress } from '@/platform/spacebar/spacebarPress';

interface CheckboxRowProps {
  accessibilityLabel: string;
  isSelected: boolean;
  isDisabled?: boolean;
  onPress: () => void;
  testID?: string;
  /** What stands beside the box. */
  children: ReactNode;
}

/** The whole row is the checkbox. */
export function CheckboxRow(props: CheckboxRowProps) {
  const { accessibilityLabel, isSelected, isDisabled = false, onPress, testID, children } = props;
  return (
    <Pressable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="checkbox"
      accessibilityState={{ checked: isSelected, disabled: isDisabled }}
      disabled={isDisabled}
      onPress={onPress}
      style={styles.row}
      testID={testID}
      {...spacebarPress}
      {...getBrowserStates({ checked: isSelected })}
    >
      <View style={styles.label}>{children}</View>
      <CheckboxBox disabled={isDisabled} selected={isSelected} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: theme.spacing.md, minHeight: 44 },
  label: { flex: 1 },
});
