import { Hono, type Context } from 'hono';
import { html } from 'hono/html';

import type { Company } from '../company';
import { type Fields, readFields, readsGerman, readText, recognizeMember } from '../request';
import { renderPage } from './page';
import { renderWebPage } from './webPages';

/** Partners' sites, where the app signs members in with a form that holds their tokens. */

const texts = {
  en: {
    hello: (name: string) => `You are signed in as ${name}.`,
    number: 'Member number',
    points: 'Points',
    refused: 'We Can’t Sign You In',
    unknown: 'We don’t know who you are. Please go back to the app and sign in there.',
    isNew: 'You have only just joined. Come back after your first stay.',
  },
  de: {
    hello: (name: string) => `Sie sind angemeldet als ${name}.`,
    number: 'Mitgliedsnummer',
    points: 'Punkte',
    refused: 'Anmeldung nicht möglich',
    unknown: 'Wir wissen nicht, wer Sie sind. Bitte melden Sie sich in der App an.',
    isNew: 'Sie sind erst seit Kurzem Mitglied. Kommen Sie nach Ihrem ersten Aufenthalt wieder.',
  },
};

/** What else the form says, so that one can see what the app sent. */
const listOthers = (fields: Fields) =>
  Object.keys(fields)
    .filter((name) => !['id_token', 'access_token'].includes(name))
    .map((name) => [name, readText(fields, name)] as const);

export function createPartnerRoutes(company: Company) {
  const signIn = async (context: Context) => {
    const fields = await readFields(context);
    const isGerman = await readsGerman(context);
    const language = isGerman ? 'de' : 'en';
    const text = texts[language];
    const member = recognizeMember(readText(fields, 'id_token'), company);
    if (!member || member.isNew) {
      const reason = html`<p role="alert">${member ? text.isNew : text.unknown}</p>`;
      return context.html(renderPage(text.refused, reason, language), 403);
    }
    const rows = [
      [text.number, member.number],
      [text.points, member.points.toLocaleString(language)],
      ...listOthers(fields),
    ];
    const greeting = html`<p>
      <strong>${text.hello(`${member.firstName} ${member.lastName}`)}</strong>
      ${rows.map(([name, value]) => html`<br />${name}: ${value}`)}
    </p>`;
    return context.html(renderWebPage(context.req.path, isGerman, greeting));
  };
  // The travel partner's sign-in has an address of its own, the others' pages are their sign-in too.
  return new Hono().on(['GET', 'POST'], '/travel-packages/sso/zandoro/fpost', signIn).post('/sites/*', signIn);
}
