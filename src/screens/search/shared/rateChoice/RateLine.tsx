/*
 * Draws one special rate as a row, its label on the left and a radio button on the right. Both
 * ways of choosing end in the same `onPress`. The row keeps no state: the parent says through
 * `selected` whether it is chosen.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ZANDRadioButton } from '@/components/forms/choice/ZANDRadioButton';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { SpecialRatesIds } from './SpecialRatesIds';

interface RateLineProps {
  rateType: string;
  label: string;
  selected: boolean;
  /**
   * Runs for a press on the line and for the radio button's `setSelected`. It gets no index, so
   * the parent binds the row's position beforehand.
   */
  onPress: () => void;
}

/** A finger may press anywhere on the line; keyboards and screen readers use the radio button. */
export const RateLine = ({ rateType, label, selected, onPress }: RateLineProps) => (
  <Pressable accessible={false} focusable={false} onPress={onPress} style={styles.line}>
    <ZANDText style={[styles.label, selected && styles.selected]}>{label}</ZANDText>
    <ZANDRadioButton
      accessibilityLabel={label}
      selected={selected}
      setSelected={onPress}
      testID={SpecialRatesIds.radioButton(rateType)}
    />
  </Pressable>
);

const { spacing, typography } = theme;

const styles = StyleSheet.create({
  line: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.md,
    justifyContent: 'space-between',
    minHeight: spacing['4xl'],
  },
  label: { flex: 1, fontSize: typography.fontSizes.base },
  selected: typography.fonts.semiBold.normal,
});
