/*
 * Shows the payment method held in the store as a card, and a press on it reports the click and
 * opens the payment screen. While the lookup of a saved payment is loading, a skeleton takes the
 * card's place, so nothing can be pressed before the method is settled.
 */
import { useNavigation } from '@react-navigation/native';

import { useAuthState } from '@/auth/useAuthState';
import { useLocale } from '@/content/useLocale';
import { Screens } from '@/navigation/screens';
import { useAppSelector } from '@/store/hooks';
import { selectPaymentMethodDisplay } from '@/store/slices/bookingSlice';

import { BookingSection } from './BookingSection';
import { useIsInstantHoldSelected } from './bookNow/useInstantHold';
import { useBookingAnalytics } from './events/useBookingAnalytics';
import { PaymentMethodCard, PaymentMethodCardSkeleton } from './payment/PaymentMethodCard';
import { useSavedPaymentOnBooking } from './payment/useSavedPaymentOnBooking';

/** How to pay. A member's own card is found unasked. */
export function PaymentSection() {
  const { t } = useLocale();
  const navigation = useNavigation();
  const { dispatchPaymentMethodUpdateClick } = useBookingAnalytics();
  const { isAuthenticated } = useAuthState();
  const isInstantHold = useIsInstantHoldSelected();
  const method = useAppSelector(selectPaymentMethodDisplay);
  // The web view is drawn outside the choice between skeleton and card, so it stays mounted when
  // loading starts or ends. Inside either branch it would unmount together with that branch.
  const { savedPaymentLoading, HiddenWalletWebView } = useSavedPaymentOnBooking(isAuthenticated, isInstantHold);
  return (
    <BookingSection title={t('paymentMethod.title')}>
      {HiddenWalletWebView}
      {savedPaymentLoading ? (
        <PaymentMethodCardSkeleton />
      ) : (
        <PaymentMethodCard
          {...method}
          onPress={() => {
            dispatchPaymentMethodUpdateClick();
            navigation.navigate(Screens.PaymentMethod, { fromBooking: true });
          }}
        />
      )}
    </BookingSection>
  );
}
