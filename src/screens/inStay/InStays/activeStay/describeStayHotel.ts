import { resolveAssetUrl } from '@/content/images/imageAddresses';
import type { Reservation, ReservationProperty } from '@/services/reservations/types';
import type { PropertySearchResult } from '@/services/search/types';

/**
 * The hotel of a stay that was looked up, in the form in which a member's stays bring theirs: whoever isn't signed in has
 * no list that knows it, and the address of the reservation is the guest's own.
 */
function buildStayProperty({ rooms }: Reservation, found: Partial<PropertySearchResult>): ReservationProperty {
  return {
    status: '',
    phone: found.phone1 ?? '',
    imgurl: found.imageUrl ?? '',
    brandId: rooms.brandId,
    propertyCode: rooms.propertyCode,
    propertyName: found.hotelName ?? '',
    propertyAddress: found.address1 ?? '',
    propertyCity: found.city ?? '',
    propertyState: found.stateCode ?? '',
    propertyPostalCode: found.postalCode ?? '',
    propertyCountryCode: found.countryCode ?? '',
    latitude: found.latitude ?? '',
    longitude: found.longitude ?? '',
    currency: { code: '', decimalPosition: '' },
    checkInTime: found.checkInTime ?? '',
    checkOutTime: found.checkOutTime ?? '',
  };
}

type Properties = Readonly<Record<string, ReservationProperty | undefined>>;

export const findStayProperty = (
  stay: Reservation,
  properties: Properties = {},
  found?: Partial<PropertySearchResult>,
): ReservationProperty | undefined =>
  properties[stay.rooms.brandId + stay.rooms.propertyCode] ??
  properties[stay.rooms.propertyCode] ??
  (found && buildStayProperty(stay, found));

/** What the hub writes of the hotel; empty texts for what nobody knows. */
export function describeStayHotel(property: ReservationProperty | undefined) {
  const address = [
    property?.propertyAddress,
    property?.propertyCity,
    property?.propertyState,
    property?.propertyPostalCode,
  ];
  return {
    activePropertyName: property?.propertyName ?? '',
    activeAddress: address.filter(Boolean).join(', '),
    activePropertyPhone: property?.phone ?? '',
    activeImgHotelUrl: resolveAssetUrl(property?.imgurl, 'https:') ?? '',
  };
}
