import { DateUtils } from '@/content/dates/DateUtils';
import type { HighUpOfferDetails } from '@/content/fetchers/properties';
import { parseUrl } from '@/platform/links/parseUrl';
import { getOrigin } from '@/services/http/requestAddress';

/** An offer without a first or a last day has no limit there; one whose day can't be read doesn't run. */
export function isOfferRunning({ enabled, startDate, endDate }: HighUpOfferDetails): boolean {
  const { now } = DateUtils;
  return enabled && DateUtils.isBetweenDates(now, startDate || now, endDate || now);
}

/** A path belongs to the company's web site, and whatever an editor writes there can't lead to another host. */
export function resolveOfferLink(link: string | undefined, host: string): string | undefined {
  const address = link?.trim();
  if (!address || /^https?:/i.test(address)) return address || undefined;
  const url = parseUrl(address, host);
  return url?.origin === getOrigin(host) ? url?.href : undefined;
}
