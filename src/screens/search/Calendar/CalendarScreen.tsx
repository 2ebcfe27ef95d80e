/*
 * Arranges the header, the weekday names, the calendar and the Apply button, and keeps no state of
 * its own. A pressed day goes to pressDay in useCalendarScreen and comes back as new marked days,
 * dates and nights.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { DateUtils } from '@/content/dates/DateUtils';

import { Apply } from '@/screens/search/shared/calendar/Apply';
import { Calendar } from '@/screens/search/shared/calendar/Calendar';
import { CalendarIds } from '@/screens/search/shared/calendar/CalendarIds';
import { Header } from '@/screens/search/shared/calendar/Header';
import { Week } from '@/screens/search/shared/calendar/Week';
import { useCalendarScreen } from './useCalendarScreen';

/** The dates of the hotel search. */
export function CalendarScreen() {
  // The padding keeps Apply clear of the system's area at the bottom edge.
  const { bottom } = useSafeAreaInsets();
  // One language serves header, weekdays and calendar, so they can't disagree.
  const { markedDates, checkIn, checkOut, nights, apply, pressDay, language } = useCalendarScreen();
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]}>
      <Header endDate={checkOut} language={language} startDate={checkIn} />
      <Week dayNamesShort={DateUtils.getLocalizedNames(language).dayNamesShort} />
      <Calendar language={language} markedDates={markedDates} onDayPress={pressDay} testID={CalendarIds.calendar} />
      <Apply days={nights} onPress={apply} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: theme.color.background.default.lightest, flex: 1 },
});
