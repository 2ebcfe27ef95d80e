/*
 * Draws a checkbox row whose visible label is also its accessibility label; the rest goes on to
 * CheckboxRow as given, so the caller keeps the choice and changes it on press.
 */
import { StyleSheet } from 'react-native';

import { CheckboxRow } from '@/components/forms/choice/CheckboxRow';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

interface CheckboxOptionProps {
  label: string;
  isSelected: boolean;
  onPress: () => void;
  testID: string;
}

export const CheckboxOption = ({ label, ...row }: CheckboxOptionProps) => (
  <CheckboxRow accessibilityLabel={label} {...row}>
    <ZANDText style={styles.label}>{label}</ZANDText>
  </CheckboxRow>
);

const styles = StyleSheet.create({
  label: { color: theme.color.foreground.default.secondary, fontSize: theme.typography.fontSizes.base },
});
