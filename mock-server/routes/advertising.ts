/*
 * Serves the partner's offer as a small HTML page in the guest's language, with the name of the
 * booked hotel in its text. The page's script reports its height to the app around it, and reports
 * 0 once either button is pressed.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';

import { readFields, readsGerman, readText } from '../request';
import { renderPage } from './page';

/** The advertising partner: what its widget shows to a guest who has just booked. */

const texts = {
  en: {
    title: 'Stories for the Way',
    // A function, since the hotel's name stands at a different place in the English and the German
    // sentence.
    offer: (hotel: string) => `Listen to a month of audio books on your way to ${hotel}, free.`,
    yes: 'Yes, Please',
    no: 'No, Thanks',
  },
  de: {
    title: 'Geschichten für unterwegs',
    offer: (hotel: string) => `Auf dem Weg zu ${hotel} einen Monat lang kostenlos Hörbücher hören.`,
    yes: 'Ja, gern',
    no: 'Nein, danke',
  },
};

/** The app gives the page as much room as it asks for, and closes it when it wants none. */
const script = raw(`
  const ask = (height) => window.ReactNativeWebView?.postMessage(String(Math.ceil(height)));
  addEventListener('load', () => ask(document.body.offsetHeight));
  for (const button of document.querySelectorAll('button')) button.addEventListener('click', () => ask(0));
`);

export const advertisingRoutes = new Hono().post('/', async (context) => {
  // This and the line for the hotel both read the request body, which works because Hono keeps the
  // text after the first read.
  const language = (await readsGerman(context)) ? 'de' : 'en';
  const { title, offer, yes, no } = texts[language];
  const hotel = readText(await readFields(context), 'reservationpropertyname');
  // The html tag escapes the hotel's name, which comes from the request. The script went through
  // raw, or its arrows and quotes would be escaped too and it would no longer run.
  const content = html`<style>
      body {
        background: #fff;
      }
      main {
        padding: 0 1.25rem 1.25rem;
      }
      img {
        aspect-ratio: 2;
      }
      .no {
        width: 100%;
        min-height: 3rem;
        border: 0;
        background: none;
        color: #00599c;
        font: inherit;
      }
    </style>
    <img alt="" src="/pictures/scene/airport-window.svg?width=400" />
    <p>${offer(hotel)}</p>
    <button class="main">${yes}</button>
    <button class="no">${no}</button>
    <script>
      ${script};
    </script>`;
  return context.html(renderPage(title, content, language));
});
