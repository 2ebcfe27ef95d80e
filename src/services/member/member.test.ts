/*
 * Checks the member functions against canned answers, from profile and promotions to claims and
 * transfers. Large tables hold the refusals, as the services word them in many ways, and pin the
 * message each one ends in. Further tests cover pure mapping, where no request is needed. A call
 * must come after answerRequests, which is why the shared ones are wrapped in functions.
 */
import { answerRequests } from '../../../jest/answerRequests';

import { getFate } from '../http/getFate';
import { loyaltyService } from '../loyaltyService';
import { mapTransaction } from './activityItems';
import { claimCaesars, claimPointPack, memberClaim } from './claims';
import { getMemberActivity } from './getMemberActivity';
import { getMemberProfile } from './getMemberProfile';
import { getMemberPromotions, normalizePromotion } from './getMemberPromotions';
import { getMemberReservations } from './getMemberReservations';
import { assertUpdated, mfaAssociate, updateMemberProfile } from './memberAccount';
import { getLoyaltyPhoneNumber, propertyDataList } from './memberLookups';
import { getMemberPreferences } from './memberPreferences';
import { createMemberProfileResult, mergeMemberProfileResults } from './memberProfileResult';
import { mapZorErrorToPromotionError, promotionRegisterToken, registerPromotion } from './promotionRegistration';
import { transferPoints } from './transferPoints';
import type { RedemptionTier, RedemptionTierType, UpdateMemberProfileRequest } from './types';

// Silences the failures that the functions log before they throw. The void keeps the hook from
// returning the spy.
beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

/**
 * Only the two fields that matter for counting nights are filled; the cast covers the rest.
 */
const tier = (type: RedemptionTierType, currencyRequired: number) => ({ type, currencyRequired }) as RedemptionTier;
const points = (available: number) => [{ typeCode: 'POINTS', available }];

// The price is the lowest of its type: 15,000 points buy 2 nights at 7500, not 0 at 30,000, and 20
// at 750. One point short buys none, and a price of 0 gives 0 nights instead of a division by
// zero.
test.each([
  [7499, [tier('FNS', 7500)], 0, 0],
  [15_000, [tier('FNS', 30_000), tier('FNS', 7500), tier('PAC', 750)], 2, 20],
  [15_000, [tier('FNS', 0)], 0, 0],
  [0, [tier('FNS', 7500)], 0, 0],
])('%i points buy nights of %j', (available, redemptionTierInfo, nivaro, tessaro) => {
  const result = createMemberProfileResult({ success: true, currencies: points(available), redemptionTierInfo });
  expect([result.numNivaroNights, result.numTessaroNights]).toEqual([nivaro, tessaro]);
});

test('the profile tells what the screens need', () => {
  const military = { preferenceRuleCode: 'MIL', preferenceRuleDetailCode: 'MILSTAT', value: 'Active' };
  // The first list has no code, so the search must get past it to the second, whose code only
  // begins with the expected text. The nights needed are those of the earning tier: 5 - 2 = 3.
  const profile = createMemberProfileResult({
    success: true,
    preferences: [military],
    lists: [{}, { code: 'ZRCORVIA-2026' }],
    paymentCardAccounts: [{ typeCode: 'Plnprm ' }],
    currentTier: { tierCode: 'B', description: 'Blue' },
    earningTier: { tierCode: 'G', description: 'Gold', accruedAmount: 2, requiredAmount: 5 },
  });
  expect(profile).toMatchObject({
    isMilitaryMember: true,
    isZandoroRewardsCorvia: true,
    isPlenorPremier: true,
    isPlenorPlus: false,
    currentTierLevel: 'blue',
    nightsNeeded: 3,
  });
  // Null and empty differ in a merge. Null preferences keep the earlier military status, while an
  // empty lists array replaces the earlier one and ends the subscription.
  const next = createMemberProfileResult({ success: true, lists: [], preferences: null });
  expect(mergeMemberProfileResults(profile, next)).toMatchObject({
    isMilitaryMember: true,
    isZandoroRewardsCorvia: false,
    nightsNeeded: 0,
  });
});

test('the language travels in the session, not in the address', async () => {
  const sent = answerRequests({ success: true });
  await getMemberProfile({ language: 'en-us', memberIdentifier: '1', includeCurrencies: true });
  // The language was passed in but must be missing here, while the other parameters go through
  // unchanged.
  expect(sent[0]?.params).toEqual({ memberIdentifier: '1', includeCurrencies: true });
});

const register = () => registerPromotion({ memberIdentifier: '1', promotionCode: 'P' });
/**
 * Sends the same registration as the one above through the service object, which has its own check
 * of the answer.
 */
