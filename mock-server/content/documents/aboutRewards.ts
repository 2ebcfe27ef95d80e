/*
 * Builds the programme's page as a tree of cards and containers in the language of the request.
 * `describeAboutRewards` obtains one `text` function from the request and hands it to a function
 * for each larger section; these return finished containers, which `page` receives in the order of
 * display. Wording, links and scenes are written in place, while the brand section also looks up
 * hotels for its pictures. Nothing is kept between requests, so the sections depend on `text` and
 * on the constant list of brand hotels.
 */
import type { MobileScreenContent, ScreenCta, ScreenItem } from '@/content/types';

import { getPicturePath } from '../../pictures/addresses';
import { findHotel } from '../../world/hotels';
import { card, container, cta } from '../parts';
import { type ContentRequest, getText, type Text } from '../request';
import type { Scene } from '../scenes';
import { claimPerks, link, page } from './rewards';

/** The loyalty programme's first page: what it is, what it brings, and the ways on. */

const describePerks = (text: Text) => {
  // A level's name goes unchanged into both languages: `Gold` gives "Gold Member Perks" and
  // "Vorteile mit Gold". Only the words around it are translated.
  const describeLevel = (id: string, name: string, subtitle: string) =>
    card(id, text(`${name} Member Perks`, `Vorteile mit ${name}`), { subtitle });
  // Takes the number of nights once and puts it into both sentences, so the two languages can't
  // disagree: `after(5)` gives "After 5 nights you also get:" and its German twin.
  const after = (nights: number) =>
    text(`After ${nights} nights you also get:`, `Nach ${nights} Nächten erhalten Sie außerdem:`);
  // The levels rise from the free one through 5, 15 and 40 nights. "Also" in the subtitles refers
  // to the cards before, so the order carries meaning. The thresholds are plain numbers of this
  // page and are not read from the programme's rules, so a change there has to be made here too.
  return container('perksCarousel', text('Member Perks', 'Vorteile für Mitglieder'), [
    describeLevel(
      'blueMemberPerkCard',
      'Blue',
      text("When you join for free, you'll get:", 'Kostenlos, vom ersten Tag an:'),
    ),
    describeLevel('goldMemberPerkCard', 'Gold', after(5)),
    describeLevel('platinumMemberPerkCard', 'Platinum', after(15)),
    describeLevel('diamondMemberPerkCard', 'Diamond', after(40)),
  ]);
};

/**
 * A card with all its parts: the fields are required, so the compiler rejects a way without a
 * picture or a link. Cards that have less, or carry HTML, call `card` directly.
 */
interface Way {
  id: string;
  title: string;
  description: string;
  scene: Scene;
  /**
   * A finished link, made by `link` or `cta` before it is put here, with its label already in the
   * reader's language.
   */
  link: ScreenCta;
}

/**
 * The `link` field is renamed to `primary`, the name of the option that `card` takes. This also
 * keeps the imported `link` function from being shadowed in here.
 */
const describeWay = ({ id, title, description, scene, link: primary }: Way) =>
  card(id, title, { description, scene, primary });

/**
 * The four ways with a picture go through `describeWay`; the closing card has a title and nothing
 * else. The container's last argument, after the list, is the line of text for the whole section.
 * English comes first in each `text` call and German second, and both must state the same figures,
 * such as 1,000 points written as "1.000" in German.
 */
