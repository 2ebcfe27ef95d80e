/*
 * Turns a member's profile into the flat map of strings from which tokens are filled. The values
 * are first gathered under the tokens' names, some straight from the profile and some through the
 * helpers for dates, balances and nights. Then undefined and null ones are dropped and the rest
 * become text. The helpers therefore answer undefined for whatever they can't tell.
 */
import type { MemberProfileResult } from '@/services/member/types';

import { isValid } from '../dates/compareDates';
import { parseDate } from '../dates/parseDate';
import { formatDate } from '../dates/writeDates';

type Profile = Partial<MemberProfileResult>;

/** The programme doesn't say these yet; their tokens show nothing. */
const withoutValue = [
  'nextPointsExpiring',
  'nextPointsExpirationDate',
  'pointsExpiring',
  'pointsExpirationDate',
  'pointsRemaining',
  'pointsEarned',
  'transferredPoints',
  'redeemBy',
  'acceleratorLevel',
  'acceleratorTotalNights',
  'acceleratorNightsNeeded',
  'acceleratorExpirationDate',
  'programNightsNeeded',
  'promoNightsStayed',
];

/**
 * Month first unless a pattern is given; `bakeFormattedDates` reads these texts back and relies on
 * that order. Missing or unreadable dates give undefined.
 */
const writeDate = (text: string | null | undefined, pattern = 'MM/dd/yyyy'): string | undefined => {
  if (text?.startsWith('4000')) return undefined; // never, as the first level ends
  const date = parseDate(text ?? '');
  return isValid(date) ? formatDate(date, pattern) : undefined;
};

/**
 * Undefined when the profile has no such currency, while a balance of 0 is kept and shows as "0".
 */
const getBalance = ({ currencies }: Profile, typeCode: string) =>
  currencies?.find((currency) => currency.typeCode === typeCode)?.available;

/**
 * Never below zero: 12 nights of a required 10 give 0, and 4 of 10 give 6. Unless both amounts are
 * numbers the result is undefined.
 */
const getNightsToNextLevel = ({ earningTier }: Profile): number | undefined => {
  const { accruedAmount, requiredAmount } = earningTier ?? {};
  const isKnown = typeof accruedAmount === 'number' && typeof requiredAmount === 'number';
  return isKnown ? Math.max(0, requiredAmount - accruedAmount) : undefined;
};

/** The member's values for the tokens of texts, by the tokens' names. What the profile lacks is left out. */
export const buildTokenDataMap = (profile?: Profile | null): Record<string, string> => {
  if (!profile) return {};
  const { currentTier, earningTier, projectedTier, pointExpiryInfo, pointsInfo, emails } = profile;
  const values = {
    firstName: profile.firstName,
    lastName: profile.lastName,
    memberNumber: profile.accountNumber,
    memberLevel: currentTier?.description,
    memberTier: currentTier?.description,
    memberSince: writeDate(profile.enrollmentDateTime, 'yyyy'),
    memberPoints: getBalance(profile, 'POINTS'),
    allPointsExpiring: pointExpiryInfo?.available,
    allPointsExpirationDate: writeDate(pointExpiryInfo?.expirationDate),
    ...Object.fromEntries(withoutValue.map((name) => [name, ''])),
    qualifiedNights: earningTier?.accruedAmount,
    nextLevelExpirationDate: writeDate(projectedTier?.endDate),
    // The projected one is what the nights so far bring: often the level that the member has.
    nextLevel: earningTier?.description,
    nightsToNextLevel: getNightsToNextLevel(profile),
    freeAwards: getBalance(profile, 'FNS'),
    accountExpirationDate: writeDate(pointsInfo?.pointForfeitureDate),
    resetEmail: (emails?.find(({ order }) => order === 0) ?? emails?.[0])?.email,
  };
  // Must come before the values become text, or a missing one would read "undefined". Compares
  // with undefined and null, so that 0 and the empty strings of `withoutValue` stay.
  const known = Object.entries(values).filter(([, value]) => value !== undefined && value !== null);
  return Object.fromEntries(known.map(([name, value]) => [name, String(value)]));
};
