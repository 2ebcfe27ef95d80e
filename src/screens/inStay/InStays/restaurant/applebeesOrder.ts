/*
 * Decides whether guests of a hotel can order and builds the address of the order page. Both
 * decisions read deliveryAvailability: one available entry of the brand permits ordering, while
 * the payload sent as em comes from the first such entry alone.
 */
import { settings } from '@/platform/settings/settings';
import { isProdEnvironment } from '@/services/environments/environments';
import { toReachableAddress } from '@/services/http/ownHosts';
import type { DeliveryAvailability, ReservationProperty } from '@/services/reservations/types';

const isApplebees = ({ brand }: DeliveryAvailability): boolean => brand === 'APPB';

export const canOrderFromApplebees = (property: ReservationProperty | undefined): boolean =>
  property?.deliveryAvailability?.some((entry) => isApplebees(entry) && entry.available) ?? false;

/** What tells the restaurant which hotel to deliver to. Only its first entry counts. */
export function getApplebeesEmFromProperty(property: ReservationProperty | undefined): string | undefined {
  // With an unavailable entry before an available one, ordering is possible but this gives
  // undefined, and the address then carries no em.
  const entry = property?.deliveryAvailability?.find(isApplebees);
  return entry?.available ? entry.encryptedPayload : undefined;
}

export function getApplebeesBaseUrl(environment: string): string {
  const { restaurantPartnerDomain, restaurantPartnerTestDomain } = settings;
  const domain = isProdEnvironment(environment) ? restaurantPartnerDomain : restaurantPartnerTestDomain;
  return toReachableAddress(`https://${domain}/en/partners/zandoro`);
}

/** The page on which guests order. */
export function buildApplebeesOrderUrl({ environment, em }: { environment: string; em?: string }): string {
  const url = new URL(getApplebeesBaseUrl(environment));
  const parameters = {
    utm_id: 'Zandoro',
    utm_partner: 'Zandoro',
    utm_campaign: 'zandoro_free_delivery',
    utm_medium: 'Partnership',
    utm_source: 'Zandoro_app',
    ...(em && { em }),
  };
  // URLSearchParams escapes reserved signs, so a+b/c= travels as a%2Bb%2Fc%3D. A bare plus would
  // be read as a space.
  url.search = new URLSearchParams(parameters).toString();
  return url.href;
}
