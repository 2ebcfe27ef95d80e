import type { Deal, DealContent, DealsContent } from '@/content/types';

import { richText } from '../parts';
import { type ContentRequest, describeImage, writeDay } from '../request';
import type { Scene } from '../scenes';

type Words = readonly [english: string, german: string];

interface Offer {
  kind: 'hero-carousel-offer' | 'special-offer' | 'brand-offer';
  scene: Scene;
  title: Words;
  copy: Words;
  /** Shown on the offer's own page. */
  body: Words;
  /** Days until it ends. */
  days?: number;
  /** Members register for it. */
  promotionCode?: string;
}

const offers: readonly Offer[] = [
  {
    kind: 'hero-carousel-offer',
    scene: 'pool-terrace',
    title: ['Book Your Next Getaway', 'Die nächste Auszeit buchen'],
    copy: ['Exclusive member rates', 'Preise nur für Mitglieder'],
    body: [
      'Sign in and see a lower price on every night.\n\nJoining is free and takes a minute.',
      'Anmelden und bei jeder Nacht weniger zahlen.\n\nDie Mitgliedschaft ist kostenlos.',
    ],
  },
  {
    kind: 'special-offer',
    scene: 'gift-points',
    title: ['Stay Twice, Earn Double', 'Zweimal bleiben, doppelt sammeln'],
    copy: ['Double points on your second stay.', 'Doppelte Punkte beim zweiten Aufenthalt.'],
    body: [
      'Your second stay in this time earns double points.\n\nYou need not register.',
      'Der zweite Aufenthalt in dieser Zeit bringt doppelte Punkte.\n\nEine Registrierung ist nicht nötig.',
    ],
    days: 90,
    promotionCode: 'STAYTWICE',
  },
  {
    kind: 'special-offer',
    scene: 'family-arrival',
    title: ['Three Weekend Nights', 'Drei Nächte am Wochenende'],
    copy: ['5,000 points for the third.', '5.000 Punkte für die dritte.'],
    body: [
      'Spend three weekend nights with us and we add 5,000 points.\n\nRegister before you arrive.',
      'Nach drei Wochenendnächten schreiben wir 5.000 Punkte gut.\n\nBitte vor der Anreise registrieren.',
    ],
    days: 90,
    promotionCode: 'WEEKENDER',
  },
  {
    kind: 'special-offer',
    scene: 'city-evening',
    title: ['City Break', 'Städtereise'],
    copy: ['Bonus points in 30 cities.', 'Bonuspunkte in 30 Städten.'],
    body: [
      'Register, choose a city and earn 1,000 points more for every stay there.',
      'Registrieren, Stadt wählen und je Aufenthalt 1.000 Punkte mehr sammeln.',
    ],
    days: 90,
    promotionCode: 'CITYBREAK',
  },
  {
    kind: 'brand-offer',
    scene: 'lake-pier',
    title: ['Auto Club Members Save', 'Rabatt für Mitglieder von Automobilclubs'],
    copy: ['Up to 10% off.', 'Bis zu 10 % Rabatt.'],
    body: ['Show your card when you arrive.', 'Zeigen Sie Ihre Karte bei der Ankunft.'],
  },
  {
    kind: 'brand-offer',
    scene: 'city-evening',
    title: ['Government Employee Discount', 'Rabatt für Beschäftigte im öffentlichen Dienst'],
    copy: ['On duty or on holiday.', 'Im Dienst und im Urlaub.'],
    body: ['Bring proof of your employment.', 'Bringen Sie bitte einen Nachweis mit.'],
  },
];

const steps: readonly (readonly [string, Words])[] = [
  ['signin', ['Sign In', 'Anmelden']],
  ['register', ['Register', 'Registrieren']],
  ['book', ['Book', 'Buchen']],
];

const terms: Words = [
  'Subject to availability. Cannot be combined with other offers. Taxes and fees are not included.',
  'Solange verfügbar. Nicht mit anderen Angeboten kombinierbar. Zuzüglich Steuern und Gebühren.',
];

type Choose = (words: Words) => string;

const describeOffer = (offer: Offer, choose: Choose, today: number): DealContent => ({
  shortheadlineText: richText(choose(offer.title)),
  shortheadlineCopy: richText(choose(offer.copy)),
  longheadlineText: richText(choose(offer.title)),
  longheadlineCopy: richText(choose(offer.body)),
  shortImage: describeImage(offer.scene),
  longImage: describeImage(offer.scene),
  startDate: writeDay(today - 30),
  endDate: offer.days === undefined ? null : writeDay(today + offer.days),
  termsandconditions: {
    name: richText(choose(['Terms & Conditions', 'Bedingungen'])),
    description: richText(choose(terms)),
  },
  kestropromocode: offer.promotionCode ?? null,
  campaignid: offer.promotionCode ? 'zandoro-rewards' : null,
  passcode: null,
  memberstep: offer.promotionCode
    ? steps.map(([functionalitymapping, label]) => ({
        multisteplabel: choose(label),
        buttonCtaText: choose(label),
        buttonCtaPath: null,
        functionalitymapping,
        memberOffers: [],
      }))
    : null,
});

const partners: readonly { page: string; scene: Scene; title: Words; text: Words; path: string }[] = [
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
    scene: 'guided-walk',
    title: ['Tours & Activities', 'Touren & Aktivitäten'],
    text: ['From 2,000 points for each person.', 'Ab 2.000 Punkten je Person.'],
    path: 'tours',
  },
  {
    page: 'redeem',
    scene: 'gift-points',
    title: ['Gift Cards', 'Geschenkkarten'],
    text: ['From 4,000 points.', 'Ab 4.000 Punkten.'],
    path: 'gift-cards',
  },
];

const listPartnerDeals = (page: string | undefined, choose: Choose): Deal[] =>
  partners
    .filter((partner) => partner.page === page)
    .map(({ scene, title, text, path }) => ({
      dealsShow: 'yes',
      title: choose(title),
      dealPath: {
        shortheadlinehead: richText(choose(title)),
        shortheadlinetext: richText(choose(text)),
        cardImage: describeImage(scene),
        buttonCtaText: choose(['Learn More', 'Mehr erfahren']),
        buttonCtaUrl: `https://www.zandoro.example/zandoro-rewards/${path}`,
      },
    }));

/** Offers of the company, or ways to earn and redeem with its partners. */
export const listDeals = ({ parameters, isGerman, today }: ContentRequest): DealsContent => {
  const choose: Choose = ([english, german]) => (isGerman ? german : english);
  const deals =
    parameters.page === 'offers'
      ? offers.map((offer) => ({
          dealsShow: 'yes',
          dealstype: offer.kind,
          title: choose(offer.title),
          dealPath: describeOffer(offer, choose, today),
        }))
      : listPartnerDeals(parameters.page, choose);
  return { data: { orderdealList: { items: [{ title: 'Deals', locale: parameters.lang, deals }] } } };
};
