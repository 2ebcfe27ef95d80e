/*
 * Supplies the languages, tabs, splash pictures, hero slides, travel bundles, special rates and
 * surface ids. Most of it is kept as rows of short tuples with the English and the German wording
 * side by side, and a function maps the rows to the app's fields when a request comes in. What
 * does not depend on a request is a plain constant or comes from a function without parameters.
 * The order of the rows is the order in the answer, and for slides and bundles also the source of
 * their numbers.
 */
import type {
  HeroCarouselContentItem,
  MobileLanguage,
  SpecialRatesContent,
  SplashScreenContent,
  SurfaceIdContent,
  TabNavigationItem,
  TravelBundleContent,
} from '@/content/types';

import { type ContentRequest, describeAsset } from '../request';
import type { Scene } from '../scenes';
import { FRAGMENT_FOLDER, surfaces } from '../surfaces';

/** What the app asks for while it starts. */

export const languages: MobileLanguage[] = [
  ['en-us', 'English'],
  ['es-xl', 'Español'],
  ['de-de', 'Deutsch'],
  ['tr-tr', 'Türkçe'],
  ['en-ca', 'English (Canada)'],
  ['fr-ca', 'Français (Canada)'],
  ['zh-cn', '简体中文'],
].map(([language = '', languageLabel]) => ({ language, languageLabel, enabled: true }));

const iconFolder = '/content/dam/zandoro/mobile-app-labels-and-icons/icons';

/**
 * The columns are key, screen, icon name, English title and German title. The icon name starts
 * with a capital because it has to equal a key of the drawings in icons.ts.
 */
const tabs = [
  ['explore', 'exploreScreen', 'Compass', 'Explore', 'Entdecken'],
  ['book', 'bookScreen', 'Calendar', 'Book', 'Buchen'],
  ['account', 'accountScreen', 'Account', 'Account', 'Konto'],
  ['stays', 'myStaysScreen', 'Suitcase', 'Stays', 'Reisen'],
  ['wishlist', 'wishlistScreen', 'Heart', 'Wishlist', 'Merkliste'],
] as const;

export const listTabs = ({ isGerman }: ContentRequest): { data: { tabNavigation: { items: TabNavigationItem[] } } } => {
  // Only the account tab has a second title, the words for signing in; the others send null. The
  // icon files have a space before On or Off, as in "Compass On.svg", and drawIcon expects exactly
  // that form.
  const items = tabs.map(([key, screen, icon, english, german]) => ({
    key,
    title: isGerman ? german : english,
    altTitle: key === 'account' ? (isGerman ? 'Anmelden' : 'Sign In') : null,
    screen,
    visible: true,
    activeIcon: { path: `${iconFolder}/${icon} On.svg` },
    inactiveIcon: { path: `${iconFolder}/${icon} Off.svg` },
  }));
  return { data: { tabNavigation: { items } } };
};

export const describeSplash = ({ origin }: ContentRequest): SplashScreenContent => {
  // The tag tells the two pictures apart, one ending in auth and the other in no-auth. The titles
  // are the same in every language, because only the origin is read from the request.
  const item = (tag: string, title: string, scene: Scene) => ({
    _tags: [`zandoro:mobile/splash-screen-${tag}`],
    title,
    asset: describeAsset(scene, origin),
    videoKeyFrameImage: null,
  });
  const items = [item('auth', 'Beach', 'beach-morning'), item('no-auth', 'Lake', 'lake-pier')];
  return { data: { splashScreen: { items } } };
};

/** Those that move. Their first picture stands still until they do. */
const films: readonly Scene[] = ['city-evening'];

/**
 * After the scene come the English and German titles, then the English and German descriptions of
 * the picture. All four are strings, so the compiler does not notice if two of them are swapped.
 */
const slides: readonly (readonly [Scene, string, string, string, string])[] = [
  ['beach-morning', 'Slow mornings', 'Langsame Morgen', 'A quiet beach at sunrise', 'Stiller Strand bei Sonnenaufgang'],
  ['lake-pier', 'By the water', 'Am Wasser', 'A pier on a still lake', 'Ein Steg an einem stillen See'],
  ['city-evening', 'City lights', 'Lichter der Stadt', 'A skyline at dusk', 'Eine Skyline in der Dämmerung'],
  ['forest-cabin', 'Deep in the woods', 'Tief im Wald', 'A cabin among tall trees', 'Eine Hütte zwischen hohen Bäumen'],
];

