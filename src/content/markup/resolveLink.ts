import { parseUrl } from '@/platform/links/parseUrl';
import { PLACEHOLDER_LINK } from '@/services/http/dropNulls';
import { store } from '@/store/store';

/** Nobody sees them, and browsers read an address without them. */
// oxlint-disable-next-line no-control-regex
const invisible = /^[\u0000-\u0020\u00A0]+|[\t\n\r\u0000]+|[\u0000-\u0020\u00A0]+$/g;

const isOwnAddress = (address: string, host: string): boolean =>
  address.startsWith(host) && ['', '/', '?', '#'].includes(address.charAt(host.length));

/**
 * Where a link that an editor has written leads. Nothing for one that must not open: content can't run scripts or reach
 * into the device, so such a link is shown as its text.
 */
export function resolveLink(link: string): string | undefined {
  const address = link.replace(invisible, '');
  if (address === PLACEHOLDER_LINK) return undefined;
  const { endpoint } = store.getState().app.environmentConfig;
  if (/^\/(?![/\\])/.test(address)) return endpoint + address;
  if (address.startsWith('//')) return `https:${address}`;
  if (isForOtherApp(address) || isOwnAddress(address, endpoint)) return address;
  // Pages open encrypted only. Nearly every site has that today, and one that hasn't says so itself.
  return /^https?:/i.test(address) && parseUrl(address) ? address.replace(/^http:/i, 'https:') : undefined;
}

/** A mail, a call or a message, which another application of the device takes. */
export const isForOtherApp = (address: string): boolean => /^(mailto|tel|sms):/i.test(address);
