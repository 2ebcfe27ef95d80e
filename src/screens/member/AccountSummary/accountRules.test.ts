import type { MemberProfile } from '@/auth/member/memberProfile';

import { describeArc } from './hero/describeArc';
import { isAcceleratorRunning } from './levelCard/AcceleratorBanner';
import { filterByCountry, parseRegionTagCountryCode } from './useContentByRegion';
import { getMemberProfileData } from './useMemberProfileData';

const gold = { tierCode: 'G', description: 'Gold', accruedAmount: 3, requiredAmount: 5, rolloverNights: 2 };

test.each<[string, object, object]>([
  ['nobody yet', {}, { currentLevel: 'blue', hasEarningTier: false, firstName: 'Gigi', rolloverNights: 0 }],
  [
    'an empty next level',
    { currentTier: gold, earningTier: null },
    { hasEarningTier: true, currentNights: 3, requiredNights: 5, nextTierName: '' },
  ],
  [
    'no next level',
    { currentTier: gold, earningTier: undefined },
    { hasEarningTier: false, currentLevel: 'gold', rolloverNights: 2 },
  ],
  [
    'no nights of the next level',
    { currentTier: gold, earningTier: { accruedAmount: 0, requiredAmount: 15 } },
    { currentNights: 0, requiredNights: 15 },
  ],
  [
    'the highest level',
    { currentTier: { ...gold, description: 'TITANIUM' } },
    { currentLevel: 'titanium', rolloverNights: 0 },
  ],
  ['an unheard-of level', { currentTier: { ...gold, description: 'Jade' } }, { currentLevel: 'blue' }],
  ['a name', { firstName: 'Greta' }, { firstName: 'Greta' }],
])('%s', (_case, member, expected) => {
  expect(getMemberProfileData(member as MemberProfile, { nickname: 'Gigi' })).toMatchObject(expected);
});

test.each([
  ['2026-05-04T00:00:00Z', 2, true],
  ['2026-05-03T23:59:59Z', 2, false],
  ['2026-05-09', 0, false],
  ['soon', 2, false],
  [undefined, 2, false],
])('a challenge until %s with %s nights to go', (registerEndDateTime, remaining, isRunning) => {
  const accelerator = { promotionCode: 'GOLDCHAL', registerEndDateTime, counters: { remaining } };
  expect(isAcceleratorRunning(accelerator, '2026-05-04')).toBe(isRunning);
});

test('members read what is for their country or for all', () => {
  expect(['ZOR:REGION/Any/us', 'zor:region/us', 'zor:region/a/b/us', 'news'].map(parseRegionTagCountryCode)).toEqual([
    'US',
    null,
    null,
    null,
  ]);
  const items = [
    { id: 'all' },
    { id: 'news', tags: ['news'] },
    { id: 'both', tags: ['zor:region/a/us', 'zor:region/a/ca'] },
    { id: 'us', tags: ['zor:region/a/us', 'news'] },
  ];
  expect(filterByCountry(items, 'CA').map(({ id }) => id)).toEqual(['all', 'news', 'both']);
});

test('the arc runs over the top of its square', () => {
  expect(describeArc(100, 100, 90, -90, 0)).toBe('M 10.00 100.00 A 90 90 0 0 1 100.00 10.00');
});