/**
 * Returns the two fields that depend on whether the scene moves. For a still scene the picture is
 * the asset and there is no key frame. For city-evening the asset is /films/city-evening.mp4, and
 * the picture moves to the key frame. A scene added to the films needs a file of its own name in
 * that folder.
 */
const describeSlide = (scene: Scene, origin: string) => {
  const picture = describeAsset(scene, origin);
  if (!films.includes(scene)) return { asset: picture, videoKeyFrameImage: null };
  const film = `/films/${scene}.mp4`;
  const asset = { type: 'multimedia', path: film, _dmS7Url: origin + film } as const;
  return { asset, videoKeyFrameImage: picture };
};

export const describeHeroCarousel = ({ isGerman, origin }: ContentRequest) => {
  // Positions count from one and are strings, so the third slide, at index 2, gets "3".
  const items: HeroCarouselContentItem[] = slides.map(([scene, title, germanTitle, text, germanText], index) => ({
    title: isGerman ? germanTitle : title,
    altText: isGerman ? germanText : text,
    position: String(index + 1),
    ...describeSlide(scene, origin),
  }));
  return { data: { heroCarousel: { items } } };
};

const bundles = [
  ['hotels-flights', 'Hotels + Flights', 'Hotel + Flug'],
  ['all-inclusive', 'All Inclusive', 'All-inclusive'],
  ['cruises', 'Cruises', 'Kreuzfahrten'],
  ['flights', 'Flights', 'Flüge'],
  ['cars', 'Cars', 'Mietwagen'],
  ['tours-activities', 'Tours & Activities', 'Touren & Aktivitäten'],
  ['transfers', 'Transfers', 'Transfers'],
] as const;

export const listTravelBundles = ({ isGerman }: ContentRequest): TravelBundleContent => {
  // Unlike the slides' positions, the order is a number. It runs from 1 for hotels-flights to 7
  // for transfers, and moving a row renumbers the ones it passes.
  const items = bundles.map(([tabId, english, german], index) => ({
    tabId,
    label: isGerman ? german : english,
    enabled: true,
    order: index + 1,
  }));
  return { data: { travelBundleTabs: { items } } };
};

/**
 * The first column is the value sent as rateType and stays the same in both languages; only the
 * labels are translated.
 */
const rates = [
  ['standard', 'Standard', 'Standard'],
  ['AAA', 'AAA', 'AAA'],
  ['government-per-diem', 'Government Per Diem', 'Behördentarif'],
  ['veteran/military', 'Veteran/Military', 'Militär und Veteranen'],
  ['senior', 'Senior', 'Ab 60 Jahren'],
  ['AARP', 'AARP', 'AARP'],
  ['corporate-code', 'Corporate Code', 'Firmencode'],
  ['group-code', 'Group Code', 'Gruppencode'],
] as const;

export const listSpecialRates = ({ isGerman }: ContentRequest): SpecialRatesContent => {
  const items = rates.map(([rateType, english, german]) => ({ label: isGerman ? german : english, rateType }));
  // The list is nested twice: the outer items hold a single entry, and the rates are the items of
  // that entry.
  return { data: { specialRates: { items: [{ items }] } } };
};

/** The yearly price of the paid subscription, in dollars. */
export const subscriptionAmount = {
  data: { zrCorviaAnnualSubscriptionAmountList: { items: [{ subscriptionAmount: 95 }] } },
};

/** The places of the app for which `journeys.ts` has something to propose. */
export const listSurfaces = (): { data: { mobileSurfaceIdList: { items: SurfaceIdContent[] } } } => {
  // The component id is the last part of the path, so a path ending in /hero gives hero. Renaming
  // the end of a path changes this id as well as _path, while surfaceId stays as it is.
  const items = surfaces.map(({ path, id }) => ({
    _path: FRAGMENT_FOLDER + path,
    surfaceId: id,
    componentId: path.split('/').at(-1),
  }));
  return { data: { mobileSurfaceIdList: { items } } };
};
