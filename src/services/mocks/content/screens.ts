/*
 * Holds the canned content that lays out the app: the tab bar, a guest's account tiles, the travel
 * bundle tabs and the home screen. Each is made once at load from short rows or helper calls, and
 * wrapped in data under the key of its kind. The home screen is a tree, in which containers hold
 * cards or further containers.
 */
import { getServicePicture } from '@/content/images/getServicePicture';
import type { MobileScreenContent, RichText, ScreenContainer, ScreenCta, ScreenItem } from '@/content/types';
import { settings } from '@/platform/settings/settings';

const ICONS = '/content/dam/zandoro/mobile-app-labels-and-icons/icons';

/**
 * The icon is the stem of two file names: 'Calendar' gives 'Calendar On.svg' for the active tab
 * and 'Calendar Off.svg' for the inactive one. Without an altTitle the field is null.
 */
const describeTab = (key: string, title: string, screen: string, icon: string, altTitle: string | null = null) => ({
  key,
  title,
  screen,
  visible: true,
  altTitle,
  activeIcon: { path: `${ICONS}/${icon} On.svg` },
  inactiveIcon: { path: `${ICONS}/${icon} Off.svg` },
});

/**
 * Three of the tabs name the same HomeScreen, so a tab has to be told by its key and not by its
 * screen.
 */
export const mockTabNavigation = {
  data: {
    tabNavigation: {
      items: [
        describeTab('account', 'Account', 'accountScreen', 'Account', 'Sign In'),
        describeTab('book', 'Book', 'HomeScreen', 'Calendar'),
        describeTab('explore', 'Explore', 'HomeScreen', 'Compass'),
        describeTab('stays', 'Stays', 'StaysScreen', 'Suitcase'),
        describeTab('wishlist', 'Wishlist', 'HomeScreen', 'Heart'),
      ],
    },
  },
};

/**
 * The first entry is both the tile's id and the name of its icon file, so renaming an id also asks
 * for another icon.
 */
const guestTiles = [
  ['sign-in', 'Sign In', 'SignInScreen'],
  ['zr-corvia', 'ZR Corvia', 'ZRCorviaScreen'],
  ['redeem', 'Redeem', 'RedeemScreen'],
  ['earn', 'Earn', 'EarnScreen'],
] as const;

/** A guest's. The ones of members stand with the account, which falls back on them. */
export const mockAccountNavigationTiles = {
  data: {
    accountNavigationTiles: {
      items: guestTiles.map(([id, title, screen], index) => ({
        id,
        title,
        screen,
        visible: true,
        order: index + 1,
        icon: { path: `${ICONS}/${id}.svg` },
      })),
    },
  },
};

const bundleTabs = [
  ['hotels-flights', 'Hotels + Flights'],
  ['all-inclusive', 'All Inclusive'],
  ['cruises', 'Cruises'],
  ['flights', 'Flights'],
  ['cars', 'Cars'],
  ['tours-activities', 'Tours & Activities'],
  ['transfers', 'Transfers'],
] as const;

/**
 * The order is counted from the position, from 1 for hotels-flights to 7 for transfers; moving a
 * row renumbers the rest.
 */
export const mockTravelBundleTabs = {
  data: {
    travelBundleTabs: {
      items: bundleTabs.map(([tabId, label], index) => ({ tabId, label, enabled: true, order: index + 1 })),
    },
  },
};

/**
 * Only the plain form is filled; a reader of this content has to cope with null html and markdown.
 */
const toText = (plaintext: string): RichText => ({ plaintext, html: null, markdown: null });

/**
 * The picture's address goes into _dmS7Url alone, and the target into url, with screen left null.
 * A card without a subtitle gets null there, not an empty text.
 */
const describeCard = (id: string, title: string, picture: string, url: string, subtitle?: string): ScreenCta => ({
  type: 'MobileScreenGenericCtaModel',
  id,
  tags: [],
  image: { _path: null, _dynamicUrl: null, _dmS7Url: getServicePicture(picture) },
  title: toText(title),
  subtitle: subtitle ? toText(subtitle) : null,
  url,
  screen: null,
});

const describeContainer = (id: string, items: ScreenItem[]): ScreenContainer => ({
  type: 'MobileScreenGenericContainerModel',
  id,
  tags: [],
  title: null,
  subtitle: null,
  modelAfter: null,
  items,
});

/**
 * Read once at load, so the addresses in the cards stay as the settings were at that moment.
 */
const { companyAddress, webDomains } = settings;
const [beach, road, city] = ['re_3x2_flat_beach_01', 're_2x1_mountain_road_01', 're_2x1_city_evening_01'] as const;

/**
 * Two cards come first, then a nested container with three more. Code that walks the items has to
 * go down into containers to find all five cards.
 */
const home = describeContainer('home', [
  describeCard(
    'earn-free-nights-card',
    'Earn up to 6 Free Nights',
    city,
    `https://www.${webDomains.creditCard}`,
    'Terms & Conditions apply.',
  ),
  describeCard(
    'car-rental-card',
    'Save up to 30% on Car Rentals',
    road,
    `${companyAddress}/car-rentals`,
    'Pick up a canned car at any canned airport.',
  ),
  describeContainer('discover-more-section', [
    describeCard('travel-bundles-cta', 'Travel Bundles', road, `${companyAddress}/offers`),
    describeCard('special-offers-cta', 'Special Offers & Deals', city, `${companyAddress}/special-offers`),
    describeCard('all-inclusive-cta', 'All-Inclusive Resorts', beach, `${companyAddress}/all-inclusive`),
  ]),
]);

export const mockHomeScreen: MobileScreenContent = { data: { mobileScreenGenericContainerList: { items: [home] } } };
