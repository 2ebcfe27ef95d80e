import { getAppConfigSnapshot } from '@/content/appConfig/getAppConfigSnapshot';
import { store } from '@/store/store';

import { ZR_CORVIA_DOMAIN } from './domains';

export interface PartnerConfig {
  /** Takes the form that signs the member in; without one the link itself does. */
  authUrl?: string;
  /** The page for a guest who isn't signed in. */
  unauthUrl?: string;
  /** Company sites that the partner's pages use, which get the sign-in cookies too. */
  additionalCookieDomains: readonly string[];
}

/** The travel-bundle partner signs members in on the company's own host. */
const getTravelBundlePartner = (): PartnerConfig => ({
  authUrl:
    store.getState().app.environmentConfig.endpoint +
    (getAppConfigSnapshot().glacivaAuthPartnerURL ?? '/travel-packages/sso/zandoro/fpost'),
  additionalCookieDomains: [`.${ZR_CORVIA_DOMAIN}`],
});

/** Asked anew for each link: environment and configuration may have changed. */
export function getPartnerConfig(partnerId: string): PartnerConfig | null {
  if (partnerId === 'GLACIVA') return getTravelBundlePartner();
  if (partnerId === 'LEDRA') return { additionalCookieDomains: [] };
  return null;
}
