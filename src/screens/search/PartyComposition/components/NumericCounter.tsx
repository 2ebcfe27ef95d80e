/*
 * Draws a number between a minus and a plus button. It holds no count of its own: a press works
 * out the next number and hands it to onValueChange, and the display follows once the parent
 * passes that number back as value. The limits work only by disabling the buttons, as the change
 * itself doesn't clamp.
 */
import { StyleSheet, View } from 'react-native';

import { AddIcon } from '@/components/icons/drawings/Add';
import { SubtractIcon } from '@/components/icons/drawings/Subtract';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { useLocale } from '@/content/useLocale';
import { announce } from '@/platform/screenReader/announce';

interface NumericCounterProps {
  /** What is counted, for screen readers. */
  name: string;
  /**
   * Should lie within the limits. Above maxValue only plus is disabled, so the number can still be
   * brought down one by one.
   */
  value: number;
  /**
   * Both limits can be reached themselves: with the defaults, minus is disabled at 0 and plus at
   * 9.
   */
  minValue?: number;
  maxValue?: number;
  onValueChange: (value: number) => void;
  incrementTestId?: string;
  decrementTestId?: string;
}

export function NumericCounter({
  name,
  value,
  minValue = 0,
  maxValue = 9,
  onValueChange,
  incrementTestId,
  decrementTestId,
}: NumericCounterProps) {
  const { t } = useLocale();
  // Speaks the new number as well, because the labels of the buttons hold only the name. With the
  // name "Adults" and the value 2, plus announces "Adults: 3".
  const change = (next: number) => {
    onValueChange(next);
    announce(`${name}: ${next}`);
  };
  return (
    <View style={styles.row}>
      <ZANDButton
        accessibilityLabel={t('book.party.decreaseLabel', { name })}
        disabled={value <= minValue}
        disabledCustomStyle={styles.button}
        onPress={() => change(value - 1)}
        style={styles.button}
        testID={decrementTestId}
        variant="icon"
      >
        <SubtractIcon disabled={value <= minValue} />
      </ZANDButton>
      <ZANDText style={styles.value}>{value}</ZANDText>
      <ZANDButton
        accessibilityLabel={t('book.party.increaseLabel', { name })}
        disabled={value >= maxValue}
        disabledCustomStyle={styles.button}
        onPress={() => change(value + 1)}
        style={styles.button}
        testID={incrementTestId}
        variant="icon"
      >
        <AddIcon disabled={value >= maxValue} />
      </ZANDButton>
    </View>
  );
}

const { spacing, typography } = theme;

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', marginRight: -spacing.md },
  button: { alignItems: 'center', height: spacing['4xl'], justifyContent: 'center', width: spacing['4xl'] },
  value: {
    ...typography.text.labelLarge,
    minWidth: 60 - 2 * spacing.md, // the space around the icons counts too
    textAlign: 'center',
  },
});
