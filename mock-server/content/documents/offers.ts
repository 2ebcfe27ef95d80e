/*
 * Turns a constant table of the company's offers into deals for one request. The user parameter
 * selects the audience, the language selects the texts, and the request's current day supplies the
 * dates, so the table itself needs no dates. End dates come from the promotions of the mock world,
 * looked up by promotion code. The steps a member goes through are added only to offers that can
 * be registered for.
 */
import type { Deal, DealContent, DealStep } from '@/content/types';

import { getPromotionEnd } from '../../world/promotions';
import { writeHtml } from '../parts';
import { type ContentRequest, describeImage, getText, writeDay } from '../request';
import type { Scene } from '../scenes';

/**
 * English, then German. The order has to match the parameters of the text function, because
 * listOffers spreads the pair into it.
 */
type Words = readonly [english: string, german: string];
/**
 * There is no third value for everybody; an offer for both leaves its audience out.
 */
type Audience = 'guests' | 'members';

/**
 * One row of the table. `promotionCode` and `register` are two ways of registering, and either is
 * enough to give the offer its steps; a row with neither, such as AUTO-CLUB, only informs.
 */
interface Offer {
  /**
   * Goes out unchanged as `dealstype`, so a new kind has to be one that the receiver knows.
   */
  kind: 'hero-carousel-offer' | 'special-offer' | 'brand-offer';
  /** Everybody's unless named. */
  audience?: Audience;
  /** By which links name it. */
  name: string;
  scene: Scene;
  /**
   * The name of an icon file without its ending; left out, the deal's icon is null.
   */
  icon?: 'double' | 'earn';
  title: Words;
  /**
   * The short line under the title. The longer `body` takes its place in the long headline fields.
   */
  copy: Words;
  /** Shown on the offer's own page. */
  body: Words;
  /** Members register for it. */
  promotionCode?: string;
  /** Registering is done on a page of the web site, under a label of its own. */
  register?: { label: Words; path: string };
  /**
   * Can only be true or absent, and absent is sent as null, not as false.
   */
  hasNoProgressBar?: true;
}

/**
 * A name has to be unique for each audience, not in the whole table: WEEKENDER stands here twice,
 * as a carousel offer for members and as a special offer for guests, with the same promotion code.
 * As the audiences differ, no answer contains both. An offer without an audience must not share
 * its name with any other row.
 */
