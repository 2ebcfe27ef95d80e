import { ACCEPTED_CARDS } from './acceptedCards';

const walletPath = '/content/mobile-app/mobile-app-web-views/mycheck-digital-wallet.html';

interface WalletPage {
  baseUrl: string;
  /** Opens a member's wallet. Whoever has it has the cards: the address belongs in no log. */
  token?: string | null;
  language: string;
  totalForStay?: string;
  currencyCode?: string;
  acceptedCards?: readonly string[];
}

/** The address of the company's page on which cards are typed and kept. */
export function buildWalletUrl({ baseUrl, acceptedCards = ACCEPTED_CARDS, ...page }: WalletPage): string {
  const fields = {
    view: 'checkout',
    locale: page.language,
    refresh_token: page.token,
    amount: page.totalForStay,
    currency: page.currencyCode,
    creditCards: acceptedCards.join(','),
  };
  const given = Object.entries(fields).filter((field): field is [string, string] => Boolean(field[1]));
  return `${baseUrl}${walletPath}?${new URLSearchParams(given).toString()}`;
}
