import { useAuthState } from '@/auth/useAuthState';
import { useAppDispatch } from '@/store/hooks';
import { setPaymentMethodDisplay } from '@/store/slices/bookingSlice';
import { setSavedPaymentMethod } from '@/store/slices/paymentSlice';

import type { WalletCard } from './walletMessages';

/** Pays for the booking with a card. A member's last digits are kept for the account; a guest's leave no trace. */
export function useChooseCard() {
  const dispatch = useAppDispatch();
  const { isAuthenticated } = useAuthState();
  return (card: WalletCard) => {
    const { lastDigits, cardTypeAsset } = card;
    dispatch(setPaymentMethodDisplay({ paymentMethodType: 'creditCard', ...card }));
    if (isAuthenticated) dispatch(setSavedPaymentMethod({ lastDigits, cardTypeAsset }));
  };
}