const offers: readonly Offer[] = [
  {
    kind: 'hero-carousel-offer',
    audience: 'guests',
    name: 'MEMBER-RATES',
    scene: 'pool-terrace',
    title: ['Book Your Next Getaway', 'Die nächste Auszeit buchen'],
    copy: ['Exclusive member rates', 'Preise nur für Mitglieder'],
    body: [
      'Sign in and see a lower price on every night.\n\nJoining is free and takes a minute.',
      'Anmelden und bei jeder Nacht weniger zahlen.\n\nDie Mitgliedschaft ist kostenlos.',
    ],
  },
  {
    kind: 'hero-carousel-offer',
    audience: 'guests',
    name: 'FIRST-STAY',
    scene: 'lobby-welcome',
    title: ['1,000 Points for Your First Stay', '1.000 Punkte für den ersten Aufenthalt'],
    copy: ['For everyone who joins', 'Für alle, die beitreten'],
    body: [
      'Join before you arrive and your first stay brings at least 1,000 points.',
      'Vor der Anreise beitreten, und der erste Aufenthalt bringt mindestens 1.000 Punkte.',
    ],
  },
  {
    kind: 'hero-carousel-offer',
    audience: 'members',
    name: 'WEEKENDER',
    scene: 'couple-balcony',
    title: ['Three Weekend Nights, 5,000 Points', 'Drei Nächte, 5.000 Punkte'],
    copy: ['Register before you arrive', 'Vor der Anreise registrieren'],
    body: [
      'Spend three weekend nights with us and we add 5,000 points.\n\nNights count from the day you register.',
      'Nach drei Wochenendnächten schreiben wir 5.000 Punkte gut.\n\nEs zählen die Nächte ab der Registrierung.',
    ],
    promotionCode: 'WEEKENDER',
  },
  {
    kind: 'hero-carousel-offer',
    audience: 'members',
    name: 'CORVIA-NIGHTS',
    scene: 'night-stars',
    title: ['Corvia Nights', 'Corvia-Nächte'],
    copy: ['A gift for our subscribers', 'Ein Geschenk für unsere Abonnenten'],
    body: [
      'Subscribers of ZR Corvia who stay two nights get a third one for 1,500 points.',
      'Wer ZR Corvia abonniert hat und zwei Nächte bleibt, bekommt die dritte für 1.500 Punkte.',
    ],
    promotionCode: 'CORVIANIGHTS',
  },
  {
    kind: 'special-offer',
    name: 'STAY-TWICE',
    scene: 'gift-points',
    icon: 'double',
    title: ['Stay Twice, Earn Double', 'Doppelte Punkte'],
    copy: ['Double points on your second stay.', 'Beim zweiten Aufenthalt.'],
    body: [
      'Your second stay in this time earns double points.\n\nFrom Gold level on you need not register.',
      'Der zweite Aufenthalt in dieser Zeit bringt doppelte Punkte.\n\nAb Gold ist keine Registrierung nötig.',
    ],
    promotionCode: 'STAYTWICE',
  },
  {
    kind: 'special-offer',
    audience: 'guests',
    name: 'WEEKENDER',
    scene: 'family-arrival',
    icon: 'earn',
    title: ['Three Weekend Nights', 'Drei Nächte'],
    copy: ['5,000 points for the third.', '5.000 Punkte für die dritte.'],
    body: [
      'Spend three weekend nights with us and we add 5,000 points.\n\nRegister before you arrive.',
      'Nach drei Wochenendnächten schreiben wir 5.000 Punkte gut.\n\nBitte vor der Anreise registrieren.',
    ],
    promotionCode: 'WEEKENDER',
  },
  {
    kind: 'special-offer',
    name: 'CITY-BREAK',
    scene: 'city-evening',
    title: ['City Break', 'Städtereise'],
    copy: ['Bonus points in 30 cities.', 'Bonuspunkte in 30 Städten.'],
    body: [
      'Register, choose a city and earn 1,000 points more for every stay there.',
      'Registrieren, Stadt wählen und je Aufenthalt 1.000 Punkte mehr sammeln.',
    ],
    promotionCode: 'CITYBREAK',
  },
  {
    kind: 'special-offer',
    name: 'BEACH-WEEK',
    scene: 'beach-morning',
    title: ['Win a Week by the Sea', 'Eine Woche am Meer'],
    copy: ['Seven nights for two.', 'Für zwei zu gewinnen.'],
    body: [
      'Tell us where you would wake up, and with luck you will.',
      'Sagen Sie uns, wo Sie gern aufwachen würden. Mit etwas Glück tun Sie es.',
    ],
    register: { label: ['Enter Now', 'Jetzt mitmachen'], path: 'deals/beach-week' },
    hasNoProgressBar: true,
  },
  {
    kind: 'special-offer',
    audience: 'members',
    name: 'EARLY-BIRD',
    scene: 'breakfast-table',
    title: ['Early Bird', 'Frühbucher'],
    copy: ['500 points for planning ahead.', '500 Punkte für Planer.'],
    body: ['Book thirty days ahead and earn 500 points.', 'Dreißig Tage vorher buchen und 500 Punkte sammeln.'],
    promotionCode: 'EARLYBIRD',
  },
  {
    kind: 'brand-offer',
    name: 'AUTO-CLUB',
    scene: 'lake-pier',
    title: ['Auto Club Members Save', 'Rabatt für Mitglieder von Automobilclubs'],
    copy: ['Up to 10% off.', 'Bis zu 10 % Rabatt.'],
    body: ['Show your card when you arrive.', 'Zeigen Sie Ihre Karte bei der Ankunft.'],
  },
  {
    kind: 'brand-offer',
    name: 'GOVERNMENT',
    scene: 'meeting-room',
    title: ['Government Employee Discount', 'Rabatt für Beschäftigte im öffentlichen Dienst'],
    copy: ['On duty or on holiday.', 'Im Dienst und im Urlaub.'],
    body: ['Bring proof of your employment.', 'Bringen Sie bitte einen Nachweis mit.'],
  },
];

/**
 * The first word of each pair goes out as `functionalitymapping`, and listSteps compares it with
 * 'register', so it is a key and must not be translated. The order is the order of the steps.
 */
