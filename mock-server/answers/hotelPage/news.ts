/*
 * Decides from the hotel's seed whether its page has a notice or an offer to show, and which.
 * `listNotices` and `describeRunningOffer` work alike: a first draw leaves most hotels without
 * anything, then the entries that don't fit the amenities are dropped and one of the rest is
 * picked. The two draw with different numbers, so a hotel may have both, one or neither. Only
 * offers depend on the day.
 */
import { writeDay } from '../../content/request';
import { fill, type Words } from '../../german/words';
import { getNumber, mix, pick } from '../../world/chance';
import type { Hotel } from '../../world/hotels';

/** What is new at a hotel: works that guests should know of, and offers that run for some weeks. */

interface Notice {
  title: Words;
  text: Words;
  /** Only where the hotel has it. */
  amenity?: string;
  link?: { href: string; text: Words };
}

/**
 * `as const` keeps the text a pair; otherwise it would be an array of any length and would not fit
 * `Words`.
 */
const readMore = (href: string) => ({ href, text: ['Learn More', 'Mehr erfahren'] as const });

const notices: readonly Notice[] = [
  {
    title: ['Special Notice', 'Hinweis'],
    text: [
      '<p>The elevator is being renewed. Please tell us if stairs are hard for you.</p>',
      '<p>Der Aufzug wird erneuert. Bitte sagen Sie uns, wenn Ihnen Treppen schwerfallen.</p>',
    ],
  },
  {
    title: ['The Pool Is Closed', 'Der Pool ist geschlossen'],
    text: [
      '<p>We are laying new tiles. Until they are dry you may swim next door; take your room key.</p>',
      '<p>Wir verlegen neue Fliesen. Bis sie trocken sind, schwimmen Sie nebenan; nehmen Sie den Zimmerschlüssel mit.</p>',
    ],
    amenity: 'POOL',
    link: readMore('/about-us/hotel-works'),
  },
  {
    title: ['Building Next Door', 'Baustelle nebenan'],
    text: [
      '<p>There is noise on weekdays from 9 AM to 4 PM. Rooms to the garden stay <strong>quiet</strong>.</p>',
      '<p>Werktags ist es von 9 bis 16 Uhr laut. Die Zimmer zum Garten bleiben <strong>ruhig</strong>.</p>',
    ],
    link: readMore('/about-us/hotel-works'),
  },
  {
    title: ['Street Closed on Saturday', 'Straße am Samstag gesperrt'],
    text: [
      '<p>A race runs past our door on Saturday morning. Drive in by the back gate, and stay to cheer.</p>',
      '<p>Am Samstagmorgen führt ein Lauf an unserer Tür vorbei. Fahren Sie von hinten an, und jubeln Sie mit.</p>',
    ],
  },
  {
    title: ['Breakfast Has Moved', 'Das Frühstück ist umgezogen'],
    text: [
      '<p>While the breakfast room is painted, breakfast is served in the lobby.</p>',
      '<p>Während der Frühstücksraum gestrichen wird, gibt es Frühstück in der Lobby.</p>',
    ],
    amenity: 'BRKFST',
  },
];

export function listNotices({ seed, amenityCodes }: Hotel) {
  // One remainder in six brings a notice. The others give an empty list, whereas a missing offer
  // is null.
  if (mix(seed, 65) % 6 !== 0) return [];
  // Three notices name no amenity and fit everywhere, so there is something to pick from even for
  // a hotel without amenities.
  const fitting = notices.filter(({ amenity }) => !amenity || amenityCodes.includes(amenity));
  const { title, text, link } = pick(fitting, seed, 66);
  const learnMoreLink = link && { href: link.href, text: fill(link.text) };
  // Without a link the key is left out altogether, not set to undefined.
  return [{ title: fill(title), description: fill(text), ...(learnMoreLink && { learnMoreLink }) }];
}

