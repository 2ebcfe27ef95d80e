/*
 * Draws one day that can be pressed, in layers from back to front: the band of the stay, the
 * filled circle of its first or last day, the ring of today, and the number. Memo compares the
 * props one by one by identity, so date, marking and onPress must stay the same objects for an
 * unchanged day to be skipped.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { theme } from '@/components/theme/theme';
import { DateUtils } from '@/content/dates/DateUtils';
import { keyGrid } from '@/platform/keyGrid/keyGrid';

import type { DayState } from './useCalendarDays';
import { DAY_HEIGHT } from './layout';
import { Marking } from './Marking';
import type { Marking as DayMarking } from './markedDates';
import type { CalendarDayData } from './months';

export interface DayProps {
  date: CalendarDayData;
  state: DayState;
  /**
   * Being there at all means that the day is chosen; its flags only tell the ends of the stay.
   */
  marking?: DayMarking;
  language: string;
  /** Where Tab stops: once in each month. */
  isTabStop: boolean;
  /**
   * It takes the date, so that all days can share one function and none gets a new prop at each
   * drawing.
   */
  onPress: (dateString: string) => void;
  /**
   * A chosen day adds "-selected" to it, so its id changes with the selection.
   */
  testID: string;
}

/** A day of the plain calendar. A month has thirty: only those that change are drawn again. */
export const Day = memo(function Day({ date, state, marking, language, isTabStop, onPress, testID }: DayProps) {
  // A night in the middle of a stay has a marking with neither flag: it gets the band and the
  // number's colour, but no circle.
  const isEdge = Boolean(marking?.startingDay || marking?.endingDay);
  // A day has a single state, so one that is disabled can't show the ring of today.
  const isDisabled = state === 'disabled';
  return (
    <Pressable
      {...keyGrid.getCellProps({ isTabStop, isSelected: Boolean(marking) })}
      accessibilityLabel={DateUtils.formatForAccessibility(date.dateString, language)}
      accessibilityRole="button"
      accessibilityState={{ selected: Boolean(marking), disabled: isDisabled }}
      disabled={isDisabled}
      onPress={() => onPress(date.dateString)}
      style={styles.day}
      testID={marking ? `${testID}-selected` : testID}
    >
      {marking && <Marking date={date.dateString} marking={marking} />}
      {isEdge && <View style={[styles.circle, styles.edge]} />}
      {state === 'today' && <View style={isEdge ? styles.innerRing : [styles.circle, styles.ring]} />}
      {/* Plain text: the app's own looks for tokens, which a number hasn't. */}
      <Text
        allowFontScaling={false}
        style={[styles.number, marking && styles.night, isEdge && styles.edgeNumber, isDisabled && styles.disabled]}
      >
        {date.day}
      </Text>
    </Pressable>
  );
});

const { color, typography } = theme;

/**
 * In the number's style list the later colour wins: an edge goes over a night, and disabled goes
 * over both. The inner ring is 4 smaller than the circle, which leaves 2 of the circle's colour
 * around it on each side.
 */
const styles = StyleSheet.create({
  day: { alignItems: 'center', flex: 1, height: DAY_HEIGHT, justifyContent: 'center' },
  circle: { borderRadius: DAY_HEIGHT / 2, height: DAY_HEIGHT, position: 'absolute', width: DAY_HEIGHT },
  edge: { backgroundColor: color.background.brand.strong2 },
  ring: { borderColor: color.background.brand.strong2, borderWidth: 1 },
  innerRing: {
    borderColor: color.background.default.lightest,
    borderRadius: DAY_HEIGHT / 2,
    borderWidth: 1,
    height: DAY_HEIGHT - 4,
    position: 'absolute',
    width: DAY_HEIGHT - 4,
  },
  number: {
    ...typography.fonts.regular.normal,
    color: color.foreground.default.primary,
    fontSize: typography.fontSizes.base,
  },
  night: { color: color.foreground.brand.primary },
  edgeNumber: { color: color.foreground.default.primaryInverted },
  disabled: { color: color.foreground.default.disabled },
});
