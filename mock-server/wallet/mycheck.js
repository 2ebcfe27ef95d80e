/**
 * The digital wallet inside its page: the card vendor's interface as far as apps use it, and what guests see of it.
 * The page loads it once it stands itself, and hands it texts, cards and the guest's token as `walletSettings`.
 */
const settings = JSON.parse(document.getElementById('walletSettings').textContent);
const { texts, token } = settings;
const place = document.getElementById('mycheck-wallet');

let cards = settings.cards;
/**
 * Undefined for guests without a card, hence the checks of `chosen` further down.
 */
let chosen = cards[0];
let accepted = settings.accepted;
let isReady = false;
/** Guests without a card begin with the form. */
let isTyping = cards.length === 0;
let isManaging = false;

const events = {};
/**
 * Nothing is stored: an event without a handler is lost, and a handler set later doesn't hear of
 * it.
 */
const tell = (event, ...details) => events[event]?.(...details);

/**
 * Sets DOM properties, not attributes, which is why callers write `className` and `htmlFor` and
 * add `role` and `aria-*` with `setAttribute`. Texts among the children become text nodes, so
 * markup in them isn't parsed.
 */
const make = (tag, properties = {}, ...children) => {
  const element = Object.assign(document.createElement(tag), properties);
  element.append(...children);
  return element;
};

/**
 * Sends the token and the accepted issuers with each request, so the server needs no memory of the
 * page. Throws for any status outside 200 to 299; `submitCardForm` turns that into a problem of
 * its own.
 */
const ask = async (path, body) => {
  const answer = await fetch(new URL(`/wallet/${path}`, document.baseURI), {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify({ token, accepted, ...body }),
  });
  if (!answer.ok) throw new Error(`The wallet answered ${answer.status}`);
  return answer.json();
};

/**
 * State first, then the drawing, then the event: a handler that asks for the payment method at
 * once gets the new card.
 */
const choose = (card) => {
  chosen = card;
  isTyping = false;
  draw();
  tell('cardTokenReceived', { cc_token: card.token });
};

/**
 * The server's list replaces the local one. If the chosen card is the one removed, the first of
 * the rest takes its place, or none when the list is empty.
 */
const remove = async (card) => {
  ({ cards } = await ask('remove', { card: card.token }));
  if (chosen?.token === card.token) chosen = cards[0];
  draw();
};

/**
 * An issuer without a text of its own is shown by its code.
 */
const describe = ({ issuer, lastDigits }) => `${texts.issuers[issuer] ?? issuer} •••• ${lastDigits}`;

const drawCard = (card) => {
  const isChosen = card.token === chosen?.token;
  const row = make('button', { type: 'button', className: isChosen ? 'card chosen' : 'card' });
  row.append(make('strong', {}, describe(card)), make('span', {}, card.expires));
  row.setAttribute('aria-pressed', String(isChosen));
  row.addEventListener('click', () => choose(card));
  if (!isManaging) return row;
  const bin = make('button', { type: 'button', className: 'bin' }, texts.remove);
  bin.setAttribute('aria-label', `${texts.remove}: ${describe(card)}`);
  bin.addEventListener('click', () => void remove(card));
  // The bin stands beside the card's button rather than in it: buttons can't be nested, and a
  // click on the bin would otherwise choose the card too.
  return make('div', { className: 'row' }, row, bin);
};

/**
 * Name, autocomplete hint and example. The name is also the key of the label in `texts`, the key
 * in what is sent, and what the server answers as `problem`, so it can't be changed here alone.
 */
const fields = [
  ['number', 'cc-number', '4242 4242 4242 4242'],
  ['expires', 'cc-exp', '08/31'],
  ['code', 'cc-csc', '123'],
  ['name', 'cc-name', ''],
];

const drawField = ([name, autocomplete, placeholder]) => {
  const input = make('input', { id: name, name, autocomplete, placeholder, type: 'text' });
  // Asks for the keypad of digits, yet the type stays "text", so that blanks and the slash of a
  // date are allowed.
  if (name !== 'name') input.inputMode = 'numeric';
  return make('label', { className: name, htmlFor: name }, texts[name], input);
};