interface Offer {
  /**
   * Joined with the hotel's code to make the `offerId`. `isFitting` also goes by it, so a new name
   * for the offer about dogs must be changed there too.
   */
  id: string;
  title: Words;
  text: Words;
  /** Where it leads; some offers need no page. */
  url?: string;
  label?: Words;
}

const offers: readonly Offer[] = [
  {
    id: 'THIRDNIGHT',
    title: ['Stay Three Nights, Pay for Two', 'Drei Nächte bleiben, zwei bezahlen'],
    text: ['On all stays that begin on a Sunday.', 'Für alle Aufenthalte, die sonntags beginnen.'],
    url: '/zandoro-rewards/deals',
    label: ['See All Deals', 'Alle Angebote'],
  },
  {
    id: 'WEEKENDER',
    title: ['5,000 Points for Your Weekend', '5.000 Punkte für Ihr Wochenende'],
    text: ['Members register before they arrive.', 'Mitglieder registrieren sich vor der Anreise.'],
    url: '/zandoro-rewards/deals',
  },
  {
    id: 'BREAKFASTINBED',
    title: ['Breakfast in Bed', 'Frühstück im Bett'],
    text: [
      'Free this month for everyone who orders it before midnight.',
      'In diesem Monat kostenlos für alle, die es vor Mitternacht bestellen.',
    ],
  },
  {
    id: 'BRINGADOG',
    title: ['Dogs Stay Free', 'Hunde wohnen kostenlos'],
    text: ['One dog for each room, any size.', 'Ein Hund je Zimmer, egal wie groß.'],
    url: '/contact-us/',
    label: ['Ask Us', 'Fragen Sie uns'],
  },
  {
    id: 'LATEMORNING',
    title: ['Keep Your Room Until 3 PM', 'Das Zimmer bis 15 Uhr behalten'],
    text: ['On Sundays, at no cost.', 'Sonntags, ohne Aufpreis.'],
  },
];

const isFitting = ({ id }: Offer, { amenityCodes }: Hotel): boolean =>
  id !== 'BRINGADOG' || amenityCodes.includes('PETS');

/** Most offers run today; a few have ended or wait for an editor. */
export function describeRunningOffer(hotel: Hotel, today: number) {
  const { seed } = hotel;
  // Four remainders in five mean no offer.
  if (mix(seed, 67) % 5 !== 0) return null;
  const { id, title, text, url, label } = pick(
    offers.filter((offer) => isFitting(offer, hotel)),
    seed,
    68,
  );
  // The same draw decides on `enabled` below: 0 has ended, 1 is switched off, 2 to 7 run. So no
  // offer is both ended and switched off.
  const hasEnded = mix(seed, 69) % 8 === 0;
  // Dates are counted from today, so an offer never grows old while the mock is in use. With today
  // as day 1000 and draws of 40 and 30 it runs from 960 to 1030. An ended one stops at 997, still
  // after its start, which lies at least 20 days back.
  return {
    enabled: mix(seed, 69) % 8 !== 1,
    offerId: `${id}-${hotel.code}`,
    offerType: 'property',
    title: fill(title),
    description: fill(text),
    startDate: writeDay(today - getNumber(seed, 72, 20, 60)),
    endDate: writeDay(hasEnded ? today - 3 : today + getNumber(seed, 73, 10, 60)),
    iconUrl: '',
    iconAlt: '',
    ctaType: 'link',
    ...(url && { ctaUrl: url }),
    ...(label && { ctaLabel: fill(label) }),
  };
}

/**
 * The links of the notices share one text, listed here once by hand. Labels are optional, so an
 * offer without one adds only its title and text.
 */
export const newsWords: readonly Words[] = [
  ['Learn More', 'Mehr erfahren'],
  ...notices.flatMap(({ title, text }) => [title, text]),
  ...offers.flatMap(({ title, text, label }) => [title, text, ...(label ? [label] : [])]),
];
