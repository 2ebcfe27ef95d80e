/** Keys of the test environments. Phones read them; the browser's twin of this file is empty, so no page carries them. */
export const secrets = {
  mobileDevKey: process.env.EXPO_PUBLIC_ZAN_MDEV_KEY || 'zan-mdev-Tb5wQm8RzH3nKp7YcL2dFx4G',
  basicAuth: {
    username: process.env.EXPO_PUBLIC_BASIC_AUTH_USER || 'Zandoro',
    password: process.env.EXPO_PUBLIC_BASIC_AUTH_PASSWORD || 'MZD%%B4962',
  },
  /** For the card issuer's test site. */
  cardIssuerBasicAuth: {
    username: process.env.EXPO_PUBLIC_CARD_ISSUER_USER || 'zand',
    password: process.env.EXPO_PUBLIC_CARD_ISSUER_PASSWORD || 'Kw7#pLx2Vn9q',
  },
};
