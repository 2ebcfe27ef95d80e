/*
 * Resolves a caller's list of wanted fragments into short texts, each stored under the caller's
 * component id. A fragment is found by the end of its location path, and each of its fields is
 * then written on its own: a plain string goes out as it is, while a list of texts is searched for
 * the first one whose placeholders all have values. Fields of one fragment can therefore fall back
 * independently of each other. The table is only read; every call builds a new answer.
 */
import { asRecords } from '@/content/records';
import type { ContentFragment, ContentFragmentOffer } from '@/services/contentFragments';

import type { Words } from '../../german/words';
import { richText } from '../parts';

/** An address or a name, the same in both languages; or texts, of which the first counts that can be filled. */
type Field = string | readonly Words[];

/**
 * Serves both as a plain address and, in a list of texts, as the last resort with no placeholders,
 * where it is given twice to fill both language places.
 */
const deals = 'https://www.zandoro.example/zandoro-rewards/deals';

/** Short copy for places of the app, by the last two names of the place's path. */
const fragments: Readonly<Record<string, Readonly<Record<string, Field>>>> = {
  'home-screen/member-card': {
    text: [
      ['Nights to {{nextLevel}}: {{nightsToNextLevel}}', 'Nächte bis {{nextLevel}}: {{nightsToNextLevel}}'],
      ['Thank you for staying with us, {{firstName}}.', 'Danke, dass Sie bei uns wohnen, {{firstName}}.'],
      ['Members pay less every night.', 'Mitglieder zahlen jede Nacht weniger.'],
    ],
    ctaurl: deals,
    icon: 'bed',
  },
  'home-screen/member-message': {
    pretitle: [
      ['For You, {{firstName}}', 'Für Sie, {{firstName}}'],
      ['This Month Only', 'Nur diesen Monat'],
    ],
  },
  'home-screen/headline': {
    title: [
      ['Your Days in {{town}}', 'Ihre Tage in {{town}}'],
      ['Before You Go', 'Bevor es losgeht'],
    ],
  },
  'home-screen/content-card-1': {
    title: [['Save up to 30% on Car Rentals', 'Bis zu 30 % Rabatt auf Mietwagen']],
    text: [['Earn points on the way.', 'Und unterwegs Punkte sammeln.']],
    buttontext: [['Find a Car', 'Mietwagen finden']],
    buttonurl: 'https://www.zandoro.example/car-rentals',
    ctaurl: 'https://www.zandoro.example/car-rentals',
  },
  'home-screen/content-card-2': {
    title: [
      ['{{hotel}}', '{{hotel}}'],
      ['Nights by the Sea', 'Nächte am Meer'],
    ],
    text: [['Our guests’ favorite nearby.', 'Der Liebling unserer Gäste in der Nähe.']],
    buttontext: [['See the Hotel', 'Zum Hotel']],
    buttonurl: [
      ['https://www.zandoro.example/hotels/{{hotelCode}}', 'https://www.zandoro.example/hotels/{{hotelCode}}'],
      [deals, deals],
    ],
  },
  'home-screen/promotional-image': {
    text: [['<b>Five thousand points</b> for a weekend', '<b>Fünftausend Punkte</b> für ein Wochenende']],
    imagesrc: '/content/dam/zandoro/scenes/couple-balcony.svg?width=1200',
    imagelink: deals,
  },
  'stay-detail/content-card-1': {
    title: [
      ['Dinner in {{town}}', 'Abendessen in {{town}}'],
      ['Dinner on Us', 'Wir laden zum Essen ein'],
    ],
    text: [['Book a table and earn 500 points.', 'Tisch reservieren und 500 Punkte sammeln.']],
    linkurl: 'https://www.zandoro.example/zandoro-rewards/dining',
  },
  'instay-screen/member-perk-card': {
    title: [
      ['Late Checkout at {{propertyName}}', 'Späte Abreise, {{propertyName}}'],
      ['Late Checkout', 'Späte Abreise'],
    ],
    text: [
      ['Keep your room until 2 PM, {{firstName}}.', 'Behalten Sie Ihr Zimmer bis 14 Uhr, {{firstName}}.'],
      ['Keep your room until 2 PM.', 'Behalten Sie Ihr Zimmer bis 14 Uhr.'],
    ],
    icon: 'checkOutOutline',
    linktext: [['All Member Levels', 'Alle Mitgliederstufen']],
    linkurl: 'https://www.zandoro.example/zandoro-rewards/member-levels',
  },
};

/**
 * The g flag is needed twice: matchAll throws a TypeError without it, and replace would fill only
 * the first placeholder. The group holds the bare name, without the braces.
 */
const PLACEHOLDER = /\{\{(\w+)\}\}/g;

/**
 * Put the most specific text first and one without placeholders last, as the lists above do; the
 * search stops at the first text that can be filled.
 */
function writeField(field: Field, values: Readonly<Record<string, string>>, isGerman: boolean): string {
  if (typeof field === 'string') return field;
  // A missing value and an empty one both count as unfilled, so no sentence appears with a hole in
  // it. A text without placeholders passes at once, since `every` is true for an empty list.
  const isFilled = (text: string) => [...text.matchAll(PLACEHOLDER)].every(([, name = '']) => values[name]);
  // The flag becomes the index: false is 0, English, and true is 1, German. With only `firstName`
  // given, the member card's first text fails for want of `nextLevel`, and the second, the
  // thank-you, is taken.
  const text = field.map((words) => words[Number(isGerman)] ?? '').find(isFilled) ?? '';
  return text.replace(PLACEHOLDER, (_, name: string) => values[name] ?? '');
}

/** Each fragment comes back under the name that its caller chose; one that nobody has written is left out. */
export function resolveFragments(offers: unknown, isGerman: boolean) {
  const answer: Record<string, ContentFragment> = {};
  // Without placeholder data the default is an empty object, so only texts free of placeholders
  // can be chosen.
  for (const { offerDetails, placeholderData = {} } of asRecords<ContentFragmentOffer>(offers)) {
    // Only the last two parts of the path count: 'a/b/home-screen/headline' is looked up as
    // 'home-screen/headline', whatever folders precede it. A slash at the end would shift the
    // parts, and nothing would be found.
    const fragment = fragments[offerDetails.contentFragmentLocation.split('/').slice(-2).join('/')];
    if (!fragment) continue;
    const fields = Object.entries(fragment).map(([name, field]) => {
      const text = writeField(field, placeholderData, isGerman);
      // The field named 'text' alone is wrapped as rich text; the others stay plain strings, so a
      // new field's name decides its shape.
      return [name, name === 'text' ? richText(text) : text];
    });
    // If two offers carry the same component id, the later one replaces the earlier.
    answer[offerDetails.componentId] = Object.fromEntries(fields) as ContentFragment;
  }
  return answer;
}
