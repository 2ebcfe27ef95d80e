/*
 * Answers a request for deals with one list in a fixed envelope. The page parameter decides where
 * the list comes from: 'offers' hands the whole request to listOffers, while any other value is
 * matched against a constant table of partner entries. That table holds both languages side by
 * side, and a chooser made once per request picks one of them on the way out. Nothing here is
 * changed between requests, so the same parameters and language give the same partner deals.
 */
import type { Deal, DealContent, DealsContent } from '@/content/types';

import { writeHtml } from '../parts';
import { type ContentRequest, describeImage } from '../request';
import type { Scene } from '../scenes';
import { listOffers } from './offers';

/**
 * The order matters: the chooser in listDeals takes the pair apart by position, so a swapped pair
 * would type-check and still show the wrong language.
 */
type Words = readonly [english: string, german: string];

/**
 * Has the language already fixed inside it, so that the helpers below need neither the request nor
 * a language flag.
 */
type Choose = (words: Words) => string;

/**
 * One row of the table. The required fields fill the common part of a deal; `more` and `overlay`
 * are spread over it afterwards and may therefore replace what the common part has set.
 */
interface PartnerOffer {
  /**
   * Compared strictly with the request's page parameter, so a row belongs to exactly one page. A
   * partner wanted on both needs two rows, as the two with the scene 'gift-points' show.
   */
  page: 'earn' | 'redeem';
  scene: Scene;
  title: Words;
  text: Words;
  /** On the company's own site. */
  path: string;
  /** What the partner's deal says besides. */
  more?: DealContent;
  /** Told before the guest goes to the partner. The text is HTML. */
  overlay?: { icon: string; headline: Words; text: Words };
}

/**
 * Has no slash at its end, because the rows append paths such as '/cards' that bring their own.
 */
const GIFT_SHOP = 'https://gifts.services.rewardscatalogue.example';
/**
 * Stands alone as the guest's address and gets a query appended for the member's, so it must not
 * carry a query itself.
 */
const POINTS_SHOP = 'https://points.zandoro.pointspurchase.example/buy';

/**
 * Filtering and mapping keep the order of the rows, so their order within one page is the order of
 * the deals in the answer.
 */
const partners: readonly PartnerOffer[] = [
  {
    page: 'earn',
    scene: 'gift-points',
    title: ['Buy Points', 'Punkte kaufen'],
    text: [
      'A few are missing for a free night? Fill them up.',
      'Fehlen ein paar für die Freinacht? Einfach auffüllen.',
    ],
    path: 'purchase-points',
    more: {
      partnerId: 'LEDRA',
      // The platform escapes addresses.
      authPartnerURL: `${POINTS_SHOP}?from=app&amp;for=member`,
      unauthPartnerURL: POINTS_SHOP,
    },
  },
  {
    page: 'earn',
    scene: 'beach-morning',
    title: ['Holiday Packages', 'Urlaubspakete'],
    text: [
      'Flight, hotel and car in one, and points for all three.',
      'Flug, Hotel und Auto in einem, und Punkte für alle drei.',
    ],
    path: 'vacation',
    more: {
      partnerId: 'GLACIVA',
      authPartnerURL: 'https://www.zandoro.example/travel-packages/sso/zandoro/fpost',
      buttonCtaText: null,
    },
  },
  {
    page: 'earn',
    scene: 'mountain-road',
    title: ['Rent a Car', 'Mietwagen'],
    text: ['500 points for every rental of two days.', '500 Punkte für jede Miete ab zwei Tagen.'],
    path: 'car-rentals',
  },
  {
    page: 'earn',
    scene: 'restaurant-dinner',
    title: ['Dine Out', 'Essen gehen'],
    text: ['Five points for every dollar at our partners.', 'Fünf Punkte je Dollar bei unseren Partnern.'],
    path: 'dining',
  },
  {
    page: 'redeem',
    scene: 'gift-points',
    title: ['Shop with Points', 'Mit Punkten einkaufen'],
    text: ['Headphones, suitcases, coffee: from 1,500 points.', 'Kopfhörer, Koffer, Kaffee: ab 1.500 Punkten.'],
    path: 'shop',
    more: {
      ledraAuthPartnerURL: `${GIFT_SHOP}/members`,
      ledraUnauthPartnerURL: `${GIFT_SHOP}/catalogue`,
      ledraRequestPostParams: 'catalogue=gifts|channel=app',
    },
  },
  {
    page: 'redeem',
    scene: 'guided-walk',
    title: ['Tours & Activities', 'Touren & Aktivitäten'],
    text: ['From 2,000 points for each person.', 'Ab 2.000 Punkten je Person.'],
    path: 'tours',
    overlay: {
      icon: 'Compass On',
      headline: ['See More of Where You Are', 'Mehr sehen, wo Sie gerade sind'],
      text: [
        '<p><a href="https://www.zandoro.example/tours">Guided Tours</a></p><p>Small groups, and guides who live there.</p><p><a href="https://www.zandoro.example/zandoro-rewards/tours/tickets">Museums & Shows</a></p><p>No queue: your points are your ticket.</p>',
        '<p><a href="https://www.zandoro.example/tours">Geführte Touren</a></p><p>Kleine Gruppen, und wer führt, wohnt auch dort.</p><p><a href="https://www.zandoro.example/zandoro-rewards/tours/tickets">Museen & Bühnen</a></p><p>Ohne Anstehen: Ihre Punkte sind die Eintrittskarte.</p>',
      ],
    },
  },
  {
    page: 'redeem',
    scene: 'restaurant-dinner',
    title: ['Gift Cards', 'Geschenkkarten'],
    text: ['For more than a hundred shops and restaurants.', 'Für mehr als hundert Läden und Restaurants.'],
    path: 'gift-cards',
    more: { partnerId: 'LEDRA', authPartnerURL: `${GIFT_SHOP}/cards`, unauthPartnerURL: `${GIFT_SHOP}/cards` },
    overlay: {
      icon: 'redeem',
      headline: [
        'A Card for 4,000 Points, in Your Mail Within Minutes',
        'Eine Karte für 4.000 Punkte, in Minuten im Postfach',
      ],
      text: ['', ''],
    },
  },
  {
    page: 'redeem',
    scene: 'forest-cabin',
    title: ['Give to a Good Cause', 'Für einen guten Zweck'],
    text: ['Every 1,000 points plant a tree.', 'Je 1.000 Punkte wächst ein Baum.'],
    path: 'donate',
  },
];

