/*
 * Shows the guest's conversation with the hotel and answers messages by looking for keywords.
 * `take` adds the question and its answer to the record's messages, and `show` lists them below a
 * greeting that is made anew and not stored.
 */
import { html } from 'hono/html';

import { readText } from '../../request';
import type { View, Visit } from '../visit';

const LONGEST = 1000;

const english = {
  title: 'Write to Us',
  hello: (name: string) => `Hello ${name}! What can we do for you?`,
  field: 'Your message',
  send: 'Send',
  you: 'You',
  hotel: 'The hotel',
  empty: 'Please write something first.',
  answers: {
    late: 'Gladly! You can keep your room until 1 PM, free of charge.',
    wifi: (name: string, password: string) => `The network is ${name}, the password ${password}.`,
    towels: 'They are on their way to your room.',
    other: 'Thank you! Somebody will see to it right away.',
  },
};
/**
 * The type makes the compiler demand the same texts, with the same parameters, in both languages.
 */
const german: typeof english = {
  title: 'Schreiben Sie uns',
  hello: (name) => `Guten Tag, ${name}! Was können wir für Sie tun?`,
  field: 'Ihre Nachricht',
  send: 'Senden',
  you: 'Sie',
  hotel: 'Das Hotel',
  empty: 'Bitte schreiben Sie zuerst etwas.',
  answers: {
    late: 'Gern! Sie können Ihr Zimmer kostenlos bis 13 Uhr behalten.',
    wifi: (name, password) => `Das Netz heißt ${name}, das Passwort ${password}.`,
    towels: 'Schon unterwegs zu Ihrem Zimmer.',
    other: 'Vielen Dank! Es kümmert sich gleich jemand darum.',
  },
};

function answer({ record, isGerman }: Visit, question: string): string {
  const { late, wifi, towels, other } = (isGerman ? german : english).answers;
  // The first match wins, so 'Does the wifi work later?' gets the answer about the late departure.
  // Words of both languages are tried, whatever language the view has.
  if (/late|later|spät|länger/i.test(question)) return late;
  const { networkName, password } = record.wifiInfo;
  // A stay without wifi details falls through to the tests below, so a question about the internet
  // ends in the general answer and not in one with gaps.
  if (networkName && password && /wi-?fi|wlan|internet/i.test(question)) return wifi(networkName, password);
  return /towel|pillow|blanket|handt[uü]|kissen|decke/i.test(question) ? towels : other;
}

export const chatView: View = {
  show({ record, stay, isGerman }) {
    const texts = isGerman ? german : english;
    const greeting = { isFromGuest: false, text: texts.hello(stay.guest.firstName) };
    return html`<h1 tabindex="-1">${texts.title}</h1>
      <ol class="messages">
        ${[greeting, ...record.messages].map(
          ({ isFromGuest, text }) =>
            html`<li class="${isFromGuest ? 'guest' : 'hotel'}">
              <span class="unseen">${isFromGuest ? texts.you : texts.hotel}:</span> ${text}
            </li>`,
        )}
      </ol>
      <form class="writer">
        <p role="alert"></p>
        <input name="text" aria-label="${texts.field}" placeholder="${texts.field}" autocomplete="off" data-focus />
        <button aria-label="${texts.send}">
          <svg viewBox="0 0 24 24" aria-hidden="true"><path d="M12 19V5M6 11l6-6 6 6" /></svg>
        </button>
      </form>`;
  },
  take(visit, fields) {
    // Longer messages are cut, not refused: of 1200 characters the first 1000 are kept and
    // answered.
    const text = readText(fields, 'text').slice(0, LONGEST);
    if (!text) return { problem: (visit.isGerman ? german : english).empty };
    // Question and answer are added together to a new array, so they stay a pair and the old
    // record is left as it was.
    const messages = [
      ...visit.record.messages,
      { isFromGuest: true, text },
      { isFromGuest: false, text: answer(visit, text) },
    ];
    return { record: { ...visit.record, messages } };
  },
};
