import { type RouteProp, StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { useChooseCard } from '@/booking/payment/useChooseCard';
import { useWalletUrl } from '@/booking/payment/useWalletUrl';
import { readWalletCard, type WalletCard, type WalletMessage } from '@/booking/payment/walletMessages';
import type { RouteParams } from '@/navigation/routeParams';
import { Screens } from '@/navigation/screens';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { getDeviceInfo } from '@/platform/appInfo/appInfo';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import {
  selectPaymentMethodDisplay,
  setFluentAdSuppressedByRoute,
  setPaymentMethodDisplay,
} from '@/store/slices/bookingSlice';

import { writePaymentPageScript } from './paymentPageScript';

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

/** What was chosen counts from Update on: who goes back keeps the payment method of before. */
export function usePaymentMethodScreen() {
  const { fromBooking = false } = useRoute<RouteProp<RouteParams, typeof Screens.PaymentMethod>>().params ?? {};
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const chooseCard = useChooseCard();
  const chosen = useAppSelector(selectPaymentMethodDisplay);
  const [paymentMethodType, setPaymentMethodType] = useState(chosen?.paymentMethodType ?? 'creditCard');
  const [directBillAccountNumber, setDirectBillAccountNumber] = useState(chosen?.directBillAccountNumber ?? 'ZD');
  const [poNumber, setPoNumber] = useState(chosen?.poNumber ?? '');
  const [card, setCard] = useState<WalletCard>();
  useSuppressedAd(useSafeIsFocused() && !fromBooking);

  const isDirectBill = paymentMethodType === 'zandoroDirect';
  const isDirectBillNumberValid = /^ZD[a-zA-Z0-9]{6}$/.test(directBillAccountNumber);

  const handleWalletMessage = ({ type, payload }: WalletMessage) => {
    const reported = type === 'paymentMethod' ? readWalletCard(payload) : undefined;
    if (reported) setCard(reported);
  };

  const leave = () => {
    if (fromBooking) navigation.dispatch(StackActions.popTo(Screens.Booking));
    else if (navigation.canGoBack()) navigation.goBack();
  };

  const handleContinue = () => {
    if (!navigation.isFocused()) return; // a second press, while the screen is leaving
    if (isDirectBill) dispatch(setPaymentMethodDisplay({ paymentMethodType, directBillAccountNumber, poNumber }));
    else if (card) chooseCard(card);
    leave();
  };

  return {
    walletUrl: useWalletUrl({ isAccount: !fromBooking }),
    pageScript: writePaymentPageScript({ isTablet: getDeviceInfo().isTablet, fromBooking }),
    handleWalletMessage,
    paymentMethodType,
    setPaymentMethodType,
    directBillAccountNumber,
    setDirectBillAccountNumber,
    poNumber,
    setPoNumber,
    isCardReady: isDirectBill ? isDirectBillNumberValid : Boolean(card),
    handleContinue,
  };
}
