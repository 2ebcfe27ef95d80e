/*
 * Offers the experience platform's interface on top of the local company's server. Events go there
 * unchanged, without the time or identities that the real network adds, and proposals are asked
 * for under one fixed device name. Identities are the shared ones in memory, which also decide
 * whose pushes are received.
 */
import { getLocalCompanyAddress } from '@/platform/localCompany/getLocalCompanyAddress';
import { askVendor, postToVendor } from '@/platform/network/postToVendor';
import { receivePushesFor } from '@/platform/push/companyPushes';

import { getIdentityMap, identities } from './identities';
import { letScreenAnswer } from './letScreenAnswer';
import { createPropositions } from './propositions';
import type { ExperiencePlatform } from './types';

/** The local hotel company stands in for the platform: it lists what it was sent, under the same address. */
export const companyEvents: ExperiencePlatform = {
  start: async () => undefined,
  async sendEvent(data) {
    await letScreenAnswer();
    await postToVendor(`${getLocalCompanyAddress()}/mock/events`, data);
  },
  setConsents: async () => undefined,
  ...identities,
  // The token's text goes nowhere: having one means pushes for the first known member, and no
  // token or no member means none.
  async setPushIdentifier(token) {
    const [member = null] = await identities.getIdentities('MemberId');
    receivePushesFor(token ? member : null);
  },
  ...createPropositions((query) =>
    askVendor(`${getLocalCompanyAddress()}/ee/v2/interact`, {
      event: { xdm: { identityMap: getIdentityMap('device') } },
      query,
    }),
  ),
  refreshInAppMessages: async () => undefined,
};
