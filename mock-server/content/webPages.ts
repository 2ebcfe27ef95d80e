/*
 * Turns a web address into a short page in English or German: a title, perhaps a scene, and a list
 * of paragraphs. readWebPage goes through the table from the top, takes the first entry whose
 * pattern fits and picks one language out of its pairs of words. The table is constant and nothing
 * is remembered between calls, so the same address and language give the same page. The order of
 * the entries needs the most care, because an address can fit several patterns and the last one
 * fits nearly everything.
 */
import type { Scene } from './scenes';

/** What the company's web sites say, as far as the app leads there. */

type Words = readonly [english: string, german: string];

/**
 * One row of the table. Patterns are written in lower case because readWebPage lowers the address
 * before testing; a capital letter in a pattern would keep it from matching. They carry no g flag
 * either: with it, RegExp.test would remember where the last match ended and start there next
 * time, so the same address could hit once and miss on the following call. A pattern such as /faq/
 * is not anchored and hits anywhere in the address, be it host, path or query.
 */
interface WebPage {
  /** Fits the page's path; the first that does counts. */
  pattern: RegExp;
  /**
   * English first, German second. The two are told apart by position alone and both are strings,
   * so a swapped pair passes the type check and shows up as the wrong language. A title that is
   * the same in both, such as "ZR Corvia", is still written twice, because there is no fallback
   * from one language to the other.
   */
  title: Words;
  /**
   * Left out by the privacy and terms pages at the head of the table, so whoever shows a page must
   * cope with undefined. When present it is a key of the scenes table and not a path; a misspelt
   * name fails the type check.
   */
  scene?: Scene;
  /**
   * One pair per paragraph, in reading order. Even a single paragraph needs its own inner pair, as
   * the deals page shows; two bare strings would be a type error. Keeping both languages in one
   * pair means that the German page has as many paragraphs as the English one.
   */
  text: readonly Words[];
}

/**
 * Narrow patterns must stand before the wider ones that would swallow them. "/corvia/terms" fits
 * three entries: the Corvia terms come first and win, while the general terms and the Corvia page
 * stand further down. "/en/terms-of-use" has to precede "terms-of-use", which in turn precedes
 * "terms". In the same way "/zandoro-rewards/redeem/free-nights" gets Free Nights and not Redeem
 * Points. The pattern of one dot fits any address with a visible character, so an entry added
 * below it would not be reached.
 */
