import { CalendarDialogResultActions, createEventInCalendarAsync } from 'expo-calendar/legacy';

import type { CalendarEvent } from './types';

/** Lets the guest look at the event and keep it in the device's calendar. Gives false when it was not kept. */
export async function addToCalendar({ title, start, end, location, notes }: CalendarEvent): Promise<boolean> {
  const event = { title, startDate: start, endDate: end, location, notes };
  return (await createEventInCalendarAsync(event)).action !== CalendarDialogResultActions.canceled;
}
