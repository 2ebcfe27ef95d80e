/*
 * Shows a wallet page and changes the cards behind it. The page's address brings a token, the
 * accepted cards, an amount and a language; the server writes token, cards and texts into the page
 * as JSON, and a script loaded afterwards finds them there. Adding and removing are posts that
 * answer with the new list of cards. The token decides whose wallet in the shared state is read or
 * saved, and without an owner nothing is kept.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context } from 'hono';
import { html, raw } from 'hono/html';

import type { Company } from '../company';
import { readFields, readList, readsGerman, readText, type Fields } from '../request';
import { isGermanLanguage } from '../content/request';
import type { Member } from '../world/members';
import { readCard, type PaymentCard } from '../world/wallet';

/** The page of the digital wallet, in which guests type their cards: the app only ever learns tokens. */

const english = {
  title: 'Your Cards',
  total: 'Total',
  number: 'Card number',
  expires: 'Expires (MM/YY)',
  code: 'Security code',
  name: 'Name on card',
  use: 'Use This Card',
  other: 'Use Another Card',
  remove: 'Remove',
  manage: 'Manage Payment Methods',
  failed: 'The wallet could not be loaded. Please try again later.',
  problems: {
    number: 'Please check the card number.',
    issuer: 'We don’t accept this kind of card.',
    expires: 'Please check the date: MM/YY, not in the past.',
    code: 'Please check the security code.',
    failed: 'The card could not be checked. Please try again.',
  },
};
/**
 * The type makes the compiler demand a German text for each English one, the nested problems
 * included.
 */
const german: typeof english = {
  title: 'Ihre Karten',
  total: 'Gesamt',
  number: 'Kartennummer',
  expires: 'Gültig bis (MM/JJ)',
  code: 'Prüfziffer',
  name: 'Name auf der Karte',
  use: 'Diese Karte verwenden',
  other: 'Andere Karte verwenden',
  remove: 'Entfernen',
  manage: 'Zahlungsarten verwalten',
  failed: 'Die Karten konnten nicht geladen werden. Bitte versuchen Sie es später noch einmal.',
  problems: {
    number: 'Bitte prüfen Sie die Kartennummer.',
    issuer: 'Diese Karte nehmen wir nicht an.',
    expires: 'Bitte prüfen Sie das Datum: MM/JJ, nicht in der Vergangenheit.',
    code: 'Bitte prüfen Sie die Prüfziffer.',
    failed: 'Die Karte konnte nicht geprüft werden. Bitte versuchen Sie es noch einmal.',
  },
};

/**
 * These names are the same in both languages, so renderWallet adds them to whichever texts it
 * picks.
 */
const issuers = { visa: 'Visa', mastercard: 'Mastercard', amex: 'American Express', dinersclub: 'Diners Club' };

/**
 * Both making and recognising a token rest on this prefix: member 123 has the token wallet-123,
 * and findOwner cuts the prefix off again.
 */
const TOKEN = 'wallet-';
/** The token with which a member's wallet opens. */
export const makeWalletToken = (member: Member): string => TOKEN + member.number;

interface Wallet {
  token: string;
  cards: readonly PaymentCard[];
  accepted: readonly string[];
  /**
   * Kept as the text from the address: '0' opens the wallet for managing cards, an empty text
   * shows no total, and other texts are shown as they came.
   */
  amount: string;
  currency: string;
  isGerman: boolean;
}

/** Nothing that a member has typed may end the script element early. */
const writeSettings = (settings: object) => raw(JSON.stringify(settings).replaceAll('<', String.raw`\u003c`));

