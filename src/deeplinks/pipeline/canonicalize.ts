import { parseUrl } from '@/platform/links/parseUrl';
import { settings } from '@/platform/settings/settings';
import { toReachableAddress } from '@/services/http/ownHosts';

import type { DeepLinkConfig } from '../configuration/types';
import { isCompanyAddress, isCompanyHost } from './addresses';
import { CANONICALIZE_ERROR_CODES } from './errorCodes';
import { renameParams } from './renameParams';
import { addError, type DeepLinkContext, DeepLinkStep } from './types';

const APP_SCHEME = 'zandoro:';

const entities = new Map([
  ['amp', '&'],
  ['lt', '<'],
  ['gt', '>'],
  ['quot', '"'],
  ['apos', "'"],
]);

const LAST_CHARACTER = 0x10_ff_ff;

/** E-mail programs hand links over as they stand in the mail's HTML. What names no character stays as written. */
const decodeHtmlEntities = (text: string): string =>
  text.replace(/&(?:#x([\da-f]+)|#(\d+)|([a-z]+));/gi, (written: string, hexadecimal = '', decimal = '', name = '') => {
    if (name) return entities.get(String(name).toLowerCase()) ?? written;
    const code = hexadecimal ? Number.parseInt(hexadecimal as string, 16) : Number(decimal);
    return code <= LAST_CHARACTER ? String.fromCodePoint(code) : written;
  });

/** Campaign tools put "?" in front of their parameters even if the address has some already. */
function repairDuplicateQueryDelimiter(text: string): string {
  const [, address = '', fragment = ''] = /^([^#]*)(.*)$/s.exec(text) ?? [];
  const [page, ...queries] = address.split('?');
  return `${page}${queries.length > 0 ? '?' : ''}${queries.join('&')}${fragment}`;
}

/** "zandoro://hotels/123" means the page /hotels/123 of the company's web site. */
function normalizeAppSchemeUrl(url: URL, config: DeepLinkConfig): URL | null {
  if (url.protocol !== APP_SCHEME) return url;
  const host = url.host.toLowerCase(); // left as written in addresses of apps
  const rest = url.search + url.hash;
  if (isCompanyHost(host, config)) return parseUrl(`https://${host}${url.pathname}${rest}`);
  return parseUrl(`${settings.webHosts.prod}/${(url.host + url.pathname).replace(/^\//, '')}${rest}`);
}

interface Place {
  host: string;
  path: string;
}

function parseHostPath(text: string): Place | undefined {
  const [, host, path] = /^(?:https?:\/\/)?([^/]+)(\/.*)?$/i.exec(text.trim()) ?? [];
  return host ? { host, path: path || '/' } : undefined;
}

const normalizeHost = (host: string): string => host.toLowerCase().replace(/^www\./, '');

/** Sends an address that has moved to its new place. */
function applyUrlPathRemapping(url: URL, { urlMappings }: DeepLinkConfig): void {
  const places = urlMappings.map(({ from, to }) => [parseHostPath(from), parseHostPath(to)] as const);
  const isHere = (place?: Place) =>
    place && normalizeHost(place.host) === normalizeHost(url.host) && place.path === url.pathname;
  const target = places.find(([from, to]) => isHere(from) && to)?.[1];
  if (!target) return;
  if (normalizeHost(target.host) !== normalizeHost(url.host)) url.host = target.host;
  url.pathname = target.path;
}

/** Brings a link into the one form that all further steps read. */
export function runCanonicalizeStep(context: DeepLinkContext, config: DeepLinkConfig): DeepLinkContext {
  const written = parseUrl(repairDuplicateQueryDelimiter(decodeHtmlEntities(context.rawUrl)));
  const url = written && normalizeAppSchemeUrl(written, config);
  if (!url) return addError(context, DeepLinkStep.CanonicalizeUrlAndParams, CANONICALIZE_ERROR_CODES.INVALID_URL);
  applyUrlPathRemapping(url, config);
  renameParams(url, config);
  const canonicalUrl = isCompanyAddress(url, config) ? toReachableAddress(url.href) : url.href;
  return { ...context, canonicalUrl };
}
