/*
 * Answers the app's requests for published content: persisted queries, labels, offers, fragments
 * and pictures. A query or a language route is turned into a ContentRequest, handed to a Document
 * function found by name or bound to the route, and sent back as JSON. Pictures are either
 * redirected to the scene drawings or drawn on the spot. The tables above createContentRoutes are
 * fixed; what changes between requests comes from getToday, the alert board and the request
 * itself.
 */
import { type Context, Hono } from 'hono';

import { drawCasinoLogo } from '../pictures/logo';
import { readFields, readsGerman } from '../request';
import { describeAboutRewards } from './documents/aboutRewards';
import type { AlertBoard } from './documents/alerts';
import { listBrandDetails, describeBrandsHero } from './documents/brands';
import { appConfiguration } from './documents/configuration';
import { listDeals } from './documents/deals';
import { describeDeepLinks } from './documents/deepLinks';
import { resolveFragments } from './documents/fragments';
import { describeAccount, describeHome } from './documents/home';
import { listLabels } from './documents/labels';
import { listLegalCopy } from './documents/legalCopy';
import {
  describeRestaurantOffer,
  listCardOffers,
  listMembershipPerks,
  listPerks,
  listSearchBanners,
  listStayOffers,
} from './documents/partners';
import { describeEarning, describeLevels, describeRedeeming } from './documents/rewards';
import {
  describeHeroCarousel,
  describeSplash,
  languages,
  listSpecialRates,
  listSurfaces,
  listTabs,
  listTravelBundles,
  subscriptionAmount,
} from './documents/start';
import { drawIcon } from './icons';
import { type ContentRequest, type Document, isGermanLanguage, parseQuery } from './request';
import type { Scene } from './scenes';

/**
 * Keyed by the id parameter of the mobile-screens query, so these keys must match the ids that the
 * app sends.
 */
const screens: Readonly<Record<string, Document>> = {
  home: describeHome,
  accountScreen: describeAccount,
  aboutZR: describeAboutRewards,
  aboutZREarn: describeEarning,
  aboutZRLevels: describeLevels,
  aboutZRRedeem: describeRedeeming,
};

/**
 * An unknown or missing screen id gets this empty list with status 200, not a 404.
 */
const noScreens = { data: { mobileScreenGenericContainerList: { items: [] } } };

/** The persisted queries by name. */
const queries: Readonly<Record<string, Document>> = {
  'mobile-app-config': () => appConfiguration,
  'mobile-labels': listTabs,
  'mobile-splash-screen': describeSplash,
  'mobile-hero-carousel': describeHeroCarousel,
  'travel-bundle': listTravelBundles,
  'special-rates': listSpecialRates,
  'zr-corvia-subscription-amount': () => subscriptionAmount,
  'mobile-surface-ids': listSurfaces,
  'mobile-screens': (request) => screens[request.parameters.id ?? '']?.(request) ?? noScreens,
  'mobile-our-brands-hero': describeBrandsHero,
  'mobile-membership-perks': listMembershipPerks,
  perks: listPerks,
  deals: listDeals,
  'legal-copy': listLegalCopy,
  'credit-card-offer-mappings': listCardOffers,
  'applebees-interstitial': describeRestaurantOffer,
};

/**
 * The closing slash matters: the route's wildcard follows it, and the handler cuts off exactly
 * this many characters to reach the query's name.
 */
const GRAPHQL = '/graphql/execute.json/zandoro/';
const ICONS = '/content/dam/zandoro/mobile-app-labels-and-icons/icons';
const CASINO_LOGO =
  '/content/dam/zandoro/mobile-app-labels-and-icons/images/Caesars_Rewards_bookingScreen_module_logo.png';
