/*
 * Turns stored reservations into the answers that the app reads. A reservation holds only codes
 * for its hotel, room and rate plan, so resolve looks these up once and the describing functions
 * work on the joined result. Days are plain day numbers, which is why they can be compared and
 * counted up, and they become date texts only in the answer. Amounts are likewise added as numbers
 * first and turned into text last. The caller passes today in, so one answer judges its stays by a
 * single day.
 */
import type {
  ReservationLists,
  ReservationProperty,
  ReservationRoom,
  Reservation as ReservationAnswer,
  RetrieveReservationResponse,
} from '@/services/reservations/types';

import { toAmountText } from '../money';
import { getPicturePath } from '../pictures/addresses';
import { brands } from '../world/brands';
import { toIso, toSlashed } from '../world/dates';
import { sealDeliveryAddress } from '../world/delivery';
import { findHotel, getHotelPath, type Hotel } from '../world/hotels';
import { findPlan, type RatePlan } from '../world/ratePlans';
import { getCheckOut, getStayState, type Reservation } from '../world/reservations';
import { describeRoom, type Room } from '../world/rooms';
import { cancellationPolicies, getGuarantee } from './policies';
import { describeHotelRecord, getCheckInTime, getCheckOutTime } from './property';

/** A reservation as the member's list of stays, the look-up and the booking answer tell it. */

export type Booked = { reservation: Reservation; hotel: Hotel; room: Room; plan: RatePlan };

/**
 * The room is looked for among the found hotel's own rooms, so an id from another hotel doesn't
 * count. Throwing here lets the describing functions go without checks of their own. It also means
 * that one reservation with an unknown code makes the whole of listStays fail, not just its own
 * entry.
 */
export function resolve(reservation: Reservation): Booked {
  const hotel = findHotel(reservation.hotelCode);
  const room = hotel?.rooms.find(({ id }) => id === reservation.roomId);
  const plan = findPlan(reservation.planCode);
  if (!hotel || !room || !plan) throw new Error(`Reservation ${reservation.confirmation} names something unknown`);
  return { reservation, hotel, room, plan };
}

/** A stay can be changed until the day of arrival, if its rate allows it. */
export const canCancel = ({ reservation, plan }: Booked, today: number): boolean =>
  !reservation.cancellation && plan.cancellation !== 'never' && reservation.checkIn >= today;

/**
 * Narrower than canCancel: a stay paid with points, wholly or in part, may be cancelable and still
 * not modifiable. The brand's rule is left out because describeRetrieved tells it in a separate
 * field.
 */
const isRateModifiable = (booked: Booked, today: number): boolean =>
  canCancel(booked, today) && booked.plan.payment === 'cash';

/**
 * Adds the brand's rule to the rate's. For a cash stay at a brand with isChangedByHotelOnly this
 * is false, while describeRetrieved still reports modifiable 'true' next to modificationRestricted
 * true. A brand without the flag counts as unrestricted.
 */
export const canModify = (booked: Booked, today: number): boolean =>
  isRateModifiable(booked, today) && !booked.hotel.brand.isChangedByHotelOnly;

/**
 * The answers spell a truth value in several ways: 'yes' here, 'Y' in the list of stays, 'true' as
 * text in the look-up. They aren't interchangeable.
 */
const yesNo = (isTrue: boolean): string => (isTrue ? 'yes' : 'no');

export const describeRoomDetail = (booked: Booked, today: number) => ({
  confirmation: booked.reservation.confirmation,
  isCancellable: yesNo(canCancel(booked, today)),
  isModifiable: yesNo(canModify(booked, today)),
});

/**
 * Expects four digits without a colon: '1500' becomes '15:00:00'. The hour needs its leading zero,
 * since '900' would come out as '90:0:00'.
 */
const toClock = (time: string): string => `${time.slice(0, 2)}:${time.slice(2)}:00`;

/**
 * The origin goes in front of the picture's path, so the address is complete for whichever host
 * the app asked. The delivery payload is sealed for every hotel, and only the available flag
 * depends on the country.
 */
