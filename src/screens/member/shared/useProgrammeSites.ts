import { ZR_CORVIA_DOMAIN, ZR_CORVIA_SSO_UTM_PARAMS } from '@/auth/links/domains';
import { settings } from '@/platform/settings/settings';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig } from '@/store/slices/appSlice';

/** Beside the main site of each environment. The local company keeps other sites below its own address. */
const getSubscriptionSite = (endpoint: string): string =>
  endpoint.includes(settings.companyDomain)
    ? endpoint.replace(settings.companyDomain, ZR_CORVIA_DOMAIN)
    : `${endpoint}/sites/${ZR_CORVIA_DOMAIN}`;

/** Where the web tells of the programme, in the environment that is selected. */
export function useProgrammeSites() {
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  return {
    rolloverTerms: `${endpoint}/zandoro-rewards/terms#member-levels%23member-levels-2`,
    military: `${endpoint}/zandoro-rewards/military`,
    corvia: getSubscriptionSite(endpoint) + ZR_CORVIA_SSO_UTM_PARAMS,
  };
}
