import { noTestKeys, type TestKeys } from './testKeys';

/**
 * The keys of the test environments are for those who test: a development build has them, and one that was made with
 * `EXPO_PUBLIC_TESTER_BUILD=1`. Written out as one condition: so the bundler leaves nothing of them in any other build.
 */
const testKeys: TestKeys =
  __DEV__ || process.env.EXPO_PUBLIC_TESTER_BUILD === '1' || process.env.EXPO_PUBLIC_TESTER_BUILD === 'true'
    ? {
        mobileDevKey: process.env.EXPO_PUBLIC_ZAN_MDEV_KEY || 'zan-mdev-Tb5wQm8RzH3nKp7YcL2dFx4G',
        basicAuth: {
          username: process.env.EXPO_PUBLIC_BASIC_AUTH_USER || 'Zandoro',
          password: process.env.EXPO_PUBLIC_BASIC_AUTH_PASSWORD || 'MZD%%B4962',
        },
        cardIssuerBasicAuth: {
          username: process.env.EXPO_PUBLIC_CARD_ISSUER_USER || 'zand',
          password: process.env.EXPO_PUBLIC_CARD_ISSUER_PASSWORD || 'Kw7#pLx2Vn9q',
        },
        helpCentreSecret: process.env.EXPO_PUBLIC_HELP_TEST_SECRET,
        placesKey: process.env.EXPO_PUBLIC_PLACES_KEY || 'Q7ZB2MXK9RTD4WHV6NPC8JLF3YGS5EAU1ZQM7XTB4KRW9HDN',
      }
    : noTestKeys;

/** Phones read them; the browser's twin of this file is empty, so no page carries them. */
export const secrets = {
  ...testKeys,
  /**
   * Lets the help centre sign members in. Every copy of the app carries it, so it belongs on a server as soon as there is
   * one for it: never write it here, and set it for no mock build. Without it the help centre opens signed out.
   */
  helpCentre: {
    production: process.env.EXPO_PUBLIC_HELP_SECRET || '',
    test: testKeys.helpCentreSecret || '',
  },
};
