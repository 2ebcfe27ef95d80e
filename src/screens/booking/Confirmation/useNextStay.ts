import { useNavigation } from '@react-navigation/native';

import type { CancellationConfirmationCard } from '@/navigation/bookingParams';
import { Screens } from '@/navigation/screens';
import { getInitialDates, getToday, toDay } from '@/store/slices/bookingDates';

import { useBookAnotherRoom } from '../shared/actions/useBookAnotherRoom';

/** As much of a hotel as its rooms need to open; they load the rest. */
export function buildSelectedPropertyFromCancellationCard(card: CancellationConfirmationCard) {
  const hotelCode = card.propertyCode?.trim() ?? '';
  return {
    hotelCode,
    hotelId: hotelCode,
    brand: card.brandId?.trim() ?? '',
    hotelName: card.propertyName ?? '',
    address1: card.propertyAddress,
  };
}

/** The days of the canceled stay, or tonight when they have passed. */
function getNextDates({ dateRange }: CancellationConfirmationCard) {
  const [startDate, endDate] = [toDay(dateRange.checkInDate), toDay(dateRange.checkOutDate)];
  return startDate && endDate && startDate >= getToday() ? { startDate, endDate } : getInitialDates();
}

/** What a guest who has canceled a stay may book instead. */
export function useNextStay(card: CancellationConfirmationCard) {
  const navigation = useNavigation();
  const { bookAnotherRoom } = useBookAnotherRoom();
  const searchForAnotherHotel = () => navigation.navigate(Screens.SearchFocus, { resetToBookOnSelect: true });

  return {
    searchForAnotherHotel,
    bookAnotherRoom: () => {
      const selectedProperty = buildSelectedPropertyFromCancellationCard(card);
      if (!selectedProperty.hotelCode) {
        searchForAnotherHotel();
        return;
      }
      const { adults, children } = card;
      const { hotelName } = selectedProperty;
      const destination = { mainText: hotelName, description: hotelName, secondaryText: '' };
      bookAnotherRoom({ selectedProperty, ...getNextDates(card), adults, children, destination });
    },
  };
}
