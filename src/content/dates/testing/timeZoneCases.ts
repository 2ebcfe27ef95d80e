import { DateUtils } from '../DateUtils';
import { writeDay } from '../writeDay';

const { add, createRange, diff, formatDate, getLastDayOfMonth, isSameDay, parseDate, startOfDay } = DateUtils;

const write = (date: Date) => formatDate(date, 'yyyy-MM-dd HH:mm');

/** Run by the test beside it in processes of several time zones. */
const results = {
  // Nights over the changes of summer time of New York, Berlin, Santiago and Auckland.
  nights: [
    ['2025-03-08', '2025-03-10'],
    ['2025-03-29', '2025-03-31'],
    ['2025-09-06', '2025-09-07'],
    ['2025-09-07', '2025-09-08'],
    ['2025-09-27', '2025-09-29'],
    ['2025-10-25', '2025-10-27'],
    ['2025-11-01', '2025-11-03'],
    ['2025-12-31', '2026-01-01'],
  ].map(([checkIn = '', checkOut = '']) => diff(checkIn, checkOut).days),
  days: createRange(3, '2025-09-06').map((date) => formatDate(date)),
  dayAfterLastSecond: formatDate(add('2025-12-31T23:59:59', { seconds: 1 })),
  localTimeIsKept: [write(add('2025-03-08T18:00', { days: 1 })), write(add('2025-10-25T18:00', { days: 1 }))],
  endOfMonth: formatDate(getLastDayOfMonth('2025-09-07')),
  slashes: formatDate('9/7/2025'),
  startOfDayIsSameDay: ['2025-09-07', '2025-03-30', '2025-10-26'].map((day) => isSameDay(startOfDay(day), day)),
  lastMinute: writeDay('2025-07-03T23:59:59-04:00', 'simple', 'en-us'),
  lateFlight: write(parseDate('2025-07-04T03:30:00Z')),
  // Last, as the zone stays changed.
  heardAfterFlight: ['Pacific/Pago_Pago', 'Pacific/Kiritimati'].map((zone) => {
    process.env.TZ = zone;
    return DateUtils.formatForAccessibility('2025-07-03');
  }),
};

process.stdout.write(JSON.stringify(results));
