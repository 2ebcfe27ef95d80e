import { theme } from '@/components/theme/theme';

import type { CalendarMonth } from './months';

const { spacing } = theme;

export const DAY_HEIGHT = 44;
export const MONTH_HEADER_HEIGHT = 44;
export const WEEK_ROW_GAP = spacing.xxs;
export const HEADER_HEIGHT = 52;
export const WEEK_HEIGHT = 33;
export const APPLY_HEIGHT = 44 + 2 * spacing.md;

/** Days with a price below their number need more room. */
export const monthSizes = {
  plain: { top: spacing.sm, day: DAY_HEIGHT, bottom: spacing.md },
  pricing: { top: spacing['2xl'], day: DAY_HEIGHT + spacing.md, bottom: spacing.lg },
} as const;
export type MonthSizes = (typeof monthSizes)[keyof typeof monthSizes];

const calculateHeight = (weekCount: number, { top, day, bottom }: MonthSizes): number =>
  MONTH_HEADER_HEIGHT + top + weekCount * day + (weekCount - 1) * WEEK_ROW_GAP + bottom;

/** Nothing is measured: the list knows where each month stands before any is drawn. */
export const calculateMonthHeight = ({ weeks }: CalendarMonth, sizes: MonthSizes): number =>
  calculateHeight(weeks.length, sizes);

/** How far below its month's beginning the week of a day ends. */
export function calculateWeekEnd({ weeks }: CalendarMonth, day: string, { top, day: height }: MonthSizes): number {
  const row = weeks.findIndex((week) => week.some((cell) => cell?.dateString === day));
  return MONTH_HEADER_HEIGHT + top + (row + 1) * (height + WEEK_ROW_GAP);
}
