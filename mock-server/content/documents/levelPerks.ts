/*
 * Describes the member levels as a list of containers, from Blue up to Titanium, with one card for
 * each perk. Each level lists only what it adds, while its subtitle refers to the level below, so
 * a perk that moves to a lower level should not be repeated higher up. The chooser for the
 * language comes in as a parameter and is applied while the list is built, so every call makes a
 * new list in one language. Ids and titles both derive from the English level name, which is why
 * even the German title reads 'Gold-Vorteile'.
 */
import type { IconKey } from '@/components/icons/iconList';

import { card, container, cta } from '../parts';
import type { Text } from '../request';

/**
 * Holds texts in a single language, already chosen by the caller, and no pairs. A perk has no id
 * of its own: its card is named after the level and its place, counted from 0, so Blue's first
 * card is 'blue-0' and Gold's third is 'gold-2'. Inserting a perk in the middle therefore renames
 * the cards after it; adding one at the end leaves the others as they are.
 */
interface Perk {
  /**
   * Limited to the keys of the app's own icon list, so a misspelt or removed icon is caught by the
   * type check and not first on the screen. The same icon may serve several perks, as 'bed' does
   * for Blue and Gold.
   */
  icon: IconKey;
  /**
   * Becomes the card's title unchanged; the level's name is not added to it, since the surrounding
   * container already carries that name.
   */
  title: string;
  /**
   * Should make sense without the page behind the card: where there is no `path`, the card gets no
   * button and this is all the guest can read. Where there is one, the path serves both as the
   * button's id and as the end of its web address. It is written without a leading slash, because
   * the address before it already ends in one: 'car-rentals' and not '/car-rentals'. Two levels
   * may share a path, as Blue and Titanium do with the free nights, and their buttons then have
   * the same id.
   */
  description: string;
  /** Of the page that says more. */
  path?: string;
}

/** The app tells the levels apart by the English word in their titles. */
const level = (text: Text, name: string, subtitle: string, perks: Perk[]) =>
  container(
    `${name.toLowerCase()}-perks`,
    text(`${name} Perks`, `${name}-Vorteile`),
    perks.map(({ icon, title, description, path }, place) =>
      card(`${name.toLowerCase()}-${place}`, title, {
        icon,
        description,
        primary: path
          ? cta(path, text('See Details', 'Details ansehen'), { url: `https://www.zandoro.example/${path}` })
          : undefined,
      }),
    ),
    subtitle,
  );

