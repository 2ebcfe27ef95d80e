import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useState } from 'react';

import { useAuthState } from '@/auth/useAuthState';
import { useChooseCard } from '@/booking/payment/useChooseCard';
import { useGetWalletToken } from '@/booking/payment/useGetWalletToken';
import { useWalletUrl } from '@/booking/payment/useWalletUrl';
import { readWalletCard, type WalletCard, type WalletMessage } from '@/booking/payment/walletMessages';
import { useHasPassed } from '@/content/dates/useHasPassed';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { getDeviceInfo } from '@/platform/appInfo/appInfo';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { QueryKeys } from '@/store/queryKeys';
import {
  clearPaymentMethodDisplay,
  selectPaymentMethodDisplay,
  setFluentAdSuppressedByRoute,
  setPaymentMethodDisplay,
} from '@/store/slices/bookingSlice';
import { clearSavedPaymentMethod, setSavedPaymentMethod } from '@/store/slices/paymentSlice';
import type { PaymentMethodDisplay } from '@/store/types/guest';

import { writePaymentPageScript } from './paymentPageScript';

/** How long members who pay wait for the token that opens their own wallet. */
const TOKEN_LIMIT_MS = 5000;

/** Who looks after the cards of the account isn't shown the partner's advertisement over them. */
function useSuppressedAd(isSuppressed: boolean) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!isSuppressed) return undefined;
    dispatch(setFluentAdSuppressedByRoute(true));
    return () => {
      dispatch(setFluentAdSuppressedByRoute(false));
    };
  }, [dispatch, isSuppressed]);
}

/** The booking lets nobody come here before it has waited as long: a token that is still on its way is late already. */
function useIsTokenLate() {
  const queryClient = useQueryClient();
  const [wasLate] = useState(() => queryClient.isFetching({ queryKey: [QueryKeys.GET_WALLET_TOKEN] }) > 0);
  return useHasPassed(TOKEN_LIMIT_MS) || wasLate;
}

/**
 * What was chosen for a booking counts from Update on: who goes back keeps the payment method of before, unless they have
 * removed that very card. The account shows at once what the wallet holds.
 */
export function usePaymentMethodScreen() {
  const { fromBooking = false } = useRoute<RouteProp<RouteParams, typeof Screens.PaymentMethod>>().params ?? {};
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const { isAuthenticated } = useAuthState();
  const chooseCard = useChooseCard();
  const chosen = useAppSelector(selectPaymentMethodDisplay);
  const [paymentMethodType, setPaymentMethodType] = useState(chosen?.paymentMethodType ?? 'creditCard');
  const [directBillAccountNumber, setDirectBillAccountNumber] = useState(chosen?.directBillAccountNumber ?? 'ZD');
  const [poNumber, setPoNumber] = useState(chosen?.poNumber ?? '');
  const [card, setCard] = useState<WalletCard>();
  const { hasFailed, retry } = useGetWalletToken();
  const isLate = useIsTokenLate();
  useSuppressedAd(useSafeIsFocused() && !fromBooking);

  const waysToPay: Record<PaymentMethodDisplay['paymentMethodType'], { isReady: boolean; choose: () => void }> = {
    creditCard: {
      isReady: Boolean(card),
      choose: () => card && fromBooking && chooseCard(card),
    },
    zandoroDirect: {
      isReady: /^ZD[a-zA-Z0-9]{6}$/.test(directBillAccountNumber),
      choose: () => dispatch(setPaymentMethodDisplay({ paymentMethodType, directBillAccountNumber, poNumber })),
    },
  };

  const handleWalletMessage = ({ type, payload }: WalletMessage) => {
    if (type === 'cardRemoved' && payload === chosen?.ccToken) dispatch(clearPaymentMethodDisplay());
    if (type !== 'paymentMethod') return;
    const reported = readWalletCard(payload);
    setCard(reported);
    if (isAuthenticated) dispatch(reported ? setSavedPaymentMethod(reported) : clearSavedPaymentMethod());
  };

  const leave = () => {
    if (fromBooking) navigation.dispatch(StackActions.popTo(Screens.Booking));
    else if (navigation.canGoBack()) navigation.goBack();
  };

  const handleContinue = () => {
    if (!navigation.isFocused()) return; // a second press, while the screen is leaving
    waysToPay[paymentMethodType].choose();
    leave();
  };

  return {
    walletUrl: useWalletUrl({ isAccount: !fromBooking, isLate: isLate && fromBooking }),
    hasNoWallet: hasFailed && !fromBooking,
    retryWallet: () => hasFailed && retry(),
    pageScript: writePaymentPageScript({ isTablet: getDeviceInfo().isTablet, fromBooking }),
    handleWalletMessage,
    paymentMethodType,
    setPaymentMethodType,
    directBillAccountNumber,
    setDirectBillAccountNumber,
    poNumber,
    setPoNumber,
    isReady: waysToPay[paymentMethodType].isReady,
    handleContinue,
  };
}