const steps: readonly (readonly [string, Words])[] = [
  ['signin', ['Sign In', 'Anmelden']],
  ['register', ['Register', 'Registrieren']],
  ['book', ['Book', 'Buchen']],
];

/**
 * One text for all offers; the blank line separates two paragraphs, as in the offers' bodies.
 */
const terms: Words = [
  'Subject to availability. Cannot be combined with other offers.\n\nTaxes and fees are not included.',
  'Solange verfügbar. Nicht mit anderen Angeboten kombinierbar.\n\nZuzüglich Steuern und Gebühren.',
];

type Choose = (words: Words) => string;

/**
 * Gives null, not an empty list, when there is nothing to register for. Only the register step can
 * differ from the standard: for BEACH-WEEK its step label stays 'Register' while the button reads
 * 'Enter Now' and leads to the page in `register.path`. With a promotion code alone, all three
 * steps have a null address and the button repeats the step's label.
 */
const listSteps = ({ promotionCode, register }: Offer, choose: Choose): DealStep[] | null =>
  promotionCode || register
    ? steps.map(([functionalitymapping, label]) => ({
        multisteplabel: choose(label),
        buttonCtaText: choose((functionalitymapping === 'register' && register?.label) || label),
        buttonCtaPath: null,
        buttonCtaUrl:
          functionalitymapping === 'register' && register
            ? `https://www.zandoro.example/zandoro-rewards/${register.path}`
            : null,
        functionalitymapping,
        memberOffers: [],
      }))
    : null;

/**
 * The end is kept as a number of days from today, so it moves along with the current day: an end
 * of 14 is written as the day `today + 14`.
 */
function describeEnd(code: string, today: number): string | null {
  // A promotion without a known end becomes -1, so that one comparison below covers it together
  // with negative ends. Zero is not among them: such an offer ends today and keeps its date.
  const end = getPromotionEnd(code) ?? -1;
  return end < 0 ? null : writeDay(today + end);
}

/**
 * Title and picture serve both the short and the long form; only the text differs, `copy` in the
 * short one and `body` in the long one. The start is always thirty days before the request's day,
 * so an offer has begun whenever it is asked for. The campaign id depends on the promotion code,
 * so an offer that registers on a web page, such as BEACH-WEEK, has neither of the two.
 */
const describeOffer = (offer: Offer, choose: Choose, today: number): DealContent => ({
  shortheadlineText: writeHtml(choose(offer.title)),
  shortheadlineCopy: writeHtml(choose(offer.copy)),
  longheadlineText: writeHtml(choose(offer.title)),
  longheadlineCopy: writeHtml(choose(offer.body)),
  shortImage: describeImage(offer.scene),
  longImage: describeImage(offer.scene),
  shorticonImage: offer.icon
    ? { _path: `/content/dam/zandoro/mobile-app-labels-and-icons/icons/${offer.icon}.svg` }
    : null,
  startDate: writeDay(today - 30),
  endDate: describeEnd(offer.promotionCode ?? '', today),
  disableProgressBar: offer.hasNoProgressBar ?? null,
  termsandconditions: {
    name: writeHtml(choose(['Terms & Conditions', 'Bedingungen'])),
    description: writeHtml(choose(terms)),
  },
  kestropromocode: offer.promotionCode ?? null,
  campaignid: offer.promotionCode ? 'zandoro-rewards' : null,
  passcode: null,
  memberstep: listSteps(offer, choose),
});

/** Who is signed in sees other offers than a guest. */
export function listOffers(request: ContentRequest): Deal[] {
  const text = getText(request);
  const choose: Choose = (words) => text(...words);
  // Only this exact value makes a guest. Any other, and a missing parameter too, gets the members'
  // offers.
  const audience: Audience = request.parameters.user === 'userunauthenticated' ? 'guests' : 'members';
  // An offer without an audience borrows the one being asked for and so always matches: STAY-TWICE
  // goes to both, EARLY-BIRD to members only. The table's order is kept.
  return offers
    .filter((offer) => (offer.audience ?? audience) === audience)
    .map((offer) => ({
      dealsShow: 'yes',
      dealstype: offer.kind,
      productName: offer.name,
      title: choose(offer.title),
      dealPath: describeOffer(offer, choose, request.today),
    }));
}
