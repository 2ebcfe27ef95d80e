import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';
import { postToVendor } from '@/platform/network/postToVendor';
import { identities } from './identities';
import type { ExperiencePlatform } from './types';

/** The local hotel company stands in for the platform: it lists what it was sent, under the same address. */
export const companyEvents: ExperiencePlatform = {
  start: async () => undefined,
  sendEvent: (data) => postToVendor(`${getLocalCompanyAddress()}/mock/events`, data),
  setConsents: async () => undefined,
  ...identities,
  setPushIdentifier: async () => undefined,
  refreshInAppMessages: async () => undefined,
};
