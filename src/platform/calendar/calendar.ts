import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';

import type { CalendarEvent } from './types';

/** Before iOS 17 the system's editor opens only for apps that the guest has let into the calendar. */
const needsPermission = () => Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

/** Lets the guest look at the event and keep it in the device's calendar. Gives false when the app may not. */
export async function addToCalendar({ title, start, end, location, notes }: CalendarEvent): Promise<boolean> {
  const event = { title, startDate: start, endDate: end, location, notes };
  if (needsPermission() && !(await requestCalendarPermissionsAsync()).granted) return false;
  await createEventInCalendarAsync(event);
  return true;
}
