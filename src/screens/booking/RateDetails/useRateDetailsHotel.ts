import { getBrandData } from '@/booking/property/getBrandData';
import type { RateDetailsParams } from '@/navigation/bookingParams';
import { useAppSelector } from '@/store/hooks';
import { selectSelectedProperty } from '@/store/slices/bookingSlice';

/** The hotel of the rate: that of a stay when one is given, else the selected one. */
export function useRateDetailsHotel(property: RateDetailsParams['property']) {
  const selected = useAppSelector(selectSelectedProperty);
  const hotel = { ...selected, ...property };
  return {
    brandCode: property?.brand ?? getBrandData(selected?.brand ?? '', selected?.brandTier ?? ''),
    propertyName: hotel.hotelName ?? '',
    addressLine: hotel.address1,
    city: hotel.city,
    state: hotel.state,
    postalCode: hotel.postalCode,
  };
}
