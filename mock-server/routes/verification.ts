/*
 * Proves a phone number in one exchange between page and server. The first page announces that it
 * is ready, receives a token and the last digits of the phone as a message, and posts the typed
 * code with that token to its own address. An answer with a message is shown as a problem; any
 * other answer makes the script click the hidden link to the second page. A form sent before the
 * token has arrived carries no token.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';

import type { Company } from '../company';
import { readFields, readText } from '../request';
import { renderPage } from './page';

/** The pages on which a new member proves the telephone number. The app shows them and talks with the first one. */

/** The code that every text message of this company carries. */
export const TEXT_MESSAGE_CODE = '123456';

/** Phones hand the app's messages to the window or to the document. */
const talk = raw(`
  const say = (event, payload) => window.ReactNativeWebView?.postMessage(JSON.stringify({ event, payload }));
  let context;
  const receive = ({ data }) => {
    if (typeof data !== 'string' || !data.includes('mfaToken')) return;
    context = JSON.parse(data).payload;
    document.getElementById('number').textContent = 'number that ends in ' + context.phoneLast4;
    say('zan.mfa.context.received');
  };
  window.addEventListener('message', receive);
  document.addEventListener('message', receive);

  const problem = document.querySelector('[role=alert]');
  document.querySelector('form').addEventListener('submit', async (event) => {
    event.preventDefault();
    problem.textContent = '';
    const code = document.getElementById('code').value;
    const address = new URL('mfa-confirmation', document.baseURI);
    const body = JSON.stringify({ code, mfaToken: context?.mfaToken });
    const headers = { 'Content-Type': 'application/json' };
    const answer = await (await fetch(address, { method: 'POST', headers, body })).json();
    if (answer.message) problem.textContent = answer.message;
    else document.querySelector('a').click();
  });
  say('zan.mfa.context.ready');
`);

/**
 * Built once at load and shared by all requests, so what concerns one visitor reaches it only
 * through the script. The link is relative: under /en/zandoro-rewards/ it leads to
 * /en/zandoro-rewards/confirmation-page, which keeps the locale.
 */
const verificationPage = renderPage(
  'Verify your phone',
  html`<p>We sent a code to the <span id="number">number you gave</span>. In this company it is always 123456.</p>
    <form>
      <label for="code">Verification code</label>
      <input id="code" inputmode="numeric" autocomplete="one-time-code" required />
      <p role="alert"></p>
      <button class="main">Verify</button>
    </form>
    <a href="confirmation-page" hidden>Go on</a>
    <script>
      ${talk};
    </script>`,
);

const confirmationPage = renderPage(
  'Welcome to Zandoro Rewards',
  html`<p>Your phone is verified and your profile is ready.</p>
    <button class="main">Go to my account</button>`,
);

export function createVerificationRoutes({ state, tokens }: Company) {
  return new Hono()
    .get('/:locale/zandoro-rewards/mfa-confirmation', (context) => context.html(verificationPage))
    .post('/:locale/zandoro-rewards/mfa-confirmation', async (context) => {
      const fields = await readFields(context);
      // The token is the member number behind a prefix: mfa-123 looks up 123. An unknown number
      // gives undefined.
      const member = state.findMember(readText(fields, 'mfaToken').replace('mfa-', ''));
      // Refusals go out with status 200, because the page looks only at the message and not at the
      // status.
      if (!member) return context.json({ message: 'This verification has run out. Please join again.' });
      if (readText(fields, 'code') !== TEXT_MESSAGE_CODE) {
        return context.json({ message: 'This code is not right. Please try again.' });
      }
      // These fields must not include a filled message, or the page would take success for a
      // refusal.
      return context.json(tokens.make(member));
    })
    .get('/:locale/zandoro-rewards/confirmation-page', (context) => context.html(confirmationPage));
}
