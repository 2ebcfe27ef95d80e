/** Browsers talk to the local hotel company only, which asks for none of these. */
export const secrets = {
  mobileDevKey: '',
  basicAuth: { username: '', password: '' },
  helpCentre: { production: '', test: '' },
};
