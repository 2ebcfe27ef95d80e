import type { MiddlewareHandler } from 'hono';

import { settings } from '@/platform/settings/settings';

/**
 * Editors write the addresses that the web sites have in real life. Nobody answers them here, so guests get those of this
 * program instead: the main site's pages under their own paths, those of all other sites below `/sites`.
 */

const mainHosts = [settings.companyDomain, `www.${settings.companyDomain}`];

const writtenAddress = /https:\/\/([\w.-]+\.example)([^\s"'\\<>)]*)/g;

export const toOwnAddress = (text: string, origin: string): string =>
  text.replace(writtenAddress, (_, host: string, rest: string) =>
    mainHosts.includes(host) && rest.length > 1 ? origin + rest : `${origin}/sites/${host}${rest}`,
  );

export const nameOwnAddress: MiddlewareHandler = async (context, next) => {
  await next();
  if (!context.res.headers.get('Content-Type')?.startsWith('application/json')) return;
  const { origin } = new URL(context.req.url);
  context.res = new Response(toOwnAddress(await context.res.text(), origin), context.res);
};
