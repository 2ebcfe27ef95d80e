/*
 * Shows the menu and the confirmation of an order from a single handler. The field "dish" decides
 * between them: without it the dishes are offered, with it the order is confirmed. No order is
 * stored; the page depends on the fields of the request alone, so the form carries "em" along to
 * keep the hotel known.
 */
import { Hono, type Context } from 'hono';
import { html } from 'hono/html';

import { readFields, readsGerman, readText } from '../request';
import { openDeliveryAddress } from '../world/delivery';
import { renderPage } from './page';

/** The restaurant's page for guests in the house: it knows from the app's address which hotel to deliver to. */

const texts = {
  en: {
    title: 'Dinner in Your Room',
    deliveredTo: 'Delivered free of charge to',
    unknown: 'Please tell the driver your address.',
    thanks: 'Thank You!',
    coming: (dish: string) => `${dish}: on its way. It takes about 40 minutes.`,
    more: 'Order More',
    dishes: ['Grilled Salmon', 'Bacon Cheeseburger', 'Garden Salad'],
  },
  de: {
    title: 'Abendessen aufs Zimmer',
    deliveredTo: 'Kostenlose Lieferung an',
    unknown: 'Bitte nennen Sie dem Fahrer Ihre Adresse.',
    thanks: 'Vielen Dank!',
    coming: (dish: string) => `${dish}: ist unterwegs und in etwa 40 Minuten da.`,
    more: 'Mehr bestellen',
    dishes: ['Gegrillter Lachs', 'Cheeseburger mit Speck', 'Gartensalat'],
  },
};
/**
 * Matched to the dishes by position, so both languages must list them in this same order.
 */
const prices = ['$21.90', '$16.50', '$12.80'];

async function showPage(context: Context) {
  const language = (await readsGerman(context)) ? 'de' : 'en';
  const text = texts[language];
  const fields = await readFields(context);
  const hotel = openDeliveryAddress(readText(fields, 'em'));
  const dish = readText(fields, 'dish');
  // The button's value is the translated name, which comes back as "dish" and is shown in the
  // confirmation.
  const dishes = text.dishes.map(
    (name, place) => html`<button name="dish" value="${name}">${name}<span>${prices[place]}</span></button>`,
  );
  // If the address field opens to no hotel, the guest can still order and is asked to tell the
  // driver.
  const address = hotel
    ? html`<p>${text.deliveredTo}<br /><strong>${hotel.name}</strong><br />${hotel.street}, ${hotel.town}</p>`
    : html`<p>${text.unknown}</p>`;
  // The button for ordering more has no name. Its post therefore carries only "em", and the
  // missing dish brings the menu back.
  const form = html`<form method="post" action="/en/partners/zandoro">
    <input type="hidden" name="em" value="${readText(fields, 'em')}" />
    <section>${dish ? html`<button>${text.more}</button>` : dishes}</section>
  </form>`;
  // Without a dish this is an empty string, which adds nothing to the page.
  const order = dish && html`<p role="status">${text.coming(dish)}</p>`;
  return context.html(renderPage(dish ? text.thanks : text.title, [order, address, form], language));
}

export const restaurantRoutes = new Hono().on(['GET', 'POST'], '/en/partners/zandoro', showPage);
