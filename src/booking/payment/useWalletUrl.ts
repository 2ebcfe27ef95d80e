import { formatAmountToFixed } from '@/content/money/formatBookingCurrency';
import { useAppSelector } from '@/store/hooks';
import { selectEnvironmentConfig, selectLanguage } from '@/store/slices/appSlice';
import { selectSelectedRate } from '@/store/slices/bookingSlice';

import { buildWalletUrl } from './buildWalletUrl';
import { useGetWalletToken } from './useGetWalletToken';

interface WalletUrlOptions {
  enabled?: boolean;
  /** Opens the wallet to look after the cards, not to pay for the chosen stay. */
  isAccount?: boolean;
  /** Whoever pays has waited long enough for their own cards, and may type one. */
  isLate?: boolean;
}

/** The address of the wallet's page; nothing until it is known whose wallet it is. */
export function useWalletUrl({ enabled = true, isAccount, isLate }: WalletUrlOptions = {}): string | undefined {
  const { endpoint } = useAppSelector(selectEnvironmentConfig);
  const language = useAppSelector(selectLanguage);
  const rate = useAppSelector(selectSelectedRate);
  const { token, isLoading, hasFailed } = useGetWalletToken({ enabled });
  if (!enabled || !endpoint) return '';
  // Without the token it is nobody's wallet: a card typed there pays for a stay, but no account ever sees it.
  if ((isLoading && !isLate) || (isAccount && hasFailed)) return undefined;
  const price = isAccount
    ? { totalForStay: '0', currencyCode: 'USD' }
    : { totalForStay: formatAmountToFixed(rate?.totalAmountAfterTax), currencyCode: rate?.currencyCode };
  return buildWalletUrl({ baseUrl: endpoint, token, language, ...price });
}
