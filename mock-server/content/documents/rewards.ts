import type { MobileScreenContent, ScreenItem } from '@/content/types';

import { card, container, cta } from '../parts';
import { type ContentRequest, getText, type Text } from '../request';

/** The four pages about the loyalty programme. */

const page = (id: string, items: ScreenItem[]): MobileScreenContent => ({
  data: { mobileScreenGenericContainerList: { items: [container(id, '', items)] } },
});

const claimPerks = (text: Text) =>
  card('claimPerksCard', text('Claim your Perks for Free', 'Vorteile kostenlos sichern'), {
    primary: cta('join', text('Join Today', 'Jetzt beitreten')),
    secondary: cta('sign-in', text('Sign In', 'Anmelden')),
  });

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

const link = (text: Text, path: string) =>
  cta(`learn-more-${path}`, text('Learn More', 'Mehr erfahren'), { url: `https://www.zandoro.example/${path}` });

export const describeAboutRewards = (request: ContentRequest): MobileScreenContent => {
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
    card('becomeCorviaCard', text('Travel more with ZR Corvia', 'Mehr reisen mit ZR Corvia'), {
      description: text(
        'One yearly price, lower rates on every night and a higher level at once.',
        'Ein Jahrespreis, günstigere Nächte und sofort eine höhere Stufe.',
      ),
      scene: 'couple-balcony',
      primary: link(text, 'zandoro-rewards/corvia'),
    }),
    claimPerks(text),
  ]);
};

export const describeEarning = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  return page('aboutZREarn', [
    card('header', text('Ways to Earn', 'Punkte sammeln'), {
      description: text(
        'Hotel nights, rental cars, dinners: points add up in more places than you might think.',
        'Hotelnächte, Mietwagen, Abendessen: Punkte gibt es an mehr Orten, als Sie vielleicht denken.',
      ),
      scene: 'lobby-welcome',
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

/** What each level brings stands in the app's own texts. */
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
  ]);
};

const writeTable = (rows: readonly (readonly [string, string])[]) =>
  `<table><tbody>${rows.map(([points, price]) => `<tr><td>${points}</td><td>${price}</td></tr>`).join('')}</tbody></table>`;

export const describeRedeeming = (request: ContentRequest): MobileScreenContent => {
  const text = getText(request);
  const write = (points: number) =>
    text(`${points.toLocaleString('en-US')} points`, `${points.toLocaleString('de-DE')} Punkte`);
  const night = text('per night', 'je Nacht');
  const withCash = text('+ cash per night', '+ Zuzahlung je Nacht');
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
        html: writeTable([7500, 15_000, 30_000].map((points) => [write(points), night] as const)),
      }),
      // The app tells the two tables apart by this English word.
      card('discounted', text('Discounted Nights', 'Discounted: Vergünstigte Nächte'), {
        html: writeTable([1500, 3000, 6000].map((points) => [write(points), withCash] as const)),
      }),
    ]),
    discoverPlaces(text),
  ]);
};
