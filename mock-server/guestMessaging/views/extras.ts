/*
 * Offers the late departures on the stay's record and puts the chosen one on the room's bill. The
 * choice has no field of its own: a charge whose id is the extra's `uuid` marks it as taken. Both
 * `show` and `take` rely on this through `findTaken`.
 */
import { html } from 'hono/html';

import { readText } from '../../request';
import { drawSign } from '../parts';
import { addCharge, type StayRecord } from '../stayRecord';
import { formatMoney, type View } from '../visit';

/**
 * `names` is empty here because the extras bring their English texts with them; `show` falls back
 * to those for an id that has no entry.
 */
const english = {
  title: 'Extras for Your Stay',
  text: 'What you add here comes on your room’s bill.',
  none: 'There is nothing to add to your stay right now.',
  add: 'Add',
  added: 'Added',
  names: {} as { [id: string]: readonly [name: string, description: string] },
};
const german: typeof english = {
  title: 'Extras für Ihren Aufenthalt',
  text: 'Was Sie hier dazunehmen, kommt auf Ihre Zimmerrechnung.',
  none: 'Im Moment gibt es nichts, was Sie dazunehmen könnten.',
  add: 'Dazunehmen',
  added: 'Gebucht',
  names: {
    'late-checkout-1': ['Späte Abreise bis 14 Uhr', 'Bleiben Sie bis 14 Uhr.'],
    'late-checkout-2': ['Späte Abreise bis 16 Uhr', 'Bleiben Sie bis 16 Uhr.'],
  },
};

/** One departure only: whoever has taken one is offered no other. */
const findTaken = ({ lateCheckOutAddons, charges }: StayRecord) =>
  lateCheckOutAddons.filter(({ uuid }) => charges.some(({ id }) => id === uuid));

export const extrasView: View = {
  show(visit) {
    const { record, isGerman } = visit;
    const texts = isGerman ? german : english;
    const taken = findTaken(record);
    // Once one is taken, the others disappear. With a charge 'late-checkout-1' the view shows just
    // the departure at 2 PM, ticked and without a button.
    const extras = taken.length > 0 ? taken : record.lateCheckOutAddons;
    return html`<h1 tabindex="-1">${texts.title}</h1>
      <p>${extras.length > 0 ? texts.text : texts.none}</p>
      ${extras.map(({ uuid, nameI18n, descriptionI18n, price }) => {
        const [name, description] = texts.names[uuid] ?? [nameI18n.en, descriptionI18n.en];
        return html`<form class="extra">
          <h2>${name}</h2>
          <p>${description}</p>
          <strong>${formatMoney(visit, price)}</strong>
          <input type="hidden" name="id" value="${uuid}" />
          ${
            taken.length > 0
              ? html`<span class="added">${drawSign('tick')}${texts.added}</span>`
              : html`<button class="add" aria-label="${texts.add}: ${name}">${texts.add}</button>`
          }
          <p role="alert"></p>
        </form>`;
      })}`;
  },
  take({ record }, fields) {
    // The form sends only an id; the price is read from the record, so the page has no say in what
    // is charged.
    const wanted = record.lateCheckOutAddons.find(({ uuid }) => uuid === readText(fields, 'id'));
    // An unknown id or a second choice gives back the record unchanged. The view is then drawn
    // again as it stands, without a problem text.
    return { record: wanted && findTaken(record).length === 0 ? addCharge(record, wanted.uuid, wanted.price) : record };
  },
};
