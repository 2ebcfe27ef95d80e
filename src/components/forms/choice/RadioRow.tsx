import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { ZANDRadioButton } from '@/components/forms/choice/ZANDRadioButton';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface RadioRowProps {
  label: string;
  accessibilityLabel?: string;
  isSelected: boolean;
  onSelect: () => void;
  /** Stands before the label. */
  children?: ReactNode;
  radioTestID?: string;
  testID?: string;
}

/** The button alone is what readers and the keyboard meet; fingers may press anywhere in its row. */
export function RadioRow(props: RadioRowProps) {
  const { label, accessibilityLabel = label, isSelected, onSelect, children, radioTestID, testID } = props;
  return (
    <Pressable accessible={false} onPress={onSelect} style={styles.row} tabIndex={-1} testID={testID}>
      {children}
      <ZANDText aria-hidden style={styles.label}>
        {label}
      </ZANDText>
      <ZANDRadioButton
        accessibilityLabel={accessibilityLabel}
        selected={isSelected}
        setSelected={onSelect}
        testID={radioTestID}
      />
    </Pressable>
  );
}

const { color, spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: 44 },
  label: { color: color.foreground.default.secondary, flex: 1, fontSize: typography.fontSizes.base },
});
