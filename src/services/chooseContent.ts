import { type MockSwitch, shouldUseMock } from './mocks/content/mockSettings';

type CannedContent = typeof import('./mocks/content/mockAEMService').mockAEMService;

/**
 * Asks the canned content while its switch is on, and the content platform otherwise. Only development builds, those for
 * testers and pages in a browser have any. The condition must begin with what a build decides, written out: then the
 * bundler sees that it never holds for a guest's phone, and leaves the content out.
 */
export async function chooseContent<T>(
  flag: MockSwitch,
  canned: (content: CannedContent) => Promise<T>,
  live: () => Promise<T>,
): Promise<T> {
  return (__DEV__ ||
    process.env.EXPO_PUBLIC_TESTER_BUILD === '1' ||
    process.env.EXPO_PUBLIC_TESTER_BUILD === 'true' ||
    process.env.EXPO_OS === 'web') &&
    shouldUseMock(flag)
    ? canned((await import('./mocks/content/mockAEMService')).mockAEMService)
    : live();
}
