/*
 * Lists a member's past stays and wires up what can be done with them. The reservations are
 * stripped of duplicates and sorted, then handed to the shared list together with a tab object
 * that carries the analytics. A press on a card is first reported through that tab and then acted
 * on: opening the details, booking again, leaving feedback or toggling the favourite. While a new
 * booking is being prepared, an overlay covers the list.
 */
import { useNavigation } from '@react-navigation/native';

import { usePropertyWishlist } from '@/booking/favourites/usePropertyWishlist';
import { dedupeReservationsByConfirmation, getPropertyKey } from '@/booking/stays/reservationLists';
import { useGetMemberReservations } from '@/booking/stays/useGetMemberReservations';
import { FullscreenBlurLoadingOverlay } from '@/components/overlays/FullscreenBlurLoadingOverlay';
import { DateUtils } from '@/content/dates/DateUtils';
import { Screens } from '@/navigation/screens';
import type { Reservation } from '@/services/reservations/types';
import { createStaysButtonClickEvent, staysAnalyticsUrls } from '@/screens/stays/shared/events/staysEvents';
import { usePastStaysActions } from '@/screens/stays/shared/usePastStaysActions';

import { StaysList } from '../list/StaysList';
import { useStaysTab } from '../list/useStaysTab';
import { PastStayCard } from './PastStayCard';

/**
 * Compares two objects by their checkOutDate, descending: a stay that ended on 3 May comes before
 * one that ended on 1 May.
 */
const compareDepartures = DateUtils.sortByDate<'checkOutDate'>('checkOutDate', 'desc');

/** The stays that are over, the last one first. */
export function PastStays() {
  const navigation = useNavigation();
  const { reservations, properties } = useGetMemberReservations();
  const { isFavorite, toggleFavorite } = usePropertyWishlist();
  const { handleBookAgainPress, handlePastStayFeedbackPress, isBookAgainLoading } = usePastStaysActions();
  // The date sits on the rooms object, so that is what the comparator is given, not the
  // reservation. Until past reservations are there, the list is simply empty.
  const stays = dedupeReservationsByConfirmation(reservations.past ?? []).sort((one, other) =>
    compareDepartures(one.rooms, other.rooms),
  );
  // The tab learns whether there is anything to show from the deduplicated list, the same one that
  // is rendered.
  const tab = useStaysTab('past', stays.length > 0);
  const { componentDescription, dispatchEvent } = tab;

  const reportButton = (headerText: string, buttonText: string, buttonUrl: string) =>
    dispatchEvent(createStaysButtonClickEvent({ headerText, buttonText, buttonUrl, componentDescription }));

  const renderStay = (reservation: Reservation) => {
    const { propertyCode } = reservation.rooms;
    // The properties are kept apart from the reservations and may not be there; the name then
    // falls back to an empty string, both on the card and in the events.
    const property = properties?.[getPropertyKey(reservation)];
    const propertyName = property?.propertyName ?? '';
    return (
      <PastStayCard
        isFavorite={isFavorite(propertyCode)}
        onBookAgainPress={() => {
          reportButton(propertyName, 'Book Again', staysAnalyticsUrls.bookAnotherRoom);
          // The result is handed back to the card, whose prop type allows a return value here,
          // unlike the feedback handler.
          return handleBookAgainPress(reservation, propertyName);
        }}
        onFeedbackPress={() => {
          reportButton(propertyName, 'Feedback', staysAnalyticsUrls.feedback);
          handlePastStayFeedbackPress(reservation, propertyName);
        }}
        onImagePressAnalytics={() => tab.dispatchStayCardImageClick(propertyName)}
        onPress={() => {
          tab.dispatchStayCardClick(propertyName);
          navigation.navigate(Screens.PastStayDetails, { confirmationNumber: reservation.confirmationNumber });
        }}
        onWishlistPress={() => {
          // isFavorite still tells the state before the press, so its opposite is what the press
          // asks for: a hotel that is a favourite reports false.
          tab.dispatchWishlistToggle(!isFavorite(propertyCode));
          void toggleFavorite(propertyCode);
        }}
        property={property}
        reservation={reservation}
      />
    );
  };
  return (
    <>
      <StaysList
        getConfirmationNumber={({ confirmationNumber }) => confirmationNumber}
        renderStay={renderStay}
        stays={stays}
        tab={tab}
      />
      <FullscreenBlurLoadingOverlay visible={isBookAgainLoading} />
    </>
  );
}
