import { createEventInCalendarAsync, requestCalendarPermissionsAsync } from 'expo-calendar/legacy';
import { Platform } from 'react-native';

import type { CalendarEvent } from './types';

/** Before iOS 17 the system's editor opens only for apps that the guest has let into the calendar. */
const needsPermission = () => Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 17;

const clockFormat = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const;

/** What the clocks of a time zone show at an instant, and what a date shows here, both as if read in Greenwich. */
function readClocks(instant: number, timeZone: string): number {
  const clocks = new Intl.DateTimeFormat('en-US', { ...clockFormat, hourCycle: 'h23', timeZone });
  const [month = 0, day, year = 0, hour, minute] = (clocks.format(instant).match(/\d+/g) ?? []).map(Number);
  return Date.UTC(year, month - 1, day, hour! % 24, minute); // Android's midnight is 24
}
const readHere = (date: Date): number =>
  Date.UTC(date.getFullYear(), date.getMonth(), date.getDate(), date.getHours(), date.getMinutes());

/** When the clocks of a time zone show what the date shows here. */
function findInstant(date: Date, timeZone: string): Date {
  const wanted = readHere(date);
  const nearly = wanted * 2 - readClocks(wanted, timeZone);
  return new Date(nearly + wanted - readClocks(nearly, timeZone)); // the clocks may change in between
}

/** Phones show an event on the clocks of wherever they are, so they have to know where it is. */
function getTimes({ start, end, timeZone }: CalendarEvent) {
  const asHere = { startDate: start, endDate: end };
  if (!timeZone) return asHere;
  try {
    return { startDate: findInstant(start, timeZone), endDate: findInstant(end, timeZone), timeZone };
  } catch {
    return asHere; // a time zone that the phone doesn't know
  }
}

/** Lets the guest look at the event and keep it in the device's calendar. Gives false when the app may not. */
export async function addToCalendar(event: CalendarEvent): Promise<boolean> {
  const { title, location, notes } = event;
  if (needsPermission() && !(await requestCalendarPermissionsAsync()).granted) return false;
  await createEventInCalendarAsync({ title, ...getTimes(event), location, notes });
  return true;
}
