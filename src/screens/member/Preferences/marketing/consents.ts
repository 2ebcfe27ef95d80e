import type { MemberPreference } from '@/services/member/types';

import { hasConsented, type PreferenceCode } from '../preferenceRows';

/** What a member may allow, with the row in which the company keeps it. In the order in which it is asked. */
export const consentCodes = {
  subscribeSms: 'CP_ZR_SMS',
  subscribeMarketing: 'CP_ZR_MARKETING',
  subscribeThirdParty: 'CP_3RD_PARTY_MARKETING',
} as const satisfies Record<string, PreferenceCode>;

export type Consent = keyof typeof consentCodes;
export type Consents = Readonly<Record<Consent, boolean>>;

export const consentNames = Object.keys(consentCodes) as Consent[];

export const readConsents = (rows: readonly MemberPreference[] | null | undefined): Consents => ({
  subscribeSms: hasConsented(rows, consentCodes.subscribeSms),
  subscribeMarketing: hasConsented(rows, consentCodes.subscribeMarketing),
  subscribeThirdParty: hasConsented(rows, consentCodes.subscribeThirdParty),
});
