import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

const isPageAddress = (path: string, accept: string) => accept.includes('text/html') && !/\.\w+$/.test(path);

/** The app's production build for browsers. Its own addresses all lead to the one page. */
export function createSiteRoutes(folder: string) {
  return new Hono()
    .use(
      '*',
      serveStatic({
        root: folder,
        onFound: (path, context) => {
          // Built files carry a fingerprint in their names; the page that names them must always be asked for.
          context.header('Cache-Control', path.endsWith('.html') ? 'no-cache' : 'public, max-age=31536000, immutable');
        },
      }),
    )
    .get('*', (context, next) =>
      isPageAddress(context.req.path, context.req.header('Accept') ?? '')
        ? context.html(readFileSync(join(folder, 'index.html'), 'utf8'), 200, { 'Cache-Control': 'no-cache' })
        : next(),
    );
}
