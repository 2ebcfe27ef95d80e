import { DateUtils } from '@/content/dates/DateUtils';
import type { Translate } from '@/content/useLocale';
import type { MemberActivityItem } from '@/navigation/offerParams';
import type { ActivityTransaction } from '@/services/member/types';

import { ActivityDateFilter, ActivityTypeFilter, dateWindows } from './activityFilters';
import { resolveTransactionDate, transformActivity } from './transformActivity';

/** All that happened on a day, which is written "yyyy-MM-dd". One row of the list: two would scroll less smoothly. */
export interface ActivityDay {
  date: string;
  activities: MemberActivityItem[];
}

export interface ActivityFilters {
  type: ActivityTypeFilter;
  date: ActivityDateFilter;
  /** Counts back from this day. */
  today: string;
}

const matchesActivityType = (type: ActivityTypeFilter, { typeDescription }: ActivityTransaction): boolean =>
  type === ActivityTypeFilter.ALL || typeDescription === type;

/** Months and years as the calendar has them: a month before March 31 is the end of February. */
function getCutOff(filter: ActivityDateFilter, today: string): Date | null {
  const window = dateWindows[filter];
  return window && DateUtils.subtract(today, window);
}

/** An entry that can't be read is left out. The others still tell what they can. */
function tryTransform(transaction: ActivityTransaction, date: Date, t: Translate): MemberActivityItem[] {
  try {
    return [transformActivity(transaction, date, t)];
  } catch (failure) {
    console.error('Error transforming activity:', failure, transaction.transactionId);
    return [];
  }
}

/** What a member did, the newest day first. */
export function listActivity(
  transactions: readonly ActivityTransaction[],
  { type, date: dateFilter, today }: ActivityFilters,
  t: Translate,
): ActivityDay[] {
  const cutOff = getCutOff(dateFilter, today);
  const activities = transactions
    .filter((transaction) => matchesActivityType(type, transaction))
    .flatMap((transaction) => {
      const date = resolveTransactionDate(transaction);
      return date && (!cutOff || date >= cutOff) ? [{ date, transaction }] : [];
    })
    .sort((one, other) => other.date.getTime() - one.date.getTime())
    .flatMap(({ date, transaction }) => tryTransform(transaction, date, t));
  return [...DateUtils.groupByDate(activities, 'date')].map(([date, ofDay]) => ({ date, activities: ofDay }));
}
