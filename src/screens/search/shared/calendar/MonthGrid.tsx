/*
 * Draws one month: its title, then a row for each week, where every place holds either a day or a
 * blank. A day's state and marking are looked up by its date and handed to the given day
 * component, which alone decides how a day looks. Row heights and gaps come from layout and sizes,
 * the source of the calculated month heights too.
 */
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

import type { DayProps } from './Day';
import type { DayState } from './useCalendarDays';
import { type MonthSizes, WEEK_ROW_GAP } from './layout';
import type { MarkedDates } from './markedDates';
import { Month } from './Month';
import type { CalendarMonth, Week } from './months';

interface MonthGridProps {
  month: CalendarMonth;
  markedDates: MarkedDates;
  getDayState: (dateString: string) => DayState;
  dayComponent: ComponentType<DayProps>;
  onDayPress: (dateString: string) => void;
  sizes: MonthSizes;
  language: string;
  /**
   * The beginning of the ids below it: "calendar" gives "calendar-month" and
   * "calendar-day-2026-12-17".
   */
  testID: string;
}

/** Tab stops at the chosen day of a month, else at its first day that can be chosen. */
function findTabStop(weeks: readonly Week[], { markedDates, getDayState }: MonthGridProps): string | undefined {
  // An empty array drops out in flatMap, so blanks and disabled days vanish and the rest stay in
  // order.
  const days = weeks
    .flat()
    .flatMap((cell) => (cell && getDayState(cell.dateString) !== 'disabled' ? cell.dateString : []));
  // With the 10th to the 14th marked this is the 10th, or the next marked day if the 10th is
  // disabled. A month with no day to choose has no stop.
  return days.find((day) => markedDates[day]) ?? days[0];
}

export function MonthGrid(props: MonthGridProps) {
  const { month, markedDates, getDayState, dayComponent: DayComponent, onDayPress, sizes, language, testID } = props;
  // Found once for the month and passed on as a yes or no, so when it moves, isTabStop changes for
  // just two days.
  const tabStop = findTabStop(month.weeks, props);
  return (
    <>
      <Month dateString={month.dateString} language={language} testID={`${testID}-month`} />
      <View style={[styles.weeks, { paddingTop: sizes.top }]}>
        {month.weeks.map((week, row) => (
          // Weeks and the places in them never change.
          // oxlint-disable-next-line react/no-array-index-key
          <View key={row} style={[styles.week, { height: sizes.day }]}>
            {week.map((cell, column) =>
              cell ? (
                <DayComponent
                  date={cell}
                  isTabStop={cell.dateString === tabStop}
                  key={cell.dateString}
                  language={language}
                  marking={markedDates[cell.dateString]}
                  onPress={onDayPress}
                  state={getDayState(cell.dateString)}
                  testID={`${testID}-day-${cell.dateString}`}
                />
              ) : (
                // oxlint-disable-next-line react/no-array-index-key
                <View key={column} style={styles.blank} />
              ),
            )}
          </View>
        ))}
      </View>
    </>
  );
}

/**
 * A blank grows like a day does. It holds the place open, so that the 1st stands under its own
 * weekday.
 */
const styles = StyleSheet.create({
  weeks: { gap: WEEK_ROW_GAP },
  week: { flexDirection: 'row' },
  blank: { flex: 1 },
});
