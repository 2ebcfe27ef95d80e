/*
 * Calls the member services and one content service and compares what they resolve to with the
 * sample documents. The setup before each test installs the document answers, so no test has to
 * name the one it needs. Most services share one table and one assertion; promotions have a test
 * of their own because it changes the answers halfway and also expects a failure.
 */
import { contentService } from '@/content/contentService';

import { answerFromDocuments } from '../../../../jest/answerFromDocuments';
import { answerRequests } from '../../../../jest/answerRequests';

import { enrollMember } from '../../enrollment/enrollMember';
import { getMemberProfile } from '../../member/getMemberProfile';
import { getMemberPromotions, normalizePromotions } from '../../member/getMemberPromotions';
import { onlineAccountSetup, updateMemberProfile } from '../../member/memberAccount';
import { searchMember } from '../../member/memberLookups';
import { getMemberPreferences } from '../../member/memberPreferences';
import type { UpdateMemberProfileRequest } from '../../member/types';
import { mockSuccessResult, mockUrlParams } from './memberProfile';
import { mockEmptyPromotionsResponse, mockErrorResponse, mockUrlParams as member } from './memberPromotions';

beforeEach(() => {
  answerFromDocuments();
  // With no function passed in, the mock does nothing, so whatever the services log as an error
  // stays out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
});

// The calls are wrapped in functions because the table is built while the file loads, before the
// setup has run; a direct call here would start too early.
test.each<[service: string, call: () => Promise<unknown>, answer: unknown]>([
  ['enrollMember', () => enrollMember({}), expect.objectContaining({ accountNumber: '1234567890' })],
  ['onlineAccountSetup', () => onlineAccountSetup({}), { success: true }],
  [
    'updateMemberProfile',
    () => updateMemberProfile({} as UpdateMemberProfileRequest),
    { success: true, message: 'Member updated successfully.' },
  ],
  ['getMemberProfile', () => getMemberProfile({ ...mockUrlParams, language: 'en-US' }), mockSuccessResult],
  [
    'searchMember',
    () => searchMember({}),
    { data: [expect.objectContaining({ memberIdentifier: '1234567890', accountStatusCode: 'A' })] },
  ],
  [
    'getMemberPreferences',
    async () => (await getMemberPreferences({ uniqueId: '1' })).FavoriteHotels,
    [{ PropertyId: '08947' }, { PropertyId: '11316' }, { PropertyId: '12674' }, { PropertyId: '53031' }],
  ],
  ['getZrCorviaSubscriptionAmount', () => contentService.getZrCorviaSubscriptionAmount(), 95],
])('%s reads its sample document', async (_, call, answer) => {
  await expect(call()).resolves.toEqual(answer);
});

test('only one of the sample promotions asks for registration', async () => {
  const promotions = normalizePromotions(await getMemberPromotions(member));
  const open = { memberRegistered: false, progress: null };
  // Matching against an array also checks its length and order, so a fourth promotion would fail
  // here; fields not listed are ignored.
  expect(promotions).toMatchObject([
    { ...open, code: 'SUMMER2025', startDate: '2025-06-01T00:00:00Z', requiresRegistration: false },
    { ...open, code: 'REWARDS100', startDate: '2025-05-01T00:00:00Z', requiresRegistration: true },
    { ...open, code: 'WEEKEND15', startDate: '2025-01-01T00:00:00Z', requiresRegistration: false },
  ]);
  // The answer changes from here on, so the checks above have to come first.
  answerRequests(mockEmptyPromotionsResponse);
  await expect(getMemberPromotions(member)).resolves.toEqual([]);
  // An error must reject and not pass for an empty list.
  answerRequests(mockErrorResponse);
  await expect(getMemberPromotions(member)).rejects.toThrow('Failed to fetch member promotions');
});
