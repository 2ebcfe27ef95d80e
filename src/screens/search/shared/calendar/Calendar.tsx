/*
 * Draws the scrolling list of months and fills in only those that useDrawnMonths reports. The
 * months and the state of each day come from useCalendarDays; findTops turns the months into
 * offsets, on which both the drawn range and the scrolling to a day rest. Nothing is measured, so
 * the calculated heights must agree with what MonthGrid lays out, or the list would scroll to the
 * wrong place.
 */
import type { ComponentType, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { formColumn } from '@/components/FormScreen/formColumn';
import { theme } from '@/components/theme/theme';
import { keyGrid } from '@/platform/keyGrid/keyGrid';

import { Day, type DayProps } from './Day';
import { calculateMonthHeight, calculateWeekEnd, type MonthSizes, monthSizes } from './layout';
import type { MarkedDates } from './markedDates';
import { MonthGrid } from './MonthGrid';
import { type CalendarMonth, DAYS_IN_WEEK, getMonthIndex } from './months';
import { type DayRules, useCalendarDays } from './useCalendarDays';
import { useDrawnMonths } from './useDrawnMonths';
import { type CalendarHandle, useMonthScroll } from './useMonthScroll';

interface CalendarProps extends DayRules {
  ref?: Ref<CalendarHandle>;
  markedDates: MarkedDates;
  /** Keep it the same function from one selection to the next, or every day is drawn again. */
  onDayPress: (dateString: string) => void;
  /**
   * Another component can stand in for Day if it takes the same props; sizes must then fit its
   * height.
   */
  dayComponent?: ComponentType<DayProps>;
  sizes?: MonthSizes;
  /** Room for what lies over the list's end. */
  bottomInset?: number;
  language: string;
  testID: string;
}

/**
 * The list's padding at the top. The offsets from findTops begin at 0 without it, so findPlace
 * adds it for the end of a week.
 */
const LIST_TOP = theme.spacing.base;

/** Where each month begins, and where the last one ends. */
const findTops = (months: readonly CalendarMonth[], sizes: MonthSizes): number[] =>
  months.reduce((tops, month) => [...tops, (tops.at(-1) ?? 0) + calculateMonthHeight(month, sizes)], [0]);

/** Thirteen months to scroll through. A month out of sight is an empty box of its height. */
export function Calendar(props: CalendarProps) {
  const {
    ref,
    markedDates,
    onDayPress,
    dayComponent = Day,
    sizes = monthSizes.plain,
    bottomInset = 0,
    language,
    testID,
  } = props;
  const { months, getDayState } = useCalendarDays(props);
  // There is one entry more than there are months: heights of 300 and 350 give 0, 300 and 650.
  const tops = findTops(months, sizes);
  const { drawn, onScroll } = useDrawnMonths(tops);

  // A day whose month isn't in the list has no place, and the answer is undefined.
  const findPlace = (day: string) => {
    const index = getMonthIndex(months, day);
    const [month, monthTop] = [months[index], tops[index]];
    if (!month || monthTop === undefined) return undefined;
    return { monthTop, weekEnd: monthTop + LIST_TOP + calculateWeekEnd(month, day, sizes) };
  };
  // The check-in is taken to be the first key of markedDates, so whoever builds that object must
  // enter the check-in first. With no dates marked it is undefined.
  const { list, onLayout } = useMonthScroll({
    handle: ref,
    findPlace,
    checkIn: Object.keys(markedDates)[0],
    bottomInset,
  });

  // Both ends of the drawn range count: from 2 to 4, three months get their days.
  return (
    <ScrollView
      {...keyGrid.getGridProps(DAYS_IN_WEEK)}
      contentContainerStyle={[styles.months, { paddingBottom: bottomInset }]}
      onLayout={onLayout}
      onScroll={onScroll}
      ref={list}
      scrollEventThrottle={16}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      testID={testID}
    >
      {months.map((month, index) => (
        <View key={month.dateString} style={{ height: calculateMonthHeight(month, sizes) }}>
          {index >= drawn.first && index <= drawn.last && (
            <MonthGrid
              dayComponent={dayComponent}
              getDayState={getDayState}
              language={language}
              markedDates={markedDates}
              month={month}
              onDayPress={onDayPress}
              sizes={sizes}
              testID={testID}
            />
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { alignSelf: 'stretch', flex: 1 },
  months: { ...formColumn, paddingHorizontal: theme.spacing.md, paddingTop: LIST_TOP },
});