/**
 * Gives undefined for a row without an overlay, and spreading undefined adds no keys, so such a
 * deal has no overlay fields at all instead of empty ones. The headline is plain text and goes
 * through writeHtml; the long text is HTML already and is passed on as it stands. The icon is a
 * file name without its ending: 'redeem' becomes 'icons/redeem.svg'.
 */
const describeOverlay = ({ overlay }: PartnerOffer, choose: Choose): DealContent | undefined =>
  overlay && {
    overlayRequired: true,
    overlayIcon: { _path: `/content/dam/zandoro/mobile-app-labels-and-icons/icons/${overlay.icon}.svg` },
    overlayHeadline: writeHtml(choose(overlay.headline)),
    overlayLongText: { html: choose(overlay.text) },
  };

/**
 * A page that no row names, or no page at all, gives an empty list and no error. The order of the
 * spreads is a rule: `more` comes after the defaults, so the `buttonCtaText: null` of Holiday
 * Packages replaces 'Learn More', and the overlay comes last. Moving the defaults below the
 * spreads would undo such exceptions.
 */
const listPartnerDeals = (page: string | undefined, choose: Choose): Deal[] =>
  partners
    .filter((partner) => partner.page === page)
    .map((partner) => ({
      dealsShow: 'yes',
      title: choose(partner.title),
      dealPath: {
        shortheadlinehead: writeHtml(choose(partner.title)),
        shortheadlinetext: writeHtml(choose(partner.text)),
        cardImage: describeImage(partner.scene),
        buttonCtaText: choose(['Learn More', 'Mehr erfahren']),
        buttonCtaUrl: `https://www.zandoro.example/zandoro-rewards/${partner.path}`,
        ...partner.more,
        ...describeOverlay(partner, choose),
      },
    }));

/** Offers of the company, or ways to earn and redeem with its partners. */
export const listDeals = (request: ContentRequest): DealsContent => {
  const { parameters, isGerman } = request;
  const choose: Choose = ([english, german]) => (isGerman ? german : english);
  // listOffers needs the whole request because it also looks at the user parameter and the current
  // day; the partner rows depend on the page and the language alone.
  const deals = parameters.page === 'offers' ? listOffers(request) : listPartnerDeals(parameters.page, choose);
  // The locale repeats the requested language as it came and is not worked out from the language
  // of the texts.
  return { data: { orderdealList: { items: [{ title: 'Deals', locale: parameters.lang, deals }] } } };
};
