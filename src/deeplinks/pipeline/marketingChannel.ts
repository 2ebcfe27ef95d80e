import { parseUrl } from '@/platform/links/parseUrl';
import type { LinkParams } from '@/store/slices/deeplinkSlice';

import { readTrimmedRouteParam } from './linkParams';

const channelsByMedium = new Map([
  ['email', 'email'],
  ['sms', 'sms'],
  ['cpc', 'paid search'],
  ['ppc', 'paid search'],
  ['paid-search', 'paid search'],
  ['paid-social', 'paid social'],
  ['social', 'organic social'],
  ['organic-social', 'organic social'],
  ['offline', 'offline'],
]);

/** Advertising networks add one of these to each address that was paid for. */
const PAID_CLICK_ID_KEYS = ['gclid', 'gbraid', 'wbraid', 'msclkid', 'dclid', 'yclid', 'ttclid', 'li_fat_id'];

/** In this order: some assistants live below a search engine's domain. A dot at the end stands for every country. */
const referrers = [
  [
    'ai',
    'chatgpt.com openai.com perplexity.ai gemini.google.com bard.google.com claude.ai copilot.microsoft.com you.com poe.com grok.com',
  ],
  [
    'organic search',
    'google. bing.com yahoo.com duckduckgo.com baidu.com yandex. ecosia.org ask.com aol.com startpage.com search.brave.com',
  ],
  [
    'organic social',
    'facebook.com fb.com fb.me instagram.com twitter.com x.com t.co tiktok.com linkedin.com lnkd.in pinterest.com reddit.com snapchat.com youtube.com youtu.be threads.net',
  ],
].map(([channel = '', domains = '']) => ({ channel, domains: domains.split(' ') }));

/** Whole parts of the name count: "x.com" fits www.x.com, but not netflix.com. */
const isBelow = (host: string, domain: string): boolean =>
  domain.endsWith('.') ? `.${host}`.includes(`.${domain}`) : `.${host}`.endsWith(`.${domain}`);

function findReferrerChannel(referrer: string): string {
  const host = (parseUrl(referrer) ?? parseUrl(`https://${referrer}`))?.hostname.toLowerCase() ?? '';
  return referrers.find(({ domains }) => domains.some((domain) => isBelow(host, domain)))?.channel ?? 'referral';
}

/** What led the guest here; nothing when the link names a medium that we don't know. */
export function resolveMarketingChannel(params: LinkParams = {}): string | undefined {
  const read = (name: string) => readTrimmedRouteParam(params[name]);
  const medium = read('utm_medium');
  if (medium) return channelsByMedium.get(medium.toLowerCase());
  if (PAID_CLICK_ID_KEYS.some(read)) return 'paid search';
  if (read('source')?.toLowerCase() === 'qr') return 'offline';
  const referrer = read('referrer');
  return referrer ? findReferrerChannel(referrer) : 'direct';
}
