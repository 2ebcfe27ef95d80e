import { getBrandData } from '@/booking/property/getBrandData';
import type { RateDetailsParams } from '@/navigation/bookingParams';

/** The hotel of the rate, from the booked stay or from the offer. */
export function getRateDetailsHotel(params: RateDetailsParams) {
  const offered = params.readOnly ? undefined : params.stay.selectedProperty;
  const hotel = params.readOnly ? params.property : offered;
  return {
    brandCode: getBrandData(hotel?.brand ?? '', offered?.brandTier ?? ''),
    propertyName: hotel?.hotelName ?? '',
    addressLine: hotel?.address1,
    city: hotel?.city,
    state: hotel?.state,
    postalCode: hotel?.postalCode,
  };
}