const registerForOffer = () => loyaltyService.registerMemberPromotion({ memberIdentifier: '1', promotionCode: 'P' });
const registerByToken = () => promotionRegisterToken({});
const transfer = () => transferPoints({});
const claimBonus = () => memberClaim({ memberIdentifier: '1', bonusCode: 'B' });
/**
 * Fields the casino claim requires but these tests don't look at.
 */
const birth = { email: '', zip: '', birthDate: '', optIn: true };
const claimCasino = () => claimCaesars({ ...birth, memberIdentifier: '1', partnerAccountNumber: '2' });
const claimVoucher = () => claimPointPack({ memberIdentifier: '1', couponCode: 'C' });
const addFavorite = () => loyaltyService.postFavoriteHotel({ memberId: '1', propertyId: '00123', action: 'ADD' });
/**
 * The text a transfer must end in for code 1277, which the table gives as a number and without a
 * message of its own.
 */
const transferLimit =
  "We're sorry, you've reached the transfer limit and cannot transfer any additional points this year.";
const phone = () => getLoyaltyPhoneNumber({ level: 'blue', country: 'US', language: 'en-us' });

/** The services refuse with a success status, each in its own way. */
test.each([
  ['profile', () => getMemberProfile({}), 200, { success: false }, 'Failed to fetch member profile'],
  ['profile', () => getMemberProfile({}), 200, { success: 'false' }, 'Failed to fetch member profile'],
  [
    'preferences',
    () => getMemberPreferences({ uniqueId: '1' }),
    200,
    { success: false },
    'Failed to load member preferences',
  ],
  ['preferences', () => getMemberPreferences({ uniqueId: '1' }), 400, { ErrorMessage: 'No' }, 'No'],
  [
    'preferences',
    () => getMemberPreferences({ uniqueId: '1' }),
    200,
    { Status: 'Error', ErrorCode: '0500' },
    'Failed to load member preferences',
  ],
  ['favourite', addFavorite, 200, { success: false }, ''],
  [
    'activity',
    () => getMemberActivity({ memberIdentifier: '1' }),
    200,
    { Status: 'Error' },
    'Failed to load member activity',
  ],
  ['promotions', () => getMemberPromotions({}), 200, { InternalErrorCode: '401' }, 'User is not authenticated'],
  ['promotions', () => getMemberPromotions({}), 200, { InternalErrorCode: 401 }, 'Failed to fetch member promotions'],
  ['reservations', () => getMemberReservations(), 200, { Status: 'Error', ErrorMessage: 'No' }, 'No'],
  ['phone number', phone, 200, { data: [] }, 'No phone number found'],
  ['hotel data', () => propertyDataList({}), 404, '', 'HTTP error! Status: 404'],
  ['registration', register, 200, { success: true, ErrorCode: '1007', ErrorMessage: 'Twice' }, 'Twice'],
  ['registration by token', registerByToken, 200, { success: false, ErrorMessage: 'No' }, 'No'],
  ['registration without a word', registerForOffer, 200, { success: false }, ''],
  ['transfer', transfer, 200, { Status: 'Error', ErrorCode: 1277 }, transferLimit],
  ['transfer', transfer, 400, { Status: 'Error', ErrorCode: '9', ErrorMessage: ' No ' }, 'No'],
  ['transfer', transfer, 200, { Status: 'Error' }, 'Something went wrong. Please try again later.'],
  ['bonus claim', claimBonus, 200, { success: false, message: ' ' }, 'Failed to submit claim'],
  ['casino claim', claimCasino, 200, { ErrorMessage: 'No' }, 'No'],
  ['second step', () => mfaAssociate({}, '  '), 200, {}, 'MFA enroll access token is required.'],
  [
    'profile update',
    () => updateMemberProfile({} as UpdateMemberProfileRequest),
    200,
    { success: false },
    'Failed to update member profile',
  ],
])('a refused %s fails', async (_, call: () => Promise<unknown>, status, body, message) => {
  // Has to be set before the call below, which sends its request at once.
  answerRequests(body, status);
  // Given a text, toThrow looks for it within the message. An empty one therefore fits any error,
  // and such rows prove only that the call rejects.
  await expect(call()).rejects.toThrow(message);
});

// These calls change something at the service, so a lost answer must not be taken for a refusal:
// the change may have gone through, and repeating it could do it twice.
test.each([
  ['favourite', addFavorite],
  ['transfer', transfer],
  ['casino claim', claimCasino],
  ['voucher', claimVoucher],
  ['bonus claim', claimBonus],
  ['registration', register],
])('a %s whose answer a gateway has lost may have been done, whatever the gateway says', async (_, call) => {
  // The body reads like a plain refusal by the service. The 504 has to outweigh it.
  answerRequests({ Status: 'Error', ErrorMessage: 'Gateway Timeout' }, 504);
  // The caught error becomes the value, so it can be examined. Should a call resolve, its result
  // would be examined instead.
  const failure = await call().catch((reason: unknown) => reason);
  expect(getFate(failure)).toBe('unknown');
});

