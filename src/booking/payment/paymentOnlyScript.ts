import { ACCEPTED_CARDS } from './acceptedCards';
import { writeWalletScript } from './walletScript';

/** Asks an unseen wallet for the member's card. */
export const getPaymentOnlyInjectedScript = (acceptedCards: readonly string[] = ACCEPTED_CARDS): string =>
  writeWalletScript(`
for (const level of ['log', 'debug', 'info', 'warn', 'error']) {
  console[level] = (...details) => post('console', details);
}
findWallet((wallet) => {
  const setAccepted = () => {
    if (typeof wallet.setAcceptedCreditCards === 'function') setCards(wallet, ${JSON.stringify(acceptedCards)});
  };
  const fetchCard = async () => {
    if (typeof wallet.getPaymentMethod !== 'function') return;
    try {
      const method = await wallet.getPaymentMethod();
      if (getToken(method)) post('paymentMethod', method);
    } catch (error) {
      console.error('getPaymentMethod error:', error);
    }
  };
  for (const [event, type] of [['ready', 'walletReady'], ['checkoutReady', 'checkoutReady']]) {
    wallet.on(event, () => {
      post(type, true);
      setAccepted();
      fetchCard();
    });
  }
  setTimeout(() => {
    setAccepted();
    if (!wallet.wallet?.checkoutReady && typeof wallet.getPaymentMethod !== 'function') return;
    post('walletReady', true);
    fetchCard();
  }, 2000);
}, () => post('error', 'Wallet initialization timeout'));
`);