export const describeStayHotel = (hotel: Hotel, origin: string): ReservationProperty => ({
  status: 'Bookable',
  phone: hotel.phone,
  imgurl: `${origin}${getPicturePath(hotel, 'facade')}`,
  brandId: hotel.brand.code,
  propertyCode: hotel.code,
  ordId: 'NA',
  propertyName: hotel.name,
  propertyAddress: hotel.street,
  propertyCity: hotel.town,
  propertyState: hotel.regionCode,
  propertyPostalCode: hotel.postalCode,
  propertyCountryCode: hotel.countryCode,
  latitude: hotel.latitude.toFixed(6),
  longitude: hotel.longitude.toFixed(6),
  currency: { code: hotel.country.currency, decimalPosition: '' },
  checkInTime: toClock(getCheckInTime(hotel)),
  checkOutTime: toClock(getCheckOutTime(hotel)),
  gmtOffset: hotel.country.gmtOffset,
  timezone: hotel.country.timezone,
  tzDefaulted: false,
  statusCode: '1',
  updated: '2026-01-05 08:00:00',
  preArrivalFlag: 'false',
  preArrivalEmail: '',
  mobileCheckIn: hotel.amenityCodes.includes('DGRMKY') ? 'Y' : '',
  pmsType: '',
  deliveryAvailability: [
    { brand: 'APPB', available: hotel.countryCode === 'US', encryptedPayload: sealDeliveryAddress(hotel) },
  ],
});

/**
 * One reservation is one room, hence the fixed '1' for noOfRooms; a booking of several rooms is
 * several reservations. A stay without points leaves pointsUsed empty instead of sending '0'.
 */
function describeStayRoom({ reservation, hotel, room, plan }: Booked): ReservationRoom {
  // The stay needs at least one night because roomRate divides by it. The rate is rounded to a
  // whole unit of the stored amount: 10000 over 3 nights gives 3333, and three times that is 9999,
  // so roomRevenue can't be worked back from it.
  const { guest, confirmation, cancellation, nights } = reservation;
  return {
    status: cancellation ? 'Cancelled' : 'Reserved',
    gnr: confirmation,
    cancellationNumber: cancellation?.number ?? '',
    pmsConfirmationNumber: '',
    ratePlan: plan.code,
    roomType: room.code,
    los: String(nights),
    checkInDate: toIso(reservation.checkIn),
    checkOutDate: toIso(getCheckOut(reservation)),
    noOfRooms: '1',
    noOfAdults: String(reservation.adults),
    noOfChildren: String(reservation.children),
    rateCode: plan.code,
    pointsUsed: reservation.points ? String(reservation.points) : '',
    roomRevenue: toAmountText(reservation.beforeTax),
    roomRate: toAmountText(Math.round(reservation.beforeTax / nights)),
    totalTaxAmount: toAmountText(reservation.taxes),
    propertyCode: hotel.code,
    brandId: hotel.brand.code,
    rateSupressionFlag: '',
    awardNumber: '',
    channel: reservation.channel,
    roomTitle: '',
    roomDesc: '',
    rateDesc: plan.name,
    firstName: guest.firstName,
    lastName: guest.lastName,
    addressLine: guest.address,
    cityName: guest.city,
    state: guest.state,
    countryCode: guest.country,
    zip: guest.postalCode,
    phone: guest.phone,
    email: guest.email,
  };
}

export function describeStay(booked: Booked, today: number): ReservationAnswer {
  const { reservation } = booked;
  const { cancellation } = reservation;
  // Spreading an undefined cancellation adds nothing, so cancellationDate is missing until the
  // stay is canceled, while cancellationNumber is there from the start as an empty text. Once
  // canceled, both flags read 'N', because canCancel refuses such a stay and canModify builds on
  // it.
  return {
    bookingDate: toSlashed(reservation.bookedOn),
    confirmationNumber: reservation.confirmation,
    cancellationNumber: cancellation?.number ?? '',
    ...(cancellation && { cancellationDate: toIso(cancellation.on) }),
    itineraryNumber: reservation.itinerary,
    status: cancellation ? 'Cancelled' : 'Reserved',
    modifiable: canModify(booked, today) ? 'Y' : 'N',
    cancellable: canCancel(booked, today) ? 'Y' : 'N',
    rooms: describeStayRoom(booked),
  };
}

