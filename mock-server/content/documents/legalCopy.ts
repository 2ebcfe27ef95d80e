/*
 * Looks up legal texts by the request's tag, puts them into the requested language and numbers
 * them in table order. Country rules are passed along and not applied here, so an answer holds the
 * variants for all countries together and whoever receives it has to choose. Names and
 * descriptions are delivered as HTML, and some descriptions contain links built at load time.
 */
import type { LegalCopyContent, LegalCopyItem } from '@/content/types';

import type { ContentRequest } from '../request';

/**
 * English comes first and German second; listLegalCopy reads the pair by position.
 */
type Words = readonly [english: string, german: string];

/**
 * One consent or notice. Its id need not be unique within a tag: 'email zandoro rewards' stands
 * there twice, once for Germany and once for elsewhere, so don't use the id as a key.
 */
interface Text {
  id: string;
  name: Words;
  description: Words;
  /** Joining needs this consent. */
  isRequired?: true;
  /**
   * Country codes. Where one text has variants, the lists have to complement each other: the
   * general text on Zandoro Rewards emails hides in DE, and its longer twin with the note on
   * withdrawal names only DE here. Changing one without the other would leave a country with both
   * texts or with none.
   */
  showOn?: string[];
  /**
   * Left out, it is sent as an empty list, just like `showOn`, so the receiver gets an array in
   * either case.
   */
  hideOn?: string[];
}

/**
 * Ends without a slash; the paths given to `link` must therefore begin with one.
 */
const site = 'https://www.zandoro.example';
/**
 * Puts its words into the markup unescaped, so they have to be valid HTML themselves.
 */
const link = (path: string, words: string) => `<a href="${site}${path}">${words}</a>`;

/**
 * Used in two places, for the enrolment consent 'terms' and for 'app-terms' under
 * 'app-terms-legal'. A new wording here changes both.
 */
const terms: Words = [
  `I accept the ${link('/zandoro-rewards/terms', 'programme terms')} and have read the ${link('/privacy-notice', 'privacy notice')}.`,
  `Ich akzeptiere die ${link('/zandoro-rewards/terms', 'Teilnahmebedingungen')} und habe die ${link('/privacy-notice', 'Datenschutzhinweise')} gelesen.`,
];

/** Greenland: nobody has written a text for it yet. */
const hideOn = ['GL'];

/** The app tells the kinds of consent apart by English words such as "email", which therefore stand in the ids. */
const textsByTag: Readonly<Record<string, readonly Text[]>> = {
  'zandoro:mobile/legal/enrollment-consent': [
    { id: 'terms', name: ['Programme terms', 'Teilnahmebedingungen'], description: terms, isRequired: true, hideOn },
    {
      id: 'email zandoro rewards',
      name: ['Zandoro Rewards news by email', 'Neues von Zandoro Rewards per E-Mail'],
      description: ['Your points, your level and offers for members.', 'Punkte, Stufe und Angebote für Mitglieder.'],
      hideOn: [...hideOn, 'DE'],
    },
    {
      id: 'email zandoro rewards',
      name: ['Zandoro Rewards news by email', 'Neues von Zandoro Rewards per E-Mail'],
      description: [
        'Your points, your level and offers for members. You can withdraw this consent at any time.',
        'Punkte, Stufe und Angebote für Mitglieder. Diese Einwilligung können Sie jederzeit widerrufen.',
      ],
      showOn: ['DE'],
    },
    {
      id: 'email about my stay',
      name: ['About my stay', 'Rund um meinen Aufenthalt'],
      description: ['Helpful details before you arrive.', 'Nützliches vor Ihrer Ankunft.'],
      hideOn,
    },
    {
      id: 'brand offers',
      name: ['Brand offers', 'Angebote unserer Marken'],
      description: [
        'Now and then, what our hotel brands and their partners have for you.',
        'Gelegentlich, was unsere Hotelmarken und ihre Partner für Sie haben.',
      ],
      hideOn,
    },
    {
      id: 'sms',
      name: ['Text messages', 'SMS'],
      description: [
        `Up to four messages a month. Message and data rates may apply. Reply STOP to end them. See our ${link('/privacy-notice', 'privacy notice')}.`,
        `Bis zu vier Nachrichten im Monat. Es können Kosten anfallen. Mit STOP beenden Sie das. Siehe unsere ${link('/privacy-notice', 'Datenschutzhinweise')}.`,
      ],
      showOn: ['US'],
    },
    {
      id: 'data processing',
      name: ['Use of my data', 'Verwendung meiner Daten'],
      description: [
        'I agree that Zandoro keeps my stays in order to credit points for them.',
        'Ich bin einverstanden, dass Zandoro meine Aufenthalte speichert, um sie mir gutzuschreiben.',
      ],
      showOn: ['DE'],
      isRequired: true,
    },
    {
      id: 'personal information protection',
      name: ['Personal information protection', 'Schutz persönlicher Daten'],
      description: [
        'I agree that my data are processed outside my country.',
        'Ich stimme der Verarbeitung meiner Daten außerhalb meines Landes zu.',
      ],
      showOn: ['CN'],
      isRequired: true,
    },
  ],
  'zandoro:mobile/legal/booking-cr': [
    {
      id: 'casino-rewards',
      name: [
        'Share my name, address and member number with the casino programme, so that both accounts are linked.',
        'Name, Adresse und Mitgliedsnummer an das Casino-Programm weitergeben, damit beide Konten verbunden werden.',
      ],
      description: ['You can end this at any time.', 'Das können Sie jederzeit beenden.'],
    },
  ],
  'in-stay': [
    {
      id: 'messaging-terms',
      name: ['Messaging terms', 'Bedingungen für Nachrichten'],
      description: [
        `The hotel may write to you about your stay. Reply STOP to end it. See our ${link('/privacy-notice', 'privacy notice')}.`,
        `Das Hotel darf Ihnen zu Ihrem Aufenthalt schreiben. Mit STOP beenden Sie das. Siehe unsere ${link('/privacy-notice', 'Datenschutzhinweise')}.`,
      ],
    },
  ],
  'app-terms-legal': [{ id: 'app-terms', name: ['Terms of use', 'Nutzungsbedingungen'], description: terms }],
};

/**
 * A tag that the table doesn't know, or a request without one, gives an empty list and no error.
 * Optional fields are filled in on the way, so a text without `isRequired` goes out with
 * `makeItRequired` false.
 */
export const listLegalCopy = ({ parameters, isGerman }: ContentRequest): LegalCopyContent => {
  const choose = ([english, german]: Words) => (isGerman ? german : english);
  // The order starts at 1 and counts the whole list before any country is considered. The
  // enrolment texts get 1 to 8; for DE the second is hidden, so the numbers that remain have gaps
  // and are good for sorting, not for counting.
  const items = (textsByTag[parameters.tag ?? ''] ?? []).map((text, index): LegalCopyItem => ({
    id: { html: text.id },
    name: { html: choose(text.name) },
    description: { html: choose(text.description) },
    showOn: text.showOn ?? [],
    hideOn: text.hideOn ?? [],
    order: index + 1,
    makeItRequired: text.isRequired ?? false,
  }));
  return { data: { legalCopy: { items } } };
};