/** The pictures that the app itself names: on the content platform, and on its image service. */
const namedPictures: Readonly<Record<string, Scene>> = {
  '/content/dam/zandoro/mobile-app-labels-and-icons/images/re_3x2_flat_beach_01.jpg': 'beach-morning',
  '/is/image/Zandoro/re_3x2_flat_beach_01': 'beach-morning',
  '/is/image/Zandoro/re_2x1_mountain_road_01': 'mountain-road',
  '/is/image/Zandoro/re_2x1_city_evening_01': 'city-evening',
  // Canned offers, and the hotel that stands for all.
  '/content/dam/property-images/en-us/zn/us/az/phoenix/10001/10001_exterior_view_1.jpg': 'pool-terrace',
  '/content/dam/demo/brand-thumbnails/brand-background.png': 'night-stars',
  '/content/dam/demo/people/family-beach.png': 'family-arrival',
  '/content/dam/demo/icons/star.png': 'gift-points',
  // The canned carousel and splash pictures.
  '/is/image/ZandoroDev/icon.png': 'beach-morning',
  '/is/image/ZandoroDev/re_3x2_flat_food_beverage_06.jpeg': 'breakfast-table',
  '/is/image/ZandoroDev/re_3x2_flat_beach_01': 'beach-morning',
  '/is/image/ZandoroDev/re_3x2_flat_beach_03': 'couple-balcony',
};
const asDrawing = { 'Content-Type': 'image/svg+xml; charset=utf-8', 'Cache-Control': 'public, max-age=86400' };

/** What the company's editors publish. `getToday` gives days since 1970, so that offers never run out. */
export function createContentRoutes(getToday: () => number, alerts: AlertBoard): Hono {
  // Runs for each request, so a server left running past midnight moves on to the new day. Without
  // a lang parameter the texts are English.
  const describe = (context: Context, parameters: ContentRequest['parameters']): ContentRequest => ({
    parameters,
    isGerman: isGermanLanguage(parameters.lang),
    origin: new URL(context.req.url).origin,
    today: getToday(),
  });
  // Adapts a Document to a route. A route whose path has no :lang, such as the deep-link
  // configuration, passes undefined and so gets English.
  const serve = (document: Document) => (context: Context) =>
    context.json(document(describe(context, { lang: context.req.param('lang') })) as object);

  const routes = new Hono();
  routes.get(`${GRAPHQL}*`, async (context, next) => {
    // Decoding comes first because the separators may arrive escaped.
    // "mobile-screens;id=home;lang=de-de;" gives the name mobile-screens and the parameters id
    // "home" and lang "de-de".
    const { name, parameters } = parseQuery(decodeURIComponent(context.req.path).slice(GRAPHQL.length));
    // Alerts stand outside the table because they belong to the board passed in. The list function
    // is called detached from its board, so it must not rely on `this`. Object.hasOwn keeps
    // inherited names such as toString from passing as queries; an unknown name yields false and
    // the request moves on to next().
    const document = name === 'mobile-alerts' ? alerts.list : Object.hasOwn(queries, name) && queries[name];
    return document ? context.json(document(describe(context, parameters)) as object) : next();
  });
  // Here the language comes from readsGerman, not from a lang parameter, and no ContentRequest is
  // built.
  routes.post('/content/cq:graphql/zandoro/endpoint.json', async (context) =>
    context.json(resolveFragments((await readFields(context)).offers, await readsGerman(context))),
  );
  routes.get('/api/v1/labels/mobile/:lang', serve(listLabels));
  routes.get('/api/v1/languages/mobile', (context) => context.json(languages));
  routes.get('/api/v1/enhance-your-stay/:lang', serve(listStayOffers));
  routes.get('/api/v1/search/alert/:brand/:lang', serve(listSearchBanners));
  routes.get('/api/v1/brand/all/details/:lang', serve(listBrandDetails));
  routes.get('/content/dam/zandoro/deep-linking-mobile-config/deepLinkingMobileConfig.json', serve(describeDeepLinks));
  // The query string travels along, so "lake-pier.svg?wid=300" arrives as
  // "/pictures/scene/lake-pier.svg?wid=300". The file name is escaped again because it is put into
  // a new path.
  routes.get('/content/dam/zandoro/scenes/:file', (context) => {
    const { search } = new URL(context.req.url);
    return context.redirect(`/pictures/scene/${encodeURIComponent(context.req.param('file'))}${search}`);
  });
  // One exact route per picture. Unlike the scenes route above, these redirects drop the query
  // string.
  for (const [address, scene] of Object.entries(namedPictures)) {
    routes.get(address, (context) => context.redirect(`/pictures/scene/${scene}.svg`));
  }
  routes.get(CASINO_LOGO, (context) => context.body(drawCasinoLogo(280), 200, asDrawing));
  // A name for which drawIcon returns nothing gets a 404, without the caching headers of a
  // drawing.
  routes.get(`${ICONS}/:file`, (context) => {
    const drawing = drawIcon(context.req.param('file'));
    return drawing ? context.body(drawing, 200, asDrawing) : context.notFound();
  });
  return routes;
}
