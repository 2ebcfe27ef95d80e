/*
 * Shows the stay's digital key, and lets the guest first activate it and then open the door. The
 * record chooses the page: an ended key, one that is not ready, or the key's card. One form serves
 * both wishes, and its hidden field `wish` says which is meant. Activating returns a new record,
 * while opening changes nothing and returns just a line of news.
 */
import { html } from 'hono/html';

import { readText } from '../../request';
import { drawSign, showEnd, showSubmit } from '../parts';
import { activateKey, getRoomNumber } from '../stayRecord';
import type { View, Visit } from '../visit';

const english = {
  room: 'Room',
  title: 'Your Digital Key',
  activate: 'Activate it on this phone, and it opens your room at once.',
  activateNow: 'Activate Key',
  ready: 'Hold your phone close to the lock, then open the door.',
  open: 'Open Door',
  opened: 'The door is open. Come in!',
  none: 'Your Key Isn’t Ready Yet',
  noneText: 'The front desk makes it as soon as your room is ready.',
  ended: 'Your Key Has Ended',
  endedText: 'You have checked out, so it no longer opens the room. Come back soon!',
  close: 'Done',
};
const german: typeof english = {
  room: 'Zimmer',
  title: 'Ihr digitaler Schlüssel',
  activate: 'Aktivieren Sie ihn auf diesem Telefon, dann öffnet er sofort Ihr Zimmer.',
  activateNow: 'Schlüssel aktivieren',
  ready: 'Halten Sie Ihr Telefon nah ans Schloss und öffnen Sie dann die Tür.',
  open: 'Tür öffnen',
  opened: 'Die Tür ist offen. Treten Sie ein!',
  none: 'Noch kein Schlüssel',
  noneText: 'Die Rezeption macht ihn fertig, sobald Ihr Zimmer bereit ist.',
  ended: 'Ihr Schlüssel ist abgelaufen',
  endedText: 'Sie haben ausgecheckt, darum öffnet er das Zimmer nicht mehr. Bis bald!',
  close: 'Fertig',
};

const showKey = ({ stay, hotel, record }: Visit, texts: typeof english) => {
  // One activated key is enough. The text, the hidden wish and the button's label all follow from
  // this value, so they have to change together.
  const isActivated = record.keys.some((key) => key.isActivated);
  // The close button is of type 'button' so that pressing it does not send the form.
  return html`<form>
    <div class="keyCard">
      ${drawSign('key')}
      <span>${texts.room}</span>
      <strong>${getRoomNumber(stay)}</strong>
      <small>${hotel.name}</small>
    </div>
    <h1 tabindex="-1">${texts.title}</h1>
    <p>${isActivated ? texts.ready : texts.activate}</p>
    <input type="hidden" name="wish" value="${isActivated ? 'open' : 'activate'}" />
    ${showSubmit(isActivated ? texts.open : texts.activateNow)}
    <button class="other" type="button" data-close>${texts.close}</button>
  </form>`;
};

export const mobileKeyView: View = {
  show(visit) {
    const texts = visit.isGerman ? german : english;
    // Comes before the test for keys because `checkOut` leaves them in the record; otherwise a
    // guest who has left would still see the key's card.
    if (visit.record.isCheckOutComplete) return showEnd('key', texts.ended, texts.endedText, texts.close);
    // A guest can be checked in and have no key: the phase 'during-stay' without `isCheckedIn`
    // gives a sent check-in and an empty list.
    if (visit.record.keys.length === 0) return showEnd('clock', texts.none, texts.noneText, texts.close);
    return showKey(visit, texts);
  },
  take({ record, isGerman }, fields) {
    // Without a record the route neither saves nor redraws, so the form stays and the guest can
    // open the door again; the news appears in its alert line.
    if (readText(fields, 'wish') === 'open') return { news: (isGerman ? german : english).opened };
    // The record makes the next view offer 'open', and the notices tell the app, which does not
    // see the record, that the key is active.
    return {
      record: activateKey(record),
      notices: [
        { kind: 'key', key: { keyType: 'bluetooth', status: 'activated' } },
        { kind: 'event', name: 'provisioningSucceeded', data: { keyType: 'bluetooth' } },
      ],
    };
  },
};
