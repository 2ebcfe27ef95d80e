import { Hono, type Context } from 'hono';

import { renderWebPage } from './webPages';

/**
 * The host that counts clicks in e-mails. `/clicks/3/hotels/87041?CID=MAIL` redirects three times, the last time to
 * that page. Browsers hide where a redirect leads, so the app asks there to be told.
 */

function redirect(context: Context, location?: string) {
  const isToBeTold = context.req.header('X-App-Redirect') !== undefined;
  if (isToBeTold)
    return context.body(null, 200, { 'X-App-Status': '302', ...(location && { 'X-App-Location': location }) });
  // Browsers show the page only when they don't know where to go.
  return context.html(renderWebPage('/', false), 302, location ? { Location: location } : {});
}

export const clickRoutes = new Hono()
  .get('/nowhere', (context) => redirect(context))
  .get('/forbidden', (context) => redirect(context, 'https://localhost/hotels/87041'))
  .get('/:times{[1-9]}/:page{.*}', (context) => {
    const { times, page } = context.req.param();
    const { search } = new URL(context.req.url);
    const next = Number(times) > 1 ? `/clicks/${Number(times) - 1}` : '';
    return redirect(context, `${next}/${page}${search}`);
  });
