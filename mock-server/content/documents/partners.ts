/*
 * Builds the documents about payment cards, offers during a stay, banners in search results and
 * membership perks. The exported functions take the request, get from it a text picker that
 * chooses between an English and a German wording, and return plain nested objects in the shape
 * the app expects. They keep no state between calls, so an answer depends on its request and on
 * the constants here. The perks are written once as rows, which two functions turn into two
 * different shapes.
 */
import type {
  ApplebeesInterstitialContent,
  CardOfferMapping,
  CardOfferMappingsContent,
  EnhanceYourStayContent,
  MembershipPerk,
  SearchAlertContent,
} from '@/content/types';

import { richText } from '../parts';
import { type ContentRequest, describeImage, getScenePath, getText } from '../request';
import type { Scene } from '../scenes';

/**
 * Fills in what the pictured cards have in common. The rest is spread last, so a field given there
 * wins over the picture, the titles or the terms link set above it. The country and the card codes
 * have no default and must come from the caller.
 */
const describeCard = (scene: Scene, title: string, subtitle: string, rest: CardOfferMapping): CardOfferMapping => ({
  cardImage: describeImage(scene),
  cardTitleText: title,
  cardSubtitleText: subtitle,
  termsAndConditionsLink: 'https://cards.example/terms',
  ...rest,
});

/** The programme's payment cards. Nobody but the first page of the bank's site is reached from here. */
export const listCardOffers = (request: ContentRequest): CardOfferMappingsContent => {
  const text = getText(request);
  // Shared by the four credit cards, two for each country; the debit card goes without. The
  // {{discount}} in double braces means nothing to TypeScript, so it leaves here as written and
  // stands for a number to be put in later. Both languages must keep the same name between the
  // braces.
  const eyebrows = {
    eyebrowLeft: text('Cardholder', 'Karteninhaber'),
    eyebrowRight: text('Best rate', 'Bester Preis'),
    redemptionEyebrowLeft: text('Cardholder', 'Karteninhaber'),
    redemptionEyebrowRight: text('{{discount}}% fewer points', '{{discount}} % weniger Punkte'),
  };
  // The bank's links stand beside the list and so hold for all the American cards. The first card
  // offers the second as its upsell: ZRCP, IPS-ZRCP-1 and FULL-ZRCP-1 appear in both and have to
  // change together. The second card has no upsell of its own, so it sets the flag to false and
  // leaves the three upsell fields out.
  const unitedStates = {
    barclaysUrl: 'https://cards.example/offer',
    barclaysRedirectUrl: 'https://cards.example/apply',
    debitButtonUrl: 'https://cards.example/debit',
    items: [
      describeCard(
        'credit-card-us',
        text('Earn 30,000 bonus points', '30.000 Bonuspunkte sichern'),
        text('With the Zandoro Rewards card, no annual fee.', 'Mit der Zandoro Rewards Karte, ohne Jahresgebühr.'),
        {
          country: 'US',
          isDebitCard: false,
          cardCpcCode: 'ZRC',
          ipsOfferId: 'IPS-ZRC-1',
          fullAppOfferId: 'FULL-ZRC-1',
          upsellOfferApplicable: true,
          upsellOfferingCardCpcCode: 'ZRCP',
          upsellIpsOfferId: 'IPS-ZRCP-1',
          upsellFullAppOfferId: 'FULL-ZRCP-1',
          cardStatementcreditamount: 100,
          offerDetails: richText(
            text('Spend $1,000 in the first 90 days.', 'Bei 1.000 $ Umsatz in den ersten 90 Tagen.'),
          ),
          ...eyebrows,
        },
      ),
      describeCard(
        'credit-card-us',
        'Zandoro Rewards Plus',
        text('More points, more nights.', 'Mehr Punkte, mehr Nächte.'),
        {
          country: 'US',
          isDebitCard: false,
          cardCpcCode: 'ZRCP',
          ipsOfferId: 'IPS-ZRCP-1',
          fullAppOfferId: 'FULL-ZRCP-1',
          upsellOfferApplicable: false,
          cardStatementcreditamount: 150,
          ...eyebrows,
        },
      ),
      // The app has a picture of this card.
      {
        country: 'US',
        isDebitCard: true,
        cardCpcCode: 'ZRCD',
        cardTitleText: text('Points from your bank account', 'Punkte vom Girokonto'),
        cardDescription: text('One point for every two dollars.', 'Ein Punkt je zwei Dollar.'),
      },
    ],
  };
  // Has a single link to the bank in place of the three American ones, and its cards carry neither
  // offer codes nor an upsell. They differ from each other in their wording and in the card code,
  // CZC or CZP.
  const canada = {
    externalBankCardUrl: 'https://cards.example/canada',
    items: [
      describeCard(
        'credit-card-canada',
        text('Earn points across Canada', 'In ganz Kanada Punkte sammeln'),
        text('Three points for every dollar at our hotels.', 'Drei Punkte je Dollar in unseren Hotels.'),
        { country: 'CA', isDebitCard: false, cardCpcCode: 'CZC', ...eyebrows },
      ),
      describeCard(
        'credit-card-canada',
        text('More nights across Canada', 'Mehr Nächte in ganz Kanada'),
        text(
          'Five points for every dollar, and a free night each year.',
          'Fünf Punkte je Dollar und jedes Jahr eine Freinacht.',
        ),
        { country: 'CA', isDebitCard: false, cardCpcCode: 'CZP', ...eyebrows },
      ),
    ],
  };
  return { data: { creditCardOfferMappings: { items: [unitedStates, canada] } } };
};