const describeEarnPoints = (text: Text) =>
  container(
    'earnPoints',
    text('Earn Points', 'Punkte sammeln'),
    [
      describeWay({
        id: 'hotelVacationClubStays',
        title: text('Hotel & Vacation Club Stays', 'Hotel und Ferienclub'),
        description: text(
          'Ten points for every dollar, and never fewer than 1,000 for a qualified stay.',
          'Zehn Punkte je Dollar, mindestens 1.000 für jeden qualifizierten Aufenthalt.',
        ),
        scene: 'lobby-welcome',
        link: link(text, 'zandoro-rewards'),
      }),
      describeWay({
        id: 'zandoroCreditDebitCards',
        title: text('Zandoro Credit & Debit Cards', 'Kredit- und Debitkarten von Zandoro'),
        description: text(
          'Groceries, fuel, the morning coffee: every day brings the next trip closer.',
          'Einkauf, Tanken, der Kaffee am Morgen: Jeder Tag bringt die nächste Reise näher.',
        ),
        scene: 'credit-card-us',
        // Not decided yet: the app has its own links for guests and members.
        link: cta('cards', text('Learn More', 'Mehr erfahren'), { url: 'https://TBD' }),
      }),
      describeWay({
        id: 'rentalCars',
        title: text('Rental Cars', 'Mietwagen'),
        description: text(
          'Take the long way round. Our partners add points for every rental.',
          'Nehmen Sie die schönere Strecke. Unsere Partner geben Punkte für jede Miete.',
        ),
        scene: 'mountain-road',
        link: link(text, 'car-rentals'),
      }),
      describeWay({
        id: 'zandoroTravelBundles',
        title: text('Zandoro Travel Bundles', 'Reisepakete von Zandoro'),
        description: text(
          'Flight, car and hotel in one booking, with points on the whole trip.',
          'Flug, Auto und Hotel in einer Buchung, mit Punkten auf die ganze Reise.',
        ),
        scene: 'airport-window',
        link: cta('bundles', text('Book Your Bundle', 'Paket buchen'), {
          url: 'https://www.zandoro.example/zandoro-rewards/vacation-packages',
        }),
      }),
      card('moreWaysToEarn', text('More Ways to Earn', 'Weitere Möglichkeiten zum Sammeln')),
    ],
    text('A night away, the weekly shop: it all adds up.', 'Nacht unterwegs, Wocheneinkauf: Alles zählt.'),
  );

/**
 * Built like the section on earning, with one exception: the card for tours passes `html`, so its
 * link sits inside the text and it has no `primary`. The address therefore appears twice, once in
 * each language, and both have to be changed together. The price of 7,500 points is part of the
 * wording as well, written "7.500" in German.
 */
const describeRedeemPoints = (text: Text) =>
  container(
    'redeemPoints',
    text('Redeem Points', 'Punkte einlösen'),
    [
      describeWay({
        id: 'freeNights',
        title: text('Free Nights', 'Freinächte'),
        description: text(
          'Wake up somewhere new, from 7,500 points a night.',
          'Wachen Sie woanders auf: ab 7.500 Punkten je Nacht.',
        ),
        scene: 'room-sunlight',
        link: cta('book', text('Book Now', 'Jetzt buchen'), {
          url: 'https://www.zandoro.example/zandoro-rewards/free-nights',
        }),
      }),
      describeWay({
        id: 'discountedNightsWithPointsCash',
        title: text('Discounted Nights with Points + Cash', 'Günstige Nächte mit Punkten und Zuzahlung'),
        description: text(
          'A few points, a little cash, and the night is yours.',
          'Ein paar Punkte, eine kleine Zuzahlung, und die Nacht gehört Ihnen.',
        ),
        scene: 'night-stars',
        link: link(text, 'zandoro-rewards/points-plus-cash'),
      }),
      describeWay({
        id: 'zandoroRewardsExperiences',
        title: text('Zandoro Rewards Experiences', 'Erlebnisse mit Zandoro Rewards'),
        description: text(
          'Front rows, tasting menus, backstage doors: bid with your points.',
          'Erste Reihe, Menü des Küchenchefs, Blick hinter die Bühne: Bieten Sie mit Punkten.',
        ),
        scene: 'restaurant-dinner',
        link: link(text, 'zandoro-rewards/experiences'),
      }),
      card('toursActivities', text('Tours & Activities', 'Touren und Ausflüge'), {
        // An older card, whose link stands in its text.
        html: text(
          '<p>Walks, boats and museums in 90 countries.</p><p><a href="https://www.zandoro.example/tours">View Bundles</a></p>',
          '<p>Wanderungen, Boote und Museen in 90 Ländern.</p><p><a href="https://www.zandoro.example/tours">Pakete ansehen</a></p>',
        ),
        scene: 'guided-walk',
      }),
      card('moreWaysToRedeem', text('More Ways to Redeem', 'Weitere Möglichkeiten zum Einlösen')),
    ],
    text('A free night is only the beginning.', 'Eine Freinacht ist erst der Anfang.'),
  );