/** The service's own order: everything by arrival, stays that are over and canceled ones latest first. */
export function listStays(reservations: readonly Reservation[], today: number): Required<ReservationLists> {
  // Sorting a copy leaves the caller's list as it was. Stays that arrive on the same day keep the
  // order they came in.
  const rising = reservations.toSorted((one, other) => one.checkIn - other.checkIn);
  // A stay has one state on a given day, so it appears in at most one of the chosen lists besides
  // `all`. Filtering keeps the order of the list passed in, which is how each list gets its
  // direction.
  const choose = (state: string, list: readonly Reservation[]) =>
    list.filter((one) => getStayState(one, today) === state).map((one) => describeStay(resolve(one), today));
  const falling = rising.toReversed();
  return {
    all: rising.map((one) => describeStay(resolve(one), today)),
    past: choose('past', falling),
    future: choose('future', rising),
    cancelled: choose('cancelled', falling),
    current: choose('current', rising),
  };
}

/**
 * Gives one entry per night, keyed by its date. Three nights from 2 June give the keys 2026-06-02,
 * 2026-06-03 and 2026-06-04; the day of departure has none.
 */
const mapNights = (reservation: Reservation, getAmount: (index: number) => number) =>
  Object.fromEntries(
    reservation.nightly.map((_, index) => [toIso(reservation.checkIn + index), toAmountText(getAmount(index))]),
  );

/**
 * Both ends of a charge's range count, and its amount applies to each night in full. With 500 on
 * all nights and 200 on the first only, index 0 gives 700 and index 1 gives 500. A night without
 * charges gives 0.
 */
const getNightTaxes = ({ charges, checkIn }: Reservation, index: number): number =>
  charges
    .filter(({ from, to }) => from <= checkIn + index && to >= checkIn + index)
    .reduce((total, { amount }) => total + amount, 0);

/**
 * The two date maps share their keys, so the app can pair a night's rate with its taxes. In
 * taxList, taxPercent carries the charge's amount for a night, not a percentage.
 */
function describeRetrievedRoom(booked: Booked) {
  const { reservation, hotel, room, plan } = booked;
  return {
    CheckInDate: toIso(reservation.checkIn),
    CheckOutDate: toIso(getCheckOut(reservation)),
    PropertyCode: hotel.code,
    BrandId: hotel.brand.code,
    Description: room.name,
    roomTypeDescription: describeRoom(room),
    roomTypeCode: room.code,
    RatePlanCode: plan.code,
    ratePlanName: plan.name,
    ratePlanDesc: plan.description,
    Units: 1,
    nAdults: reservation.adults,
    nChildren: String(reservation.children),
    TotalBeforeTax: toAmountText(reservation.beforeTax),
    TotalAfterTax: toAmountText(reservation.afterTax),
    CurrencyCode: reservation.currency,
    cancelPolicyDesc: cancellationPolicies[plan.cancellation].text,
    depositPolicy: getGuarantee(plan).text,
    dateRateMap: mapNights(reservation, (index) => reservation.nightly[index] ?? 0),
    dateTaxAmountMap: mapNights(reservation, (index) => getNightTaxes(reservation, index)),
    taxList: reservation.charges.map(({ name, amount, from, to }) => ({
      taxType: name,
      taxPercent: toAmountText(amount),
      effectiveDate: toIso(from),
      expireDate: toIso(to),
      chargeFrequency: '1',
    })),
    points: reservation.points,
    maxOccupancy: String(room.sleeps),
    nonSmokingFlag: !room.isSmoking,
  };
}

/**
 * Worked out once when the module loads. The same list goes into every look-up, whichever hotel it
 * is about.
 */
const restrictedBrands = brands
  .filter(({ isChangedByHotelOnly }) => isChangedByHotelOnly)
  .map(({ code }) => code)
  .join(',');