const pages: readonly WebPage[] = [
  {
    pattern: /privacy/,
    title: ['Privacy Notice', 'Datenschutzhinweise'],
    text: [
      [
        'We keep what a stay needs: your name, how to reach you, your dates and your payment. Nobody buys it from us.',
        'Wir speichern, was ein Aufenthalt braucht: Name, Kontakt, Reisedaten und Zahlung. Wir verkaufen nichts davon.',
      ],
      [
        'You may see, correct or delete it at any time. Write to privacy@zandoro.example.',
        'Sie können alles jederzeit einsehen, berichtigen oder löschen lassen: privacy@zandoro.example.',
      ],
    ],
  },
  {
    pattern: /corvia.*terms/,
    title: ['Terms of ZR Corvia', 'Bedingungen von ZR Corvia'],
    text: [
      [
        'The subscription lasts a year and renews itself until you cancel it. You may cancel on any day.',
        'Das Abonnement läuft ein Jahr und verlängert sich, bis Sie kündigen. Das geht an jedem Tag.',
      ],
      [
        'Its rates are for stays that you make yourself, in up to three rooms.',
        'Die Preise gelten für eigene Aufenthalte in bis zu drei Zimmern.',
      ],
    ],
  },
  {
    pattern: /\/en\/terms-of-use/, // the restaurant's
    title: ['Applebee’s Terms of Use', 'Nutzungsbedingungen von Applebee’s'],
    text: [
      [
        'We deliver to participating hotels from 11 AM to 10 PM. Orders of 15 US dollars or more come free of charge.',
        'Wir liefern von 11 bis 22 Uhr an teilnehmende Hotels. Ab 15 US-Dollar ist die Lieferung kostenlos.',
      ],
      [
        'Points are credited within a week, for the food and not for tips.',
        'Punkte werden binnen einer Woche gutgeschrieben, für das Essen und nicht für Trinkgeld.',
      ],
    ],
  },
  {
    pattern: /terms-of-use/,
    title: ['Terms of Use', 'Nutzungsbedingungen'],
    text: [
      [
        'Use this site and the app to plan and book your own stays. Prices hold once a booking is confirmed.',
        'Nutzen Sie Website und App, um eigene Aufenthalte zu planen und zu buchen. Preise gelten ab der Bestätigung.',
      ],
    ],
  },
  {
    pattern: /terms/,
    title: ['Zandoro Rewards Terms & Conditions', 'Teilnahmebedingungen von Zandoro Rewards'],
    text: [
      [
        'Membership is free. Every qualified stay earns ten points for each dollar, at least 1,000 points.',
        'Die Mitgliedschaft ist kostenlos. Jeder anrechenbare Aufenthalt bringt zehn Punkte je Dollar, mindestens 1.000.',
      ],
      [
        'A stay qualifies when you paid for it with us and slept there. Points expire after 18 months without a stay.',
        'Anrechenbar ist, was bei uns gebucht und bewohnt wurde. Punkte verfallen nach 18 Monaten ohne Aufenthalt.',
      ],
    ],
  },
  {
    pattern: /military/,
    title: ['For Those Who Serve', 'Für alle, die dienen'],
    scene: 'family-arrival',
    text: [
      [
        'Active and retired members of the military and their families start at Gold level and pay our military rate.',
        'Aktive und ehemalige Angehörige des Militärs und ihre Familien beginnen mit Gold und zahlen unseren Militärpreis.',
      ],
    ],
  },
  {
    pattern: /purchase-points|pointspurchase/,
    title: ['Buy Points', 'Punkte kaufen'],
    scene: 'gift-points',
    text: [
      [
        '1,000 points cost 13 US dollars. You may buy up to 10,000 points a year; they are there within a day.',
        '1.000 Punkte kosten 13 US-Dollar. Bis zu 10.000 Punkte im Jahr sind möglich, gutgeschrieben binnen eines Tages.',
      ],
    ],
  },
  {
    pattern: /free-nights/,
    title: ['Free Nights', 'Freinächte'],
    scene: 'night-stars',
    text: [
      [
        'A night costs 7,500, 15,000 or 30,000 points, whatever its price. No date is closed to members.',
        'Eine Nacht kostet 7.500, 15.000 oder 30.000 Punkte, egal was sie sonst kostet. Kein Datum ist gesperrt.',
      ],
    ],
  },
  {
    pattern: /points-plus-cash/,
    title: ['Points + Cash', 'Punkte + Zuzahlung'],
    scene: 'room-sunlight',
    text: [
      [
        'From 1,500 points a night, and the rest in money. These nights count for your member level.',
        'Ab 1.500 Punkten je Nacht, der Rest in Geld. Diese Nächte zählen für Ihre Mitgliedsstufe.',
      ],
    ],
  },
  {
    pattern: /faq/,
    title: ['Questions & Answers', 'Fragen & Antworten'],
    scene: 'lobby-welcome',
    text: [
      ['When are my points there? The day after you check out.', 'Wann sind meine Punkte da? Am Tag nach der Abreise.'],
      [
        'Can I cancel? Most rates until the day before you arrive; the rate tells.',
        'Kann ich stornieren? Meist bis zum Tag vor der Anreise; das steht beim Preis.',
      ],
    ],
  },
  {
    pattern: /contact-us|help/,
    title: ['How Can We Help?', 'Wie können wir helfen?'],
    scene: 'lobby-welcome',
    text: [
      [
        'Call member services on +1-800-555-0100, day and night, or write to help@zandoro.example.',
        'Der Mitgliederservice ist Tag und Nacht da: +1-800-555-0100 oder help@zandoro.example.',
      ],
    ],
  },
  {
    pattern: /corvia/,
    title: ['ZR Corvia', 'ZR Corvia'],
    scene: 'couple-balcony',
    text: [
      [
        'One yearly price, and every night costs less: 15% off our best flexible rate in all our hotels.',
        'Ein Jahrespreis, und jede Nacht kostet weniger: 15 % unter unserem flexiblen Preis in allen Hotels.',
      ],
    ],
  },
  {
    pattern: /credit-card|cards?\.example|debit/,
    title: ['Our Cards', 'Unsere Karten'],
    scene: 'credit-card-us',
    text: [
      [
        'Up to eight points for every dollar at our hotels, and better rates for whoever holds one.',
        'Bis zu acht Punkte je Dollar in unseren Hotels und bessere Preise für alle, die eine haben.',
      ],
    ],
  },
  {
    pattern: /car-rental|tours|experiences|travel-pa|vacation/,
    title: ['Travel Partners', 'Reisepartner'],
    scene: 'mountain-road',
    text: [
      [
        'Cars, tours and whole holidays, with points for each. Members pay up to 30% less.',
        'Mietwagen, Touren und ganze Reisen, und überall gibt es Punkte. Mitglieder zahlen bis zu 30 % weniger.',
      ],
    ],
  },
  {
    pattern: /restaurants\.example|delivery\.example/,
    title: ['Menu', 'Speisekarte'],
    scene: 'restaurant-dinner',
    text: [
      [
        'Soup of the day, bread from our own oven, and what the market had this morning.',
        'Tagessuppe, Brot aus dem eigenen Ofen und was der Markt heute Morgen hatte.',
      ],
      ['Tables are kept for fifteen minutes.', 'Wir halten Tische fünfzehn Minuten frei.'],
    ],
  },
  {
    pattern: /beach-week/,
    title: ['Win a Week by the Sea', 'Eine Woche am Meer gewinnen'],
    scene: 'beach-morning',
    text: [
      [
        'Write to beach@zandoro.example and name the sea. We draw a winner on the first day of each month.',
        'Schreiben Sie an beach@zandoro.example, welches Meer es sein soll. Wir losen am Ersten jedes Monats.',
      ],
    ],
  },
  {
    pattern: /rewardscatalogue|rewards\/(shop|gift-cards)/,
    title: ['Points for Presents', 'Geschenke für Punkte'],
    scene: 'gift-points',
    text: [
      [
        'From headphones to coffee, and gift cards of a hundred shops. What you choose is with you in five days.',
        'Von Kopfhörern bis Kaffee, dazu Geschenkkarten von hundert Läden. Nach fünf Tagen ist alles bei Ihnen.',
      ],
    ],
  },
  {
    pattern: /our-brands/,
    title: ['Our Brands', 'Unsere Marken'],
    scene: 'city-evening',
    text: [
      [
        'From the inn beside the road to the resort beside the sea: a bed for every trip, and points at each of them.',
        'Vom Gasthof an der Straße bis zum Resort am Meer: ein Bett für jede Reise, und überall gibt es Punkte.',
      ],
    ],
  },
  {
    pattern: /business/,
    title: ['Zandoro Rewards Business', 'Zandoro Rewards Business'],
    scene: 'meeting-room',
    text: [
      [
        'Companies save on every night, and whoever books for the team earns points for all of them.',
        'Firmen sparen bei jeder Nacht, und wer für das Team bucht, sammelt Punkte für alle.',
      ],
    ],
  },
  {
    pattern: /rewards\/earn/,
    title: ['Earn Points', 'Punkte sammeln'],
    scene: 'gift-points',
    text: [
      [
        'Ten points for every dollar of a stay, and more with our partners: cars, restaurants and our cards.',
        'Zehn Punkte je Dollar bei jedem Aufenthalt und mehr bei Partnern: Mietwagen, Restaurants und unsere Karten.',
      ],
    ],
  },
  {
    pattern: /rewards\/redeem/,
    title: ['Redeem Points', 'Punkte einlösen'],
    scene: 'night-stars',
    text: [
      [
        'Free nights from 7,500 points, discounted nights from 1,500, and presents for whoever prefers to stay home.',
        'Freinächte ab 7.500 Punkten, vergünstigte ab 1.500 und Geschenke für alle, die lieber zu Hause bleiben.',
      ],
    ],
  },
  {
    pattern: /zandoro-rewards\/?(\?|$)/,
    title: ['Points for Every Stay', 'Punkte für jeden Aufenthalt'],
    scene: 'lobby-welcome',
    text: [
      [
        'Ten points for every dollar in our hotels and vacation clubs, and at least 1,000 for a qualified stay.',
        'Zehn Punkte je Dollar in unseren Hotels und Ferienclubs, mindestens 1.000 je anrechenbarem Aufenthalt.',
      ],
      [
        'Book in the app or with us by phone: other sites bring no points.',
        'Buchen Sie in der App oder telefonisch bei uns: Über andere Seiten gibt es keine Punkte.',
      ],
    ],
  },
  {
    pattern: /join/,
    title: ['Join for Free', 'Kostenlos beitreten'],
    scene: 'family-arrival',
    text: [
      [
        'Open the app and tap “Join”: your name, your email address, and the first stay already brings points.',
        'Öffnen Sie die App und tippen Sie auf „Beitreten“: Name, E-Mail-Adresse, und schon der erste Aufenthalt bringt Punkte.',
      ],
    ],
  },
  {
    pattern: /member-levels/,
    title: ['Member Levels', 'Mitgliedsstufen'],
    scene: 'couple-balcony',
    text: [
      [
        'Gold after 5 nights a year, Platinum after 15, Diamond after 40 and Titanium after 75.',
        'Gold nach 5 Nächten im Jahr, Platinum nach 15, Diamond nach 40 und Titanium nach 75.',
      ],
    ],
  },
  {
    pattern: /dining/,
    title: ['Dine Out', 'Essen gehen'],
    scene: 'restaurant-dinner',
    text: [
      [
        'Five points for every dollar at our partners’ tables. Pay with a card that you have named to us: that is all.',
        'Fünf Punkte je Dollar bei unseren Partnern. Zahlen Sie mit einer Karte, die Sie uns genannt haben: Das ist alles.',
      ],
    ],
  },
  {
    pattern: /donate/,
    title: ['Give to a Good Cause', 'Für einen guten Zweck'],
    scene: 'forest-cabin',
    text: [
      [
        'Every 1,000 points plant a tree. Call member services and say how many it shall be.',
        'Je 1.000 Punkte wächst ein Baum. Rufen Sie den Mitgliederservice an und sagen Sie, wie viele es sein sollen.',
      ],
    ],
  },
  {
    pattern: /meetings/,
    title: ['Meetings', 'Tagungen'],
    scene: 'meeting-room',
    text: [
      [
        'One point for every dollar of your event, for whoever plans it, in every hotel with meeting rooms.',
        'Ein Punkt je Dollar Ihrer Veranstaltung für alle, die sie planen, in jedem Hotel mit Tagungsräumen.',
      ],
    ],
  },
  {
    pattern: /discover\/beaches/,
    title: ['Beaches', 'Strände'],
    scene: 'beach-morning',
    text: [
      [
        'Wake up to the sea: in Miami, Barcelona or Honolulu it begins on the other side of the street.',
        'Aufwachen am Meer: In Miami, Barcelona oder Honolulu beginnt es auf der anderen Straßenseite.',
      ],
    ],
  },
  {
    pattern: /discover\/cities/,
    title: ['Cities', 'Städte'],
    scene: 'city-evening',
    text: [
      [
        'A bed in the middle of it all: in London, Berlin or Chicago you walk to dinner and to the show.',
        'Ein Bett mittendrin: In London, Berlin oder Chicago gehen Sie zu Fuß zum Essen und ins Theater.',
      ],
    ],
  },
  {
    pattern: /discover\/mountains/,
    title: ['Mountains', 'Berge'],
    scene: 'mountain-road',
    text: [
      [
        'Clear air and long views: in Denver or Salzburg the trails begin where the tram ends.',
        'Klare Luft und weite Blicke: In Denver oder Salzburg beginnen die Wege, wo die Straßenbahn endet.',
      ],
    ],
  },
  {
    pattern: /how-it-works/,
    title: ['How Zandoro Rewards Works', 'So funktioniert Zandoro Rewards'],
    scene: 'couple-balcony',
    text: [
      [
        'Join for free, stay with us, collect points, and spend them on the next trip. Every night counts for your level.',
        'Kostenlos beitreten, übernachten, Punkte sammeln und bei der nächsten Reise einlösen. Jede Nacht zählt für Ihre Stufe.',
      ],
    ],
  },
  {
    pattern: /collections/,
    title: ['Hotel Collections', 'Hotelkollektionen'],
    scene: 'beach-morning',
    text: [
      [
        'Hotels that belong together: beside the sea, in old houses, or with room for the whole family.',
        'Hotels, die zusammenpassen: am Meer, in alten Häusern oder mit Platz für die ganze Familie.',
      ],
    ],
  },
  {
    pattern: /deals/,
    title: ['Deals', 'Angebote'],
    scene: 'pool-terrace',
    text: [['Members save on every stay.', 'Mitglieder sparen bei jedem Aufenthalt.']],
  },
  {
    pattern: /./,
    title: ['Zandoro', 'Zandoro'],
    scene: 'beach-morning',
    text: [
      [
        'More than 1,500 hotels in 19 countries. Book in the app and earn points on every stay.',
        'Mehr als 1.500 Hotels in 19 Ländern. In der App buchen und bei jedem Aufenthalt Punkte sammeln.',
      ],
    ],
  },
];

