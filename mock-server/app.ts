/*
 * Puts the company together from its routes. Each call makes its own state, tokens, troubles,
 * event log and alerts and hands them to the routes that need them, so companies in different
 * tests share nothing in memory. Hono runs what matches a path in the order it was added, so the
 * order of the chain is part of the behavior: controls first, then troubles and other middleware,
 * then routes with a prefix of their own, and those mounted at the root last.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';

import type { Company } from './company';
import { createAlertBoard } from './content/documents/alerts';
import { nameOwnAddress } from './content/ownAddress';
import { createContentRoutes } from './content/routes';
import { createEventLog } from './eventLog';
import { speakGerman } from './german/speakGerman';
import { createGuestMessagingRoutes } from './guestMessaging/routes';
import { refuseEndedTokens } from './refuseEndedTokens';
import { createRequestLog, markUnanswered } from './requestLog';
import { advertisingRoutes } from './routes/advertising';
import { createAvailabilityRoutes } from './routes/availability';
import { createBookingRoutes } from './routes/booking';
import { cardApplicationRoutes } from './routes/cardApplication';
import { createClaimPointsRoutes } from './routes/claimPoints';
import { clickRoutes } from './routes/clicks';
import { cardRoutes } from './routes/cards';
import { createControlRoutes } from './routes/control';
import { directionRoutes } from './routes/directions';
import { createExperienceRoutes } from './routes/experience';
import { filmRoutes } from './routes/films';
import { foursquareRoutes } from './routes/foursquare';
import { geographyRoutes } from './routes/geography';
import { createIdentityRoutes } from './routes/identity';
import { mapTileRoutes } from './routes/mapTiles';
import { createMemberRoutes } from './routes/member';
import { createPartnerRoutes } from './routes/partners';
import { greenPictureRoutes, pictureRoutes } from './routes/pictures';
import { placeRoutes } from './routes/places';
import { createPropertyRoutes } from './routes/property';
import { createPushRoutes } from './routes/push';
import { restaurantRoutes } from './routes/restaurant';
import { createSearchRoutes } from './routes/search';
import { createSiteRoutes } from './routes/site';
import { createSurveyRoutes } from './routes/surveys';
import { travelPackageRoutes } from './routes/travelPackages';
import { createVerificationRoutes } from './routes/verification';
import { createWalletRoutes } from './routes/wallet';
import { webPageRoutes } from './routes/webPages';
import { createState } from './state';
import { createTokens } from './tokens';
import { createTroubles, type Trouble } from './trouble';
import { getLocalDay, parseDay } from './world/dates';

/**
 * Everything is optional: without options the company has no file, no troubles and no site, and
 * its calendar follows the local day.
 */
export type CompanyOptions = {
  /** Keeps what guests change; without it everything is forgotten at the end. */
  stateFile?: string;
  /** Forgets what the file holds. */
  isFresh?: boolean;
  /** "2026-05-04" stops the company's calendar on that day. */
  today?: string;
  /**
   * In force from the first request on; more can be added later through /mock/trouble.
   */
  troubles?: readonly Trouble[];
  /** The folder of the app's production build for browsers. */
  site?: string;
  /** Where lines about requests go; a test says nothing. */
  say?: (line: string) => void;
};

