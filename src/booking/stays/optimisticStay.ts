/*
 * Builds the record of a room that has just been booked or changed from the request, the service's
 * answer and the selected hotel, in the form the member's list uses. `buildOptimisticStay` writes
 * the stay itself and has `describeHotel` write the hotel's entry. Both get brand and code from
 * `getHotel`, so the stay and the entry always name the same hotel. Texts that the request lacks
 * are left empty.
 */
import { DateUtils } from '@/content/dates/DateUtils';
import { writeId } from '@/content/records';
import type {
  ConfirmedRoom,
  ConfirmReservationRequest,
  ModifyReservationRequest,
  Reservation,
  ReservationProperty,
} from '@/services/reservations/types';
import type { SelectedProperty } from '@/store/types/selection';

/** A stay as the member's list will hold it once the service has answered. */
export interface OptimisticReservation {
  reservation: Reservation;
  property: ReservationProperty;
  /** Where the hotel stands in the list's map. */
  propertyKey: string;
}

/** What the request doesn't tell. `getStayAmounts` makes the amounts. */
export type StayExtras = Pick<
  Reservation['rooms'],
  'roomRate' | 'roomRevenue' | 'totalTaxAmount' | 'roomTitle' | 'roomDesc' | 'rateDesc'
>;

/** What joins a room to those that were booked with it. */
export type StayOrder = Partial<Pick<Reservation, 'itineraryNumber' | 'isOneOfSeveral'>> | null;

interface BookedStay {
  /**
   * Bookings and changes share the fields read here, so one builder serves both.
   */
  request: ConfirmReservationRequest | ModifyReservationRequest;
  /** The answer's record of this one room. */
  room: Partial<ConfirmedRoom> & Pick<ConfirmedRoom, 'confirmation'>;
  property: SelectedProperty;
  /**
   * Without a code, `describeHotel` assumes `USD`.
   */
  currencyCode?: string;
  extras: StayExtras;
  /**
   * Null means the same as leaving it out: the room stands for itself, unless the request is for
   * several.
   */
  order?: StayOrder;
}

/**
 * Only null and undefined become empty text. 0 and false are values, and turn into `'0'` and
 * `'false'`.
 */
const toText = (value: string | number | boolean | null | undefined): string => String(value ?? '');

type Request = BookedStay['request'];

/** The hotel says later who sleeps where. Until then all rooms are alike. */
const countPerRoom = (guests: Request['noOfAdults'], { noOfRooms }: Request): string =>
  String(Math.ceil(Number(guests ?? 0) / Number(noOfRooms ?? 1)));

/**
 * `hotelId` goes before `hotelCode`, which is used when there is no id. Brand `TV` and code
 * `06929` later make the key `TV06929`; without a brand the key is the code alone.
 */
const getHotel = ({ brand, hotelId, hotelCode }: SelectedProperty) => ({
  brandId: brand ?? '',
  propertyCode: hotelId ?? hotelCode,
});

/** The record of a room that has just been booked or changed. */
export function buildOptimisticStay({
  request,
  room,
  property,
  currencyCode,
  extras,
  order,
}: BookedStay): OptimisticReservation {
  const hotel = getHotel(property);
  // This number serves as the itinerary number too when the order has none or an empty one.
  const number = room.confirmation;
  // The record is for one room, so guests are divided among the rooms and rounded up: 3 adults in
  // 2 rooms make 1.5, and each record says `'2'`. A missing number of adults counts as 1, of
  // children as 0. A missing number of rooms gives NaN in the comparison with 1, which is false,
  // so the stay isn't marked as one of several. What the answer doesn't declare modifiable or
  // cancellable is `'false'`, as text.
  return {
    propertyKey: hotel.brandId + hotel.propertyCode,
    property: describeHotel(property, currencyCode),
    reservation: {
      bookingDate: new Date().toISOString(),
      confirmationNumber: number,
      itineraryNumber: writeId(order?.itineraryNumber) || number,
      isOneOfSeveral: order?.isOneOfSeveral || Number(request.noOfRooms) > 1,
      isNews: true,
      status: 'Reserved',
      modifiable: room.isModifiable ?? 'false',
      cancellable: room.isCancellable ?? 'false',
      rooms: {
        ...hotel,
        ...extras,
        status: 'Reserved',
        gnr: number,
        cancellationNumber: '',
        checkInDate: DateUtils.normalizeDateFormat(toText(request.checkInDate)),
        checkOutDate: DateUtils.normalizeDateFormat(toText(request.checkOutDate)),
        firstName: toText(request.customerFirstName),
        lastName: toText(request.customerLastName),
        noOfRooms: '1',
        noOfAdults: countPerRoom(request.noOfAdults ?? 1, request),
        noOfChildren: countPerRoom(request.noOfChildren, request),
        rateCode: toText(request.ratePlanCode),
        ratePlan: toText(request.ratePlanCode),
        roomType: toText(request.roomTypeCode),
        addressLine: toText(request.customerAddress),
        cityName: toText(request.customerCity),
        state: toText(request.customerStateCode),
        countryCode: toText(request.customerCountryCode),
        zip: toText(request.customerPostalCode),
        phone: toText(request.customerPhone),
        email: toText(request.customerEmail),
      },
    },
  };
}

/**
 * Times are brought into the list's form, so `1500` becomes `15:00:00`. `stateCode` is preferred
 * to `state`, and fields that the selected hotel can't fill are set to empty text or fixed values.
 */
const describeHotel = (property: SelectedProperty, currencyCode = 'USD'): ReservationProperty => ({
  ...getHotel(property),
  status: 'Active',
  phone: property.phone1 ?? '',
  // An empty one would keep the search index's picture out.
  ...(property.hotelImage && { imgurl: property.hotelImage }),
  ordId: '',
  propertyName: property.hotelName ?? '',
  propertyAddress: property.address1 ?? '',
  propertyCity: property.city ?? '',
  propertyState: property.stateCode ?? property.state ?? '',
  propertyPostalCode: property.postalCode ?? '',
  propertyCountryCode: property.countryCode ?? '',
  latitude: toText(property.latitude),
  longitude: toText(property.longitude),
  currency: { code: currencyCode, decimalPosition: '2' },
  checkInTime: DateUtils.normalizeTimeFormat(property.checkInTime ?? ''),
  checkOutTime: DateUtils.normalizeTimeFormat(property.checkOutTime ?? ''),
  gmtOffset: '',
  timezone: '',
  tzDefaulted: true,
  statusCode: '200',
  updated: new Date().toISOString(),
  preArrivalFlag: '',
  preArrivalEmail: '',
  mobileCheckIn: '',
  pmsType: '',
});
