import { execFileSync } from 'node:child_process';
import { join } from 'node:path';

/** A process keeps the time zone that it started with, so each zone gets its own. */
const runIn = (timeZone: string): unknown => {
  const cases = join(__dirname, 'testing', 'timeZoneCases.ts');
  const env = { ...process.env, TZ: timeZone };
  return JSON.parse(execFileSync(process.execPath, ['--import', 'tsx', cases], { env, encoding: 'utf8' }));
};

test.each([
  ['America/New_York', '2025-07-03 23:30'],
  ['Europe/Berlin', '2025-07-04 05:30'],
  ['America/Santiago', '2025-07-03 23:30'], // its clocks go forward at midnight: that midnight doesn't exist
  ['Pacific/Auckland', '2025-07-04 15:30'],
  ['Asia/Kolkata', '2025-07-04 09:00'],
  ['UTC', '2025-07-04 03:30'],
])('dates and nights hold in %s', (timeZone, lateFlight) => {
  expect(runIn(timeZone)).toEqual({
    nights: [2, 2, 1, 1, 2, 2, 2, 1],
    days: ['2025-09-06', '2025-09-07', '2025-09-08', '2025-09-09'],
    dayAfterLastSecond: '2026-01-01',
    localTimeIsKept: ['2025-03-09 18:00', '2025-10-26 18:00'],
    endOfMonth: '2025-09-30',
    slashes: '2025-09-07',
    startOfDayIsSameDay: [true, true, true],
    lastMinute: '07/03/25',
    lateFlight,
    heardAfterFlight: ['July 3, 2025', 'July 3, 2025'],
  });
});
