/*
 * Checks how raw transactions become the days of the list, without rendering anything. Small
 * helpers build entries and pass them through listActivity, so filtering, dates, titles and points
 * are tested together as the screen gets them. The first table covers titles and points, the
 * second the edges of the date windows. The last tests cover exact types, order and entries that
 * can't be read.
 */
import { createTranslate } from '@/content/useLocale';
import { bundledTranslations } from '@/content/strings/bundledTranslations';
import type { ActivityTransaction } from '@/services/member/types';

import type { ActivityDateFilter, ActivityTypeFilter } from './activityFilters';
import { listActivity } from './listActivity';

const t = createTranslate(bundledTranslations);

/**
 * Takes the filters as plain strings and casts them, so that the tables below can list them
 * simply. By default nothing is filtered out.
 */
const list = (
  transactions: ActivityTransaction[],
  { type = 'All', date = 'All', today = '2024-03-31' }: { type?: string; date?: string; today?: string } = {},
) => listActivity(transactions, { type: type as ActivityTypeFilter, date: date as ActivityDateFilter, today }, t);

/**
 * The fields are spread last, so an entry can replace the date or add the group's.
 */
const on = (transactionDateTime: string, fields: ActivityTransaction = {}): ActivityTransaction => ({
  transactionDateTime,
  ...fields,
});
const day = '2024-03-05T09:00:00Z';

/** The words and points of the only entry. */
function read(transaction: ActivityTransaction) {
  // An entry that is left out gives an empty list here, which no expected row matches.
  const activities = list([on(day, transaction)]).flatMap((row) => row.activities);
  return activities.flatMap(({ title, subtitle, points: total }) => [title, subtitle, total]);
}

const points = (amount: number) => ({ earn: { currencyTypeCode: 'POINTS', amount } });
const harbour = { eligibleNights: 2, ace03: '41552', ace03Description: 'Harbour View' };

// Each row is name, entry and the expected title, subtitle and points. The stay adds 1000 and 250,
// as an earning without a currency counts as points, and skips the 2 nights: 1250. Legs of 500
// earned and 500 spent give 0, so the group's 300 is taken, again without its nights.
test.each<[string, ActivityTransaction, unknown[]]>([
  [
    'a stay with a bonus; its nights are no points',
    {
      typeDescription: 'Stay',
      description: 'x',
      stay: [harbour],
      transactions: [points(1000), { earn: { amount: 250 } }, { earn: { currencyTypeCode: 'NIGHTS', amount: 2 } }],
    },
    ['STAY / 2 Nights', 'Harbour View', 1250],
  ],
  [
    'one night at a hotel without a name',
    { stay: [{ eligibleNights: 1, ace03: '41552' }] },
    ['STAY / 1 Night', '41552', 0],
  ],
  ['a stay that says little', { transactionGroupDescription: 'Group', stay: [{}] }, ['STAY / 0 Nights', 'Group', 0]],
  [
    'a redemption',
    { typeDescription: 'Redemption', description: 'Free night', transactions: [{ spend: { spendAmount: 15_000 } }] },
    ['Redemption', 'Free night', -15_000],
  ],
  [
    'legs that cancel each other out: the group tells',
    {
      description: 'Offer',
      transactions: [{ ...points(500), spend: { spendAmount: 500 } }],
      transactionGroupEarn: [
        { currencyTypeCode: 'POINTS', amount: 300 },
        { currencyTypeCode: 'NIGHTS', amount: 4 },
      ],
    },
    ['Offer', 'Offer', 300],
  ],
  [
    'neither legs nor group: the stay tells',
    { stay: [{ ...harbour, earn: { amount: 80 } }] },
    ['STAY / 2 Nights', 'Harbour View', 80],
  ],
  ['nothing but a date', {}, ['Activity', '', 0]],
])('%s', (_name, transaction, expected) => {
  expect(read(transaction)).toEqual(expected);
});

/** The days that a filter leaves, newest first. */
const getDays = (days: string[], filter: { date: string; today: string }) =>
  list(
    days.map((date) => on(`${date}T23:00:00Z`)),
    filter,
  ).map((row) => row.date);

// The cut-off day itself is still inside: 30 days before March 31 is March 1, so February 29 is
// out. Where the target month is shorter, its last day counts: 18 months before August 31, 2024 is
// February 28, 2023. There is no upper limit, so a day in 2030 stays in each time.
test.each([
  ['30 days', '2024-03-31', ['2024-03-01'], ['2024-02-29']],
  ['90 days', '2024-03-31', ['2024-01-01'], ['2023-12-31']],
  ['1 year', '2024-02-29', ['2023-02-28'], ['2023-02-27']],
  ['18 months', '2024-08-31', ['2023-02-28'], ['2023-02-27']],
  ['All', '2024-08-31', ['2001-01-01'], []],
])('%s before %s reach to %j and not to %j', (date, today, inside, outside) => {
  expect(getDays([...outside, '2030-01-01', ...inside], { date, today })).toEqual(['2030-01-01', ...inside]);
});

test('only the exact type counts, whatever else an entry holds', () => {
  // The first two hold stay data but not the exact text "Stay"; the third has the text and no stay
  // data, and is the only one kept.
  const transactions = [
    on(day, { transactionId: '1', typeDescription: 'STAY', stay: [harbour] }),
    on(day, { transactionId: '2', typeDescription: 'Bonus', stay: [harbour] }),
    on(day, { transactionId: '3', typeDescription: 'Stay' }),
  ];
  const rows = list(transactions, { type: 'Stay' });
  expect(rows).toMatchObject([{ date: '2024-03-05', activities: [{ transaction: { transactionId: '3' } }] }]);
});

test('days come newest first, their entries in the service’s order; what can’t be read is left out', () => {
  // Keeps the expected failure out of the output and records it for the last check.
  const error = jest.spyOn(console, 'error').mockImplementation();
  // The entry "b" has an empty date and falls back on the group's. "a" and "c" share a day, and
  // since the time is dropped they compare as equal and keep their order. Unreadable text, a
  // number and no date at all drop out silently; the null leg throws while being transformed and
  // is logged.
  const rows = list([
    on('2024-03-04T22:00:00Z', { description: 'a' }),
    on('', { description: 'b', transactionGroupDateTime: '03/05/2024' }),
    on('2024-03-04T08:00:00Z', { description: 'c' }),
    on('soon'),
    on(1_709_500_000 as never),
    {},
    on(day, { transactionId: 'broken', transactions: [null as never] }),
  ]);
  const summary = rows.map(({ date, activities }) => [date, ...activities.map(({ title }) => title)]);
  expect(summary).toEqual([
    ['2024-03-05', 'b'],
    ['2024-03-04', 'a', 'c'],
  ]);
  expect(error.mock.lastCall).toEqual(['Error transforming activity:', expect.any(TypeError), 'broken']);
});
