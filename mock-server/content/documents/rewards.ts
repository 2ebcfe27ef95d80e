/*
 * Composes the programme's pages on earning, levels and redeeming from cards, containers and
 * buttons. A page is a list of screen items put into one outer container by a shared helper, with
 * the wording picked by the request's language. The redeeming page works out its tables from the
 * award points of the mock world, so the prices shown follow that data. The other pages are fixed
 * text, apart from the level perks, which come from their own module.
 */
import type { MobileScreenContent, ScreenItem } from '@/content/types';

import { awardPoints } from '../../world/ratePlans';
import { card, container, cta } from '../parts';
import { type ContentRequest, getText, type Text } from '../request';
import { describeLevelPerks } from './levelPerks';

/** The pages about the loyalty programme, but for its first one. */

export const page = (id: string, items: ScreenItem[]): MobileScreenContent => ({
  data: { mobileScreenGenericContainerList: { items: [container(id, '', items)] } },
});

/**
 * Takes the text picker rather than the request, so a page that already has one can pass it on.
 * The two buttons are told apart by their ids, join and sign-in, and carry no address.
 */
export const claimPerks = (text: Text) =>
  card('claimPerksCard', text('Claim your Perks for Free', 'Vorteile kostenlos sichern'), {
    primary: cta('join', text('Join Today', 'Jetzt beitreten')),
    secondary: cta('sign-in', text('Sign In', 'Anmelden')),
  });

/**
 * Closes both the earning and the redeeming page, so an edit here changes the two of them.
 */
const discoverPlaces = (text: Text) =>
  container('discoverPlaces', text('Discover Places', 'Orte entdecken'), [
    cta('beaches', text('Beaches', 'Strände'), {
      scene: 'beach-morning',
      url: 'https://www.zandoro.example/discover/beaches',
    }),
    cta('cities', text('Cities', 'Städte'), {
      scene: 'city-evening',
      url: 'https://www.zandoro.example/discover/cities',
    }),
    cta('mountains', text('Mountains', 'Berge'), {
      scene: 'mountain-road',
      url: 'https://www.zandoro.example/discover/mountains',
    }),
  ]);

/**
 * The path is used twice, in the id and in the address: "meetings" gives the id
 * learn-more-meetings and an address ending in /meetings. Two links with the same path on one page
 * would therefore share an id.
 */
export const link = (text: Text, path: string) =>
  cta(`learn-more-${path}`, text('Learn More', 'Mehr erfahren'), { url: `https://www.zandoro.example/${path}` });

export const describeEarning = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  return page('aboutZREarn', [
    card('header', text('Ways to Earn', 'Punkte sammeln'), {
      description: text(
        'Hotel nights, rental cars, dinners: points add up in more places than you might think.',
        'Hotelnächte, Mietwagen, Abendessen: Punkte gibt es an mehr Orten, als Sie vielleicht denken.',
      ),
      scene: 'lake-pier',
    }),
    container('moreWays', text('More Ways to Earn', 'Weitere Wege zu Punkten'), [
      card('car-rentals', text('Car Rentals', 'Mietwagen'), {
        description: text('500 points for every rental of two days.', '500 Punkte für jede Miete ab zwei Tagen.'),
        scene: 'mountain-road',
        primary: link(text, 'car-rentals'),
      }),
      card('meetings', text('Meetings', 'Tagungen'), {
        description: text('One point for every dollar of your event.', 'Ein Punkt je Dollar Ihrer Veranstaltung.'),
        scene: 'meeting-room',
        primary: link(text, 'meetings'),
      }),
    ]),
    discoverPlaces(text),
  ]);
};

/**
 * The items appear in the order of this list. The accordion at the end takes its contents from
 * describeLevelPerks, which gets the same text picker, so the levels come in the language of the
 * rest of the page.
 */
export const describeLevels = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  return page('aboutZRLevels', [
    card('header', text('Stay More Nights, Unlock More Perks', 'Mehr Nächte, mehr Vorteile'), {
      description: text(
        'Each qualifying night brings you closer to the next level.',
        'Jede anrechenbare Nacht bringt Sie der nächsten Stufe näher.',
      ),
      scene: 'night-stars',
    }),
    claimPerks(text),
    card('fpoCard', text('Status Match', 'Status übernehmen'), {
      description: text(
        'Bring your level from another hotel programme with you.',
        'Nehmen Sie Ihre Stufe aus einem anderen Hotelprogramm mit.',
      ),
      scene: 'lobby-welcome',
      primary: cta('status-match', text('Match my Loyalty Programs', 'Status übernehmen'), {
        url: 'https://help.zandoro.example/s/status-match',
      }),
    }),
    cta('callConciergeCta', text('Call Concierge', 'Concierge anrufen')),
    container('levelsAccordion', text('Member Levels', 'Mitgliedsstufen'), describeLevelPerks(text)),
  ]);
};

/**
 * The row [Tier 1, 7,500 points] becomes one table row with two cells. The rows are joined with an
 * empty string, since an array put straight into a template would get commas between its elements.
 * Cells are inserted as they are, so they must already be valid as HTML.
 */
const writeTable = (rows: readonly (readonly [string, string])[]) =>
  `<table><tbody>${rows.map(([tier, points]) => `<tr><td>${tier}</td><td>${points}</td></tr>`).join('')}</tbody></table>`;

export const describeRedeeming = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  // The text picker chooses the locale here instead of a wording, so the separators match the
  // language around them: 7500 is written 7,500 in English and 7.500 in German.
  const write = (points: number) => points.toLocaleString(text('en-US', 'de-DE'));
  // Both tables walk through the same tiers and differ only in how they write the points, which is
  // why the caller passes that in as a function.
  const listTiers = (writePoints: (points: number) => string) =>
    writeTable(
      Object.entries(awardPoints).map(([tier, points]) => [text(`Tier ${tier}`, `Stufe ${tier}`), writePoints(points)]),
    );
  // The first table shows the full price of a tier, the second a range from a tenth to a fifth of
  // it. A tier of 7,500 points would read 750–1,500 points + cash. Points that do not divide by
  // ten would show a decimal fraction.
  return page('aboutZRRedeem', [
    card('header', text('Ways to Redeem', 'Punkte einlösen'), {
      description: text(
        'A free night, a cheaper one, or something for the way.',
        'Eine Freinacht, eine günstigere Nacht oder etwas für unterwegs.',
      ),
      scene: 'pool-terrace',
    }),
    container('redeemAccordion', text('Nights', 'Nächte'), [
      card('free', text('Free Nights', 'Freinächte'), {
        html: listTiers((points) => `${write(points)} ${text('points', 'Punkte')}`),
      }),
      // The app tells the two tables apart by this English word.
      card('discounted', text('Discounted Nights', 'Discounted: Vergünstigte Nächte'), {
        html: listTiers(
          (points) => `${write(points / 10)}–${write(points / 5)} ${text('points + cash', 'Punkte + Zuzahlung')}`,
        ),
      }),
    ]),
    discoverPlaces(text),
  ]);
};
