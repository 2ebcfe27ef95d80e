/*
 * Builds an iCalendar text for one event in memory and has the browser download it through a link
 * that never joins the page. Start and end carry no zone, while the time of writing is in UTC. The
 * result is true once the download was asked for, whatever becomes of the file.
 */
import { settings } from '@/platform/settings/settings';

import type { CalendarEvent } from './types';

/** Browsers can't write into a calendar, but every calendar opens the file that this downloads. */
export async function addToCalendar(event: CalendarEvent): Promise<boolean> {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(new Blob([writeCalendarFile(event)], { type: 'text/calendar' }));
  link.download = 'zandoro-stay.ics';
  link.click();
  // The click only starts the download, so the blob's address must outlive it for a while.
  setTimeout(() => URL.revokeObjectURL(link.href), 10_000);
  return true;
}

function writeCalendarFile({ id, title, start, end, location, notes }: CalendarEvent): string {
  return [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    'PRODID:-//Zandoro//Guest app//EN',
    'BEGIN:VEVENT',
    `UID:${id ?? `${start.getTime()}-${end.getTime()}`}@${settings.companyDomain}`,
    `DTSTAMP:${writeInstant(new Date())}`,
    `DTSTART:${writeHour(start)}`,
    `DTEND:${writeHour(end)}`,
    `SUMMARY:${escapeText(title)}`,
    ...(location ? [`LOCATION:${escapeText(location)}`] : []),
    ...(notes ? [`DESCRIPTION:${escapeText(notes)}`] : []),
    'END:VEVENT',
    'END:VCALENDAR',
    '',
  ].join('\r\n');
}

const join = (...parts: number[]) => parts.map((part) => String(part).padStart(2, '0')).join('');
/**
 * Months count from 0, hence the 1: 5 March 2025 becomes join(2025, 3, 5), which is "20250305".
 */
const writeDay = (date: Date) => join(date.getFullYear(), date.getMonth() + 1, date.getDate());
const writeInstant = (date: Date) => date.toISOString().replace(/[-:]|\.\d{3}/g, '');
/** On the clocks of the place where the event is, wherever the calendar is opened. */
const writeHour = (date: Date) => `${writeDay(date)}T${join(date.getHours(), date.getMinutes(), date.getSeconds())}`;
/**
 * Backslashes are escaped first; the other way round, the one in each new \n would be doubled too.
 */
const escapeText = (text: string) => text.replace(/([\\;,])/g, '\\$1').replace(/\r?\n/g, '\\n');
