import { noTestKeys } from './testKeys';

/** Browsers talk to the local hotel company only, which asks for none of these. */
export const secrets = { ...noTestKeys, helpCentre: { production: '', test: '' } };
