/*
 * Follows the tokens from a member's profile to the finished text. `replaceTokens` is tried on
 * texts, `buildTokenDataMap` on a profile, and `bakeFormattedDates` on stored dates in two
 * languages. All are plain functions, so neither a store nor a rendered component is set up.
 */
import { buildTokenDataMap } from './buildTokenDataMap';
import { replaceTokens } from './replaceTokens';
import { bakeFormattedDates } from './useReplaceTokens';

// A moment has another date elsewhere: noon of wherever the test runs.
const endDates = { SPRING: new Date(2026, 4, 1, 12).toISOString(), BROKEN: 'soon' };

// A known token without a value vanishes, while a misspelt one stays as written. In the last row
// the date can't be read, the code is unknown and the code is empty: each leaves nothing.
test.each([
  ['', ''],
  ['{braces} stay', '{braces} stay'],
  ['Hi ${firstName}, ${firstName}!', 'Hi Ada, Ada!'],
  ['Hi ${lastName}!', 'Hi !'],
  ['${frstName}', '${frstName}'],
  ['Until ${endDateSPRING}', 'Until 05/01/2026'],
  ['${endDateBROKEN}${endDateOTHER}${endDate}', ''],
])('%j becomes %j', (text, expected) => {
  expect(replaceTokens(text, { firstName: 'Ada' }, endDates)).toBe(expected);
});

test('a member’s name can’t smuggle in another token', () => {
  // The text is searched once, so what a value brings in is not looked at again.
  expect(replaceTokens('${firstName}', { firstName: '${resetEmail}', resetEmail: 'a@example.org' })).toBe(
    '${resetEmail}',
  );
});

test('the profile gives the values', () => {
  // A year of 4000 stands for a level without an end, so `nextLevelExpirationDate` must be missing
  // below.
  const blue = { tierCode: 'B', description: 'Blue', endDate: '4000-12-31' };
  const profile = {
    firstName: 'Ada',
    enrollmentDateTime: '2019-06-15T10:00:00',
    currentTier: blue,
    projectedTier: blue,
    earningTier: { tierCode: 'G', description: 'Gold', accruedAmount: 12, requiredAmount: 10 },
    currencies: [{ typeCode: 'POINTS', available: 12500 }],
    pointExpiryInfo: { available: 300, expirationDate: '2026-05-01' },
    pointsInfo: { typeCode: 'POINTS', available: 12500, pointForfeitureDate: '2027-11-01' },
    emails: [
      { email: 'second@example.org', order: 1 },
      { email: 'first@example.org', order: 0 },
    ],
  };
  // 12 nights of 10 give "0", not "-2". The address with order 0 wins although it comes second in
  // the list.
  expect(buildTokenDataMap(profile)).toMatchObject({
    firstName: 'Ada',
    memberSince: '2019',
    memberLevel: 'Blue',
    memberTier: 'Blue',
    nextLevel: 'Gold',
    memberPoints: '12500',
    allPointsExpirationDate: '05/01/2026',
    accountExpirationDate: '11/01/2027',
    nightsToNextLevel: '0',
    resetEmail: 'first@example.org',
    redeemBy: '',
  });
  // What the profile lacks has no entry at all, unlike `redeemBy`, which is there but empty.
  expect(buildTokenDataMap(profile)).not.toHaveProperty('lastName');
  expect(buildTokenDataMap(profile)).not.toHaveProperty('nextLevelExpirationDate');
  expect(buildTokenDataMap(null)).toEqual({});
});

test.each([
  ['en-us', '05/02/2026'],
  ['fr-ca', '02/05/2026'],
])('points expire on the same day in %s, written %s', (locale, expected) => {
  // Stored month first, so this is 2 May in both languages. "never" is no date and must come back
  // unchanged.
  const stored = { allPointsExpirationDate: '05/02/2026', accountExpirationDate: 'never' };
  expect(bakeFormattedDates(stored, locale)).toEqual({
    allPointsExpirationDate: expected,
    accountExpirationDate: 'never',
  });
});
