/*
 * Lists the member's canceled stays and opens the details of the one pressed. The stays come from
 * the shared reservations hook and lose their duplicates; `useStaysTab` adds the loading state and
 * the reports, and `StaysList` decides what to show.
 */
import { useNavigation } from '@react-navigation/native';

import { dedupeReservationsByConfirmation, getPropertyKey } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';

import { StaysList } from '../list/StaysList';
import { useStaysTab } from '../list/useStaysTab';
import { CanceledStayCard } from './CanceledStayCard';

/** The canceled stays, in the service's own order. */
export function CanceledStays() {
  const navigation = useNavigation();
  const { reservations, properties } = useGetMemberReservations();
  // No canceled list at all is treated like an empty one. `useStaysTab` learns of the stays after
  // duplicates are removed, so it judges the same list that is shown.
  const stays = dedupeReservationsByConfirmation(reservations.cancelled ?? []);
  const tab = useStaysTab('cancelled', stays.length > 0);

  const renderStay = (reservation: Reservation) => {
    // A hotel that isn't found gives an empty name, and the card is shown all the same.
    const propertyName = properties?.[getPropertyKey(reservation)]?.propertyName ?? '';
    return (
      <CanceledStayCard
        onPress={() => {
          // The press is reported under the hotel's name before the details open.
          tab.dispatchStayCardClick(propertyName);
          navigation.navigate(Screens.CanceledStayDetails, { confirmationNumber: reservation.confirmationNumber });
        }}
        propertyName={propertyName}
        reservation={reservation}
      />
    );
  };
  return (
    <StaysList
      getConfirmationNumber={({ confirmationNumber }) => confirmationNumber}
      renderStay={renderStay}
      stays={stays}
      tab={tab}
    />
  );
}
