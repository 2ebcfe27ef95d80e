/*
 * Maps one hotel record, whose fields may be absent or go by a second name, onto a flat object
 * with a fixed set of keys. Most fields take the first candidate that isn't empty and end in an
 * empty text or null. Prices pass through toRate, and values that may be a number or a list
 * through toText. The arrays amenities and propertyAttributes are handed on uncopied, so a change
 * to them in the result changes the record too.
 */
import type { SummaryRoomRate } from '@/services/availability/types';
import type { PropertySearchResult } from '@/services/search/types';

import { extractAmenityCodesFromProperty } from '../property/extractAmenityCodesFromProperty';

interface RateEntry {
  rate?: number | null;
  rateType?: string | null;
  currency?: string | null;
}

/** A hotel of the search index. Some records name things as the results of a search do. */
export type FavoriteHotelRecord = Partial<PropertySearchResult> & {
  /**
   * Stands in for hotelId when that is empty, and hotelId for it, so either one fills both fields
   * of the result.
   */
  hotelCode?: string | null;
  brandCode?: string | null;
  imageUrl?: string | null;
  distance?: string | number | null;
  availabilityStatus?: string | null;
  propertyAttributes?: string[] | null;
  roomRates?: RateEntry[] | null;
};

/**
 * One figure fills all six amounts, with and without tax alike: { rate: 120, currency: null }
 * gives 120 in each, in USD.
 */
const toRate = ({ rate, rateType, currency }: RateEntry): SummaryRoomRate => {
  const amount = rate || 0;
  return {
    priceDisplayType: rateType || 'default',
    ratePlanCode: '',
    roomTypeCode: '',
    totalRedemptionQuantity: '',
    redemptionQuantity: '',
    numberOfUnits: '1',
    averageAmountAfterTax: amount,
    averageAmountBeforeTax: amount,
    averageAmountToDisplay: amount,
    totalAmountToDisplay: amount,
    totalAmountBeforeTax: amount,
    totalAmountAfterTax: amount,
    currencyCode: currency || 'USD',
    taxes: [],
  };
};

/**
 * Only a missing value is null: 0 becomes '0', and an empty list an empty text.
 */
const toText = (value: string | number | readonly unknown[] | null | undefined): string | null => {
  if (value === undefined || value === null) return null;
  return Array.isArray(value) ? value.join(', ') : String(value);
};

/** Gives a favourite hotel the form of a search result, which is what cards draw. */
export function convertPropertyToMultiPropertySearchResponse(hotel: FavoriteHotelRecord) {
  const { roomRates } = hotel;
  // Without the empty list, taking the first entry of null or undefined would throw.
  const [firstRate] = roomRates ?? [];
  // roomRates comes from the first entry alone and needs a price above nothing, while allRoomRates
  // drops only missing prices. Prices of 0, null and 90 give no roomRates, but allRoomRates of 0
  // and 90.
  return {
    hotelCode: hotel.hotelCode || hotel.hotelId || hotel.id || '',
    hotelId: hotel.hotelId || hotel.hotelCode || hotel.id || '',
    brand: hotel.brand || hotel.brandCode || '',
    brandTier: hotel.brandTier || '',
    hotelName: hotel.hotelName || hotel.name || '',
    location: hotel.city || null,
    latitude: hotel.latitude || '',
    longitude: hotel.longitude || '',
    checkInTime: hotel.checkInTime || '',
    checkOutTime: hotel.checkOutTime || '',
    rating: toText(hotel.rating),
    ratingUrl: hotel.ratingUrl || null,
    reviewNum: toText(hotel.reviewCount ?? hotel.ratingCount),
    uniqueUrl: hotel.uniqueUrl || hotel.url || '',
    propUrl: hotel.url || null,
    ccrsUrl: null,
    guestConnectUrl: null,
    domainUrl: null,
    hotelImage: hotel.imageUrl || hotel.propertyThumbnailImage || null,
    hotelPolicy: hotel.hotelPolicies?.hotelAlertsMessage || null,
    hotelFees: null,
    amenityCompare: toText(hotel.amenityCompare),
    amenityBrand: toText(hotel.amenityBrand),
    amenities: hotel.amenities ?? [],
    filterAmenities: extractAmenityCodesFromProperty(hotel),
    propertyAttributes: hotel.propertyAttributes ?? [],
    tierPoints: hotel.tierPoints || '',
    tierNum: hotel.tierNum || hotel.TierNum || '',
    address1: hotel.address1 || '',
    address2: hotel.address2 || null,
    address3: hotel.address3 || null,
    city: hotel.city || '',
    state: hotel.state || '',
    stateCode: hotel.stateCode || '',
    postalCode: hotel.postalCode || '',
    country: hotel.country || '',
    countryCode: hotel.countryCode || '',
    phone1: hotel.phone1 || '',
    fax: hotel.fax || '',
    email: hotel.email || '',
    freeStay: false,
    rooms: null,
    ratePlans: null,
    pacRate: null,
    distance: toText(hotel.distance) ?? '',
    roomRates: firstRate?.rate ? toRate(firstRate) : undefined,
    allRoomRates: roomRates?.length
      ? roomRates.filter(({ rate }) => rate !== undefined && rate !== null).map(toRate)
      : undefined,
    availabilityStatus: hotel.availabilityStatus || 'Available',
  };
}
