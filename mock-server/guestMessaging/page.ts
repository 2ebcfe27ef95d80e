/*
 * Builds the HTML page around a view's content, in German or English as the visit says. The view's
 * name becomes the body's class, while the inset and the lobby picture become CSS variables for
 * the stylesheet.
 */
import { html } from 'hono/html';

import { getPicturePath } from '../pictures/addresses';
import type { Visit } from './visit';

/**
 * Travels in the page as `data-failed`, because the script needs a text in the guest's language
 * just when no usable answer comes from the server.
 */
const english = 'That didn’t work. Please try again.';
const german = 'Das hat nicht geklappt. Bitte versuchen Sie es noch einmal.';

/** The frame of every view: the hotel's lobby and name, and below them what the guest can do. */
export const renderView = ({ hotel, isGerman }: Visit, name: string, content: unknown, topInset: number) =>
  html`<!doctype html>
    <html lang="${isGerman ? 'de' : 'en'}">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${hotel.name}</title>
        <link rel="stylesheet" href="/guest-messaging/view.css" />
      </head>
      <body class="${name}" style="--top: ${topInset}px">
        <header style="--picture: url(${getPicturePath(hotel, 'lobby')}?width=800)">
          <p>${hotel.name}</p>
        </header>
        <main data-failed="${isGerman ? german : english}">${content}</main>
        <p class="unseen" aria-live="polite"></p>
        <script src="/guest-messaging/view.js"></script>
      </body>
    </html>`;
