/** Keys of the test environments. Phones read them; the browser's twin of this file is empty, so no page carries them. */
export const secrets = {
  mobileDevKey: process.env.EXPO_PUBLIC_ZAN_MDEV_KEY || 'zan-mdev-Tb5wQm8RzH3nKp7YcL2dFx4G',
  basicAuth: {
    username: process.env.EXPO_PUBLIC_BASIC_AUTH_USER || 'Zandoro',
    password: process.env.EXPO_PUBLIC_BASIC_AUTH_PASSWORD || 'MZD%%B4962',
  },
  /**
   * Lets the help centre sign members in. Every copy of the app carries it, so it belongs on a server as soon as there is
   * one for it: never write it here, and set it for no mock build. Without it the help centre opens signed out.
   */
  helpCentre: {
    production: process.env.EXPO_PUBLIC_HELP_SECRET || '',
    test: process.env.EXPO_PUBLIC_HELP_TEST_SECRET || '',
  },
  /** For the card issuer's test site. */
  cardIssuerBasicAuth: {
    username: process.env.EXPO_PUBLIC_CARD_ISSUER_USER || 'zand',
    password: process.env.EXPO_PUBLIC_CARD_ISSUER_PASSWORD || 'Kw7#pLx2Vn9q',
  },
};
