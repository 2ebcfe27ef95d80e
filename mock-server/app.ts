import { Hono } from 'hono';
import { cors } from 'hono/cors';

import type { Company } from './company';
import { createContentRoutes } from './content/routes';
import { speakGerman } from './german/speakGerman';
import { createRequestLog, markUnanswered } from './requestLog';
import { createAvailabilityRoutes } from './routes/availability';
import { createBookingRoutes } from './routes/booking';
import { cardRoutes } from './routes/cards';
import { createControlRoutes } from './routes/control';
import { geographyRoutes } from './routes/geography';
import { createIdentityRoutes } from './routes/identity';
import { mapTileRoutes } from './routes/mapTiles';
import { createMemberRoutes } from './routes/member';
import { pictureRoutes } from './routes/pictures';
import { placeRoutes } from './routes/places';
import { propertyRoutes } from './routes/property';
import { createSearchRoutes } from './routes/search';
import { createSiteRoutes } from './routes/site';
import { travelPackageRoutes } from './routes/travelPackages';
import { createVerificationRoutes } from './routes/verification';
import { createState } from './state';
import { createTroubles, type Trouble } from './trouble';
import { getLocalDay, parseDay } from './world/dates';

export type CompanyOptions = {
  /** Keeps what guests change; without it everything is forgotten at the end. */
  stateFile?: string;
  /** Forgets what the file holds. */
  isFresh?: boolean;
  /** "2026-05-04" stops the company's calendar on that day. */
  today?: string;
  troubles?: readonly Trouble[];
  /** The folder of the app's production build for browsers. */
  site?: string;
  /** Where lines about requests go; a test says nothing. */
  say?: (line: string) => void;
};

/** The app runs on another port while it is developed. */
const allowPages = cors({
  origin: (origin) => origin,
  credentials: true,
  exposeHeaders: ['X-App-Set-Cookie'],
  maxAge: 600,
});

/** The whole hotel company as one web application; `app.request()` asks it without a port. */
export function createCompany({
  stateFile,
  isFresh = false,
  today,
  troubles = [],
  site,
  say = () => undefined,
}: CompanyOptions = {}) {
  const fixedDay = parseDay(today);
  if (today && fixedDay === undefined) throw new Error(`Today is no date: ${today}`);
  const getToday = () => fixedDay ?? getLocalDay();
  const state = createState({ file: stateFile, getToday, say });
  if (isFresh) state.beginAnew();
  const company: Company = { state, getToday };
  const troubled = createTroubles(troubles);

  const app = new Hono()
    .use(allowPages)
    .use(createRequestLog(say))
    .route('/mock', createControlRoutes(company, troubled))
    .use(troubled.middleware)
    .use(async (_context, next) => {
      state.refresh();
      await next();
    })
    .use('/ZORServices/*', speakGerman)
    .use('/TQRServices/*', speakGerman)
    .use('/api/v1/property/*', speakGerman)
    .use('/api/v1/badges/*', speakGerman)
    .route('/ZORServices/hotel/availability', createAvailabilityRoutes(company))
    .route('/ZORServices/loyalty', createMemberRoutes(company))
    .route('/TQRServices/services/search', createSearchRoutes(company))
    .route('/TQRServices/services/booking', createBookingRoutes(company))
    .route('/TQRServices/services/cards', cardRoutes)
    .route('/maps/api', placeRoutes)
    .route('/maps/tiles', mapTileRoutes)
    .route('/content/zan', geographyRoutes)
    .route('/pictures', pictureRoutes)
    .route('/travel-packages', travelPackageRoutes)
    .route('/', createIdentityRoutes(company))
    .route('/', createVerificationRoutes(company))
    .route('/', createContentRoutes(getToday))
    .route('/', propertyRoutes);
  if (site) app.route('/', createSiteRoutes(site));

  app.notFound((context) => {
    markUnanswered(context);
    return context.json({ message: `The local company has no answer for ${context.req.path}` }, 404);
  });
  app.onError((error, context) => {
    say(`${context.req.path} failed: ${error.stack ?? error.message}`);
    return context.json({ message: 'The local company failed. Its log says why.' }, 500);
  });
  return app;
}