export function describeRetrieved(booked: Booked, today: number, origin: string): RetrieveReservationResponse {
  const { reservation, hotel } = booked;
  const { guest } = reservation;
  // The same room object stands in rooms and in discreteRooms, so the two can't differ.
  const room = describeRetrievedRoom(booked);
  const flags = { cancellable: String(canCancel(booked, today)), modifiable: String(isRateModifiable(booked, today)) };
  return {
    status: 'OK',
    channel: 'mobile',
    retrieve: {
      confirmation: reservation.confirmation,
      cancellation: reservation.cancellation?.number ?? '',
      ...flags,
      pacRatePlan: booked.plan.payment === 'pointsAndCash',
      rooms: [room],
      discreteRooms: [{ ...flags, cancelConfirmNumber: reservation.cancellation?.number ?? '', room }],
      customer: {
        FirstName: guest.firstName,
        LastName: guest.lastName,
        Address: guest.address,
        City: guest.city,
        State: guest.state,
        PostalCode: guest.postalCode,
        Country: guest.country,
        Email: guest.email,
        PhoneNumber: guest.phone,
        Comments: reservation.requests || null,
        customerZRN: reservation.memberNumber,
      },
      services: [],
      property: describeHotelRecord(hotel, { hasAmenities: true, hasRoomAmenities: false, origin }),
      reservationChannel: reservation.channel,
      errorCode: null,
      errorText: null,
      directBillNumber: '',
      directBillProjectNumber: '',
      directBillVCCExpiryDate: '',
      pmsConfirmationNumber: '',
    },
    hit: 'true',
    modificationRestrictedBrands: restrictedBrands,
    modificationRestricted: hotel.brand.isChangedByHotelOnly ?? false,
  };
}

/** What the guest has just booked, all rooms together. */
export function describeBooking(rooms: readonly Booked[]) {
  // Whatever the rooms share, such as hotel, dates, plan and guest, is read from the first one.
  // The list must therefore hold rooms of a single booking.
  const [first] = rooms;
  if (!first) throw new Error('A booking has at least one room');
  const { reservation, hotel, room, plan } = first;
  const { guest } = reservation;
  // Adds the stored numbers and converts the sum once; adding the finished texts would string them
  // together.
  const total = (field: 'beforeTax' | 'taxes' | 'afterTax') =>
    toAmountText(rooms.reduce((sum, one) => sum + one.reservation[field], 0));
  // The price per room is the first room's, not an average: rooms at 10000 and 12000 give a total
  // of 22000 and a pricePerRoom of 10000. The check-in and check-out times go out as the hotel's
  // record has them, without toClock.
  return {
    warnings: [],
    confirmation: reservation.confirmation,
    itineraryNumber: reservation.itinerary,
    roomName: room.name,
    roomTypeDescription: describeRoom(room),
    nRooms: String(rooms.length),
    nAdults: rooms.reduce((sum, one) => sum + one.reservation.adults, 0),
    nChildren: String(rooms.reduce((sum, one) => sum + one.reservation.children, 0)),
    childAge: reservation.childAges || null,
    totalBeforeTax: total('beforeTax'),
    amountAfterTax: total('afterTax'),
    tax: total('taxes'),
    isPriceChanged: false,
    changeAmountAfterTax: '0',
    points: rooms.reduce((sum, one) => sum + one.reservation.points, 0),
    pricePerRoom: toAmountText(reservation.beforeTax),
    currencyCode: reservation.currency,
    brandCode: hotel.brand.code,
    checkinDate: toIso(reservation.checkIn),
    checkoutDate: toIso(getCheckOut(reservation)),
    rateCode: plan.code,
    roomCode: room.code,
    hotelCode: hotel.code,
    hotelName: hotel.name,
    hotelAddress: hotel.street,
    hotelPhone: hotel.phone,
    checkinTime: getCheckInTime(hotel),
    checkoutTime: getCheckOutTime(hotel),
    uri: getHotelPath(hotel),
    ratePlan: plan.name,
    rateDesc: plan.description,
    rateCancel: cancellationPolicies[plan.cancellation].text,
    userInfo: { ...guest, street: guest.address, contactPhone: guest.phone, zRMemberID: reservation.memberNumber },
    isMultiRoom: yesNo(rooms.length > 1),
  };
}
