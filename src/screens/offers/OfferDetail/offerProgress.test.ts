/*
 * Checks the progress rules, the search for a promotion and the tracker's colours as plain
 * functions, without rendering. The same three steps serve as content, and counted varies the
 * counters and the registration.
 */
import type { OfferDetailContent } from '@/navigation/offerParams';
import type { MemberPromotion } from '@/services/member/types';

import { findPromotion, getOfferProgress, type OfferDetailFormState } from './offerProgress';
import { getGradientColorAt } from './progress/getGradientColorAt';

const steps = [
  { label: 'Sign In', functionalitymapping: 'SignIn' },
  { label: 'Register', functionalitymapping: 'register' },
  { label: 'Book', functionalitymapping: 'book' },
];
/**
 * Only the fields these tests need are filled in; the cast covers the rest.
 */
const content = { memberSteps: steps, disableProgressBar: false } as OfferDetailContent;
const labels = steps.map(({ label }) => label);
const counted = (counters: MemberPromotion['counters'], registered = true) => ({
  promotionCode: 'P',
  registered,
  counters,
});

// Completed stops grow from 0 for a guest to 1 signed in, 2 registered and 3 when the promotion is
// complete, whatever the form state says. A counter needs a target above 0 and doesn't pass it: 5
// of 3 shows as 3 of 3.
test.each<[string, OfferDetailFormState, MemberPromotion | undefined, object]>([
  ['a guest', 'unauthenticated', undefined, { kind: 'stops', labels, completed: 0 }],
  ['an unregistered member', 'preRegistration', counted({ target: 3 }, false), { kind: 'stops', labels, completed: 1 }],
  ['a registered member', 'bookNow', counted(undefined), { kind: 'stops', labels, completed: 2 }],
  ['a member with a count', 'bookNow', counted({ target: 3, progress: 5 }), { kind: 'counter', current: 3, goal: 3 }],
  ['a count without a goal', 'bookNow', counted({ target: 0 }), { kind: 'stops', labels, completed: 2 }],
  ['what is complete', 'preRegistration', counted({ complete: true }, false), { kind: 'stops', labels, completed: 3 }],
])('progress of %s', (_who, formState, promotion, progress) => {
  expect(getOfferProgress(content, promotion, formState)).toEqual(progress);
});

test('without steps, or switched off, there is no progress', () => {
  // A step with a blank label doesn't count, so this list is as good as empty.
  const unnamed = { ...content, memberSteps: [{ label: ' ', functionalitymapping: 'book' }] };
  expect(getOfferProgress(unnamed, undefined, 'unauthenticated')).toBeNull();
  // The switch wins even over a counter that would otherwise show.
  expect(getOfferProgress({ ...content, disableProgressBar: true }, counted({ target: 3 }), 'bookNow')).toBeNull();
  expect(getOfferProgress(undefined, undefined, 'bookNow')).toBeNull();
});

test('a promotion is found in whatever letters its code is written', () => {
  const promotions = [{ promotionCode: 'A' }, { promotionCode: ' Weekender ' }];
  // Case and outer spaces don't matter, but the whole code must match, so WEEK finds nothing.
  expect(findPromotion(promotions, 'WEEKENDER')).toBe(promotions[1]);
  expect(findPromotion(promotions, 'WEEK')).toBeUndefined();
});

test('a tracker runs evenly from dark to light blue', () => {
  // Halfway, green lies between 45 and 114 at 79.5, rounded to 80, which is 50 in hex. Blue lies
  // between 114 and 206 at 160, which is a0.
  expect([0, 0.5, 1].map(getGradientColorAt)).toEqual(['#002d72', '#0050a0', '#0072ce']);
});
