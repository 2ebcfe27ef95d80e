/*
 * Makes the stay's hotel the chosen one in the booking store, then opens its dining or amenities
 * page. Those pages take the hotel from the store and not from parameters, so the store has to be
 * filled before the navigation.
 */
import { useNavigation } from '@react-navigation/native';

import { extractAmenitiesFromPropertySearch } from '@/booking/property/amenities/hotelAmenities';
import { useHotelRecord } from '@/booking/property/useHotelRecord';
import { Screens } from '@/navigation/screens';
import { buildSelectedPropertyFromReservation } from '@/screens/stays/shared/details/buildSelectedPropertyFromReservation';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import { useAppDispatch } from '@/store/hooks';
import { setAccessibleAmenities, setHotelAmenities, setSelectedProperty } from '@/store/slices/bookingSlice';

/** Opens pages of the stay's hotel, which show whatever hotel the store holds as chosen. */
export function useOpenHotelDetails(stay: Reservation, property: ReservationProperty | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  // Found by the stay's own code, so it doesn't depend on property.
  const { hotel } = useHotelRecord(stay.rooms.propertyCode);

  // Returns a handler for the given screen; nothing is stored until it is pressed.
  const open = (screen: typeof Screens.Dinings | typeof Screens.Amenities) => () => {
    const chosen = buildSelectedPropertyFromReservation(stay, property ?? {});
    dispatch(setSelectedProperty({ ...chosen, brandTier: chosen.brand }));
    // The choice of a hotel forgets what the last one offered.
    const { hotelAmenities, accessibleAmenities } = extractAmenitiesFromPropertySearch({
      properties: hotel ? [hotel] : [],
    });
    // Has to follow setSelectedProperty, which clears the amenities; the other way round, the page
    // would find none.
    dispatch(setHotelAmenities(hotelAmenities));
    dispatch(setAccessibleAmenities(accessibleAmenities));
    navigation.navigate(screen);
  };
  return { openDining: open(Screens.Dinings), openAmenities: open(Screens.Amenities) };
}
