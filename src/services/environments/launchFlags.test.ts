/*
 * Sets the launch arguments and the flavour through mocks, then checks what the flags make of
 * them: which values count as on, and when an address or a link is given out.
 */
import { getLaunchArguments, type LaunchArgumentValues } from '@/platform/launchArguments/launchArguments';

import { getAppFlavor } from './flavor';
import { getE2EDeepLink, getE2EMockEmail, isE2ETest, shouldSkipSplash } from './launchFlags';

// Importing the flags already reads `isE2E` once, for `isTest`, so the mock needs an answer from
// the start.
jest.mock('@/platform/launchArguments/launchArguments', () => ({ getLaunchArguments: jest.fn(() => ({})) }));
jest.mock('./flavor', () => ({ getAppFlavor: jest.fn(() => ({ variant: 'prod' })) }));

const start = (values: LaunchArgumentValues) => jest.mocked(getLaunchArguments).mockReturnValue(values);

test.each([
  [undefined, false],
  ['', false],
  ['false', false],
  [false, false],
  [true, true],
  ['true', true],
  ['1', true],
])('the launch argument %p is on: %p', (value, isOn) => {
  start({ isE2E: value, skipSplash: value });
  expect([isE2ETest(), shouldSkipSplash()]).toEqual([isOn, isOn]);
});

test('only the mock flavour signs in by a mere address', () => {
  start({ e2eDeepLink: '', e2eMockEmail: 'a@zandoro.example' });
  expect([getE2EDeepLink(), getE2EMockEmail()]).toEqual([null, null]);
  jest.mocked(getAppFlavor).mockReturnValue({ variant: 'mock' } as ReturnType<typeof getAppFlavor>);
  expect(getE2EMockEmail()).toBe('a@zandoro.example');
  // The flavour is still "mock" here, so the null comes from the caught error alone.
  jest.mocked(getLaunchArguments).mockImplementation(() => {
    throw new Error('no reader');
  });
  expect([isE2ETest(), getE2EMockEmail()]).toEqual([false, null]);
});
