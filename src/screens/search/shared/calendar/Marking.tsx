import { StyleSheet, View } from 'react-native';

import { theme } from '@/components/theme/theme';

import { CalendarIds } from './CalendarIds';
import type { Marking as DayMarking } from './markedDates';

/** The band that joins the days of a stay. It begins and ends in the middle of a day. */
export function Marking({ marking, date }: { marking: DayMarking; date: string }) {
  const { startingDay, endingDay } = marking;
  if (startingDay && endingDay) return null;
  return (
    <View
      style={[styles.band, startingDay && styles.rightHalf, endingDay && styles.leftHalf]}
      testID={`${CalendarIds.calendar}-marking-${date}`}
    />
  );
}

const styles = StyleSheet.create({
  band: {
    backgroundColor: theme.color.border.default.subtle,
    bottom: 0,
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
  },
  rightHalf: { left: '50%' },
  leftHalf: { right: '50%' },
});
