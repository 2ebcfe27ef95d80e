import { StyleSheet, View } from 'react-native';

import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { useSafeIsFocused } from '@/navigation/useSafeIsFocused';
import { ConfirmationFullscreenOverlay } from '@/screens/booking/shared/confirmation/ConfirmationFullscreenOverlay';
import { ConfirmationInfo } from '@/screens/booking/shared/confirmation/ConfirmationInfo';
import { useBookingSnapshot } from '@/screens/booking/shared/confirmation/useBookingSnapshot';
import { useWhenRead } from '@/screens/booking/shared/confirmation/useWhenRead';
import { ConfirmationIds } from '@/screens/booking/shared/ConfirmationIds';
import { useAppDispatch } from '@/store/hooks';
import { markFluentAdDismissed } from '@/store/slices/bookingSlice';

import { FluentAdModalContainer } from '../ad/FluentAdModalContainer';
import { useBookedStay } from './useBookedStay';
import type { BookNow, ConfirmedStay } from './useBookNow';

/** Covers the booking screen from the press on Book Now on. Put it last in the screen. */
export const BookingConfirmation = ({ bookNow }: { bookNow: BookNow }) => (
  <>
    {bookNow.isVisible && <BookingAd confirmed={bookNow.isRead ? bookNow.confirmed : null} />}
    <ConfirmationFullscreenOverlay isLoading={bookNow.isLoading} onCovered={bookNow.cover} visible={bookNow.isVisible}>
      {bookNow.confirmed && <BookedStay bookNow={bookNow} confirmed={bookNow.confirmed} />}
    </ConfirmationFullscreenOverlay>
  </>
);

/** There from the press on, but shown only with an ad: first of all, guests see that they are booked. */
function BookingAd({ confirmed }: Pick<BookNow, 'confirmed'>) {
  const ordered = useBookingSnapshot();
  const isFocused = useSafeIsFocused();
  if (!isFocused) return null;
  const confirmationCode = confirmed?.confirmationNumbers[0] ?? '';
  return <FluentAdModalContainer booking={confirmed?.booking ?? ordered} confirmationCode={confirmationCode} />;
}

function BookedStay({ bookNow, confirmed }: { bookNow: BookNow; confirmed: ConfirmedStay }) {
  const { isCanceling, ...stay } = useBookedStay(confirmed, bookNow);
  useWhenRead(bookNow.tellRead);
  const dispatch = useAppDispatch();
  /** Over a page that its guest has begun to use, an ad would only catch the next press. The touch itself goes on. */
  const keepAdAway = () => {
    dispatch(markFluentAdDismissed(stay.confirmationCode));
    return false;
  };
  return (
    <View onStartShouldSetResponderCapture={keepAdAway} style={StyleSheet.absoluteFill}>
      <ConfirmationInfo {...stay} />
      <FullscreenBlurLoadingOverlay indicatorTestID={ConfirmationIds.loadingIndicator} visible={isCanceling} />
    </View>
  );
}
