/*
 * Builds the contents of two app screens as trees of containers, cards and calls to action, using
 * the shared part builders. Each function first binds a text chooser to the request, then
 * assembles its items from the inside out and wraps them in one outer container. The order of the
 * items is the order in the answer. Both use the same envelope with a single-item list.
 */
import type { MobileScreenContent } from '@/content/types';

import { card, container, cta } from '../parts';
import { type ContentRequest, getText } from '../request';

/** The Explore tab: offers first, then ways on. */
export const describeHome = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  const discoverMore = container('discover-more-section', text('Discover More', 'Mehr entdecken'), [
    cta('travel-bundles-cta', text('Travel Bundles', 'Reisepakete'), { scene: 'airport-window', screen: 'offers' }),
    cta('special-offers-cta', text('Special Offers & Deals', 'Angebote'), { scene: 'pool-terrace', screen: 'offers' }),
    cta('our-brands-cta', text('Our Brands', 'Unsere Marken'), { scene: 'lobby-welcome', screen: 'OurBrands' }),
  ]);
  // The two cards lead to different kinds of places: one names a screen of the app, the other a
  // web address.
  const items = [
    cta('member-rate-card', text('Members save on every stay', 'Mitglieder sparen bei jedem Aufenthalt'), {
      scene: 'room-sunlight',
      subtitle: text('Up to 10% off, all year round.', 'Bis zu 10 % Rabatt, das ganze Jahr.'),
      screen: 'DealsOffers',
    }),
    cta('car-rental-card', text('Save up to 30% on Car Rentals', 'Bis zu 30 % Rabatt auf Mietwagen'), {
      scene: 'mountain-road',
      subtitle: text('Earn points on the way.', 'Und unterwegs Punkte sammeln.'),
      url: 'https://www.zandoro.example/car-rentals',
    }),
    discoverMore,
  ];
  return { data: { mobileScreenGenericContainerList: { items: [container('home', '', items)] } } };
};

/**
 * The id is also the name of the icon file, so 'earn' points to 'icons/earn.svg' and renaming an
 * id needs a picture of that name. The image is set after the spread so that it replaces one that
 * cta may have brought.
 */
const tile = (id: string, title: string, screen: string) => ({
  ...cta(id, title, { screen }),
  image: { _path: `/content/dam/zandoro/mobile-app-labels-and-icons/icons/${id}.svg` },
});

/**
 * The two tag lists must not overlap: they mark two containers with the same id, and a region in
 * both would fit both. A region in neither list fits neither container.
 */
const withSubscription = ['zor:region/north-america/us'];
const withoutSubscription = ['zor:region/north-america/ca', 'zor:region/europe/de', 'zor:region/europe/gb'];

/** The Account tab: a greeting for guests, and a member's short ways. */
export const describeAccount = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  // Shared by both tile containers. The one tagged for subscriptions spreads these three into a
  // new array and adds a fourth, so the list for the other regions stays at three.
  const tiles = [
    tile('redeem', text('Redeem', 'Einlösen'), 'RedeemScreen'),
    tile('earn', text('Earn', 'Sammeln'), 'EarnScreen'),
    tile('benefits', text('Benefits', 'Vorteile'), 'BenefitsScreen'),
  ];
  // The two containers named 'accountNavigationTiles' are variants of one place and differ only in
  // their tiles and tags; both are always sent.
  const items = [
    card(
      'accountHeroUnauthenticated',
      text('Great Rewards Are Closer Than You Think', 'Schöne Prämien sind näher, als Sie denken'),
      {
        subtitle: text(
          'Join free and earn points from your first night.',
          'Kostenlos Mitglied werden und ab der ersten Nacht Punkte sammeln.',
        ),
        scene: 'couple-balcony',
        primary: cta('sign-in', text('Sign In', 'Anmelden')),
        secondary: cta('join', text('Join For Free', 'Kostenlos beitreten')),
      },
    ),
    {
      ...container('accountNavigationTiles', '', [...tiles, tile('corvia', 'Corvia', 'CorviaScreen')]),
      tags: withSubscription,
    },
    { ...container('accountNavigationTiles', '', tiles), tags: withoutSubscription },
    cta('creditCardPromoBanner', text('Earn more with our card', 'Mehr sammeln mit unserer Karte'), {
      scene: 'credit-card-us',
      subtitle: text('Up to 8 points per dollar at our hotels.', 'Bis zu 8 Punkte je Dollar in unseren Hotels.'),
      url: 'https://cards.example/zandoro-rewards',
    }),
  ];
  return { data: { mobileScreenGenericContainerList: { items: [container('accountScreen', '', items)] } } };
};