/** The app runs on another port while it is developed. */
const allowPages = cors({
  // Browsers refuse the wildcard origin for requests with credentials, so the caller's own origin
  // is sent back. Scripts on another origin can read the X-App headers only because they are
  // exposed, and a preflight answer may be kept for 600 seconds, ten minutes.
  origin: (origin) => origin,
  credentials: true,
  exposeHeaders: ['X-App-Set-Cookie', 'X-App-Status', 'X-App-Location'],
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
  // Without this check a mistyped day would quietly turn into the real one, since getToday falls
  // back whenever fixedDay is undefined.
  if (today && fixedDay === undefined) throw new Error(`Today is no date: ${today}`);
  // A function and not a value, so a company that runs past midnight moves on to the next day.
  // Because of `??`, a fixed day with the number 0 would still count.
  const getToday = () => fixedDay ?? getLocalDay();
  const state = createState({ file: stateFile, getToday, say });
  if (isFresh) state.beginAnew();
  // Routes get this very object, not a copy, so what one of them changes in it the others see.
  const company: Company = { state, tokens: createTokens(), getToday, changes: { oldNumber: 'kept' } };
  const troubled = createTroubles(troubles);
  const events = createEventLog();
  const alerts = createAlertBoard();

  // The controls come before the troubles, so a test can still reach /mock while a trouble is in
  // force. CORS and the request log come before both and cover them too. speakGerman is added
  // ahead of refuseEndedTokens and so encloses its refusals as well.
  const app = new Hono()
    .use(allowPages)
    .use(createRequestLog(say))
    .route('/mock', createControlRoutes(company, troubled, events, alerts))
    .route('/mock/push', createPushRoutes(company))
    .use(troubled.middleware)
    .use(async (_context, next) => {
      // Runs before the handler, so the routes below answer from refreshed state. Requests
      // answered under /mock never get here.
      state.refresh();
      await next();
    })
    .use('/ZORServices/*', speakGerman)
    .use('/TQRServices/*', speakGerman)
    .use('/ZORServices/*', refuseEndedTokens(company))
    .use('/TQRServices/*', refuseEndedTokens(company))
    .use('/api/v1/property/*', speakGerman)
    .use('/api/v1/badges/*', speakGerman)
    .use('/api/v1/*', nameOwnAddress)
    .use('/graphql/*', nameOwnAddress)
    .use('/content/cq:graphql/*', nameOwnAddress)
    .route('/ZORServices/hotel/availability', createAvailabilityRoutes(company))
    .route('/ZORServices/loyalty', createMemberRoutes(company))
    .route('/TQRServices/services/search', createSearchRoutes(company))
    .route('/TQRServices/services/booking', createBookingRoutes(company))
    .route('/TQRServices/services/cards', cardRoutes)
    .route('/maps/api', placeRoutes)
    .route('/maps/tiles', mapTileRoutes)
    .route('/maps', directionRoutes)
    .route('/foursquare', foursquareRoutes)
    .route('/content/zan', geographyRoutes)
    .route('/ee', createExperienceRoutes(company, events))
    .route('/pictures', pictureRoutes)
    .route('/adobe/dynamicmedia/deliver', greenPictureRoutes)
    .route('/travel-packages', travelPackageRoutes)
    .route('/advertising', advertisingRoutes)
    .route('/surveys', createSurveyRoutes(company))
    .route('/clicks', clickRoutes)
    .route('/guest-messaging', createGuestMessagingRoutes(company))
    .route('/', createIdentityRoutes(company))
    .route('/', createVerificationRoutes(company))
    .route('/', createWalletRoutes(company))
    .route('/', cardApplicationRoutes)
    .route('/', createClaimPointsRoutes(company))
    .route('/', restaurantRoutes)
    .route('/', createPartnerRoutes(company))
    .route('/', createContentRoutes(getToday, alerts))
    .route('/', createPropertyRoutes(company))
    .route('/', filmRoutes)
    .route('/', webPageRoutes);
  // Added after the services, so a path that both could answer goes to the service.
  if (site) app.route('/', createSiteRoutes(site));

  app.notFound((context) => {
    // Marks the request for the log, where a path that nobody answers would otherwise look like
    // any other.
    markUnanswered(context);
    return context.json({ message: `The local company has no answer for ${context.req.path}` }, 404);
  });
  // Catches what a route throws. The stack goes to the log under the request's path, and the
  // caller gets a fixed text with status 500.
  app.onError((error, context) => {
    say(`${context.req.path} failed: ${error.stack ?? error.message}`);
    return context.json({ message: 'The local company failed. Its log says why.' }, 500);
  });
  return app;
}
