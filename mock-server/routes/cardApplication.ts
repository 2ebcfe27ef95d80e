/*
 * Serves a page whose script does the work in the browser. The server reads only the language and
 * the stateId from the request and embeds them with the texts as JSON. The script uses that id to
 * find the application in localStorage, shows it, and on a press posts a message with the same id
 * to the app around the page.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';

import { readsGerman } from '../request';
import { renderPage } from './page';

/** The page on which a guest applies for the card partner's card. The app leaves what it knows in the page's storage. */

const texts = {
  en: {
    title: 'Apply for Your Card',
    empty: 'We could not find your application. Please go back and start again.',
    member: 'We take your details from your member profile.',
    offer: 'Offer',
    approved: 'You are already approved.',
    send: 'Send Application',
  },
  de: {
    title: 'Ihre Karte beantragen',
    empty: 'Wir haben Ihren Antrag nicht gefunden. Bitte gehen Sie zurück und beginnen Sie neu.',
    member: 'Ihre Angaben übernehmen wir aus dem Mitgliedsprofil.',
    offer: 'Angebot',
    approved: 'Sie sind schon angenommen.',
    send: 'Antrag senden',
  },
};

/**
 * raw keeps the html template from escaping the quotes and arrows of the script. Values from the
 * record are set as textContent, so markup in a name shows as text. A missing record is parsed
 * from 'null' and leads to the empty message without a button. Outside a web view the optional
 * call makes a press do nothing.
 */
const script = raw(`
  const { stateId, texts } = JSON.parse(document.getElementById('application').textContent);
  const record = JSON.parse(localStorage.getItem('creditCardOfferApplication:' + stateId) ?? 'null');
  const place = document.getElementById('details');
  const say = (text) => place.append(Object.assign(document.createElement('p'), { textContent: text }));
  if (!record) {
    say(texts.empty);
  } else {
    const guest = record.guestInformation;
    say(texts.offer + ': ' + (record.appliedOfferType || record.offerId));
    if (record.prescreenId) say(texts.approved);
    if (!guest) say(texts.member);
    else {
      say(guest.firstName + ' ' + guest.lastName);
      say([guest.street, guest.postalCode, guest.city, guest.state, guest.country].filter(Boolean).join(', '));
      say([guest.email, guest.phone].filter(Boolean).join(', '));
    }
    const button = Object.assign(document.createElement('button'), { className: 'main', textContent: texts.send });
    button.addEventListener('click', () => {
      const message = { type: 'creditCardOfferApplication:return', stateId };
      window.ReactNativeWebView?.postMessage(JSON.stringify(message));
    });
    place.append(button);
  }
`);

/**
 * The brand in the path may be anything; it is matched but not read.
 */
export const cardApplicationRoutes = new Hono().get('/:brand/reservation/barclays-apply.html', async (context) => {
  const language = (await readsGerman(context)) ? 'de' : 'en';
  const settings = JSON.stringify({ stateId: context.req.query('stateId') ?? '', texts: texts[language] });
  // A "</script>" inside the settings would end the element early, so each "<" is written as an
  // escape that JSON.parse turns back into the same character. String.raw keeps the backslash from
  // being read by TypeScript first.
  const content = html`<div id="details"></div>
    <script id="application" type="application/json">
      ${raw(settings.replaceAll('<', String.raw`\u003c`))}
    </script>
    <script>
      ${script};
    </script>`;
  return context.html(renderPage(texts[language].title, content, language));
});
