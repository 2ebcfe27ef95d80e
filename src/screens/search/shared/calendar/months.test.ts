import { calculateMonthHeight, monthSizes } from './layout';
import { generateMonths, getMonthIndex } from './months';

test.each([
  ['2026-02-01', 4, 0, 28, 246, 326],
  ['2026-12-22', 5, 2, 31, 292, 384],
  ['2027-01-15', 6, 5, 31, 338, 442],
  ['2028-02-29', 5, 2, 29, 292, 384],
])('the month of %s: %i weeks, %i empty places before %i days, %i or with prices %i high', (day, ...expected) => {
  const [month] = generateMonths(day, 0);
  const cells = month?.weeks.flat() ?? [];
  expect([
    month?.weeks.length,
    cells.findIndex(Boolean),
    cells.filter(Boolean).length,
    month && calculateMonthHeight(month, monthSizes.plain),
    month && calculateMonthHeight(month, monthSizes.pricing),
  ]).toEqual(expected);
});

test('the list goes on over the end of a year, also from a day that not every month has', () => {
  const months = generateMonths('2026-12-31', 12);
  expect(months.map(({ dateString }) => dateString).slice(0, 3)).toEqual(['2026-12-01', '2027-01-01', '2027-02-01']);
  expect(months).toHaveLength(13);
  expect([getMonthIndex(months, '2027-02-14'), getMonthIndex(months, '2028-02-14')]).toEqual([2, -1]);
});
