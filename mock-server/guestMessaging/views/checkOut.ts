/*
 * Shows the bill of a stay and checks the guest out when the form is sent. The bill joins the
 * price of the room with the charges gathered on the record. Once the record is marked complete, a
 * farewell takes the bill's place.
 */
import { html } from 'hono/html';

import { showEnd, showSubmit } from '../parts';
import { checkOut, getRoomNumber } from '../stayRecord';
import { formatMoney, type View, type Visit } from '../visit';

const english = {
  title: 'Your Bill',
  text: 'The card of your booking pays for it. We send you the bill by email.',
  room: (room: string, nights: number) => `Room ${room}, ${nights} ${nights === 1 ? 'night' : 'nights'}`,
  points: (points: string) => `${points} points`,
  tip: 'Tip',
  extra: 'Late checkout',
  total: 'Total',
  send: 'Check Out',
  done: 'You’re Checked Out',
  bye: 'Thank you for staying with us. Have a safe trip!',
  close: 'Done',
};
const german: typeof english = {
  title: 'Ihre Rechnung',
  text: 'Wir buchen sie von der Karte Ihrer Buchung ab und schicken sie Ihnen per E-Mail.',
  room: (room, nights) => `Zimmer ${room}, ${nights} ${nights === 1 ? 'Nacht' : 'Nächte'}`,
  points: (points) => `${points} Punkte`,
  tip: 'Trinkgeld',
  extra: 'Späte Abreise',
  total: 'Gesamt',
  send: 'Auschecken',
  done: 'Sie sind ausgecheckt',
  bye: 'Danke, dass Sie bei uns waren. Gute Reise!',
  close: 'Fertig',
};

function showBill(visit: Visit, texts: typeof english) {
  const { stay, record, isGerman } = visit;
  // False for a stay paid with money, which lets the row below fall back to the price. For 12000
  // points the text is '12,000 points' in English and '12.000 Punkte' in German.
  const points = stay.points > 0 && texts.points(stay.points.toLocaleString(isGerman ? 'de' : 'en'));
  // A charge with the id 'tip' is labelled as a tip and any other as a late checkout, so a new
  // kind of charge needs a label here.
  const rows = [
    [texts.room(getRoomNumber(stay), stay.nights), points || formatMoney(visit, stay.afterTax)],
    ...record.charges.map(({ id, amount }) => [id === 'tip' ? texts.tip : texts.extra, formatMoney(visit, amount)]),
  ];
  // Points already cover the room, so the sum then starts at 0. With charges of 500 and 2500, a
  // stay on points comes to 3000, and one with a price of 40000 comes to 43000, all in hundredths.
  const total = record.charges.reduce((sum, { amount }) => sum + amount, points ? 0 : stay.afterTax);
  return html`<dl class="bill">
    ${rows.map(
      ([name, amount]) =>
        html`<dt>${name}</dt>
          <dd>${amount}</dd>`,
    )}
    <dt class="total">${texts.total}</dt>
    <dd class="total">${formatMoney(visit, total)}</dd>
  </dl>`;
}

export const checkOutView: View = {
  show(visit) {
    const texts = visit.isGerman ? german : english;
    if (visit.record.isCheckOutComplete) return showEnd('tick', texts.done, texts.bye, texts.close);
    return html`<form>
      <h1 tabindex="-1">${texts.title}</h1>
      ${showBill(visit, texts)}
      <p>${texts.text}</p>
      ${showSubmit(texts.send)}
    </form>`;
  },
  take: ({ record, stay }) => ({ record: checkOut(record, stay), notices: [{ kind: 'complete' }] }),
};
