/** Browsers talk to the local hotel company only, which asks for none of these. */
const none = { username: '', password: '' };

export const secrets = {
  mobileDevKey: '',
  basicAuth: none,
  cardIssuerBasicAuth: none,
  helpCentre: { production: '', test: '' },
};
