import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';

/** The script and styles of the travel partner's search form, which the company's own site serves. */
export const travelPackageRoutes = new Hono().get(
  '/widgetv3/:file',
  serveStatic({
    root: 'mock-server/travelPackages',
    rewriteRequestPath: (path) => path.slice(path.lastIndexOf('/')),
  }),
);
