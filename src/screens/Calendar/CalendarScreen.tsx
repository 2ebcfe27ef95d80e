/*
 * Stacks the header, the weekday names, the calendar and the apply button into a full-screen date
 * picker. A tap on a day goes to pressDay of useCalendarScreen, and the marked dates, the two ends
 * of the stay and its nights come back from the same hook as props.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { theme } from '@/components/theme/theme';
import { DateUtils } from '@/content/dates/DateUtils';

import { Apply } from './shared/Apply';
import { Calendar } from './shared/Calendar';
import { CalendarIds } from './shared/CalendarIds';
import { Header } from './shared/Header';
import { Week } from './shared/Week';
import { useCalendarScreen } from './useCalendarScreen';

/** The dates of the hotel search. */
export function CalendarScreen() {
  // The bottom inset pads the whole screen, so the apply button ends above the system's gesture
  // area.
  const { bottom } = useSafeAreaInsets();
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
