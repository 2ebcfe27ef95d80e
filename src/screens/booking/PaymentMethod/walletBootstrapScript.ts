interface WalletBootstrap {
  acceptedCards: readonly string[];
  /** Opens the list in which cards are removed too. */
  shouldAutoNavigate: boolean;
}

/**
 * Reports each card that the guest chooses, types or removes. It asks the wallet again and again, for the page may take
 * over the wallet's events at any time. A typed card becomes one only when its form is submitted: that is done once the
 * guest has paused, so that no half of a name goes along.
 */
export const buildPaymentMethodWalletBootstrapScript = ({
  acceptedCards,
  shouldAutoNavigate,
}: WalletBootstrap): string => `
const canAsk = () => typeof wallet.getPaymentMethod === 'function';
const setAccepted = () => setCards(wallet, ${JSON.stringify(acceptedCards)});
const fetchCard = async (attempt = 1) => {
  if (!canAsk()) return;
  try {
    const method = await wallet.getPaymentMethod();
    if (getToken(method)) post('paymentMethod', method);
  } catch {
    if (attempt < 6) setTimeout(fetchCard, 1000, attempt + 1);
  }
};

let lastToken;
let pickedToken;
const look = async () => {
  if (!canAsk()) return;
  try {
    const method = await wallet.getPaymentMethod();
    const token = getToken(method);
    if (token === lastToken) return;
    // The wallet tells of each card that is picked. If another took its place unpicked, or none, it was removed.
    if (lastToken && (!token || token !== pickedToken)) post('cardRemoved', lastToken);
    lastToken = token;
    post('paymentMethod', method);
  } catch {}
};
let ticks = 0;
setInterval(() => {
  ticks += 1;
  if (ticks <= 40 || ticks % 4 === 0) look();
}, 1500);
// Whoever removes a card may leave the page at once.
let looking;
new MutationObserver(() => {
  clearTimeout(looking);
  looking = setTimeout(look, 200);
}).observe(document.body, { childList: true, subtree: true });

let lastTyped;
const submitting = setInterval(async () => {
  if (lastToken) return clearInterval(submitting);
  const values = Array.from(document.querySelectorAll('input'), ({ value }) => value.trim());
  const typed = JSON.stringify(values);
  const isPausing = typed === lastTyped;
  lastTyped = typed;
  const isFilled = values.length > 0 && values.every(Boolean);
  if (!isPausing || !isFilled || typeof wallet.submitCardForm !== 'function') return;
  try { await wallet.submitCardForm(); } catch {}
}, 3000);

const sendAccessToken = async () => {
  try {
    const token = await window.mycheck.auth.getAccessToken();
    if (token) post('refreshToken', token);
  } catch {}
};
const openCards = () =>
  Array.from(document.querySelectorAll('a')).find((link) => link.textContent.trim() === 'Manage Payment Methods')?.click();

// The page has a handler of its own, without which it would say that the wallet failed.
const tellPage = wallet.events?.ready;
wallet.on('ready', function (...details) {
  if (typeof tellPage === 'function') tellPage.apply(this, details);
  post('walletReady', true);
  setAccepted();
  ${shouldAutoNavigate ? 'setTimeout(openCards, 500);' : ''}
  sendAccessToken();
  fetchCard();
});
wallet.on('checkoutReady', (status) => {
  post('checkoutReady', status);
  setAccepted();
  if (status) fetchCard();
});
wallet.on('formReady', (status) => {
  post('formReady', status);
  setAccepted();
});
wallet.on('cardTokenReceived', (data) => {
  pickedToken = getToken(data);
  post('cardTokenReceived', data);
  fetchCard();
});

setTimeout(() => {
  setAccepted();
  const isReady = wallet.wallet?.checkoutReady;
  const signs = 'input[type=text], input[type=email], input[type=tel], [data-test-id], .mycheck-wallet, #mycheck-wallet';
  if (!isReady && !document.querySelector(signs) && !canAsk()) return;
  post('walletReady', true);
  if (isReady) post('checkoutReady', true);
}, 2000);
`;
