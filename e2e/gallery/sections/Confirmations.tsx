/*
 * Shows how the end of a booking looks in six named blocks: booked, held, changed, canceled, still
 * being booked, and the subscription card in its three variants. Before the blocks are returned, a
 * hotel, a guest and a room are put into the shared store, because the components also have a
 * store to read from and not just their props. One navigation container wraps all the blocks, so
 * navigation hooks inside them find a context. The handlers do nothing, so a press leaves the
 * picture as it is.
 */
import { NavigationContainer } from '@react-navigation/native';
import { StyleSheet } from 'react-native';

import { ConfirmationHero } from '@/screens/booking/shared/confirmation/ConfirmationHero';
import { ConfirmationInfo } from '@/screens/booking/shared/confirmation/ConfirmationInfo';
import { ReservationProcessingSplashContent } from '@/screens/booking/shared/confirmation/ReservationProcessingSplashContent';
import { CorviaSummaryCard } from '@/screens/booking/shared/corvia/CorviaSummaryCard';
import { setSelectedProperty, setSelectedRoom, updateGuestInformation } from '@/store/slices/bookingSlice';
import { store } from '@/store/store';

import { State } from '../State';

/**
 * Stands in for handlers that the components take as props; it returns undefined and changes no
 * state.
 */
const ignore = () => undefined;

/**
 * Props that both ConfirmationInfo blocks share. It is spread first, so a prop written after it
 * wins or adds to it: the held block keeps confirmationCode 84512093 and adds confirmationCodes,
 * whose first entry is that same code.
 */
const stay = {
  confirmationCode: '84512093',
  isAuthenticated: true,
  isReservationModified: false,
  propertyName: 'Zandoro Totavra Orlando Library Square',
  propertyAddress: '1200 Library Square',
  dateRange: { checkInDate: 'Mar 7', checkOutDate: 'Mar 9' },
  onAddToCalendar: ignore,
  onBookAnotherRoom: ignore,
  onCancelReservation: ignore,
  onModifyReservation: ignore,
};

/**
 * Dispatch is synchronous, so all three actions have passed through the reducers when this
 * returns. The store is the app's shared one and nothing here takes the values back, so they stay
 * after these blocks are gone.
 */
const choose = () => {
  store.dispatch(setSelectedProperty({ hotelCode: '87041', brand: 'TV', phone1: '+1 407 555 0100' }));
  store.dispatch(updateGuestInformation({ firstName: 'Greta' }));
  store.dispatch(
    setSelectedRoom({
      roomTypeCode: 'NK1',
      roomName: '1 King Bed',
      roomDescription: '',
      accessible: false,
      noOfUnits: 3,
      bedTypeCode: 'K',
      bedTypeName: 'King',
      maxOccupancy: 2,
      nonSmoking: true,
    }),
  );
};

export function Confirmations() {
  // Has to come before the return: children render later than this call and so find the hotel,
  // room and guest on their first render. It runs again on each render with the same values.
  choose();
  return (
    <NavigationContainer>
      <State name="booked" style={styles.page}>
        <ConfirmationInfo
          {...stay}
          onCancellationPolicyPress={ignore}
          onHeaderClosePress={ignore}
          onTotalForStayPress={ignore}
          onViewReservationDetails={ignore}
        />
      </State>
      <State name="held, four rooms" style={styles.page}>
        <ConfirmationInfo
          {...stay}
          confirmationCodes={['84512093', '84512094', '84512095', '84512096']}
          headerLeftVariant="back"
          isInstantHold
          onHeaderClosePress={ignore}
          optionalMessage="This room is held for 6 hours. Check in by 6:00 PM to confirm your reservation."
          showModifyReservation={false}
        />
      </State>
      <State name="changed">
        <ConfirmationHero confirmationCode="84512093" isReservationModified />
      </State>
      <State name="canceled">
        <ConfirmationHero cancellationCode="C84512093" isInstantHold={false} />
      </State>
      <State name="being booked" style={styles.page}>
        <ReservationProcessingSplashContent />
      </State>
      <State name="subscription: offered, held, bought" style={styles.column}>
        <CorviaSummaryCard
          bonusPoints="7,500"
          savingsAmount="$18.40 USD"
          subscriptionPrice="$95.00 USD"
          upgradeDate="Mar 7, 2026"
          variant="prospect"
        />
        <CorviaSummaryCard qualifiedPointsFormatted="1,500" savingsAmount="$18.40 USD" variant="subscriber" />
        <CorviaSummaryCard isCorvia savingsAmount="$18.40 USD" variant="confirmation" />
      </State>
    </NavigationContainer>
  );
}

/**
 * The page style gives whole-screen content a fixed height to fill and widens it by 16 on either
 * side with a negative margin.
 */
const styles = StyleSheet.create({ column: { gap: 16 }, page: { height: 844, marginHorizontal: -16 } });
