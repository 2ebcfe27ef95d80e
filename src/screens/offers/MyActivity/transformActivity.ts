/*
 * Turns one transaction of the service into the title, subtitle, day and points that the list
 * shows. listActivity first calls resolveTransactionDate to filter and sort, then hands the date
 * back to transformActivity. Points are looked for in the legs, then in the group, then in the
 * stay. The transaction itself goes along, since the row reads its type.
 */
import { DateUtils } from '@/content/dates/DateUtils';
import { asFilledText } from '@/content/records';
import type { Translate } from '@/content/useLocale';
import type { MemberActivityItem } from '@/navigation/offerParams';
import { isInPoints } from '@/services/member/activityItems';
import { MemberProfileCodes } from '@/services/member/MemberProfileCodes';
import type { ActivityTransaction } from '@/services/member/types';

import { ActivityTypeFilter, typeOptions } from './activityFilters';

type Earning = NonNullable<ActivityTransaction['transactionGroupEarn']>[number];

/**
 * An earning in another currency, such as nights, counts as 0, and so does a missing one or one
 * without an amount.
 */
const countEarnedPoints = (earn: Earning | undefined): number => (isInPoints(earn) ? (earn?.amount ?? 0) : 0);

const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

/**
 * Earned minus spent over all legs: a single leg that spends 15,000 gives -15,000.
 */
const sumTransactionLegs = ({ transactions }: ActivityTransaction): number =>
  sum((transactions ?? []).map(({ earn, spend }) => countEarnedPoints(earn) - (spend?.spendAmount ?? 0)));

/**
 * Stricter than for the legs: here an earning has to name the points currency, and one without a
 * code is left out.
 */
const sumGroupEarnPoints = ({ transactionGroupEarn }: ActivityTransaction): number =>
  sum(
    (transactionGroupEarn ?? [])
      .filter(({ currencyTypeCode }) => currencyTypeCode === MemberProfileCodes.POINTS)
      .map(({ amount = 0 }) => amount),
  );

/** The day, or the moment where the service writes it with a blank. Nothing without a date that can be read. */
export function resolveTransactionDate(transaction: ActivityTransaction): Date | null {
  // The group's date steps in when the entry's own is empty or isn't text.
  const text = asFilledText(transaction.transactionDateTime) ?? asFilledText(transaction.transactionGroupDateTime);
  if (!text) return null;
  // Only the part before the "T" is read, so "2024-03-04T22:00:00Z" stays March 4 in each time
  // zone.
  const date = DateUtils.parseDate(text.split('T')[0] ?? '');
  return DateUtils.isValid(date) ? date : null;
}

/** In the reader's language where the type is one of the filter's. */
function nameType(type: string | undefined, t: Translate): string | undefined {
  // "All" is a choice of the filter and not a type, so its text must not become a title.
  const [, label] = typeOptions.find(([value]) => value === type && value !== ActivityTypeFilter.ALL) ?? [];
  return label ? t(label) : type;
}

function nameStay(nights: number, t: Translate): string {
  const stay = t('account.activityFilters.activityType.stay').toUpperCase();
  // Only exactly one night is singular, so a stay without a number reads "0 Nights".
  return `${stay} / ${nights} ${t(nights === 1 ? 'common.night' : 'common.nights')}`;
}

export function transformActivity(transaction: ActivityTransaction, date: Date, t: Translate): MemberActivityItem {
  const { typeDescription, description, transactionGroupDescription } = transaction;
  // Only the first stay is read; its presence decides the title, whatever the type says.
  const stay = transaction.stay?.[0];
  // An empty description falls through to the group's. The points below use the same operator, so
  // a sum of 0 moves on to the next source, while a negative one is kept.
  const other = description || transactionGroupDescription;
  return {
    title: stay
      ? nameStay(stay.eligibleNights ?? 0, t)
      : nameType(typeDescription, t) || other || t('activity.untitled'),
    subtitle: stay?.ace03Description || stay?.ace03 || other || '',
    date: DateUtils.formatDate(date),
    points: sumTransactionLegs(transaction) || sumGroupEarnPoints(transaction) || countEarnedPoints(stay?.earn),
    transaction,
  };
}
