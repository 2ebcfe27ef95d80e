/*
 * Draws one side of the calendar's header, a label above a date. The side chooses the ids from
 * columns and is also the end of the label's translation key, so the keys of columns must match
 * the names in the texts.
 */
import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { ZANDText } from '@/components/ZANDText/ZANDText';
import { getDateFormatForLocale, upperFirstDateString } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { useLocale } from '@/content/useLocale';

import { CalendarIds } from './CalendarIds';

/**
 * The nativeID ties the value to its label: the value's accessibilityLabelledBy names it.
 */
const columns = {
  checkIn: { nativeID: 'check-in-label', label: CalendarIds.headerCheckIn, value: CalendarIds.headerCheckInValue },
  checkOut: { nativeID: 'check-out-label', label: CalendarIds.headerCheckOut, value: CalendarIds.headerCheckOutValue },
} as const;

interface HeaderDateProps {
  side: keyof typeof columns;
  /**
   * Undefined while this side isn't chosen yet.
   */
  date?: string;
  language: string;
  isClean: boolean;
}

/** "Check-In" over "Dec 17", or over "Select" while no day is chosen. */
export function HeaderDate({ side, date, language, isClean }: HeaderDateProps) {
  const { t } = useLocale();
  const ids = columns[side];
  // A date that can't be read gives NaN as its time and is treated like a missing one. The first
  // letter is raised after formatting, since languages such as Spanish write the names of months
  // small.
  const text =
    date && !Number.isNaN(DateUtils.getTime(date))
      ? upperFirstDateString(
          DateUtils.formatDate(date, getDateFormatForLocale(language, 'dayMonth'), language),
          'dayMonth',
        )
      : t('book.calendar.header.select');
  // As one accessible element, label and value are read out together. Outside the clean variant
  // both columns grow alike, which keeps the arrow in the middle.
  return (
    <View accessible style={[styles.column, !isClean && styles.wide]}>
      <ZANDText nativeID={ids.nativeID} style={isClean ? styles.cleanLabel : styles.label} testID={ids.label}>
        {t(`book.calendar.header.${side}`)}
      </ZANDText>
      <ZANDText
        accessibilityLabelledBy={ids.nativeID}
        numberOfLines={1}
        style={[styles.value, isClean && styles.cleanValue]}
        testID={ids.value}
      >
        {text}
      </ZANDText>
    </View>
  );
}

const { color, typography } = theme;
/**
 * What both label styles share; they differ only in colour.
 */
const label = { ...typography.fonts.regular.normal, fontSize: typography.fontSizes.base } as const;

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  wide: { flex: 1 },
  label: { ...label, color: color.foreground.default.tertiary },
  cleanLabel: { ...label, color: color.foreground.default.secondary },
  value: {
    ...typography.fonts.light.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes['2xxl'],
    lineHeight: 28,
  },
  cleanValue: { lineHeight: 32 },
});
