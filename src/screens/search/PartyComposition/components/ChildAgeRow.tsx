/*
 * Draws one pressable line with a label, the chosen age and an arrow. A press hands the row's
 * index back, so one handler can serve several rows. Screen readers get label and age joined by a
 * comma, or the label alone while valueText is empty, as the filter drops the empty part.
 */
import { Pressable, StyleSheet } from 'react-native';

import { ZANDIcons } from '@/components/icons/ZANDIcons';
import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';

import { PartyCompositionIds } from '../PartyCompositionIds';
import { rowStyles } from '../styles';

interface ChildAgeRowProps {
  /**
   * Counts from 0, and onPress gets it like that; the test id counts from 1.
   */
  index: number;
  label: string;
  /** Empty while no age is chosen. */
  valueText: string;
  onPress: (index: number) => void;
  accessibilityHint: string;
}

export const ChildAgeRow = ({ index, label, valueText, onPress, accessibilityHint }: ChildAgeRowProps) => (
  <Pressable
    accessibilityHint={accessibilityHint}
    accessibilityLabel={[label, valueText].filter(Boolean).join(', ')}
    accessibilityRole="button"
    onPress={() => onPress(index)}
    style={rowStyles.row}
    testID={PartyCompositionIds.childAgeRow(index + 1)}
  >
    <ZANDText style={rowStyles.label}>{label}</ZANDText>
    <ZANDText style={styles.value}>{valueText}</ZANDText>
    <ZANDIcons icon="arrow" stroke={theme.color.foreground.brand.primary} />
  </Pressable>
);

const { typography } = theme;

const styles = StyleSheet.create({
  value: typography.text.labelLarge,
});
