/*
 * Turns one activity entry into the strings that its page shows. Dates and price are read from the
 * entry's first stay, the breakdown from its postings, and the total from the entry's own points
 * rather than from a sum of the breakdown.
 */
import { removeEditingCharacters } from '@/components/richText/plainText';
import { getDateFormatForLocale, isDayFirstLocale } from '@/content/dates/dateFormats';
import { DateUtils } from '@/content/dates/DateUtils';
import { formatAmountToFixed } from '@/content/money/formatBookingCurrency';
import { formatPointsString } from '@/content/money/formatPointsString';
import { asText } from '@/content/records';
import type { Translate } from '@/content/useLocale';
import type { MemberActivityItem } from '@/navigation/offerParams';
import { isInPoints } from '@/services/member/activityItems';
import type { ActivityPosting, ActivityStay } from '@/services/member/types';

const texts = 'activityDetails.pointsEarned';
/**
 * Currencies written with "$" in front. The code follows the amount in any case, which tells them
 * apart: "$1234.00 CAD", but "80.00 EUR".
 */
const dollars = ['USD', 'CAD', 'AUD', 'NZD', 'HKD', 'SGD'];

function writeRoomRate({ totalRevenueAmount = 0, isoCurrencyCode }: ActivityStay, t: Translate): string {
  const code = isoCurrencyCode || 'USD';
  // No amount, zero or a negative one reads as not available.
  if (totalRevenueAmount <= 0) return t('account.deleteAccountScreen.bodyNotAvailable');
  return `${dollars.includes(code) ? '$' : ''}${formatAmountToFixed(totalRevenueAmount)} ${code}`;
}

/**
 * The type "stay", in any case of letters, wins over a description. Otherwise the description
 * comes first, then the type, then a general title; `||` lets empty strings fall through as well.
 */
function namePosting({ typeDescription, description }: ActivityPosting, t: Translate): string {
  if (typeDescription?.toLowerCase() === 'stay') return t(`${texts}.roomRate`);
  return removeEditingCharacters(description || typeDescription || t(`${texts}.title`));
}

/** What an entry tells of its stay. Without one, the entry's own day and no nights. */
export function describeActivity({ date, points, transaction }: MemberActivityItem, language: string, t: Translate) {
  // An empty object lets every field below fall back to its default.
  const stay = transaction.stay?.[0] ?? {};
  const writeDate = (text: unknown) => {
    // Only the day is kept, "2024-03-01" of "2024-03-01T00:00:00Z", so no time zone can move it to
    // the day before.
    const day = DateUtils.parseDate(asText(text)?.split('T')[0] ?? '');
    return DateUtils.formatDate(DateUtils.isValid(day) ? day : date, getDateFormatForLocale(language));
  };
  return {
    date: DateUtils.formatDate(date, isDayFirstLocale(language) ? 'dd MMMM yyyy' : 'MMMM dd, yyyy', language),
    arrival: writeDate(stay.checkInDate),
    departure: writeDate(stay.checkOutDate),
    roomRate: writeRoomRate(stay, t),
    nights: String(stay.eligibleNights ?? 0),
    /** What each part of the stay has earned. Points that were spent show in the total only. */
    breakdown: (transaction.transactions ?? [])
      .filter(({ earn }) => isInPoints(earn))
      .map((posting) => ({
        label: namePosting(posting, t),
        value: `${formatPointsString(language, posting.earn?.amount ?? 0)} ${t(`${texts}.pointsUnit`)}`,
      })),
    total: formatPointsString(language, points),
  };
}
