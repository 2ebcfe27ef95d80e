/*
 * Turns the loyalty service's transactions into the items an activity list shows. mapTransaction
 * settles the type first, then builds either a stay with its points broken down or a plain item
 * with points earned and spent. Amounts pass through toNumber and names through toFilledText or
 * toKey, so missing or blank fields end in defaults instead of errors.
 */
import { toFilledText } from '../http/isEmpty';

import { MemberProfileCodes } from './MemberProfileCodes';
import type { ActivityPosting, ActivityStay, ActivityTransaction } from './types';

export type ActivityType = 'stay' | 'redemption' | 'adjustment' | 'partner' | 'promotion' | 'bonus';

export interface ActivityStayDetail {
  propertyId: string;
  propertyName: string;
  /** Place, pages and pictures are not the loyalty service's to know; they stay empty. */
  propertyLocation: '';
  propertyUrl: '';
  imageUrl: '';
  brandIconUrl: '';
  checkIn: string;
  checkOut: string;
  totalNights: number;
  totalRoomRate: number;
  currency: string;
  pointsBreakdown: { label: string; points: number }[];
  totalPointsEarned: number;
}

interface ActivityBase {
  id?: string;
  date?: string;
  type: ActivityType;
  description?: string;
  points: number;
}

/**
 * The presence of stayDetail tells the two shapes apart. An item can have type 'stay' without it,
 * when the transaction brought no stay record, so test stayDetail and not the type.
 */
export type ActivityItem = ActivityBase &
  (
    | { nights: number; stayDetail: ActivityStayDetail }
    | { spendPoints?: number; hasTransactionGroupEarn: boolean; stayDetail?: undefined }
  );

const typesByName = new Map<string, ActivityType>([
  ['stay', 'stay'],
  ['redemption', 'redemption'],
  ['adjustment', 'adjustment'],
  ['partner', 'partner'],
  ['promotion', 'promotion'],
  ['bonus', 'bonus'],
]);

/**
 * Consulted only if the translated name is unknown. Two codes, 'n' and 'b', lead to the same type.
 */
const typesByCode = new Map<string, ActivityType>([
  ['s', 'stay'],
  ['r', 'redemption'],
  ['a', 'adjustment'],
  ['p', 'partner'],
  ['n', 'bonus'],
  ['b', 'bonus'],
]);

/**
 * Makes the lookups blind to case and outer blanks: ' Stay ' becomes 'stay'. Missing text becomes
 * an empty key, which neither map holds.
 */
const toKey = (text?: string): string => text?.trim().toLowerCase() ?? '';
/**
 * Numbers written as text count as 0 too, so that sums never join strings or turn into NaN.
 */
const toNumber = (value: unknown): number => (typeof value === 'number' && Number.isFinite(value) ? value : 0);
const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);

/** Stays earn nights too, which are no points. What names no currency counts as points. */
export const isInPoints = (earn: ActivityPosting['earn']): boolean =>
  !earn?.currencyTypeCode || earn.currencyTypeCode === MemberProfileCodes.POINTS;

export function mapTransaction(transaction: ActivityTransaction): ActivityItem {
  const { transactionId: id, transactionDateTime: date, description, transactionGroupEarn } = transaction;
  // The name wins over the code, but an unknown name doesn't block it: 'Gift' with code 'N' gives
  // 'bonus'.
  const type = typesByName.get(toKey(transaction.translatedType)) ?? typesByCode.get(toKey(transaction.typeCode));
  const base = { id, date, type: type ?? 'adjustment', description } as const;
  // Stricter than isInPoints: an amount without a currency is left out here.
  const groupPoints = sum(
    (transactionGroupEarn ?? [])
      .filter(({ currencyTypeCode }) => currencyTypeCode === MemberProfileCodes.POINTS)
      .map(({ amount }) => toNumber(amount)),
  );
  // Tests the type before the 'adjustment' fallback, and takes only the first stay of the
  // transaction.
  const stay = type === 'stay' ? transaction.stay?.[0] : undefined;
  if (!stay) {
    // Tells that the list had entries, whatever their currency, so it can be true while points is
    // 0.
    const hasTransactionGroupEarn = Boolean(transactionGroupEarn?.length);
    return { ...base, points: groupPoints, spendPoints: sumSpentPoints(transaction), hasTransactionGroupEarn };
  }
  const stayDetail = describeStay(transaction, stay, groupPoints);
  return { ...base, points: stayDetail.totalPointsEarned, nights: stayDetail.totalNights, stayDetail };
}

/**
 * Undefined means there were no postings to add up; 0 means there were some, but none spent
 * anything.
 */
function sumSpentPoints({ transactions }: ActivityTransaction): number | undefined {
  return transactions?.length ? sum(transactions.map(({ spend }) => toNumber(spend?.spendAmount))) : undefined;
}

function describeStay(transaction: ActivityTransaction, stay: ActivityStay, groupPoints: number): ActivityStayDetail {
  const { earn } = stay;
  const stayPoints = isInPoints(earn) ? toNumber(earn?.amount) : 0;
  const pointsBreakdown = breakDownPoints(transaction.transactions, stayPoints);
  const names = [stay.ace03Description, transaction.description].map(toFilledText);
  // Names are tried in turn: the stay's own, the transaction's, then the group's. The total takes
  // the first figure that isn't 0: the group's points, the sum of the breakdown, the stay's own.
  // With no group points and postings of 1000, 500 and 20 it is 1520, even if the stay itself says
  // 1.
  return {
    propertyId: stay.ace03?.trim() ?? '',
    propertyName: names.find(Boolean) ?? transaction.transactionGroupDescription ?? '',
    propertyLocation: '',
    propertyUrl: '',
    imageUrl: '',
    brandIconUrl: '',
    checkIn: stay.checkInDate ?? '',
    checkOut: stay.checkOutDate ?? '',
    totalNights: toNumber(stay.eligibleNights),
    totalRoomRate: toNumber(stay.totalRevenueAmount),
    currency: toFilledText(stay.isoCurrencyCode) ?? 'USD',
    pointsBreakdown,
    totalPointsEarned: groupPoints || sum(pointsBreakdown.map(({ points }) => points)) || stayPoints,
  };
}

const isRoom = ({ typeDescription }: ActivityPosting): boolean => toKey(typeDescription) === 'stay';

/** What each posting earned, the room itself last. */
function breakDownPoints(
  postings: ActivityPosting[] | undefined,
  stayPoints: number,
): ActivityStayDetail['pointsBreakdown'] {
  // The stay's own points stand in only when there is no list of postings. An empty list gives an
  // empty breakdown.
  if (!Array.isArray(postings)) return stayPoints ? [{ label: 'Room Rate', points: stayPoints }] : [];
  // Two filters keep the service's order within each group, and the copy leaves the answer itself
  // untouched.
  const inOrder = [...postings.filter((posting) => !isRoom(posting)), ...postings.filter(isRoom)];
  // Numbering comes before the zero entries are dropped, so a number is the place among the
  // ordered postings, not among the rows shown. An unnamed posting after 'Welcome' is 'Activity
  // Item #2'.
  return inOrder
    .map((posting, index) => ({
      label: isRoom(posting) ? 'Room Rate' : nameExtra(posting, index + 1),
      points: posting.earn?.currencyTypeCode === MemberProfileCodes.POINTS ? toNumber(posting.earn.amount) : 0,
    }))
    .filter(({ points }) => points !== 0);
}

const nameExtra = ({ description, typeDescription }: ActivityPosting, place: number): string =>
  toFilledText(description) ?? toFilledText(typeDescription) ?? `Activity Item #${place}`;
