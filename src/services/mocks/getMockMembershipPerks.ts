import { SupportedLanguages } from '../http/constants';

import { wireMockClient } from './WireMockClient';

export interface MembershipPerks {
  perks: { image: string; title: string; description: string }[];
}

/** Outside the mock environment this asks the selected environment's web host, as a second source of the perks. */
export async function getMockMembershipPerks(language: string = SupportedLanguages.EN_US): Promise<MembershipPerks> {
  const path = `/graphql/execute.json/zandoro/mobile-membership-perks;lang=${language}`;
  return (await wireMockClient.get<MembershipPerks>(path)).data;
}