/** Each brand by the hotel that shows its sign best. */
const brandHotels = [
  ['hv', 'Heartvale Inn', '53340'],
  ['ts', 'Tressal Extended Stay', '15589'],
  ['cv', 'Calvenly', '82991'],
  ['tv', 'Tavrel Inn', '99932'],
  ['dv', 'Dravina', '50410'],
] as const;

/**
 * Turns the table of brand hotels into links with pictures and closes with a link to the page of
 * all brands, which has no picture. Brand names are the same in both languages, so just that last
 * label goes through `text`.
 */
const describeBrands = (text: Text) =>
  container('ourBrandsSection', text('Our Brands', 'Unsere Marken'), [
    ...brandHotels.map(([brandCode, name, hotelCode]): ScreenItem => {
      // The lookup may find nothing. Then `image` is undefined, JSON leaves the field out, and the
      // brand still appears with its name and link.
      const hotel = findHotel(hotelCode);
      // The item is a link first, with the front picture of the hotel laid over it. The lower-case
      // brand code serves as the id and as the end of the address: `hv` leads to
      // `/zandoro-rewards/our-brands/hv`.
      return {
        ...cta(brandCode, name, { url: `https://www.zandoro.example/zandoro-rewards/our-brands/${brandCode}` }),
        image: hotel && { _path: getPicturePath(hotel, 'facade') },
      };
    }),
    cta('keep-exploring', text('Keep Exploring', 'Weiter entdecken'), {
      url: 'https://www.zandoro.example/zandoro-rewards/our-brands',
    }),
  ]);

/**
 * The first card has no scene and shows words alone; the second brings a picture. "Zandoro Rewards
 * Business" is a proper name, so it is given as it is and not through `text`.
 */
const describeMore = (text: Text) =>
  container('discoverMoreSection', text('Discover More', 'Mehr entdecken'), [
    card('discoverMoreCard', text('Military Benefits', 'Vorteile für Militärangehörige'), {
      description: text(
        'Start at Gold and save on every stay: our thanks to those who serve, and to their families.',
        'Beginnen Sie mit Gold und sparen Sie bei jedem Aufenthalt: unser Dank an alle, die dienen, und ihre Familien.',
      ),
      primary: link(text, 'zandoro-rewards/military'),
    }),
    card('discoverMoreZandoroRewardsBusiness', 'Zandoro Rewards Business', {
      description: text(
        'Your team travels, your company saves, and you collect the points.',
        'Ihr Team reist, Ihre Firma spart, und Sie sammeln die Punkte.',
      ),
      scene: 'meeting-room',
      primary: link(text, 'zandoro-rewards/business'),
    }),
  ]);

export const describeAboutRewards = (request: ContentRequest): MobileScreenContent => {
  // Settles the language once for the whole page. A section gets this function and not the
  // request, so it can't pick another language than its neighbours.
  const text = getText(request);
  return page('aboutZR', [
    card('aboutZRHero', 'Zandoro Rewards', {
      subtitle: text(
        'Earn points on every stay and spend them on free nights. Joining costs nothing.',
        'Bei jedem Aufenthalt Punkte sammeln und gegen Freinächte einlösen. Die Mitgliedschaft kostet nichts.',
      ),
      scene: 'beach-morning',
      primary: cta('see-all', text('See All Level Perks', 'Alle Vorteile ansehen')),
      secondary: cta('join', text('Join For Free', 'Kostenlos beitreten')),
    }),
    describePerks(text),
    describeEarnPoints(text),
    describeRedeemPoints(text),
    card('becomeCorviaCard', text('Travel more with ZR\u00A0Corvia', 'Mehr reisen mit ZR\u00A0Corvia'), {
      description: text(
        'One yearly price, lower rates on every night and a higher level at once.',
        'Ein Jahrespreis, günstigere Nächte und sofort eine höhere Stufe.',
      ),
      scene: 'couple-balcony',
      primary: link(text, 'zandoro-rewards/corvia'),
    }),
    describeBrands(text),
    describeMore(text),
    claimPerks(text),
  ]);
};
