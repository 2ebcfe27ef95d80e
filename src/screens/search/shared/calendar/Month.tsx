/*
 * Draws the title row of a month, written in the order and words of the given language. Its height
 * is a constant from layout, which lets a month's place in the list be calculated without
 * measuring.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { getDateFormatForLocale, upperFirstDateString } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';

import { MONTH_HEADER_HEIGHT } from './layout';

/** "December 2026", above the month's days. */
export function Month({ dateString, language, testID }: { dateString: string; language: string; testID: string }) {
  // Only month and year are shown, so the day within dateString makes no difference to the title.
  const title = DateUtils.formatDate(dateString, getDateFormatForLocale(language, 'monthYearLong'), language);
  return (
    <View style={styles.row} testID={testID}>
      <ZANDText accessibilityRole="header" style={styles.title}>
        {upperFirstDateString(title, 'monthYearLong')}
      </ZANDText>
    </View>
  );
}

const { color, typography } = theme;

/**
 * A title taller than the row wouldn't push the weeks down but run over the row's edges.
 */
const styles = StyleSheet.create({
  row: {
    borderBottomColor: color.border.default.subtle,
    borderBottomWidth: 1,
    height: MONTH_HEADER_HEIGHT,
    justifyContent: 'center',
  },
  title: {
    ...typography.text.label,
    color: color.foreground.default.secondary,
  },
});
