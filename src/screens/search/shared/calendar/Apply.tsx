/*
 * Draws the bar with the calendar's apply button, whose label and disabled state both follow from
 * the number of nights.
 */
import { StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { ZANDButton } from '@/components/ZANDButton/ZANDButton';
import { useLocale } from '@/content/useLocale';

import { CalendarIds } from './CalendarIds';
import { APPLY_HEIGHT } from './layout';

interface ApplyProps {
  onPress: () => void;
  /** The nights chosen. Without any there is nothing to apply. */
  days?: number;
  /**
   * The bar then leaves out its own padding at the sides.
   */
  isPricingCalendar?: boolean;
}

export function Apply({ onPress, days = 0, isPricingCalendar = false }: ApplyProps) {
  const { t } = useLocale();
  // The kind is the last part of a translation key, so the names must match the texts: 0 nights
  // give "disabled", 1 gives "singleNight", 3 give "multiNight" with nights set to 3.
  const kind = days === 0 ? 'disabled' : days === 1 ? 'singleNight' : 'multiNight';
  const text = t(`book.calendar.applyButton.${kind}`, { nights: days });
  return (
    <View style={[styles.bar, !isPricingCalendar && styles.sides]}>
      <ZANDButton
        accessibilityLabel={t('components.zandButton.accessibilityLabel', { description: text })}
        disabled={days === 0}
        label={text}
        onPress={onPress}
        testID={CalendarIds.apply}
        textStyle={styles.text}
      />
    </View>
  );
}

const { spacing, typography } = theme;

/**
 * The bar's height is fixed by layout and doesn't grow with the button.
 */
const styles = StyleSheet.create({
  bar: { ...formColumn, height: APPLY_HEIGHT, paddingTop: spacing.md },
  sides: { paddingHorizontal: spacing.md },
  text: typography.fonts.bold.normal,
});
