/*
 * Shows a form for a voucher number and, once it is sent, adds the voucher's points to the member.
 * Opening the page recognises the member from the request and writes the session into a hidden
 * field; sending it recognises the member from that field instead. A claim either saves the richer
 * member and shows the new balance, or renders the form again with the reason. Without a member
 * both requests show the hint to sign in.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';

import type { Company } from '../company';
import { readFields, readMember, readsGerman, readText, readToken, recognizeMember } from '../request';
import type { Member } from '../world/members';
import { claimVoucher } from '../world/vouchers';
import { renderPage } from './page';

/** The page on which a member turns a voucher into points. The app opens it signed in. */

const texts = {
  en: {
    title: 'Claim Your Points',
    guest: 'Please sign in to the app first. Then your voucher brings its points at once.',
    hint: 'Every voucher brings its points once.',
    number: 'Voucher number',
    claim: 'Claim Points',
    unknown: 'We don’t know this voucher number. Please check it.',
    used: 'This voucher has been claimed already.',
    // The points arrive as text already formatted for the language.
    done: (points: string) => `${points} points are yours.`,
    balance: (points: string) => `You now have ${points} points.`,
  },
  de: {
    title: 'Gutschein einlösen',
    guest: 'Bitte melden Sie sich zuerst in der App an. Dann bringt Ihr Gutschein sofort seine Punkte.',
    hint: 'Jeder Gutschein bringt seine Punkte einmal.',
    number: 'Gutscheinnummer',
    claim: 'Gutschein einlösen',
    unknown: 'Diese Gutscheinnummer kennen wir nicht. Bitte prüfen Sie sie.',
    used: 'Dieser Gutschein wurde schon eingelöst.',
    done: (points: string) => `${points} Punkte gehören Ihnen.`,
    balance: (points: string) => `Sie haben jetzt ${points} Punkte.`,
  },
};

type Language = keyof typeof texts;

interface Form {
  session: string;
  number: string;
  language: Language;
  /**
   * The value is also the key of its message in texts, so a new problem needs a text in both
   * languages.
   */
  problem?: 'unknown' | 'used';
}

/**
 * The form brings the session along: a page in the app's frame has no cookies. It is sent once: a second press would be
 * told that the voucher has been claimed.
 */
const renderForm = ({ session, number, language, problem }: Form) => {
  const words = texts[language];
  // The number that was typed is filled in again, so after a problem the member can correct it.
  // Without a problem the alert leaves nothing on the page.
  return html`<p>${words.hint}</p>
    <form method="post" action="/zandoro-rewards/claim-points" onsubmit="this.querySelector('button').disabled = true">
      <input type="hidden" name="session" value="${session}" />
      <label for="number">${words.number}</label>
      <input id="number" name="voucherNumber" value="${number}" required autocomplete="off" />
      ${problem && html`<p role="alert">${words[problem]}</p>`}
      <button class="main">${words.claim}</button>
    </form>`;
};

export function createClaimPointsRoutes(company: Company) {
  const { state, getToday } = company;

  const claim = (member: Member, form: Form) => {
    const { number, language } = form;
    const richer = claimVoucher(member, number, getToday(), state.listMembers());
    // A text from claimVoucher names the problem, and nothing is saved then. Anything else is the
    // member with the new points.
    if (typeof richer === 'string') return renderForm({ ...form, problem: richer });
    state.saveMember(richer);
    const write = (points: number) => points.toLocaleString(language);
    const { done, balance } = texts[language];
    // What the voucher brought is the difference between the two members: from 1200 to 1700 points
    // the page says 500, then a balance of "1,700", or "1.700" in German. This needs the old
    // member to stay unchanged by the claim; otherwise the difference would be 0.
    return html`<p role="status">${done(write(richer.points - member.points))}</p>
      <p>${balance(write(richer.points))}</p>`;
  };

  return new Hono()
    .get('/zandoro-rewards/claim-points', async (context) => {
      const language = (await readsGerman(context)) ? 'de' : 'en';
      const member = readMember(context, company);
      // A voucher number in the address fills in the form but claims nothing until the form is
      // sent.
      const number = context.req.query('voucherNumber') ?? '';
      const session = readToken(context);
      const content = member ? renderForm({ session, number, language }) : html`<p>${texts[language].guest}</p>`;
      // The page holds the session in its markup, so no cache may keep it.
      return context.html(renderPage(texts[language].title, content, language), 200, { 'Cache-Control': 'no-store' });
    })
    .post('/zandoro-rewards/claim-points', async (context) => {
      const language = (await readsGerman(context)) ? 'de' : 'en';
      const fields = await readFields(context);
      const session = readText(fields, 'session');
      const member = recognizeMember(session, company);
      const number = readText(fields, 'voucherNumber');
      const content = member ? claim(member, { session, number, language }) : html`<p>${texts[language].guest}</p>`;
      return context.html(renderPage(texts[language].title, content, language));
    });
}
