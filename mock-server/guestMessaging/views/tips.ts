/*
 * Lets a guest leave one tip and puts it on the room's bill. The charges on the stay's record
 * decide what happens: once a tip is among them, the view shows thanks in place of the form, and a
 * form sent again changes nothing. Otherwise the amount sent is turned into hundredths, held
 * against limits that follow the hotel's country, and either added as a charge or answered with a
 * problem that names both limits.
 */
import { html } from 'hono/html';

import { readText } from '../../request';
import { showChoices, showSubmit, showEnd } from '../parts';
import { addCharge } from '../stayRecord';
import { formatMoney, type View, type Visit } from '../visit';

const english = {
  title: 'Say Thank You',
  text: 'Your tip goes in full to those who looked after you. It is added to your room’s bill.',
  other: 'Another amount',
  send: 'Give Tip',
  problem: (least: string, most: string) => `Please choose an amount from ${least} to ${most}.`,
  done: 'Thank You!',
  given: (amount: string) => `You gave ${amount}. The whole team is glad.`,
  close: 'Done',
};
/**
 * The type is taken from the English texts, so a key that is missing here, or a function with
 * other parameters, fails the type check.
 */
const german: typeof english = {
  title: 'Danke sagen',
  text: 'Ihr Trinkgeld geht ganz an die Menschen, die für Sie da waren. Es kommt auf Ihre Zimmerrechnung.',
  other: 'Anderer Betrag',
  send: 'Trinkgeld geben',
  problem: (least, most) => `Bitte wählen Sie einen Betrag von ${least} bis ${most}.`,
  done: 'Vielen Dank!',
  given: (amount) => `Sie haben ${amount} gegeben. Das ganze Team freut sich.`,
  close: 'Fertig',
};

/** In whole units of the hotel's currency. */
const getAmounts = ({ hotel }: Visit) => [5, 10, 20].map((amount) => amount * hotel.country.step);
/**
 * Least and most, in whole units as well: a step of 10 allows 10 to 5000. The caller multiplies by
 * 100 before it compares.
 */
const getLimits = ({ hotel }: Visit) => [hotel.country.step, 500 * hotel.country.step] as const;

const findTip = ({ record }: Visit) => record.charges.find(({ id }) => id === 'tip');

export const tipsView: View = {
  show(visit) {
    const texts = visit.isGerman ? german : english;
    const tip = findTip(visit);
    if (tip) return showEnd('tick', texts.done, texts.given(formatMoney(visit, tip.amount)), texts.close);
    // The value sent is in whole units, while the label is made from hundredths: with a step of 1,
    // the first pair is "5" and the money text for 500.
    const amounts = getAmounts(visit).map((amount) => [String(amount), formatMoney(visit, amount * 100)] as const);
    return html`<form>
      <h1 tabindex="-1">${texts.title}</h1>
      <p>${texts.text}</p>
      <fieldset class="row" aria-label="${texts.title}">${showChoices('amount', amounts)}</fieldset>
      <label>${texts.other}<input name="other" placeholder=" " inputmode="decimal" autocomplete="off" /></label>
      ${showSubmit(texts.send)}
    </form>`;
  },
  take(visit, fields) {
    // Whoever sends a tip again has not heard that it arrived.
    if (findTip(visit)) return { record: visit.record };
    const typed = readText(fields, 'other').replace(',', '.');
    // A typed amount wins over a chosen one. "12,50" has become "12.50" by now and gives 1250.
    // Rounding drops what is finer than a hundredth.
    const amount = Math.round(Number(typed || readText(fields, 'amount')) * 100);
    const [least, most] = getLimits(visit).map((limit) => limit * 100) as [number, number];
    // Text that is no number has become NaN, which fails both comparisons and so ends in the
    // problem below.
    if (amount >= least && amount <= most) return { record: addCharge(visit.record, 'tip', amount) };
    const { problem } = visit.isGerman ? german : english;
    return { problem: problem(formatMoney(visit, least), formatMoney(visit, most)) };
  },
};