/** Apps know the root's class and the link's words, whatever the guest's language. */
function renderWallet({ isGerman, amount, currency, ...wallet }: Wallet) {
  // What remains in wallet after the destructuring is token, cards and accepted. Only these and
  // the texts go to the script; language, amount and currency are used up in the markup.
  const texts = { ...(isGerman ? german : english), issuers };
  // This compares text, not a number: '0' shows the manage link and no total, while '250' with USD
  // shows 250 USD and hides the link. '0.00' would count as a sum to pay.
  const isAccount = amount === '0';
  // The timer starts before the wallet's script is requested, so a script that never loads still
  // ends in the failure text after 12 seconds. Its id lies on window, where a loaded script can
  // reach it; unless it is cleared, the text replaces whatever the wallet element holds.
  return html`<!doctype html>
    <html lang="${isGerman ? 'de' : 'en'}">
      <head>
        <meta charset="utf-8" />
        <title>${texts.title}</title>
        <link rel="stylesheet" href="/wallet/wallet.css" />
      </head>
      <body>
        <div class="Container_root__1UMcZ">
          <header>${texts.title}</header>
          <main>
            ${!isAccount && amount && html`<p class="total">${texts.total}: ${amount} ${currency}</p>`}
            <div id="mycheck-wallet"></div>
            <a href="#manage" id="manage" aria-label="${texts.manage}" ${isAccount ? '' : 'hidden'}
              >Manage Payment Methods</a
            >
          </main>
        </div>
        ${
          isAccount &&
          !isGerman &&
          html`<aside class="offer" role="dialog">
            Get 10% off your next stay: send us your phone number.
            <button onclick="this.parentElement.remove()">No, Thanks</button>
          </aside>`
        }
        <script id="walletSettings" type="application/json">
          ${writeSettings({ ...wallet, texts })}
        </script>
        <script>
          window.walletWatch = setTimeout(() => {
            const failed = JSON.parse(document.getElementById('walletSettings').textContent).texts.failed;
            document.getElementById('mycheck-wallet').textContent = failed;
          }, 12000);
          window.addEventListener('load', () => {
            const script = document.createElement('script');
            script.type = 'module';
            script.src = new URL('/wallet/mycheck.js', document.baseURI);
            document.body.append(script);
          });
        </script>
      </body>
    </html>`;
}

export function createWalletRoutes({ state, getToday }: Company) {
  // A token without the prefix and one with an unknown number both give undefined, and the callers
  // then treat the visitor as a guest.
  const findOwner = (token: string) =>
    token.startsWith(TOKEN) ? state.findMember(token.slice(TOKEN.length)) : undefined;

  const show = async (context: Context) => {
    const query = context.req.query();
    const token = query.refresh_token ?? '';
    // Each missing parameter has a fallback. The filter is needed because splitting an empty text
    // gives one empty entry; 'visa,,amex' becomes two. A locale in the address goes before the
    // language of the request.
    const wallet = {
      token,
      cards: findOwner(token)?.wallet ?? [],
      accepted: (query.creditCards ?? '').split(',').filter(Boolean),
      amount: query.amount ?? '',
      currency: query.currency ?? '',
      isGerman: query.locale ? isGermanLanguage(query.locale) : await readsGerman(context),
    };
    // The page holds the cards as they are at this moment; a stored copy could bring back a card
    // that has since been removed.
    return context.html(renderWallet(wallet), 200, { 'Cache-Control': 'no-store' });
  };

  /** A guest's card is kept nowhere; a member's becomes the first of the wallet. */
  const add = (fields: Fields) => {
    // The card's fields lie one level down in the body; if that object is missing or null, an
    // empty one stands in.
    const typed = (fields.typed ?? {}) as Fields;
    const [number, expires, code] = ['number', 'expires', 'code'].map((name) => readText(typed, name)) as [
      string,
      string,
      string,
    ];
    const card = readCard({ number, expires, code }, readList(fields, 'accepted'), getToday());
    // A text instead of a card names what is wrong. It returns before the owner is looked up, so a
    // refused card changes no wallet.
    if (typeof card === 'string') return { problem: card };
    const owner = findOwner(readText(fields, 'token'));
    // A card with the same token is taken out first, so adding it again moves it to the front
    // instead of doubling it: A, B plus B becomes B, A.
    const others = owner?.wallet.filter((one) => one.token !== card.token) ?? [];
    if (owner) state.saveMember({ ...owner, wallet: [card, ...others] });
    // A guest gets the card itself, to use now, but an empty list.
    return { card, cards: owner ? [card, ...others] : [] };
  };

  const remove = (fields: Fields) => {
    const owner = findOwner(readText(fields, 'token'));
    // An unknown card leaves the list as it was, and the member is saved all the same. A guest
    // gets an empty list.
    const cards = owner?.wallet.filter(({ token }) => token !== readText(fields, 'card')) ?? [];
    if (owner) state.saveMember({ ...owner, wallet: cards });
    return { cards };
  };

  // The patterns keep the routes narrow: the page answers to .htm and .html, and of the wallet
  // folder just the two named files are served here.
  return new Hono()
    .get('/content/mobile-app/mobile-app-web-views/:page{mycheck-digital-wallet\\.html?}', show)
    .get('/wallet/:file{mycheck\\.js|wallet\\.css}', serveStatic({ root: 'mock-server' }))
    .post('/wallet/add', async (context) => context.json(add(await readFields(context))))
    .post('/wallet/remove', async (context) => context.json(remove(await readFields(context))));
}