/**
 * The address should include its host where that is known, since some patterns look for one, such
 * as "restaurants.example" or "cards.example"; it may stand inside a path, as in
 * "/sites/restaurants.example/menu". The language is the caller's choice and is not read from the
 * address: "/en/terms-of-use" with isGerman true gives the German text. The result is a new object
 * with a new text list, so changing that list leaves the table as it is.
 */
export function readWebPage(address: string, isGerman: boolean) {
  // find stops at the first hit, which is what gives the table's order its meaning.
  // "/Zandoro-Rewards/Deals" is lowered first; it then passes by the "zandoro-rewards" entry,
  // which wants the address to end or a question mark to follow there, and lands on "deals".
  // "/zandoro-rewards/?src=app" does stop at that entry. An empty address fits nothing, not even
  // the last pattern, and leaves page undefined.
  const page = pages.find(({ pattern }) => pattern.test(address.toLowerCase()));
  // Takes the pair apart by position, in the order that Words lays down. It reads its first
  // argument alone, which lets it be handed straight to map below, although map also passes the
  // index and the whole list.
  const choose = ([english, german]: Words) => (isGerman ? german : english);
  // Without a page the result keeps its shape: an empty title, no scene and an empty list, so
  // callers can loop over text without a check. A missing scene does not tell that case apart from
  // a found page, since the terms pages lack one too; the empty title does, because the titles in
  // the table are filled in. The optional chain skips the map call as well when page is undefined,
  // and the fallback then supplies the list.
  return { title: choose(page?.title ?? ['', '']), scene: page?.scene, text: page?.text.map(choose) ?? [] };
}
