import { parseUrl } from '@/platform/links/parseUrl';
import { isForOtherApp } from '@/content/markup/resolveLink';

import type { DeepLinkConfig } from '../configuration/types';
import { isCompanyAddress, matchesHostPattern, readAddress } from './addresses';
import type { DeepLinkContext, DeepLinkDestination } from './types';

type Rule = DeepLinkConfig['deeplinkWhiteList'][number];

/**
 * Where an address leads that is none of the web, or that a user name in front of the host disguises. What isn't for one
 * of the apps that we know may run code, read files or start anything.
 */
function findFixedDestination({ protocol, username, password }: URL): DeepLinkDestination | undefined {
  if (username || password) return { type: 'home' };
  if (protocol === 'https:' || protocol === 'http:') return undefined;
  return { type: isForOtherApp(protocol) ? 'external' : 'home' };
}

const trimPath = (path: string): string => path.replace(/\/$/, '') || '/';

/** A pattern without a host means the company's own pages. */
function matchesPath(url: URL, pattern: string, config: DeepLinkConfig): boolean {
  const isAbsolute = pattern.startsWith('http');
  const wanted = parseUrl(isAbsolute ? pattern : `${url.origin}/${pattern.replace(/^\//, '')}`);
  if (!wanted || !(isAbsolute ? matchesHostPattern(url.host, wanted.host) : isCompanyAddress(url, config)))
    return false;
  const [path, wantedPath] = [trimPath(url.pathname), trimPath(wanted.pathname)];
  return path === wantedPath || (wantedPath !== '/' && path.startsWith(`${wantedPath}/`));
}

function matchesRule(url: URL, rule: Rule, config: DeepLinkConfig): boolean {
  const pattern = rule.pattern.trim();
  if (rule.match === 'host') return matchesHostPattern(url.host, pattern);
  if (rule.match === 'path') return matchesPath(url, pattern, config);
  // "https://partner.example" is also how an address on partner.example.elsewhere.example begins.
  return url.href.startsWith(pattern) && parseUrl(pattern)?.host === url.host;
}

/** Refuses what must not open at all, and lets chosen pages of others open in the app. */
export function runWhitelistStep(context: DeepLinkContext, config: DeepLinkConfig): DeepLinkContext {
  const url = context.resolvedDestination ? null : readAddress(context);
  if (!url) return context;
  const rule = config.deeplinkWhiteList.find((candidate) => matchesRule(url, candidate, config));
  const resolvedDestination = findFixedDestination(url) ?? (rule && { type: rule.viewIn });
  return resolvedDestination ? { ...context, resolvedDestination } : context;
}