/** During a stay. The app reads the six cards by their places. */
export const listStayOffers = (request: ContentRequest): EnhanceYourStayContent => {
  const text = getText(request);
  // A row holds title, description, scene and, if there is one, a link. The tuple type makes the
  // compiler check every scene name and lets the fourth place be absent, as it is for dining and
  // amenities. A new row in the middle would shift the places of those after it.
  const cards: readonly (readonly [string, string, Scene, string?])[] = [
    [
      text("Order Applebee's", 'Bei Applebee’s bestellen'),
      text('Delivered to your room, with points.', 'Aufs Zimmer geliefert, mit Punkten.'),
      'delivery-bag',
      'https://restaurants.example/order',
    ],
    [
      text('Order With Grubhub', 'Mit Grubhub bestellen'),
      text('Dinner from around the corner.', 'Abendessen von nebenan.'),
      'restaurant-dinner',
      'https://delivery.example',
    ],
    [
      text('Car Rentals', 'Mietwagen'),
      text('For a day or the whole stay.', 'Für einen Tag oder den ganzen Aufenthalt.'),
      'mountain-road',
      'https://www.zandoro.example/car-rentals',
    ],
    [
      text('Tours & Activities', 'Touren & Aktivitäten'),
      text('See the place with someone who lives there.', 'Den Ort mit jemandem entdecken, der dort lebt.'),
      'guided-walk',
      'https://www.zandoro.example/tours',
    ],
    [
      text('Hotel Dining', 'Essen im Hotel'),
      text('Menus and opening hours.', 'Speisekarten und Öffnungszeiten.'),
      'breakfast-table',
    ],
    [text('Explore Amenities', 'Ausstattung'), text('Pool, gym and more.', 'Pool, Fitness und mehr.'), 'pool-terrace'],
  ];
  // The picture gets the request's origin in front and becomes a full address. A row without a
  // link yields undefined, which JSON would drop from the object; turning it into null keeps the
  // field in the answer.
  return {
    cards: cards.map(([title, description, scene, link]) => ({
      title,
      description,
      image: request.origin + getScenePath(scene),
      link: link ?? null,
      ctaText: null,
      ctaLink: null,
    })),
  };
};

export const describeRestaurantOffer = (request: ContentRequest): ApplebeesInterstitialContent => {
  const text = getText(request);
  // The plaintext is in single quotes, not backticks, so ${hotelAddress} is not evaluated here but
  // sent letter for letter. Turning the quotes into backticks would make it a reference to a
  // variable that does not exist. Both buttons have a text but a null address.
  const item = {
    title: text('Free delivery, and points for dinner', 'Kostenlose Lieferung und Punkte fürs Abendessen'),
    subtitle: text('For Zandoro Rewards members.', 'Für Mitglieder von Zandoro Rewards.'),
    body: {
      plaintext: text('Your meal comes to ${hotelAddress}.', 'Ihr Essen kommt an diese Adresse: ${hotelAddress}.'),
    },
    primaryCta__text: text('CONTINUE', 'WEITER'),
    primaryCta__href: null,
    secondaryCta__text: text('GO BACK', 'ZURÜCK'),
    secondaryCta__href: null,
  };
  return { data: { applebeesInterstitial: { items: [item] } } };
};

