/*
 * Leads the guest through check-in in two steps, the registration and then the ID, and ends with
 * the room number. The stay's record decides which step is shown, so a guest who comes back goes
 * on from there. `take` tells the two forms apart by their fields, lets `register` or `checkIn`
 * make the next record and adds notices for the app. That record has to be saved before the view
 * is shown again, or the same step returns.
 */
import { html } from 'hono/html';

import { readFlag, readText } from '../../request';
import { showChoices, showEnd, showSubmit } from '../parts';
import { checkIn, getRoomNumber, register } from '../stayRecord';
import type { View, Visit } from '../visit';

const english = {
  step: (step: number) => `Step ${step} of 2`,
  welcome: (name: string) => `Welcome, ${name}`,
  arrival: 'When will you arrive?',
  arrivals: ['Before 6 PM', '6 PM to 9 PM', 'After 9 PM'],
  rules: 'I accept the house rules and confirm that my booking’s details are right.',
  next: 'Continue',
  papers: 'Your ID',
  why: 'The hotel must know who stays with it. Please have the same ID with you when you arrive.',
  kinds: ['Passport', 'ID card', 'Driver’s license'],
  number: 'Number',
  send: 'Check In',
  done: 'You’re Checked In',
  room: (room: string) => `Your room is number ${room}. Its digital key waits for you in the app.`,
  close: 'Done',
  problems: { rules: 'Please accept the house rules first.', number: 'Please check the number: 5 to 20 characters.' },
};
const german: typeof english = {
  step: (step) => `Schritt ${step} von 2`,
  welcome: (name) => `Willkommen, ${name}`,
  arrival: 'Wann kommen Sie an?',
  arrivals: ['Vor 18 Uhr', 'Zwischen 18 und 21 Uhr', 'Nach 21 Uhr'],
  rules: 'Ich akzeptiere die Hausordnung und bestätige, dass die Angaben meiner Buchung stimmen.',
  next: 'Weiter',
  papers: 'Ihr Ausweis',
  why: 'Das Hotel muss wissen, wer bei ihm wohnt. Bringen Sie bitte denselben Ausweis mit.',
  kinds: ['Reisepass', 'Personalausweis', 'Führerschein'],
  number: 'Nummer',
  send: 'Einchecken',
  done: 'Sie sind eingecheckt',
  room: (room) => `Sie haben Zimmer ${room}. Der digitale Schlüssel wartet in der App auf Sie.`,
  close: 'Fertig',
  problems: {
    rules: 'Bitte akzeptieren Sie zuerst die Hausordnung.',
    number: 'Bitte prüfen Sie die Nummer: 5 bis 20 Zeichen.',
  },
};

/**
 * Makes the position the posted value, so it does not depend on the language: 'After 9 PM' and
 * 'Nach 21 Uhr' both send '2'. The lists must therefore keep the same order in both languages.
 */
const number = (labels: readonly string[]) => labels.map((label, index) => [String(index), label] as const);

const showRegistration = ({ stay }: Visit, texts: typeof english) =>
  html`<form>
    <p class="step">${texts.step(1)}</p>
    <h1 tabindex="-1">${texts.welcome(stay.guest.firstName)}</h1>
    <fieldset>
      <legend>${texts.arrival}</legend>
      ${showChoices('arrival', number(texts.arrivals))}
    </fieldset>
    <label class="consent"><input type="checkbox" name="rules" value="true" />${texts.rules}</label>
    ${showSubmit(texts.next)}
  </form>`;

/**
 * The field named `number` also marks this form as the second step; `take` looks for it.
 */
const showPapers = (texts: typeof english) =>
  html`<form>
    <p class="step">${texts.step(2)}</p>
    <h1 tabindex="-1">${texts.papers}</h1>
    <p>${texts.why}</p>
    <fieldset aria-label="${texts.papers}">${showChoices('kind', number(texts.kinds))}</fieldset>
    <label>${texts.number}<input name="number" autocomplete="off" autocapitalize="characters" /></label>
    ${showSubmit(texts.send)}
  </form>`;

/**
 * `as const` keeps `kind` the literal 'event' instead of widening it to any string.
 */
const event = (name: string) => ({ kind: 'event', name, data: {} }) as const;

export const checkInView: View = {
  show(visit) {
    const texts = visit.isGerman ? german : english;
    const { checkInDetails: details } = visit.record;
    // Must be tested before the registration: `checkIn` keeps `isRegistrationCardSubmitted` set,
    // so in the other order a guest who is done would be asked for the ID again.
    if (details?.submittedAt) return showEnd('tick', texts.done, texts.room(getRoomNumber(visit.stay)), texts.close);
    return details?.isRegistrationCardSubmitted ? showPapers(texts) : showRegistration(visit, texts);
  },
  take({ record, stay, isGerman }, fields) {
    const { problems } = isGerman ? german : english;
    // Asks whether the field is there, not whether it is filled. A blank text field is still
    // posted, so an empty number counts as the second step and gets that step's problem.
    if (!('number' in fields)) {
      // A browser leaves an unticked checkbox out of the form, so a missing `rules` means that the
      // guest has not agreed.
      if (!readFlag(fields, 'rules')) return { problem: problems.rules };
      return { record: register(record, stay), notices: [event('registrationSucceeded')] };
    }
    // Takes 5 to 20 unaccented letters, digits, underscores, spaces or hyphens: 'AB-1234' passes,
    // 'AB12' is too short. The number is only checked; the record notes that an ID was given, not
    // which.
    if (!/^[\w -]{5,20}$/.test(readText(fields, 'number'))) return { problem: problems.number };
    return {
      record: checkIn(record, stay),
      notices: [event('idUploadSucceeded'), event('flowCompleted'), { kind: 'complete' }],
    };
  },
};