// The code is found both in a failed request's response and directly under data. A number is
// padded to four digits, 500 to '0500', and a failure without a code stays generic.
test.each([
  [{ response: { data: { ErrorCode: '1007' } } }, { code: 'ALREADY_REGISTERED', zorCode: '1007' }],
  [{ data: { InternalErrorCode: 500 } }, { code: 'GENERIC', zorCode: '0500' }],
  [new Error('offline'), { code: 'GENERIC', zorCode: undefined }],
])('the refused registration %j is %j', (failure, expected) => {
  expect(mapZorErrorToPromotionError(failure)).toEqual(expected);
});

// The first row has no usable target. The second goes past it and is cut to 10, with the rest
// derived. In the third the service's complete flag wins over 4 of 10, and -1 remaining is raised
// to 0.
test.each([
  [{ target: 0 }, null],
  [
    { target: 10, progress: 12 },
    { total: 10, complete: 10, remaining: 0, isComplete: true },
  ],
  [
    { target: 10, progress: 4, remaining: -1, complete: true },
    { total: 10, complete: 4, remaining: 0, isComplete: true },
  ],
])('a promotion that counts %j has come to %j', (counters, progress) => {
  // The promotion says nothing of autoRegister, which must count as requiring registration.
  expect(normalizePromotion({ promotionCode: 'P', counters })).toMatchObject({ requiresRegistration: true, progress });
});

test('a change is made, also where the service writes its flag as a text', () => {
  const answer = { success: 'true', message: 'Member updated successfully.' };
  // The cast is needed because the text 'true' doesn't fit the declared type of the flag.
  expect(() => assertUpdated(answer as never)).not.toThrow();
});

test('a member without stays has an empty list', async () => {
  // Success appears twice, as a boolean outside and as a text within the body. The inner one only
  // has to exist; the empty data list is what makes this a member without stays.
  answerRequests({ success: true, statusCode: 200, body: { success: 'true', data: [] } });
  await expect(getMemberReservations()).resolves.toMatchObject({
    hasReservations: false,
    reservations: { all: [] },
  });
});

const earn = (amount: number) => ({ currencyTypeCode: 'POINTS', amount });

test('a stay lists what earned its points, the room last', () => {
  // The stay's own single point differs from the postings on purpose of the check: it must not
  // show up in the total. The blank currency has to fall back to 'USD', and the name to the
  // transaction's description.
  const item = mapTransaction({
    translatedType: ' Stay ',
    description: 'A stay',
    stay: [{ ace03: '00123', eligibleNights: 2, isoCurrencyCode: ' ', earn: earn(1) }],
    transactions: [
      { typeDescription: 'Stay', earn: earn(1000) },
      { description: 'Welcome', earn: earn(500) },
      { earn: earn(20) },
      { description: 'Nothing', earn: earn(0) },
    ],
  });
  // 500 + 20 + 1000 = 1520, the sum of the breakdown, as there are no group points to go first.
  expect(item).toMatchObject({ type: 'stay', points: 1520, nights: 2 });
  // The room is listed first in the input and last here. The unnamed posting is numbered by its
  // place, and the one that earned 0 is gone.
  expect(item.stayDetail).toMatchObject({
    propertyName: 'A stay',
    currency: 'USD',
    pointsBreakdown: [
      { label: 'Welcome', points: 500 },
      { label: 'Activity Item #2', points: 20 },
      { label: 'Room Rate', points: 1000 },
    ],
  });
});

// The rows cover an unknown name with a known code, a name with blanks and capitals, an unknown
// code, and a stay without a stay record.
test.each([
  [{ translatedType: 'Gift', typeCode: 'N' }, 'bonus'],
  [{ translatedType: ' Redemption ' }, 'redemption'],
  [{ typeCode: 'x' }, 'adjustment'],
  [{ typeCode: 's' }, 'stay'],
])('the activity %j is a %s', (transaction, type) => {
  // The second posting has no spend and must count as 0, not turn the sum into NaN.
  const spent = [{ spend: { spendAmount: 7500 } }, {}];
  const item = mapTransaction({ ...transaction, transactions: spent, transactionGroupEarn: [] });
  // Holds for the 'stay' row too: without a stay record it takes the plain shape, spendPoints
  // included. An empty group list gives false, not undefined.
  expect(item).toMatchObject({ type, points: 0, spendPoints: 7500, hasTransactionGroupEarn: false });
});