/** The app submits what has been typed by itself: only who pressed the button is told what is wrong. */
const submitCardForm = async (isPressed = false) => {
  const form = place.querySelector('form');
  if (!form) throw new Error('There is no card form');
  const problem = form.querySelector('[role=alert]');
  if (isPressed) problem.textContent = '';
  // A failed request is treated like a refusal, as problem "failed". No field has that name, so
  // the focus stays where it is.
  const answer = await ask('add', { typed: Object.fromEntries(new FormData(form)) }).catch(() => ({
    problem: 'failed',
  }));
  if (answer.problem) {
    if (isPressed) {
      problem.textContent = texts.problems[answer.problem];
      form.elements[answer.problem]?.focus();
    }
    // Thrown in both cases: the app's own call has to reject, while the button's handler swallows
    // the error because the guest has already read the message.
    throw new Error(`Card refused: ${answer.problem}`);
  }
  // A guest's list stays empty, although the answer has a card. `choose` keeps that card in
  // `chosen`, and `draw` shows it from there.
  cards = answer.cards;
  choose(answer.card);
};

const drawForm = () => {
  const problem = make('p');
  problem.setAttribute('role', 'alert');
  const form = make('form', { noValidate: true }, ...fields.map(drawField), problem);
  form.append(make('button', { className: 'main' }, texts.use));
  form.addEventListener('submit', (event) => {
    event.preventDefault();
    submitCardForm(true).catch(() => undefined);
  });
  return form;
};

const drawOpener = () => {
  const opener = make('button', { type: 'button', className: 'other' }, texts.other);
  opener.addEventListener('click', () => {
    isTyping = true;
    draw();
    // The field exists only after `draw`, so the focus has to come second.
    place.querySelector('input').focus();
    tell('formReady', true);
  });
  return opener;
};

/**
 * Builds everything anew from the state, so an open form loses what was typed. A chosen card
 * missing from the list is put in front: with no cards kept and a guest's card chosen, exactly
 * that one is shown.
 */
function draw() {
  const shown = chosen && !cards.some((card) => card.token === chosen.token) ? [chosen, ...cards] : cards;
  place.replaceChildren(...shown.map(drawCard), isTyping ? drawForm() : drawOpener());
}

const wallet = {
  /** One handler for each event: a later one replaces it. */
  on: (event, handler) => {
    events[event] = handler;
  },
  events,
  // Counts from the next request on; cards already shown stay.
  setAcceptedCreditCards: (names) => {
    accepted = names;
  },
  // Rejects before the wallet is ready and gives null when no card is chosen, so callers can tell
  // "too early" from "none". The card's fields are renamed to the vendor's.
  getPaymentMethod: async () => {
    if (!isReady) throw new Error('The wallet is not ready yet');
    if (!chosen) return null;
    const { token: cc_token, issuer, lastDigits, expires } = chosen;
    return { cc_token, issuerFull: issuer, last4Digits: lastDigits, expirationDate: expires };
  },
  // Wrapped so that no argument gets through: a call from the app can't pass for a pressed button.
  submitCardForm: () => submitCardForm(),
  wallet: { checkoutReady: false },
};
window.mycheck = { wallet, auth: { getAccessToken: () => (token ? `access-${token}` : '') } };

document.getElementById('manage').addEventListener('click', (event) => {
  event.preventDefault();
  event.target.hidden = true;
  isManaging = true;
  draw();
});

// The page waits for this one, and says that the wallet failed when it never comes.
wallet.on('ready', () => clearTimeout(window.walletWatch));
draw();
// `isReady` is set before anybody is told, since a "ready" handler may ask for the payment method
// right away. "formReady" follows only if the form is open by then; otherwise `drawOpener` tells
// it later.
setTimeout(() => {
  isReady = true;
  wallet.wallet.checkoutReady = true;
  tell('ready');
  tell('checkoutReady', true, { cards: cards.length });
  if (isTyping) tell('formReady', true);
}, 1200);
