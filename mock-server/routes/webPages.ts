import { Hono, type Context } from 'hono';
import { html } from 'hono/html';

import { getScenePath } from '../content/request';
import { readWebPage } from '../content/webPages';
import { readsGerman } from '../request';
import { renderPage } from './page';

/** Pages of the company's web sites, to which the app's texts and screens lead. */

/** The page of that address, with room for a word to the visitor. */
export function renderWebPage(address: string, isGerman: boolean, greeting: unknown = '') {
  const { title, scene, text } = readWebPage(address, isGerman);
  const paragraphs = text.map((paragraph) => html`<p>${paragraph}</p>`);
  const picture = scene && html`<img src="${getScenePath(scene)}?width=800" alt="" />`;
  return renderPage(title, [picture, greeting, ...paragraphs], isGerman ? 'de' : 'en');
}

async function show(context: Context) {
  const { pathname, search } = new URL(context.req.url);
  return context.html(renderWebPage(pathname + search, await readsGerman(context)));
}

const paths = [
  '/sites/*',
  '/zandoro-rewards',
  '/zandoro-rewards/*',
  '/collections/*',
  '/privacy-notice',
  '/about-us/*',
  '/contact-us/*',
  '/zandoro/contact-us/*',
  '/content/zor-ecomm-responsive/*',
  '/car-rentals',
  '/discover/*',
  '/meetings',
  '/tours',
  '/deals',
  '/en/terms-of-use',
];

export const webPageRoutes = new Hono()
  .on('GET', paths, show)
  // The main page opens some texts above itself. The subscription's site, which has a host of its own, is known by its campaign.
  .get('/', (context, next) => {
    const { lightbox, utm_campaign: campaign } = context.req.query();
    return lightbox || campaign?.includes('corvia') ? show(context) : next();
  })
  // Links lead to any page of the web site. The app's web view asks for nothing but a page, unlike a browser: it must not
  // get the app itself. Nor does the app when it only wants to know whether an address redirects.
  .get('*', (context, next) => {
    const isForApp = context.req.header('Accept') === 'text/html' || context.req.header('X-App-Redirect');
    return isForApp ? show(context) : next();
  });