/** Banners among the hotels that a search finds. */
export const listSearchBanners = (request: ContentRequest): SearchAlertContent => {
  const text = getText(request);
  // One object serves both banners, so a change to the link or its words shows in each.
  const primaryCta = {
    href: 'https://www.zandoro.example/zandoro-rewards/corvia',
    text: text('Learn More', 'Mehr erfahren'),
  };
  // The userState lists do not overlap: the first banner is for guests who are not signed in, the
  // second for the two signed-in states. Only the first has a description, wrapped in a paragraph,
  // and a picture, whose path is sent without the origin.
  return {
    banners: [
      {
        type: 'promo-banner',
        headline: text('Pay less every night with ZR Corvia', 'Mit ZR Corvia jede Nacht weniger zahlen'),
        description: `<p>${text('One yearly price, lower rates at all our hotels.', 'Ein Jahrespreis, günstiger in all unseren Hotels.')}</p>`,
        userState: ['unauthenticated'],
        image: { src: getScenePath('couple-balcony'), altText: '' },
        primaryCta,
      },
      {
        type: 'promo-banner',
        headline: text('Save up to 10% more with ZR Corvia', 'Mit ZR Corvia bis zu 10 % mehr sparen'),
        userState: ['authenticated', 'authenticated-member'],
        primaryCta,
      },
    ],
  };
};

/**
 * Gives the path without an origin, so "earn" becomes a path ending in /icons/earn.svg. The icon
 * names used for perks are also keys of the drawings in icons.ts; a new perk needs a drawing under
 * the same name.
 */
const getIconPath = (icon: string) => `/content/dam/zandoro/mobile-app-labels-and-icons/icons/${icon}.svg`;

/**
 * Both lists of perks start from these rows, so their order and wording cannot drift apart. A row
 * is icon name, title and description, and the description is plain text because one of the two
 * callers shows it without markup.
 */
const getPerks = (request: ContentRequest) => {
  const text = getText(request);
  // The const assertion at the end keeps each row a tuple of three. Without it the rows would be
  // arrays of strings of any length, and the callers could not rely on the three places when they
  // take a row apart.
  return [
    [
      'earn',
      text('How to Earn', 'Punkte sammeln'),
      text(
        'Ten points for every dollar, at least 1,000 a stay.',
        'Zehn Punkte je Dollar, mindestens 1.000 je Aufenthalt.',
      ),
    ],
    ['nights', text('Free Nights', 'Freinächte'), text('From 7,500 points.', 'Ab 7.500 Punkten.')],
    ['rates', text('Member Rates', 'Mitgliedspreise'), text('Lower on every night.', 'Jede Nacht günstiger.')],
    [
      'redeem',
      text('Points + Cash', 'Punkte + Zuzahlung'),
      text('A few points make a night cheaper.', 'Schon wenige Punkte machen eine Nacht günstiger.'),
    ],
  ] as const;
};

/**
 * Here the description is wrapped in a paragraph as HTML and the icon is a bare path.
 * listMembershipPerks sends the same rows with plain descriptions and with the origin in front of
 * the icon.
 */
export const listPerks = (request: ContentRequest) => {
  const items = getPerks(request).map(([icon, title, description]) => ({
    icon: { path: getIconPath(icon) },
    title,
    description: { html: `<p>${description}</p>` },
  }));
  return { data: { perksList: { items } } };
};

/** The same perks in the form that the app makes of them. */
export const listMembershipPerks = (request: ContentRequest): { perks: MembershipPerk[] } => ({
  perks: getPerks(request).map(([icon, title, description]) => ({
    image: request.origin + getIconPath(icon),
    title,
    description,
  })),
});
