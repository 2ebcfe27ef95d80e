/**
 * What every script in the wallet's page begins with. A page may report its end of loading more than once, and would run
 * the script again each time.
 */
const opening = `
if (window.zandoroWalletScript) return;
window.zandoroWalletScript = true;

const post = (type, payload) => {
  try { window.ReactNativeWebView?.postMessage(JSON.stringify({ type, payload })); } catch {}
};
const getToken = (method) => method?.cc_token || method?.token || undefined;

const findWallet = (use, giveUp, attempt = 0) => {
  const wallet = window.mycheck?.wallet;
  if (typeof wallet?.on === 'function') use(wallet);
  else if (attempt < 21) setTimeout(findWallet, 500, use, giveUp, attempt + 1);
  else giveUp(attempt);
};
const setCards = (wallet, cards, attempt = 1) => {
  try { wallet.setAcceptedCreditCards(cards); }
  catch { if (attempt < 3) setTimeout(setCards, 1000, wallet, cards, attempt + 1); }
};`;

export const writeWalletScript = (script: string): string => `(() => {${opening}${script}})();\ntrue;`;
