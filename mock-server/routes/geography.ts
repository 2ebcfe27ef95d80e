import { Hono } from 'hono';

/** The web site tells visitors where they are with cookies; everyone who visits this machine is in Florida. */
const cookies = ['country_code=US; Path=/', 'region_code=FL; Path=/'];

export const geographyRoutes = new Hono().get('/i18n11/:file', (context) => {
  for (const cookie of cookies) context.header('Set-Cookie', cookie, { append: true });
  // Pages can't read Set-Cookie.
  context.header('X-App-Set-Cookie', cookies.join(', '));
  return context.json({});
});