/** What each level brings. Members of the highest one alone see the last. */
export const describeLevelPerks = (text: Text) => [
  level(text, 'Blue', text('Yours from the day you join, for free:', 'Vom ersten Tag an, kostenlos:'), [
    {
      icon: 'dollarSign',
      title: text('Member Savings', 'Mitgliederpreise'),
      description: text(
        'Sign in before you book, and every stay costs less.',
        'Melden Sie sich vor der Buchung an, und jeder Aufenthalt kostet weniger.',
      ),
    },
    {
      icon: 'calendar',
      title: text('1,000 Points or More for Every Stay', 'Mindestens 1.000 Punkte je Aufenthalt'),
      description: text(
        'Ten points for each dollar, and never fewer than 1,000.',
        'Zehn Punkte je Dollar und nie weniger als 1.000.',
      ),
      path: 'zandoro-rewards/terms',
    },
    {
      icon: 'bed',
      title: text('Free & Discounted Nights', 'Freie und günstigere Nächte'),
      description: text(
        'A free night starts at 7,500 points. With fewer, you pay only the rest.',
        'Eine Freinacht gibt es ab 7.500 Punkten. Mit weniger zahlen Sie nur den Rest.',
      ),
      path: 'zandoro-rewards/free-nights',
    },
    {
      icon: 'refresh',
      title: text('Rollover Nights', 'Übertragsnächte'),
      description: text(
        'Nights beyond your level count towards the next year.',
        'Nächte über Ihre Stufe hinaus zählen im nächsten Jahr mit.',
      ),
    },
    {
      icon: 'wifi',
      title: text('Free WiFi', 'Kostenloses WLAN'),
      description: text('In every hotel that takes part.', 'In allen teilnehmenden Hotels.'),
    },
  ]),
  level(text, 'Gold', text('After 5 nights, all of Blue and:', 'Nach 5 Nächten alles von Blue und:'), [
    {
      icon: 'headset',
      title: text('A Line of Your Own', 'Eine eigene Leitung'),
      description: text('Member Services pick up for you first.', 'Der Mitgliederservice nimmt Ihren Anruf zuerst an.'),
    },
    {
      icon: 'bed',
      title: text('The Room You Like', 'Das Zimmer, das Sie mögen'),
      description: text(
        'High up, or far from the elevator: ask, and it is yours if it is free.',
        'Hoch oben oder weit weg vom Aufzug: Ihr Wunsch zählt, wenn es frei ist.',
      ),
    },
    {
      icon: 'threeArrows',
      title: text('10% More Points', '10 % mehr Punkte'),
      description: text('On every stay, from now on.', 'Von jetzt an bei jedem Aufenthalt.'),
    },
    {
      icon: 'clockOutline',
      title: text('Late Checkout', 'Später Check-out'),
      description: text('Sleep in on your last day, at no extra cost.', 'Am letzten Tag ausschlafen, ohne Aufpreis.'),
    },
  ]),
  level(text, 'Platinum', text('After 15 nights, all of Gold and:', 'Nach 15 Nächten alles von Gold und:'), [
    {
      icon: 'checkIn',
      title: text('Early Check-In', 'Früher Check-in'),
      description: text(
        'Your room is ready before the others are, whenever one is free.',
        'Ihr Zimmer ist vor den anderen fertig, wenn eines frei ist.',
      ),
    },
    {
      icon: 'dollarSign',
      title: text('Your Level at Our Partners', 'Ihre Stufe bei unseren Partnern'),
      description: text(
        'Their hotels treat you like one of their own best guests.',
        'Deren Hotels empfangen Sie wie ihre eigenen besten Gäste.',
      ),
    },
    {
      icon: 'car',
      title: text('A Better Rental Car', 'Ein besserer Mietwagen'),
      description: text('Pay for the small one, drive the next.', 'Den kleinen zahlen, den nächsten fahren.'),
      path: 'car-rentals',
    },
  ]),
  level(text, 'Diamond', text('After 40 nights, all of Platinum and:', 'Nach 40 Nächten alles von Platinum und:'), [
    {
      icon: 'roomUpgrade',
      title: text('Suite Upgrades', 'Upgrade in die Suite'),
      description: text(
        'If a suite is free when you arrive, you sleep in it.',
        'Ist bei der Ankunft eine Suite frei, schlafen Sie darin.',
      ),
    },
    {
      icon: 'cutlery',
      title: text('Something to Welcome You', 'Etwas zur Begrüßung'),
      description: text('A snack and a drink at check-in.', 'Ein Snack und ein Getränk beim Check-in.'),
    },
    {
      icon: 'redeemMoneyHand',
      title: text('Give Gold', 'Gold verschenken'),
      description: text(
        'Once a year, lift a friend straight to Gold.',
        'Einmal im Jahr heben Sie jemanden direkt auf Gold.',
      ),
    },
  ]),
  level(text, 'Titanium', text('All of Diamond and, for very few:', 'Alles von Diamond und, für sehr wenige:'), [
    {
      icon: 'bagEarnPoints',
      title: text('30,000 Bonus Points a Year', '30.000 Bonuspunkte im Jahr'),
      description: text('Enough for up to four free nights.', 'Genug für bis zu vier Freinächte.'),
      path: 'zandoro-rewards/free-nights',
    },
    {
      icon: 'car',
      title: text('The Club for Those Who Drive', 'Der Club für alle, die fahren'),
      description: text(
        'No queue at the rental desk, and the better car.',
        'Keine Schlange am Mietwagenschalter und der bessere Wagen.',
      ),
    },
  ]),
];
