import { ACCEPTED_CARDS } from '@/booking/payment/acceptedCards';
import { writeWalletScript } from '@/booking/payment/walletScript';

import { getWalletSmsOfferSuppressionScript } from './offerSuppressionScript';
import { buildPaymentMethodWalletBootstrapScript } from './walletBootstrapScript';

interface PaymentPage {
  isTablet: boolean;
  fromBooking: boolean;
}

const noSelection = '-webkit-user-select: none; -moz-user-select: none; -ms-user-select: none; user-select: none;';

/** Phones have no room for the page's own header: the screen has one. Text fields can't be typed in without selection. */
const getLooks = (isTablet: boolean) => `
body { ${noSelection} -webkit-touch-callout: none; }
input { -webkit-user-select: text; user-select: text; }
.Container_root__1UMcZ { margin-top: ${isTablet ? 0 : -48}px !important; ${noSelection} }`;

/** Fits the wallet's page into the payment screen, and lets it report the cards that are chosen there. */
export const writePaymentPageScript = ({ isTablet, fromBooking }: PaymentPage): string =>
  writeWalletScript(`
const viewport = document.createElement('meta');
viewport.name = 'viewport';
viewport.content = 'width=device-width, initial-scale=1, maximum-scale=1, user-scalable=0';
const looks = document.createElement('style');
looks.textContent = ${JSON.stringify(getLooks(isTablet))};
document.head.append(viewport, looks);
${fromBooking ? '' : getWalletSmsOfferSuppressionScript()}
findWallet((wallet) => {
  ${buildPaymentMethodWalletBootstrapScript({ acceptedCards: ACCEPTED_CARDS, shouldAutoNavigate: !fromBooking })}
}, (attempts) => post('error', 'Wallet initialization timeout after ' + attempts + ' attempts'));
`);
